import { listOf, needed, number, type Read, record, text } from '#/net/schema.ts'

/** What the details of all outside platforms have in common. One without a title: the goods were taken down. */
export const goodsDetail = record({
  platform: text,
  goodsId: text,
  title: text,
  img: text,
  banners: listOf(needed(text)),
  /** Pictures that describe the goods. */
  details: listOf(needed(text)),
  startPrice: text,
  endPrice: text,
  /** The rebate, in yuan. */
  feePlatform: number,
  coupon: number,
  sales: text,
  cateName: text,
  shopName: text,
  shopLogo: text,
})

export type GoodsDetail = Partial<Read<typeof goodsDetail>>
