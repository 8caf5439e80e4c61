import { Hono } from 'hono'
import { balanceOf, pointsOf } from '../accounts/ledgers.ts'
import { type SignedIn, signedIn } from '../accounts/signedIn.ts'
import { ok } from '../reply.ts'

/** What the user owns: money and points in the mall's wallet. Amounts are in fen. */
export const wallet = new Hono<SignedIn>()

wallet.get('/pay/wallet/get', signedIn, (context) => {
  const { account } = context.var
  return ok(context, { balance: balanceOf(account), point: pointsOf(account) })
})
