import * as v from 'valibot'
import { flag, listOf, maybe, needed, number, type Read, record, text, yuan } from '#/net/schema.ts'

/** What the detail of goods holds, whatever their platform. Some platforms send a part of it in another form. */
export const detailFields = {
  platform: text,
  goodsId: text,
  title: text,
  /** A short title, or what is good about the goods. */
  dtitle: text,
  img: text,
  banners: listOf(needed(text)),
  /** Pictures that describe the goods. */
  details: listOf(needed(text)),
  /** After the coupon. */
  endPrice: text,
  startPrice: text,
  /** The rebate. */
  feePlatform: yuan,
  coupon: yuan,
  /** "满99减20", or only what one has to spend. */
  couponLimit: text,
  couponStart: text,
  couponEnd: text,
  sales: text,
  comments: text,
  cateName: text,
  /** The place among the goods that sell best in that category. */
  cateRank: text,
  /** What makes the price a good one. */
  desc: text,
  /** Selling points. */
  labels: listOf(needed(text)),
  /** 1: a Tmall shop. */
  shopType: number,

  shopName: text,
  shopLogo: text,
  sellerId: text,
  /** The shop, without the user's rebate. */
  link: text,
  descScore: text,
  serviceScore: text,
  shipScore: text,
  /** How many of a hundred comments are good. */
  goodsCommentShare: text,
  /** JD sells the goods itself. */
  isOwner: flag,
  /** When they will arrive. */
  logisticsInfo: text,
  /** The seller of second-hand goods has a shop of this grade. */
  isFishShop: flag,
  userFishShopGrade: number,
}

const detail = record(detailFields)

/** One without a title: the goods were taken down. */
export type GoodsDetail = Partial<Read<typeof detail>>

export const goodsDetail = v.pipe(
  maybe(detail),
  v.transform((read): GoodsDetail => read ?? {}),
)
