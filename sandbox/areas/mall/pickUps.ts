/*
 * Lets shop staff find a waiting order by its code and then confirm that it was handed over. Both
 * steps search waitingOrders, which gathers orders from all accounts and not just from that of the
 * caller. The lookup replies with a number made by numberOf, and the confirmation finds the order
 * again by that number.
 */
import { Hono } from 'hono'
import type { Account } from '../../accounts/Account.ts'
import { allAccounts } from '../../accounts/accounts.ts'
import { mallOrderStatus } from '../../accounts/mall/mallOrderStatus.ts'
import { type MallOrder, mallOrderReply, receiveOrder } from '../../accounts/mall/orders.ts'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { pickUpStores } from '../../data/mall/pickUpStores.ts'
import { ok, refuse } from '../../reply.ts'

/** Shops hand over the orders that customers collect. */
export const pickUps = new Hono<SignedIn>()

/** Whoever has signed the contract works at the shops. */
pickUps.use('/pick-up-*', signedIn, async (context, next) => {
  // Replying without calling next keeps the request from the handlers below.
  if (!context.var.account.contractPath) return refuse(context, '您不是门店核销员')
  await next()
})

pickUps.get('/pick-up-verify', (context) => {
  const code = context.req.query('pickUpVerifyCode')
  const found = waitingOrders().find(({ order }) => order.pickUpVerifyCode === code)
  // An unknown code is answered with ok and no data, not with a refusal.
  if (!found) return ok(context)
  const { order, customer } = found
  const store = pickUpStores.find(({ id }) => id === order.pickUpStoreId)
  // The id after the spread replaces the order's own. Order 12 of customer 3 becomes 300012, which
  // stays unique while order ids are below 100000.
  return ok(context, {
    ...mallOrderReply(order, customer),
    id: numberOf(order, customer),
    pickUpStoreName: store?.name,
  })
})

pickUps.put('/pick-up-confirm', (context) => {
  const id = Number(context.req.query('id'))
  const found = waitingOrders().find(({ order, customer }) => numberOf(order, customer) === id)
  if (!found) return refuse(context, '订单已核销或已取消')
  receiveOrder(found.order, found.customer)
  return ok(context, true)
})

function waitingOrders() {
  // Each order is paired with its customer, because receiveOrder, mallOrderReply and numberOf need
  // both.
  return allAccounts().flatMap((customer) =>
    customer.mall.orders
      .filter(({ status, deliveryType }) => status === mallOrderStatus.unsent && deliveryType === 2)
      .map((order) => ({ order, customer })),
  )
}

/** A number that is unique for the shop, since each customer's orders are counted from 1. */
const numberOf = (order: MallOrder, customer: Account) => customer.id * 100_000 + order.id
