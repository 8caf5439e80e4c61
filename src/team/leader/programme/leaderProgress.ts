import { type LeaderApplyCondition, type MyLeaderInfo, reviewStatus } from '#/services/team/LeaderService.ts'
import type { IconName } from '#/ui/icons/Icon.tsx'

/** Where the user stands in the programme. */
export interface LeaderStanding {
  applyCondition: LeaderApplyCondition
  myInfo: MyLeaderInfo
  /** The status of the last application, one of `reviewStatus`. */
  applyStatus?: number
}

interface LeaderMeasure {
  label: string
  icon: IconName
  /** The page that lists what is counted. */
  route: '/leaderExperience' | '/fans' | '/orderList'
  /** Its name in the server's fields, after "current", "apply" and "nextGrade". */
  key: 'Experience' | 'FanCount' | 'OrderCount'
}

export const leaderMeasures: LeaderMeasure[] = [
  { label: '经验值', icon: 'star', route: '/leaderExperience', key: 'Experience' },
  { label: '粉丝数', icon: 'people', route: '/fans', key: 'FanCount' },
  { label: '订单数', icon: 'bag', route: '/orderList', key: 'OrderCount' },
]

export interface LeaderProgress extends LeaderMeasure {
  current: number
  /** Missing where the programme has no such requirement. */
  needed?: number
  /** From 0 to 1. */
  ratio: number
}

/** How far a leader is on the way to the next grade, and anyone else on the way to become one. */
export function leaderProgress({ applyCondition, myInfo }: LeaderStanding): LeaderProgress[] {
  return leaderMeasures.map((measure) => {
    const { key } = measure
    const current = myInfo[`current${key}` as const]
    const needed = myInfo.isLeader
      ? myInfo[`nextGrade${key}` as const]
      : applyCondition[`apply${key}` as const]
    return { ...measure, current, needed, ratio: leaderProgressRatio(current, needed ?? 0) }
  })
}

export function leaderProgressRatio(current: number, threshold: number): number {
  if (threshold <= 0) return current > 0 ? 1 : 0
  return Math.min(Math.max(current / threshold, 0), 1)
}

function computeLeaderApplyEligibility(standing: LeaderStanding): boolean {
  return leaderProgress(standing).every(({ current, needed }) => needed === undefined || current >= needed)
}

/** Whether the user can open their team, or apply. */
export function isLeaderActionEnabled(standing: LeaderStanding): boolean {
  if (standing.myInfo.isLeader) return true
  return standing.applyStatus !== reviewStatus.pending && computeLeaderApplyEligibility(standing)
}

/** A leader without a next grade holds the highest. */
export const holdsTopGrade = ({ isLeader, nextGradeName }: MyLeaderInfo) => isLeader && !nextGradeName

/** What the ring shows: the slowest measure counts. */
export function leaderRing(standing: LeaderStanding): { ratio: number; label: string } {
  const { myInfo } = standing
  if (holdsTopGrade(myInfo)) return { ratio: 1, label: '已满级' }
  const ratio = Math.min(...leaderProgress(standing).map((progress) => progress.ratio))
  const label = myInfo.isLeader ? '升级' : '申请'
  return { ratio, label: ratio < 1 ? label : `可${label}` }
}

/** What a leader still lacks for the next grade. */
export function lackingForUpgrade(progress: LeaderProgress[]): string {
  return progress
    .filter(({ ratio, needed = 0 }) => ratio < 1 && needed > 0)
    .map(({ label, needed = 0, current }) => `${label}还需${needed - current}`)
    .join('，')
}
