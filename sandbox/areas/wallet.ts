import { Hono } from 'hono'
import { pointsOf } from '../accounts/Account.ts'
import { earningsOf } from '../accounts/earnings.ts'
import { type SignedIn, signedIn } from '../accounts/signedIn.ts'
import { pageOf } from '../data/goods.ts'
import { ok } from '../reply.ts'

/** What the user owns: money and points in the mall's wallet, coupons, commission. Amounts are in fen. */
export const wallet = new Hono<SignedIn>()

wallet.get('/pay/wallet/get', signedIn, (context) => {
  const { account } = context.var
  return ok(context, { balance: account.balance, point: pointsOf(account) })
})

wallet.get('/promotion/coupon/page', signedIn, (context) => {
  const { status, pageNo, pageSize } = context.req.query()
  const found = context.var.account.coupons.filter((coupon) => !status || coupon.status === Number(status))
  return ok(context, pageOf(found, Number(pageNo) || 1, Number(pageSize) || 10))
})

wallet.get('/trade/brokerage-user/get', signedIn, (context) => {
  const { nickname, avatar } = context.var.account
  const { available, frozen } = earningsOf(context.var.account)
  const amounts = { brokeragePrice: available, frozenPrice: frozen }
  return ok(context, { brokerageEnabled: true, nickname, avatar, ...amounts })
})
