/** One item in a goods list of an outside platform. Any key may be missing. */
export interface RebateGoodsItem {
  id?: number | string
  goodsId?: number | string
  /** "tb", "jd", "pdd", "dy", "vip", "mt", "idleFish", "mall", "local" or "dyLife". */
  platform?: string
  /** The platform, where `platform` is missing. */
  category?: string
  /** 1: a Tmall shop. */
  shopType?: number
  img?: string
  whiteImg?: string
  title?: string
  /** A short title for cards. */
  dtitle?: string
  shopName?: string
  /** The price after the coupon, in yuan. */
  endPrice?: number | string
  startPrice?: number | string
  /** What the user gets back, in yuan. */
  feePlatform?: number | string
  sales?: number | string
  comments?: number | string
  /** In metres. */
  distance?: number | string
  /** Selling points. */
  labels?: string[]
  label?: string
  item_tag?: (string | { text?: string; name?: string })[]

  /** The seller of second-hand goods has a shop of this grade. */
  isFishShop?: boolean
  userFishShopGrade?: number

  /** Food delivery: price, place in the rankings, fee, least order and minutes. */
  priceLabel?: string
  rankLabel?: string
  dianPingRankLabel?: string
  distributionCost?: string
  lastDeliveryFee?: string
  deliveryDuration?: string
  /** With `goodsId` they make its link. */
  mtPlatform?: number
  mtBizLine?: number
}

/** An offer of a shop near the user. */
export interface LocalLifeOffer {
  platform?: string
  shopType?: number
  item_title?: string
  item_img?: string
  pic?: string
  background_img?: string
  shop_name?: string
  price?: number | string
  origin_price?: number | string
  feePlatform?: number | string
  /** In metres. */
  distance?: number | string
  sold?: number | string
  item_tag?: RebateGoodsItem['item_tag']
}
