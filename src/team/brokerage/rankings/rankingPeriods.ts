import { dayInChina } from '#/lib/inChina.ts'
import type { Period } from '#/net/period.ts'

export interface RankingPeriod {
  name: string
  boundsAt: (now: Date) => Period
}

const hour = 3_600_000
const day = 24 * hour

/** From one midnight in China to another, given as those of the same days in UTC. */
const between = (start: number, end: number): Period => [
  new Date(start - 8 * hour),
  new Date(end - 8 * hour - 1),
]

/** The calendar is China's, so that all are ranked alike, wherever they are. */
export const rankingPeriods: [RankingPeriod, RankingPeriod] = [
  {
    name: '周排行',
    boundsAt(now) {
      const today = new Date(dayInChina(now))
      const monday = today.getTime() - ((today.getUTCDay() + 6) % 7) * day
      return between(monday, monday + 7 * day)
    },
  },
  {
    name: '月排行',
    boundsAt(now) {
      const today = new Date(dayInChina(now))
      const [year, month] = [today.getUTCFullYear(), today.getUTCMonth()]
      return between(Date.UTC(year, month), Date.UTC(year, month + 1))
    },
  },
]
