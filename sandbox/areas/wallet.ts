import { Hono } from 'hono'
import { pointsOf } from '../accounts/Account.ts'
import { earningsOf } from '../accounts/earnings.ts'
import { type SignedIn, signedIn } from '../accounts/signedIn.ts'
import { ok } from '../reply.ts'

/** What the user owns: money and points in the mall's wallet, commission. Amounts are in fen. */
export const wallet = new Hono<SignedIn>()

wallet.get('/pay/wallet/get', signedIn, (context) => {
  const { account } = context.var
  return ok(context, { balance: account.balance, point: pointsOf(account) })
})

wallet.get('/trade/brokerage-user/get', signedIn, (context) => {
  const { nickname, avatar } = context.var.account
  const { available, frozen } = earningsOf(context.var.account)
  const amounts = { brokeragePrice: available, frozenPrice: frozen }
  return ok(context, { brokerageEnabled: true, nickname, avatar, ...amounts })
})
