/*
 * Lists the daily tasks, notes when one has been done and pays its points on request. `watchTasks`
 * compares the path of a request with those of `dailyTasks` and adds an unclaimed entry to the
 * account. `/create` needs that entry from the same day, marks it claimed and books the points.
 */
import { Hono, type MiddlewareHandler } from 'hono'
import type { Account } from '../../accounts/Account.ts'
import { bookPoints } from '../../accounts/ledgers.ts'
import { accountOf, type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { ok, refuse } from '../../reply.ts'
import { dayOf } from '../../times.ts'

/** What brings points once a day. */
export const tasks = new Hono<SignedIn>()

/** `path`: the request by which the server sees that a task is being done. */
const dailyTasks = [
  { id: 1, type: 1, name: '每日签到', point: 5, path: '/member/sign-in/record/create' },
  { id: 2, type: 42, name: '逛逛淘宝返利好物', point: 10, buttonText: '去逛逛', path: '/tao/goods/cate' },
  {
    id: 3,
    type: 52,
    name: '搜索想买的商品，领隐藏优惠券',
    point: 10,
    buttonText: '去搜索',
    path: '/tao/goods/search',
  },
  { id: 4, type: 44, name: '看看外卖红包', point: 15, buttonText: null, path: '/mt/activity/hb' },
  { id: 5, type: 46, name: '邀请好友一起省钱', point: 20, buttonText: '去邀请', path: '/tk/user/share' },
]

const doneToday = ({ tasksDone }: Account, taskId: number) =>
  tasksDone.find(({ id, createTime }) => id === taskId && dayOf(createTime) === dayOf(Date.now()))

tasks.get('/page', (context) => {
  const account = accountOf(context)
  // `path` is held back from the reply. Status 0 means not done today or no account, 1 done but
  // unclaimed, 2 claimed.
  const list = dailyTasks.map(({ path, ...task }) => {
    const done = account && doneToday(account, task.id)
    return { ...task, completedStatus: { status: done ? (done.isClaimed ? 2 : 1) : 0 } }
  })
  return ok(context, { list, total: list.length })
})

tasks.post('/create', signedIn, async (context) => {
  const { id } = await context.req.json<{ id: number }>()
  const { account } = context.var
  const task = dailyTasks.find((one) => one.id === id)
  const done = doneToday(account, id)
  if (!task || !done) return refuse(context, '任务还没有完成')
  if (done.isClaimed) return refuse(context, '奖励已领取')
  // The mark is what makes a second request on the same day end in a refusal.
  done.isClaimed = true
  bookPoints(account, '任务', task.name, task.point)
  return ok(context, true)
})

export const watchTasks: MiddlewareHandler = async (context, next) => {
  // The handler goes first, so the entry is added after the request has been dealt with.
  await next()
  const task = dailyTasks.find(({ path }) => context.req.path === `/app-api${path}`)
  const account = task && accountOf(context)
  if (!account || doneToday(account, task.id)) return
  // Newest first. A task gets at most one entry a day, so today's entries fit within the five
  // places and the cut drops older ones.
  account.tasksDone = [{ id: task.id, createTime: Date.now(), isClaimed: false }]
    .concat(account.tasksDone)
    .slice(0, dailyTasks.length)
}
