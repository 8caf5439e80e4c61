/*
 * Extends goods from a list into the fuller record of a detail page. Fields shared by all
 * platforms are worked out first, then a function for the platform may replace or add some. Most
 * values derive from the id, so the same goods keep the same scores and rank, while coupon dates
 * move with the clock.
 */
import { banner, sign } from '../../pictures/addresses.ts'
import { day, dayOf } from '../../times.ts'
import { beforeCoupon, type Platform } from './goods.ts'
import type { SentGoods } from './rough.ts'

const text = (value: unknown) => String(value ?? '')

/** What a detail has beyond the card of the goods. Some of its fields differ from platform to platform. */
export function detailOf(goods: SentGoods) {
  const detail = { ...goods, ...common(goods) }
  // The platform's fields are spread last so that they win over the common ones. A platform
  // without an entry, such as mall, adds nothing.
  return { ...detail, ...ownWays[goods.platform]?.(detail) }
}

type Detail = SentGoods & ReturnType<typeof common>

function common(goods: SentGoods) {
  const { id, category, platform } = goods
  const kind = text(goods.kind)
  const labels = Array.isArray(goods.labels) ? goods.labels.filter(Boolean) : []
  const [, tone = '0'] = /-(\d)\.svg/.exec(text(goods.img)) ?? []
  // The steps keep the three pictures different and within 0 to 8: tone 7 gives 7, 0 and 3.
  const tones = [0, 2, 5].map((step) => (Number(tone) + step) % 9)
  const shopName = text(goods.shopName)
  const coupon = Number(goods.coupon)
  // Rounded down for the coupon text: a price of 129.9 with a coupon of 20 reads 满129减20. Without
  // a coupon the text stays empty.
  const limit = Math.floor(Number(goods.startPrice))
  return {
    banners: ['', ...tones.map((other) => `/pictures/goods/${kind}-${other}.svg`)],
    details: [text(goods.dtitle || category), ...labels, '退换无忧'].map((word, index) =>
      banner('detail', text(word), detailLines[index % detailLines.length] ?? '', kind, Number(tone) + index),
    ),
    cateName: category,
    cateRank: String(id % 20),
    shopLogo: shopName && sign(shopName, id % 9),
    sellerId: platform === 'tb' ? String(id * 7) : undefined,
    link: `https://shop${id}.taobao.com`,
    descScore: id % 3 ? '4.9' : 4.7,
    serviceScore: id % 5 ? '4.8' : 0,
    shipScore: id % 7 ? 4.8 : null,
    couponLimit: coupon > 0 && limit > 0 ? `满${limit}减${coupon}` : '',
  }
}

const detailLines = ['源头好货 用心挑选', '看得见的用料', '每一处都替你想到', '七天无理由 运费险护航']

const ownWays: Partial<Record<Platform, (goods: Detail) => object>> = {
  tb: ({ id, banners, coupon }) => ({
    imgs: banners.filter(Boolean).join(),
    couponStart: Number(coupon) > 0 ? `${dayOf(Date.now() - (id % 9) * day)} 00:00:00` : '',
    couponEnd: Number(coupon) > 0 ? `${dayOf(Date.now() + (id % 7) * day)} 23:59:59` : '',
    desc: id % 4 ? '' : '券后再返现金，比双 11 还便宜',
  }),
  jd: ({ id, goodsId, coupon, couponLimit, startPrice, details }) => ({
    itemId: goodsId,
    couponLink: `https://coupon.m.jd.com/${id}`,
    couponLimit: couponLimit && Math.floor(Number(startPrice)),
    owner: String(id % 2),
    isOwner: id % 2,
    goodsCommentShare: 97,
    coupon,
    details: [...details, `${details[0]}?s800x800`],
    detailImages: details,
  }),
  pdd: (goods) => ({
    ...beforeCoupon(goods),
    materialList: goods.id % 2 ? [{ goodsGalleryUrls: goods.details }] : [],
  }),
  // The coupon is cleared only after beforeCoupon has added it to the price, 80 and 20 making 100.
  vip: (goods) => ({
    ...beforeCoupon(goods),
    coupon: undefined,
    couponInfo: { fav: goods.coupon },
    destUrl: goods.goodsId,
    adCode: `ad${goods.id}`,
    goodsDetailPictures: goods.details,
  }),
  dy: ({ banners }) => ({
    banners: banners.filter(Boolean),
    logisticsInfo: '48 小时内从杭州发货，预计 3 天后送达',
  }),
  idleFish: ({ id, details }) => ({
    imgs: details,
    details: [],
    isFishShop: id % 2,
    userFishShopGrade: id % 6,
  }),
}

/** Goods whose number ends like this have left the shop, may not be promoted, or have no link. */
const endings = { '404': 'soldOut', '403': 'refused', '405': 'withoutLink' } as const

export function fateOf(goodsId: string): 'soldOut' | 'refused' | 'withoutLink' | undefined {
  // Only the last three characters count, so tb-100404 is soldOut; other endings give undefined.
  return endings[goodsId.slice(-3) as keyof typeof endings]
}
