/*
 * Serves the leader programme: the conditions, the user's progress and grade, the application, the
 * check of the real name, and figures about the team. The account keeps two submissions, the
 * application and the real-name proof, and their status is worked out by `reviewOf` at each
 * reading instead of being stored by these handlers. The two meet in the application, where an
 * accepted proof can take the place of an ID card.
 */
import { Hono } from 'hono'
import { earningsOf, feeOf, isTaken } from '../../accounts/earnings.ts'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import {
  experienceRecords,
  gradesOf,
  hasReached,
  isAccepted,
  progressOf,
  reviewOf,
  submission,
} from '../../accounts/team/leader.ts'
import { fansOfLevel, invitedBy, teamOf } from '../../accounts/team/team.ts'
import { withdrawalState } from '../../accounts/withdrawals.ts'
import { leaderGrades } from '../../data/team/leaderGrades.ts'
import { askedPage } from '../../query.ts'
import { ok, refuse } from '../../reply.ts'
import { timeText } from '../../times.ts'

/** The programme of team leaders: who may become one, their grades and their teams. Money is in fen. */
export const leader = new Hono<SignedIn>()

// Comes before the routes because Hono runs handlers in the order of registration, and the routes
// below read the account from the context.
leader.use('/*', signedIn)

/**
 * The first grade sets the bar for applying, so the order of `leaderGrades` matters. With an empty
 * list, `entry` has a name only and no conditions.
 */
const [entry = { name: '' }] = leaderGrades

leader.get('/get-apply-condition', (context) =>
  ok(context, {
    applyFanCount: entry.fanCount,
    applyOrderCount: entry.orderCount,
    applyExperience: entry.experience,
    requireRealnameAuth: true,
    defaultBrokeragePercent: entry.brokeragePercent,
    grades: [...leaderGrades, null],
  }),
)

leader.get('/get-my-info', (context) => {
  const { account } = context.var
  const { fanCount, orderCount, experience } = progressOf(account)
  const { held, next } = gradesOf(account)
  return ok(context, {
    isLeader: held !== undefined,
    leaderGradeName: held?.name,
    currentFanCount: fanCount,
    currentOrderCount: orderCount,
    currentExperience: experience,
    nextGradeName: next?.name,
    nextGradeFanCount: next?.fanCount,
    nextGradeOrderCount: next?.orderCount,
    nextGradeExperience: next?.experience,
    realnameAuthEnabled: true,
  })
})

leader.get('/get-my-apply', (context) => {
  const application = context.var.account.leaderApplication
  // Whoever has never applied gets no status at all, which differs from status 0, under review.
  return ok(context, application && { status: reviewOf(application) })
})

leader.post('/apply', async (context) => {
  const { account } = context.var
  const { idCard } = await context.req.json<{ idCard?: string }>()
  const former = account.leaderApplication
  if (isAccepted(former)) return refuse(context, '您已经是团长了')
  // An application that is neither accepted nor under review passes both checks and is replaced by
  // the new one below.
  if (former && reviewOf(former) === 0) return refuse(context, '申请正在审核中，请勿重复提交')
  if (!hasReached(entry, progressOf(account))) return refuse(context, '暂未满足团长申请条件')
  if (!idCard && !isAccepted(account.realNameProof)) return refuse(context, '请先在“我的”里完成实名认证')
  // With an accepted proof the card may be missing; the submission then holds an empty text.
  account.leaderApplication = submission(idCard ?? '')
  return ok(context, true)
})

leader.get('/realname-auth/get', (context) => {
  const proof = context.var.account.realNameProof
  if (!proof) return ok(context)
  const status = reviewOf(proof)
  // Status 2 means refused, and only then is there a reason to show.
  const auditReason = status === 2 ? '证件照片不清晰，请在光线充足处重新拍摄，确保四角完整、文字清楚' : null
  return ok(context, { id: context.var.account.id, status, auditReason })
})

leader.post('/realname-auth/submit', async (context) => {
  const { account } = context.var
  const { idCard = '' } = await context.req.json<{ idCard?: string }>()
  const former = account.realNameProof
  // Only a refused proof may be handed in again; one under review or accepted stays as it is.
  if (former && reviewOf(former) !== 2) return refuse(context, '认证信息已提交，请勿重复提交')
  account.realNameProof = submission(idCard)
  return ok(context, true)
})

leader.get('/get-experience-record-page', (context) => {
  const records = experienceRecords(context.var.account).map((record) => ({
    ...record,
    createTime: timeText(record.createTime),
  }))
  return ok(context, askedPage(context, records, 20))
})

leader.get('/get-team-member-page', (context) => {
  const { level } = context.req.query()
  const team = teamOf(context.var.account)
  // Without a level the whole team is listed.
  const found = level ? fansOfLevel(team, Number(level)) : team
  const { list, total } = askedPage(context, found)
  // The page is cut first, so children are counted only for the members sent, though among the
  // whole team.
  const sent = list.map(
    (member) =>
      member && {
        nickname: member.nickname || null,
        avatar: member.avatar,
        createTime: timeText(member.joined),
        childCount: invitedBy(team, member),
      },
  )
  return ok(context, { list: sent, total })
})

leader.get('/get-my-team-summary', (context) => {
  const { account } = context.var
  const team = teamOf(account)
  const { available, frozen } = earningsOf(account)
  const { held } = gradesOf(account)
  // Withdrawals still on their way count as withdrawn; only refused ones don't. Of 1000, 2044
  // (refused) and 1250, the total is 2250.
  const paid = account.withdrawals.filter((withdrawal) => withdrawalState(withdrawal) !== 'refused')
  return ok(context, {
    directMemberCount: fansOfLevel(team, 1).length,
    totalMemberCount: team.length,
    availableBrokerage: available,
    frozenBrokerage: frozen,
    totalBrokerage: feeOf(account.orders.filter(isTaken)),
    totalWithdrawn: paid.reduce((sum, { price }) => sum + price, 0),
    teamBrokeragePercent: held?.brokeragePercent,
    leaderGradeName: held?.name,
  })
})
