import { skuOf } from '../../data/mall/spus.ts'
import { day, minute } from '../../times.ts'
import type { Account } from '../Account.ts'
import { bookMoney, bookPoints } from '../ledgers.ts'
import { afterSaleOf } from './afterSales.ts'
import { enterGroup, groupOf } from './groups.ts'
import { mallOrderStatus } from './mallOrderStatus.ts'
import { offerPayOrders, payStatus } from './payOrders.ts'

/** An order in the mall. Amounts are in fen. */
export interface MallOrder extends MallOrderPrices {
  id: number
  no: string
  /** 0: at the usual price, 1: in a flash sale, 3: in a group, 4: for points. */
  type: number
  /** One of `mallOrderStatus`. */
  status: number
  items: MallOrderItem[]
  /** What has to be paid for it, 0 for nothing. */
  payOrderId: number
  /** 1: sent, 2: fetched at a shop. */
  deliveryType: number
  receiverName: string
  receiverMobile: string
  receiverAreaName?: string
  receiverDetailAddress?: string
  pickUpStoreId?: number
  pickUpVerifyCode?: string
  userRemark?: string
  createTime: number
  payTime?: number
  payChannelName?: string
  /** When the parcel leaves; without it the order waits until the developer sends it. */
  sendTime?: number
  deliveryTime?: number
  logisticsName?: string
  logisticsNo?: string
  receiveTime?: number
  finishTime?: number
  cancelTime?: number
  refundPrice?: number
  /** What the user has put into it, to be given back when it is cancelled. */
  couponId?: number
  usePoint?: number
  combinationActivityId?: number
  /** The group that the buyer wants to join; none for one of their own. */
  combinationHeadId?: number
  /** The group that they are in. */
  combinationRecordId?: number
}

interface MallOrderPrices {
  totalPrice: number
  deliveryPrice: number
  couponPrice: number
  discountPrice: number
  vipPrice: number
  pointPrice: number
  payPrice: number
}

export interface MallOrderItem {
  id: number
  skuId: number
  count: number
  price: number
  /** For the whole line, with its share of what was taken off. */
  payPrice: number
}

export function findMallOrder(account: Account, id: number): MallOrder | undefined {
  const order = account.mall.orders.find((one) => one.id === id)
  if (order) moveOn(order, account)
  return order
}

/** Users have a day to pay. What they have paid leaves within minutes. */
offerPayOrders((account, payOrderId) => {
  const order = account.mall.orders.find((one) => one.payOrderId === payOrderId)
  if (!order) return undefined
  const { id, no, payPrice, createTime, payTime } = order
  const unpaid = order.status === mallOrderStatus.cancelled ? payStatus.closed : payStatus.open
  return {
    id: payOrderId,
    merchantOrderId: id,
    orderNo: no,
    price: payPrice,
    subject: subjectOf(order),
    status: payTime ? payStatus.paid : unpaid,
    expireTime: createTime + day,
    onPaid(payChannelName) {
      const now = Date.now()
      const { unsent } = mallOrderStatus
      Object.assign(order, { status: unsent, payTime: now, payChannelName, sendTime: now + 2 * minute })
      if (order.type === 3) enterGroup(order, account)
    },
  }
})

function subjectOf({ items }: MallOrder) {
  const name = skuOf(items[0]?.skuId ?? 0)?.spu.name ?? '商品'
  return items.length > 1 ? `${name} 等多件` : name
}

/** The parcel leaves when its time has come, in group buying only once the group is complete. */
export function moveOn(order: MallOrder, account: Account) {
  if (order.status !== mallOrderStatus.unsent) return
  const group = groupOf(order.combinationRecordId ?? 0)
  if (group?.status === 0) return
  if (group?.status === 2) {
    Object.assign(order, {
      status: mallOrderStatus.cancelled,
      cancelTime: group.expires,
      refundPrice: order.payPrice,
    })
    return bookMoney(account, '拼团失败退款', order.payPrice)
  }
  if (order.deliveryType === 1 && order.sendTime && order.sendTime <= Date.now()) {
    sendParcel(order, order.sendTime)
  }
}

function sendParcel(order: MallOrder, deliveryTime = Date.now()) {
  const logisticsNo = `SF${String(1_390_000_000_000 + order.id * 7919)}`
  const status = mallOrderStatus.sent
  Object.assign(order, { status, deliveryTime, logisticsName: '顺丰速运', logisticsNo })
}

/** The customer has the goods, and gets a point for each yuan. */
export function receiveOrder(order: MallOrder, account: Account) {
  const now = Date.now()
  Object.assign(order, { status: mallOrderStatus.received, receiveTime: now, finishTime: now })
  const points = Math.floor(order.payPrice / 100)
  if (points > 0) bookPoints(account, '购物', `订单完成：${order.no}`, points)
}

/** The order in a reply. */
export function mallOrderReply(order: MallOrder, { mall }: Account) {
  const { sendTime, items, ...rest } = order
  return {
    ...rest,
    productCount: items.reduce((sum, { count }) => sum + count, 0),
    commentStatus: items.every(({ id }) => mall.comments.some(({ orderItemId }) => orderItemId === id)),
    items: items.map((item) => {
      const { spu, sku } = skuOf(item.skuId) ?? {}
      return {
        ...item,
        ...afterSaleOf(item.id, mall.afterSales),
        spuId: spu?.id,
        spuName: spu?.name,
        picUrl: sku?.picUrl || spu?.picUrl,
        properties: sku?.properties,
      }
    }),
  }
}

/**
 * The way of a parcel so far, the newest first: as long as nobody has received it, it gets no further than
 * the door.
 */
export function tracksOf({ deliveryTime, receiveTime, receiverAreaName = '' }: MallOrder) {
  if (!deliveryTime) return []
  const stops: [minutes: number, content: string][] = [
    [0, '商家已发货，包裹等待揽收'],
    [2, '【杭州市】顺丰速运 已收取快件'],
    [20, '【杭州市】快件在【杭州萧山转运中心】完成分拣，准备发往下一站'],
    [90, `【${receiverAreaName}】快件到达营业点，正在派送途中，请保持电话畅通`],
  ]
  const passed = stops
    .map(([minutes, content]) => ({ time: deliveryTime + minutes * minute, content }))
    .filter(({ time }) => time <= Math.min(Date.now(), receiveTime ?? Date.now()))
  return [
    ...passed,
    ...(receiveTime ? [{ time: receiveTime, content: '您的快件已签收，感谢使用' }] : []),
  ].reverse()
}
