import { endOfMonth, endOfWeek, startOfMonth, startOfWeek } from 'date-fns'
import type { Period } from '#/net/period.ts'

const fromMonday = { weekStartsOn: 1 } as const

export interface RankingPeriod {
  name: string
  boundsAt: (now: Date) => Period
}

export const rankingPeriods: [RankingPeriod, RankingPeriod] = [
  { name: '周排行', boundsAt: (now) => [startOfWeek(now, fromMonday), endOfWeek(now, fromMonday)] },
  { name: '月排行', boundsAt: (now) => [startOfMonth(now), endOfMonth(now)] },
]
