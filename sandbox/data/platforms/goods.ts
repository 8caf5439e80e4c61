import { goodsPage } from '../pages/goodsPage.ts'
import { brands, catalogue, categories, type Entry } from './catalogue.ts'
import { roughen, type SentGoods } from './rough.ts'
import { searchGoods } from './search.ts'

/** Goods of one platform, made from their number alone: the same number always gives the same goods. */
export type Platform = 'tb' | 'jd' | 'pdd' | 'dy' | 'vip' | 'idleFish' | 'mall'

export type Goods = ReturnType<typeof makeGoods>

export const goodsPerPlatform = 1500

const shopSuffix: Record<Platform, string[]> = {
  tb: ['旗舰店', '官方店', '优选店'],
  jd: ['京东自营旗舰店', '官方旗舰店', '专卖店'],
  pdd: ['百亿补贴', '官方旗舰店', '工厂店'],
  dy: ['直播间', '官方旗舰店', '优选'],
  vip: ['特卖', '官方特卖', '品牌特卖'],
  idleFish: ['的小店', '闲置', '转卖'],
  mall: ['自营', '自营', '自营'],
}

/** Sellers fill the length that a title may have. */
const praise = '送礼自用两相宜 家庭实惠装 老客回购款 支持七天无理由退换 全国联保 顺丰包邮次日达'

function pick<Value>(values: readonly Value[], number: number): Value {
  return values[Math.abs(number) % values.length] as Value
}

/** Spreads neighbouring numbers widely. */
export function scatter(number: number): number {
  let value = (number + 1) * 2654435761
  value = (value ^ (value >>> 15)) >>> 0
  return (Math.imul(value, 2246822519) >>> 0) % 1_000_003
}

/** A few sell by the hundred thousand, most by the hundred, and what costs a lot hardly at all. */
function salesOf(chance: number, price: number): number {
  const rank = scatter(chance) / 1_000_003
  return Math.ceil(500 / (rank + 0.001) / Math.max(1, (price / 200) ** 2))
}

/** Second-hand goods can only be bought on a page of the operator's. */
export const layoutFor = (platform: string) => (platform === 'idleFish' ? goodsPage.id : undefined)

export function makeGoods(platform: Platform, number: number) {
  const chance = scatter(number + platform.charCodeAt(0) * 977)
  const article: Entry = pick(catalogue, chance)
  const brand = pick(brands, chance >> 4)
  const name = pick(article.names, chance >> 2)
  const spec = pick(article.specs, chance >> 2)
  const shop = `${brand}${pick(shopSuffix[platform], chance >> 1)}`
  const title = `【${brand}】${name} ${spec}`
  const startFen =
    Math.round((article.price * (70 + (chance % 75))) / 100) * 100 - pick([10, 10, 5, 0], chance)
  const couponFen = Math.min(Math.round((startFen * (8 + (chance % 30))) / 10_000) * 100, 20_000)
  const endFen = startFen - couponFen
  return {
    platform,
    detailId: layoutFor(platform),
    kind: article.kind,
    id: 100_000 + number,
    goodsId: `${platform}-${100_000 + number}`,
    img: `/pictures/goods/${article.kind}-${chance % 9}.svg`,
    title: chance % 8 ? title : `${title} ${article.labels.join(' ')} ${praise}`.slice(0, 60),
    dtitle: `${brand}${name}`,
    shopName: chance % 11 ? shop : `${shop}（${article.category}跨境保税仓直发顺丰次日达）`.slice(0, 25),
    shopType: platform === 'tb' && chance % 3 === 0 ? 1 : 0,
    startPrice: startFen / 100,
    endPrice: endFen / 100,
    coupon: couponFen / 100,
    feePlatform: Math.round(endFen * (0.02 + (chance % 9) / 100)) / 100,
    sales: salesOf(chance, endFen / 100),
    comments: 50 + (chance % 9000),
    labels: article.labels,
    category: article.category,
    brandName: brand,
  }
}

/** Those of Taobao also go by their number alone. */
export function goodsById(goodsId: string): SentGoods | undefined {
  const [, platform = 'tb', number] = /^(?:(\w+)-)?(\d+)$/.exec(goodsId) ?? []
  return number && platform in shopSuffix
    ? roughen(makeGoods(platform as Platform, Number(number) - 100_000))
    : undefined
}

type Order = 'sales' | 'price' | 'priceDown' | 'fee'

interface GoodsQuery {
  /** A name of `categories`, or its place among them. */
  category?: string | number
  keyword?: string
  brand?: string
  maxPrice?: number
  minCoupon?: number
  order?: Order
}

const comparisons: Record<Order, (a: Goods, b: Goods) => number> = {
  sales: (a, b) => b.sales - a.sales,
  price: (a, b) => a.endPrice - b.endPrice,
  priceDown: (a, b) => b.endPrice - a.endPrice,
  fee: (a, b) => b.feePlatform - a.feePlatform,
}

const shelves = new Map<Platform, Goods[]>()

export function shelfOf(platform: Platform): Goods[] {
  const shelf =
    shelves.get(platform) ??
    Array.from({ length: goodsPerPlatform }, (_, number) => makeGoods(platform, number))
  shelves.set(platform, shelf)
  return shelf
}

const finds = new Map<string, readonly SentGoods[]>()

/** All goods of a platform that fit a query. The result never changes, so it is kept. */
export function findGoods(platform: Platform, query: GoodsQuery = {}): readonly SentGoods[] {
  const key = JSON.stringify([platform, query])
  const found = finds.get(key) ?? lookFor(platform, query)
  finds.set(key, found)
  return found
}

function lookFor(platform: Platform, query: GoodsQuery): SentGoods[] {
  const category = typeof query.category === 'number' ? categories[query.category] : query.category
  const { brand, maxPrice = Number.POSITIVE_INFINITY, minCoupon = 0 } = query
  const found = searchGoods(shelfOf(platform), query.keyword).filter(
    (goods) =>
      (!brand || goods.brandName === brand) &&
      goods.endPrice <= maxPrice &&
      goods.coupon >= minCoupon &&
      (!category || category === '精选' || goods.category === category),
  )
  return (query.order ? found.sort(comparisons[query.order]) : found).map(roughen)
}

/** Pinduoduo's prices are those without the coupon. */
export function beforeCoupon(goods: SentGoods): SentGoods {
  const [endPrice, coupon] = [Number(goods.endPrice), Number(goods.coupon)]
  return endPrice ? { ...goods, endPrice: Math.round((endPrice + coupon) * 100) / 100 } : goods
}
