/*
 * Turns a request into a stored order, and takes it back on cancellation. `placeOrder` settles the
 * request anew, compares the prices, and only then stores the order, clears the cart and books
 * coupon and points. Its refusals come before the order is stored, so a refused request leaves the
 * orders, cart, coupons and points as they were.
 */
import { pickUpStores } from '../../data/mall/pickUpStores.ts'
import { regionName } from '../../data/regions.ts'
import { nextId } from '../../nextId.ts'
import { Refusal } from '../../reply.ts'
import { minute } from '../../times.ts'
import type { Account } from '../Account.ts'
import { bookPoints } from '../ledgers.ts'
import { mallOrderStatus } from './mallOrderStatus.ts'
import type { MallOrder } from './orders.ts'
import { type OrderRequest, settleOrder } from './settleOrder.ts'

/** Takes an order at the price that the user has seen, with the coupon and the points that go into it. */
export function placeOrder(request: OrderRequest, account: Account): MallOrder {
  const { mall } = account
  const { type, items, lines, price, usePoint } = settleOrder(request, account)
  // Compared by position, as the settlement keeps the order of the request. These are the prices
  // before coupon and points.
  const hasSeen = items.every(({ payPrice }, index) => request.items[index]?.payPrice === payPrice)
  if (!hasSeen) throw new Refusal('商品价格已变化，请重新确认')

  const id = nextId(mall.orders)
  // Item ids run on through all orders of the account, because after-sales find an article by its
  // item id alone. If 7 is the highest so far, two new lines get 8 and 9.
  const lastItem = Math.max(0, ...mall.orders.flatMap((order) => order.items).map((item) => item.id))
  const now = Date.now()
  const order: MallOrder = {
    id,
    type,
    no: `o${now}${id}`,
    createTime: now,
    userRemark: request.remark,
    ...price,
    ...receiverOf(request, account),
    deliveryType: request.deliveryType,
    items: lines.map(({ skuId, count, price, payPrice }, index) => ({
      id: lastItem + index + 1,
      skuId,
      count,
      price,
      payPrice,
    })),
    ...(price.payPrice > 0
      ? { status: mallOrderStatus.unpaid, payOrderId: 500 + id }
      : { status: mallOrderStatus.unsent, payOrderId: 0, payTime: now, sendTime: now + 2 * minute }),
    couponId: request.couponId,
    usePoint,
    combinationActivityId: request.combinationActivityId,
    combinationHeadId: request.combinationHeadId,
  }
  mall.orders.unshift(order)
  // Lines bought straight from the goods page have no `cartId` and so remove nothing.
  mall.cart = mall.cart.filter((line) => !request.items.some(({ cartId }) => cartId === line.id))
  setCoupon(order, account, 2)
  if (usePoint > 0) bookPoints(account, '购物', `订单抵扣：${order.no}`, -usePoint)
  return order
}

/** What went into an order comes back when it is cancelled. */
export function cancelOrder(order: MallOrder, account: Account) {
  // To be called once for an order, as each call books the points back.
  Object.assign(order, { status: mallOrderStatus.cancelled, cancelTime: Date.now() })
  setCoupon(order, account, 1)
  const { no, usePoint = 0 } = order
  if (usePoint > 0) bookPoints(account, '购物', `订单取消，积分退回：${no}`, usePoint)
}

/**
 * Copies the address into the order, or checks the shop and the contact for goods that are
 * fetched.
 */
function receiverOf(request: OrderRequest, { mall }: Account) {
  const { deliveryType, addressId, pickUpStoreId, receiverName, receiverMobile } = request
  if (deliveryType === 1) {
    const address = mall.addresses.find(({ id }) => id === addressId)
    if (!address) throw new Refusal('收件地址不存在')
    const { name, mobile, areaId, detailAddress } = address
    return {
      receiverName: name,
      receiverMobile: mobile,
      receiverAreaName: regionName(areaId),
      receiverDetailAddress: detailAddress,
    }
  }
  const store = pickUpStores.find(({ id }) => id === pickUpStoreId)
  // An unknown shop is refused like a closed one.
  if (store?.status !== 1) throw new Refusal('自提门店已关闭')
  if (!receiverName || !receiverMobile) throw new Refusal('请填写联系人')
  // Lies between 10000000 and 99999999, so it has eight digits without padding.
  const pickUpVerifyCode = String(10_000_000 + Math.floor(Math.random() * 90_000_000))
  return { receiverName, receiverMobile, pickUpStoreId, pickUpVerifyCode }
}

/**
 * Status 1 makes a coupon usable, 2 marks it as used. An order without a coupon matches none and
 * changes nothing.
 */
function setCoupon({ couponId }: MallOrder, { coupons }: Account, status: number) {
  const coupon = coupons.find(({ id }) => id === couponId)
  if (coupon) coupon.status = status
}
