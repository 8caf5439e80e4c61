/*
 * Turns a short table of past orders into full mall orders. The table gives times as hours before
 * now, so the orders are equally old whenever `ownMallOrders` is called. `line` prices the
 * articles from the goods of the mall, `statusOf` reads the state from the steps taken, and
 * `placed` joins both with defaults that the table may override. Pick-up codes and group numbers
 * are random and change from call to call.
 */
import { mallOrderStatus } from '../../accounts/mall/mallOrderStatus.ts'
import type { MallOrder, MallOrderItem } from '../../accounts/mall/orders.ts'
import { hour } from '../../times.ts'
import { spuOf } from './spus.ts'

const receiver = {
  receiverName: '林晓南',
  receiverMobile: '13800138000',
  receiverAreaName: '浙江省杭州市西湖区',
  receiverDetailAddress: '文三路 478 号华星时代广场 A 座 1203 室',
}

/** What was ordered, and how long ago in hours each step was taken. */
interface Past extends Partial<MallOrder> {
  /**
   * The place in the list sets the count: one of the first article, two of the second, and so on.
   */
  spuIds: number[]
  created: number
  paid?: number
  sent?: number
  received?: number
  cancelled?: number
}

/** The oldest first. Nobody has said yet what they think of what was received. */
const past: Past[] = [
  { spuIds: [100_002, 100_012, 100_033], created: 700, paid: 699, sent: 680, received: 620 },
  {
    spuIds: [100_054],
    created: 500,
    paid: 500,
    cancelled: 499,
    userRemark: '尽量周末送',
    type: 3,
    combinationActivityId: 1_000_543,
  },
  { spuIds: [100_024, 100_041], created: 300, paid: 300, sent: 290, received: 240 },
  { spuIds: [100_026], created: 60, paid: 60, sent: 40 },
  { spuIds: [100_052, 100_028], created: 30, paid: 30, sent: 1, userRemark: '请放门口的柜子' },
  { spuIds: [100_032], created: 20, paid: 20, type: 3, combinationActivityId: 1_000_323 },
  {
    spuIds: [100_035],
    created: 9,
    paid: 8,
    deliveryType: 2,
    pickUpStoreId: 1,
    receiverAreaName: undefined,
    receiverDetailAddress: undefined,
  },
  { spuIds: [100_046, 100_045, 100_044, 100_043], created: 0.1 },
]

/** The newest first. */
export function ownMallOrders(): MallOrder[] {
  // Runs on through all orders, so that no two lines share an id: the first order has 1 to 3, the
  // second has 4.
  let itemId = 0
  // Ids are given from the oldest on, before the list is turned round. `reverse` works on the
  // array that `map` has made, so `past` keeps its order.
  return past
    .map((one, index) => {
      const items = one.spuIds.map((spuId, place) => line(++itemId, spuId, place + 1))
      return placed(index + 1, items, one)
    })
    .reverse()
}

function line(id: number, spuId: number, count: number): MallOrderItem {
  // An article that is not found gives a line with SKU 0 and price 0 instead of an error.
  const sku = spuOf(spuId)?.skus[0]
  const price = sku?.price ?? 0
  return { id, skuId: sku?.id ?? 0, count, price, payPrice: price * count }
}

function statusOf({ paid, sent, received, cancelled }: Past) {
  // The furthest step decides, so the order of these tests matters: the cancelled order has been
  // paid too. A step at 0 hours would count as not taken.
  if (cancelled) return mallOrderStatus.cancelled
  if (received) return mallOrderStatus.received
  if (sent) return mallOrderStatus.sent
  return paid ? mallOrderStatus.unsent : mallOrderStatus.unpaid
}

function placed(id: number, items: MallOrderItem[], past: Past): MallOrder {
  const { spuIds, created, paid, sent, received, cancelled, ...rest } = past
  const ago = (hours: number | undefined) => (hours === undefined ? undefined : Date.now() - hours * hour)
  const totalPrice = items.reduce((sum, { payPrice }) => sum + payPrice, 0)
  // `rest` comes last so that the table wins: the order to be picked up sets `deliveryType` to 2
  // and clears the address, as a key holding undefined overwrites as well. The order with id 1
  // gets the number o20260104729. Odd ids that are paid use the balance, and `moneyRecords` looks
  // for that name.
  return {
    id,
    items,
    no: `o${20_260_000_000 + id * 104_729}`,
    type: 0,
    status: statusOf(past),
    deliveryType: 1,
    payOrderId: 500 + id,
    ...receiver,
    totalPrice,
    payPrice: totalPrice,
    deliveryPrice: 0,
    couponPrice: 0,
    discountPrice: 0,
    vipPrice: 0,
    pointPrice: 0,
    createTime: Date.now() - created * hour,
    payTime: ago(paid),
    payChannelName: paid && (id % 2 ? '余额支付' : '微信支付'),
    ...(sent && { deliveryTime: ago(sent), logisticsName: '顺丰速运', logisticsNo: `SF139000000${id}042` }),
    receiveTime: ago(received),
    finishTime: ago(received),
    cancelTime: ago(cancelled),
    ...(rest.pickUpStoreId && { pickUpVerifyCode: String(newNumber()) }),
    ...(rest.combinationActivityId && { combinationRecordId: newNumber() }),
    ...rest,
  } as MallOrder
}

/** For the code to pick an order up with, and for a group that its buyer has opened: others have their own. */
const newNumber = () => 10_000_000 + Math.floor(Math.random() * 90_000_000)
