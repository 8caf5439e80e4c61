import * as v from 'valibot'
import {
  code,
  count,
  fen,
  flag,
  id,
  listOf,
  maybe,
  needed,
  number,
  type Read,
  record,
  text,
  time,
} from '#/net/schema.ts'
import { deliveryTypes } from './deliveryTypes.ts'
import { picture } from './picture.ts'
import { skuProperties } from './skuProperties.ts'

/** `unsent`: paid, and still to be sent or fetched. */
export const mallOrderStatus = { unpaid: 0, unsent: 10, sent: 20, received: 30, cancelled: 40 } as const

const amounts = {
  totalPrice: fen,
  deliveryPrice: fen,
  couponPrice: fen,
  discountPrice: fen,
  vipPrice: fen,
  pointPrice: fen,
  payPrice: fen,
}

export const mallOrderPrice = record(amounts)

const orderItem = record({
  id: needed(number),
  skuId: id,
  spuId: id,
  spuName: text,
  picUrl: picture,
  price: fen,
  /** For the whole line. */
  payPrice: fen,
  count: v.optional(needed(number), 1),
  properties: skuProperties,
  /** 0: none, 10: a refund is under way, 20: refunded. */
  afterSaleStatus: code,
  afterSaleId: id,
})

const address = record({ name: text, mobile: text, areaName: text, detailAddress: text })

type MallOrderAddress = Read<typeof address>
export type MallOrderPrice = Read<typeof mallOrderPrice>
export type OrderItem = Read<typeof orderItem>

const sent = record({
  id: needed(number),
  no: text,
  type: code,
  status: code,
  productCount: count,
  /** What the cashier asks for, 0 for nothing to pay. */
  payOrderId: id,
  items: listOf(orderItem),
  combinationActivityId: id,
  /** The user's place in the group, 0 as long as there is none. */
  combinationRecordId: id,
  userRemark: maybe(v.string()),
  remark: text,
  /** One of `deliveryTypes`. */
  deliveryType: code,
  createTime: time,
  payTime: time,
  payChannelName: text,
  logisticsName: text,
  logisticsNo: text,
  deliveryTime: time,
  receiveTime: time,
  finishTime: time,
  cancelTime: time,
  pickUpVerifyCode: text,
  pickUpStoreId: id,
  commentStatus: flag,
  refundPrice: fen,
  price: maybe(mallOrderPrice),
  address: maybe(address),
  receiverName: text,
  receiverMobile: text,
  receiverAreaName: text,
  receiverDetailAddress: text,
  ...amounts,
})

/**
 * An order in the mall. Some replies have the amounts and the receiver in records of their own, others beside
 * the rest.
 */
export const mallOrder = v.pipe(
  sent,
  v.transform((order) => ({
    ...order,
    remark: order.userRemark?.trim() ?? order.remark,
    price: order.price ?? amountsOf(order),
    address: order.address ?? receiverOf(order),
  })),
)

export type MallOrder = Read<typeof mallOrder>

/** Whether the order was bought in a group. */
export const isGroupOrder = ({ type }: Pick<MallOrder, 'type'>) => type === 3

/** Whether the order is paid and waits at a store. */
export function isReadyForPickUp({ status, deliveryType }: Pick<MallOrder, 'status' | 'deliveryType'>) {
  return status === mallOrderStatus.unsent && deliveryType === deliveryTypes.pickUp
}

/** Whether the goods are collected at a store, with a code. */
export function hasPickUpCode({ deliveryType, pickUpVerifyCode }: MallOrder) {
  return deliveryType === deliveryTypes.pickUp && pickUpVerifyCode !== ''
}

/** Whether the goods have been received, or never will be. */
export function isOver({ status }: MallOrder) {
  return status === mallOrderStatus.received || status === mallOrderStatus.cancelled
}

function amountsOf(order: Read<typeof sent>): MallOrderPrice {
  const { totalPrice, deliveryPrice, couponPrice, discountPrice, vipPrice, pointPrice, payPrice } = order
  return { totalPrice, deliveryPrice, couponPrice, discountPrice, vipPrice, pointPrice, payPrice }
}

function receiverOf(order: Read<typeof sent>): MallOrderAddress | undefined {
  const { receiverName, receiverMobile, receiverAreaName, receiverDetailAddress } = order
  if (!receiverName) return undefined
  return {
    name: receiverName,
    mobile: receiverMobile,
    areaName: receiverAreaName,
    detailAddress: receiverDetailAddress,
  }
}

/** "" for a state that the application doesn't know. */
export function mallOrderStatusText(order: MallOrder): string {
  const { status, commentStatus } = order
  const texts: Record<number, string> = {
    [mallOrderStatus.unpaid]: '待付款',
    [mallOrderStatus.unsent]: isReadyForPickUp(order) ? '待自提' : '待发货',
    [mallOrderStatus.sent]: '已发货',
    [mallOrderStatus.received]: commentStatus ? '已完成' : '待评价',
    [mallOrderStatus.cancelled]: '已取消',
  }
  return texts[status] ?? ''
}
