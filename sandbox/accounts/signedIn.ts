/*
 * Finds the account behind a request's bearer token and hands it to the handler in the context.
 * Without an account the request ends with a 401 and the handler doesn't run.
 */
import type { Context, MiddlewareHandler } from 'hono'
import { refuse } from '../reply.ts'
import type { Account } from './Account.ts'
import { accountOfToken } from './accounts.ts'
import { payRefunds } from './mall/afterSales.ts'

/** Requests of a signed-in user: `context.var.account`. */
export interface SignedIn {
  Variables: { account: Account }
}

export function accountOf(context: Context): Account | undefined {
  return accountOfToken(context.req.header('authorization')?.replace('Bearer ', '') ?? '')
}

export const signedIn: MiddlewareHandler<SignedIn> = async (context, next) => {
  const account = accountOf(context)
  if (!account) return refuse(context, '账号未登录', 401)
  // Comes before next(), so the handler works on the account after this step.
  payRefunds(account)
  context.set('account', account)
  await next()
}
