/*
 * Serves the reward table openly and a user's own sign-ins behind `signedIn`. The summary and a
 * new sign-in both derive the run of days from the stored times through `ownRunOf`, so no counter
 * is kept that could drift from the records.
 */
import { type Context, Hono } from 'hono'
import { bookPoints } from '../../accounts/ledgers.ts'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { runOf, signInReward, signInRewards } from '../../accounts/signIns.ts'
import { ok, refuse } from '../../reply.ts'

/** The daily sign-in of the rebate guide. */
export const signIn = new Hono<SignedIn>()

signIn.get('/config/list', (context) =>
  ok(
    context,
    signInRewards.map((point, index) => ({ day: index + 1, point })),
  ),
)

signIn.use('/record/*', signedIn)

const ownRunOf = ({ var: { account } }: Context<SignedIn>) =>
  runOf(account.signIns.map(({ createTime }) => createTime))

signIn.get('/record/get-summary', (context) => {
  const { hasSigned, totalDay } = ownRunOf(context)
  return ok(context, { continuousDay: totalDay, todaySignIn: hasSigned, signCount: signInRewards.length })
})

signIn.get('/record/page', (context) => ok(context, { list: context.var.account.signIns.slice(0, 31) }))

signIn.post('/record/create', (context) => {
  const { account } = context.var
  const { hasSigned, totalDay } = ownRunOf(context)
  if (hasSigned) return refuse(context, '今日已签到，请明天再来')
  // Taken from the run as it stood before today's record is added.
  const point = signInReward(totalDay)
  // Put in front, since `/record/page` cuts its 31 entries from the start of the list.
  account.signIns.unshift({ createTime: Date.now(), point })
  bookPoints(account, '签到', '每日签到获得积分', point)
  return context.json({ code: 0, msg: '签到成功', data: { point } })
})
