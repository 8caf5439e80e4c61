/*
 * Answers the signed-in user's requests for the tabs of fan levels and for a page of fans with
 * what they bring. The page starts from the user's whole team, narrows it by level and nickname,
 * turns each fan into a row with counts and fees, and sorts the rows before the page is cut, so
 * that the order holds across pages.
 */
import { Hono } from 'hono'
import type { Account } from '../../accounts/Account.ts'
import { feeOf, isAlive, ordersOfFan } from '../../accounts/earnings.ts'
import { type SignedIn, signedIn } from '../../accounts/signedIn.ts'
import { fansOfLevel, invitedBy, teamOf } from '../../accounts/team/team.ts'
import type { Fan } from '../../data/team/fans.ts'
import { askedPage } from '../../query.ts'
import { ok } from '../../reply.ts'
import { day, timeText } from '../../times.ts'

/** Those whom the user has invited, and what they bring. */
export const fans = new Hono<SignedIn>()

fans.get('/tk/user/fans/tab', signedIn, (context) =>
  ok(context, [
    { title: '直属粉丝', level: 1, hasHb: true },
    { title: '二级粉丝', level: 2 },
    { title: '三级粉丝', level: 3, hasHb: null },
  ]),
)

fans.get('/trade/brokerage-user/child-summary-page', signedIn, (context) => {
  const { level, nickname = '', ...sorting } = context.req.query()
  const { account } = context.var
  const team = teamOf(account)
  // A level that is missing, 0 or no number becomes 1, and an empty nickname fits everyone.
  const found = fansOfLevel(team, Number(level) || 1).filter((fan) => fan.nickname.includes(nickname))
  const members = found.map((fan) => sent(fan, team, account))
  const key = sortedBy[sorting['sortingField.field'] ?? '']
  const direction = sorting['sortingField.order'] === 'asc' ? 1 : -1
  // Without a known field the rows keep the order of the team. Whatever isn't 'asc' sorts
  // downwards: of 300 and 500, 500 comes first.
  if (key) members.sort((one, other) => direction * (one[key] - other[key]))
  return ok(context, askedPage(context, members))
})

const sortedBy: Record<string, 'brokerageUserCount' | 'brokeragePrice' | 'brokerageOrderCount'> = {
  userCount: 'brokerageUserCount',
  price: 'brokeragePrice',
  orderCount: 'brokerageOrderCount',
}

function sent(fan: Fan, team: Fan[], account: Account) {
  const { uid, nickname, phone, avatar, level, joined, lastSeen } = fan
  const orders = ordersOfFan(account, uid).filter(isAlive)
  return {
    id: uid,
    uid,
    nickname: nickname || null,
    phone,
    avatar,
    level,
    brokerageTime: joined,
    brokerageUserCount: invitedBy(team, fan),
    brokeragePrice: feeOf(orders),
    brokerageOrderCount: orders.length,
    fee: estimate(account, uid),
    updateTime: timeText(lastSeen).slice(0, 16),
  }
}

/** Of 30 days: what has arrived, and with what is still on its way. */
function estimate(account: Account, uid: number): string {
  const orders = ordersOfFan(account, uid).filter(
    (order) => isAlive(order) && order.createTime > Date.now() - 30 * day,
  )
  const arrived = orders.filter(({ remain }) => remain === 'ok')
  // Fees of 350 arrived and 1200 in all read ￥3.5-12; without orders it is a bare 0.
  return orders.length > 0 ? `￥${feeOf(arrived) / 100}-${feeOf(orders) / 100}` : '0'
}
