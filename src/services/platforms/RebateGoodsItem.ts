import * as v from 'valibot'
import { asSent, flag, listOf, maybe, needed, number, type Read, record, text, yuan } from '#/net/schema.ts'

/** A word that a shop says of an offer; some write it as a record. */
const tag = v.union([
  needed(text),
  v.pipe(
    record({ text, name: text }),
    v.transform((it) => it.text || it.name),
  ),
])

/** One item in a goods list of an outside platform. Prices are yuan, as the platform writes them. */
export const rebateGoods = record({
  id: asSent,
  goodsId: asSent,
  /** "tb", "jd", "pdd", "dy", "vip", "mt", "idleFish", "mall", "local" or "dyLife". */
  platform: v.optional(needed(text)),
  /** The platform, where `platform` is missing. */
  category: v.optional(needed(text)),
  /** 1: a Tmall shop. */
  shopType: number,
  img: text,
  whiteImg: text,
  title: text,
  /** A short title for cards. */
  dtitle: text,
  shopName: text,
  brandName: text,
  brandLogo: text,
  /** The shop on Taobao. */
  sellerId: asSent,
  /** The price after the coupon. */
  endPrice: text,
  startPrice: text,
  coupon: text,
  /** The coupon on Vipshop, whose prices are those before it. */
  couponInfo: maybe(record({ fav: yuan })),
  /** What the user gets back. */
  feePlatform: text,
  /** A number, or words such as "热销1000+件". */
  sales: text,
  comments: text,
  /** Coupons that users have taken for it. */
  couponReceiveNum: text,
  /** In metres. */
  distance: number,
  /** Selling points. */
  labels: listOf(needed(text)),
  label: text,

  /** The seller of second-hand goods has a shop of this grade. */
  isFishShop: flag,
  userFishShopGrade: number,

  /** Food delivery: price, place in the rankings, fee, least order and minutes. */
  priceLabel: text,
  rankLabel: text,
  dianPingRankLabel: text,
  distributionCost: text,
  lastDeliveryFee: text,
  deliveryDuration: text,
  /** With `goodsId` they make its link. */
  mtPlatform: asSent,
  mtBizLine: asSent,

  /** An offer of a shop near the user has names of its own for most of this. */
  item_title: text,
  item_img: text,
  pic: text,
  background_img: text,
  shop_name: text,
  price: text,
  origin_price: text,
  sold: text,
  item_tag: listOf(tag),
})

export type RebateGoodsItem = Partial<Read<typeof rebateGoods>>
