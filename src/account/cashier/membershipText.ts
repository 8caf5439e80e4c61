import { type Fen, formatCentsAsYuan } from '#/lib/money.ts'
import { table } from '#/lib/table.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'

type Membership = ArgumentsOf<'/cashierPage'>

const shopNames: Record<string, string> = table({
  tb: '淘店',
  jd: '京店',
  pdd: '多店',
  dy: '抖店',
  vip: '唯店',
})

/** What is bought, for whom and for how long. */
export function membershipText({ platform, rechargeType, valid, user }: Membership): string {
  const buyer = user ? `用户${user.showName}` : ''
  const period = rechargeType === 0 ? '1年' : `${valid}天`
  return `${buyer}开通${shopNames[platform] ?? ''}，有效期${period}`
}

/** The period, and what a part of it costs. */
export function periodPrice({ rechargeType, valid }: Membership, fen: Fen): [period: string, share: string] {
  const [count, period, part] = rechargeType === 0 ? [12, '12个月', '月'] : [valid, `${valid}天`, '天']
  return [period, count > 0 ? `折合${formatCentsAsYuan(fen / count)}元/${part}` : '']
}
