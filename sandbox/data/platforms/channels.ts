import { banner, sign } from '../../pictures/addresses.ts'
import { brands, categories } from './catalogue.ts'
import { findGoods, type Platform, shelfOf } from './goods.ts'
import type { SentGoods } from './rough.ts'

/** Some rankings go over all goods; the last two are new and have hardly any yet. */
export const rankings = [
  { title: '全天榜', cid: 0, rankType: 2 },
  ...categories.slice(1).map((title, index) => ({ title, cid: index + 1, rankType: 1 })),
  { title: '宠物生活与园艺绿植', cid: 20, rankType: 1, goods: 2 },
  { title: '非遗', cid: 21, rankType: 1, goods: 0 },
]

/** JD names its rankings after its own departments. */
export const jdRankings = Object.entries({
  全部: '精选',
  手机数码: '数码',
  家用电器: '家电',
  食品饮料: '食品',
  美妆护肤: '美妆',
  母婴玩具: '母婴',
  居家日用: '居家',
  运动户外: '运动',
  图书文具: '文具',
}).map(([title, category], index) => ({ title, rankId: 200_000 + index, category }))

/** What brand sales and inspected goods are sorted by, each with the nearest of our categories. */
export const taobaoCategories: Record<number, string> = {
  2: '母婴',
  3: '美妆',
  4: '居家',
  5: '鞋包',
  6: '食品',
  7: '文具',
  8: '数码',
  9: '男装',
  10: '女装',
  11: '鞋包',
  12: '鞋包',
  13: '运动',
  14: '居家',
}

export function bestSellers(platform: Platform, category: string | number, most = 100): SentGoods[] {
  return findGoods(platform, { category, order: 'sales' }).slice(0, most)
}

/** Goods at a price that will not last, with what makes it so low. */
export function pickedDeals(category: number): object[] {
  const reasons = ['拍2件更低', '领券立减', '店铺首单', '限时直降', '']
  return findGoods('tb', { category, order: 'fee' }).map((goods, index) => ({
    ...goods,
    label: reasons[index % reasons.length],
    ...(index % 9 === 4 && { startPrice: 9.9, endPrice: 0.9 }),
  }))
}

/** Small packs to try. */
export const samples = findGoods('tb', { category: '美妆' }).map((goods, index) => ({
  ...goods,
  dtitle: index % 7 ? `${goods.dtitle ?? ''} 小样` : null,
  startPrice: 19.9 + (index % 5) * 10,
  endPrice: 4.9 + (index % 7) * 2,
}))

/** Floors of the page with large coupons. The first is only its banner. */
export const couponFloors = ['大额券', ...categories].map((title, index) => ({
  title,
  config: index ? { url: `/api/goods/search?cids=${index - 1}&sortType=12` } : {},
}))

const goodsBlock = (appName: string, keyword: string) => ({
  type: 'list',
  _attr: {
    appName,
    name: `${appName}专场`,
    auto_form: { platform: 'tb', sort: 0 },
    goodsList: findGoods('tb', { keyword })
      .slice(0, 24)
      .map(({ id }) => ({ id })),
  },
})

function customChannel(title: string, text: string, kinds: string, tone: number, colour: string) {
  const appUrl = banner('750x310', title, text, kinds, tone)
  return { type: 'banner', _attr: { appUrl, backgroundColor: colour } }
}

/** Channels that the operator has put together, by id. */
export const customChannels: Record<string, object[]> = {
  newyear: [
    customChannel('年货节', '领券再减 最高返20%', 'nuts,snacks', 0, '#e8552d'),
    goodsBlock('坚果零食', '食品'),
    { type: 'text', _attr: { name: '好礼成双' } },
    goodsBlock('新鲜水果', '苹果'),
    goodsBlock('茶叶', '茶'),
  ],
  warm: [
    customChannel('冬日暖居', '被子 四件套 放心试睡', 'bedding,towel', 5, '#f4efe6'),
    goodsBlock('床品', '四件套'),
    goodsBlock('暖饮', '保温杯'),
  ],
  digital: [
    customChannel('数码焕新季', '以旧换新 六期免息', 'phone,headphones', 6, '#232a4d'),
    goodsBlock('耳机', '耳机'),
    goodsBlock('手机', '手机'),
  ],
}

/** A brand with what it sells in one category, or of all. */
export function brandOnSale(index: number, category?: string) {
  const brandName = brands[index] ?? ''
  const own = shelfOf('tb').filter((goods) => goods.brandName === brandName)
  return {
    brandId: index + 1,
    brandName,
    brandLogo: sign(brandName, index),
    sales: own.reduce((sum, { sales }) => sum + sales, 0),
    maxDiscount: Math.ceil(Math.min(...own.map(({ startPrice, endPrice }) => endPrice / startPrice)) * 10),
    goodsList: findGoods('tb', { brand: brandName, category })
      .slice(0, 20)
      .map((goods) => ({ ...goods, sellerId: 7000 + index })),
  }
}
