import { serverNow } from '#/lib/serverClock.ts'
import type { SeckillConfig } from '#/services/mall/PromotionService.ts'

export type SlotPhase = 'toCome' | 'running' | 'over'

const wholeDay = 24 * 60

/** Now, in China. */
export function currentMinute(): number {
  return Math.floor(serverNow() / 60_000 + 8 * 60) % wholeDay
}

/** 10:30:00 → 630 */
function minutesOfDay(time: string): number {
  const [hours, minutes] = time.split(':').map((part) => Number.parseInt(part, 10) || 0)
  return hours === undefined || minutes === undefined ? 0 : hours * 60 + minutes
}

/** Where a slot stands at a minute of the day, and how many minutes are left until it begins or ends. */
export function slotAt(minute: number, { startTime, endTime }: Pick<SeckillConfig, 'startTime' | 'endTime'>) {
  const start = minutesOfDay(startTime)
  // What ends at 00:00 lasts until midnight.
  const end = minutesOfDay(endTime) || wholeDay
  const phase: SlotPhase = minute < start ? 'toCome' : minute > end ? 'over' : 'running'
  return { phase, left: { toCome: start - minute, running: end - minute, over: 0 }[phase] }
}
