/** What the details of all outside platforms have in common. An empty one: the goods were taken down. */
export interface GoodsDetail {
  platform?: string
  goodsId?: string
  title?: string
  img?: string
  banners?: string[]
  /** Pictures that describe the goods. */
  details?: string[]
  startPrice?: number | string
  endPrice?: number | string
  /** The rebate, in yuan. */
  feePlatform?: number
  coupon?: number
  sales?: number | string
  cateName?: string
  shopName?: string
  shopLogo?: string
}
