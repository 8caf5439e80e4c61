/*
 * Reports fees by day, month and platform. Amounts are added up in fen and divided by 100 only for
 * the reply.
 */
import { Hono } from 'hono'
import { canOpen, feeOf, ordersEarnedWith, ordersOfFan } from '../../accounts/earnings.ts'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { orderPlatforms } from '../../data/account/orders.ts'
import { ok } from '../../reply.ts'

/** What the user's orders bring, in yuan. */
export const earnings = new Hono<SignedIn>()

earnings.get('/fee', signedIn, (context) => {
  // Period 1 gives the first figure, today, and period 3 the second, the month.
  const [today, month] = [1, 3].map((period) => feeOf(ordersEarnedWith(context.var.account, 1, period)) / 100)
  return ok(context, { today, month })
})

earnings.get('/hasUnlockOrder', signedIn, (context) => ok(context, context.var.account.orders.some(canOpen)))

earnings.get('/feetab', signedIn, (context) =>
  ok(
    context,
    orderPlatforms.map(({ platform, title }) => ({ platform, title })),
  ),
)

/** Platforms without an order are missing. */
earnings.get('/feedetail', signedIn, (context) => {
  const [cid = 1, type = 3, uid = 0] = ['cid', 'type', 'uid'].map((key) => Number(context.req.query(key)))
  const { account } = context.var
  // A missing uid becomes NaN, which is falsy like 0, so the user's own orders count; otherwise
  // those of the fan.
  const earner = uid ? { orders: ordersOfFan(account, uid) } : account
  const orders = Map.groupBy(ordersEarnedWith(earner, cid, type), ({ platform }) => platform)
  // Two orders with 380 fen in fees give { count: 2, feeValue: 3.8 } under their platform.
  const detail = [...orders].map(([platform, found]) => [
    platform,
    { count: found.length, feeValue: feeOf(found) / 100 },
  ])
  return ok(context, Object.fromEntries(detail))
})
