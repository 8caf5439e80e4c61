/*
 * Shows the user's run of sign-ins and rewards a new one with points. No separate record is kept:
 * a points record titled signInTitle is itself the sign-in. mallRunOf works out the run from the
 * times of these records, and creating a sign-in books one more.
 */
import { Hono } from 'hono'
import type { Account } from '../../accounts/Account.ts'
import { bookPoints } from '../../accounts/ledgers.ts'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { runOf } from '../../accounts/signIns.ts'
import { signInTitle } from '../../data/mall/walletRecords.ts'
import { askedPage } from '../../query.ts'
import { ok, refuse } from '../../reply.ts'

/** The daily sign-in of the mall. The records of its points show on which days the user has signed in. */
export const mallSignIn = new Hono<SignedIn>()

mallSignIn.use(signedIn)

const rewards = [5, 5, 10, 10, 15, 15, 50]

const signInsOf = ({ points }: Account) => points.filter(({ title }) => title === signInTitle)

const mallRunOf = (account: Account) => runOf(signInsOf(account).map(({ createTime }) => createTime))

mallSignIn.get('/config', (context) =>
  ok(context, {
    ...mallRunOf(context.var.account),
    rewardRules: rewards.map((point, index) => ({ day: index + 1, point })),
  }),
)

mallSignIn.get('/page', (context) => ok(context, askedPage(context, signInsOf(context.var.account))))

mallSignIn.post('/create', (context) => {
  const { account } = context.var
  const { hasSigned, totalDay } = mallRunOf(account)
  if (hasSigned) return refuse(context, '今日已签到，请明天再来')
  // totalDay doesn't include today yet. At 6 the reward is the last one, 50; at 7 the remainder is
  // 0, so the rewards start again with 5 while the text says day 8.
  bookPoints(account, signInTitle, `连续签到第 ${totalDay + 1} 天`, rewards[totalDay % rewards.length] ?? 0)
  return ok(context, true)
})
