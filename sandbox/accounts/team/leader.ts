import { type LeaderGrade, leaderGrades } from '../../data/team/leaderGrades.ts'
import type { Account, Submission } from '../Account.ts'
import { isAlive } from '../earnings.ts'
import { isUnderReview } from '../review.ts'
import { fansOfLevel, teamOf } from './team.ts'

/** 0: under review, 1: accepted, 2: refused. */
export function reviewOf({ createTime, isAccepted }: Submission): 0 | 1 | 2 {
  if (isUnderReview(createTime)) return 0
  return isAccepted ? 1 : 2
}

/** The card of an identity number that ends in 44 can't be read. */
export function submission(idCard: string): Submission {
  return { createTime: Date.now(), isAccepted: !idCard.endsWith('44') }
}

export const isAccepted = (sent?: Submission) => sent !== undefined && reviewOf(sent) === 1

/** What a user has gathered; grades are measured by it. */
export function progressOf(account: Account) {
  return {
    fanCount: fansOfLevel(teamOf(account), 1).length,
    orderCount: account.orders.filter(isAlive).length,
    experience: experienceRecords(account)[0]?.totalExperience ?? 0,
  }
}

export function hasReached(
  { fanCount = 0, orderCount = 0, experience = 0 }: LeaderGrade,
  progress: ReturnType<typeof progressOf>,
): boolean {
  return (
    progress.fanCount >= fanCount && progress.orderCount >= orderCount && progress.experience >= experience
  )
}

/** The grade that a user holds, if they are a team leader, and the next one. */
export function gradesOf(account: Account): { held?: LeaderGrade; next?: LeaderGrade } {
  if (!isAccepted(account.leaderApplication)) return { next: leaderGrades[0] }
  const progress = progressOf(account)
  const above = leaderGrades.findIndex((grade) => !hasReached(grade, progress))
  const next = above < 0 ? leaderGrades.length : Math.max(above, 1)
  return { held: leaderGrades[next - 1], next: leaderGrades[next] }
}

/** What has changed the user's experience, the newest first. */
export function experienceRecords(account: Account) {
  const invited = fansOfLevel(teamOf(account), 1).map(({ nickname, joined }) => ({
    title: '邀请粉丝',
    description: nickname && `${nickname} 成为你的粉丝`,
    experience: 20,
    createTime: joined,
  }))
  const bought = account.orders.map((order) => ({
    title: isAlive(order) ? '订单完成' : null,
    description: order.title,
    experience: isAlive(order) ? 10 : -5,
    createTime: order.createTime,
  }))
  let totalExperience = 0
  return [...invited, ...bought]
    .sort((one, other) => one.createTime - other.createTime)
    .map((record) => {
      totalExperience += record.experience
      return { ...record, totalExperience }
    })
    .reverse()
}
