/** One item in a goods list of an outside platform. */
export interface RebateGoodsItem {
  platform?: string
  /** 1: a Tmall shop. */
  shopType?: number
  img?: string
  title?: string
  shopName?: string
  /** The price after the coupon, in yuan. */
  endPrice?: number | string
  startPrice?: number | string
  sales?: number | string
  /** Selling points. */
  labels?: string[]
}
