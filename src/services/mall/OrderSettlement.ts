import type { Fen } from '#/lib/money.ts'
import { code, count, fen, listOf, maybe, needed, number, type Read, record, text } from '#/net/schema.ts'
import { ownCoupon } from './CouponService.ts'
import type { DeliveryType } from './deliveryTypes.ts'
import { mallAddress } from './MallAddressService.ts'
import { mallOrderPrice } from './MallOrder.ts'
import { picture } from './picture.ts'
import { skuProperties } from './skuProperties.ts'

/** Goods that are to be ordered. */
export interface OrderLine {
  skuId: number
  /** The goods that `skuId` belongs to. */
  spuId?: number
  count: number
  /** The line of the cart that is ordered. */
  cartId?: number
  categoryId?: number
  picUrl?: string
  spuName?: string
  /** The chosen specification in words. */
  skuText?: string
  price?: Fen
  /** For the whole line. */
  payPrice?: Fen
}

/** An order as it is sent to be priced or placed. */
export interface OrderRequest {
  items: OrderLine[]
  deliveryType: DeliveryType
  /** Whether points are used up for it. */
  pointStatus: boolean
  addressId?: number
  couponId?: number
  pickUpStoreId?: number
  receiverName?: string
  receiverMobile?: string
  seckillActivityId?: number
  combinationActivityId?: number
  combinationHeadId?: number
  pointActivityId?: number
}

const settledLine = record({
  skuId: needed(number),
  price: fen,
  payPrice: fen,
  picUrl: picture,
  spuName: text,
  properties: skuProperties,
})

/** What an order costs, and what can be used for it. */
export const orderSettlement = record({
  items: listOf(settledLine),
  price: mallOrderPrice,
  /** 0: at the usual price, without an activity. */
  type: code,
  /** The points that the user has, and those that go into the order. */
  totalPoint: count,
  usePoint: count,
  coupons: listOf(ownCoupon),
  /** The user's default address, for an order without one. */
  address: maybe(mallAddress),
})

export type SettledLine = Read<typeof settledLine>
export type OrderSettlement = Read<typeof orderSettlement>
