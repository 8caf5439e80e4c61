import { endOfDay, startOfDay } from 'date-fns'
import { timeInChina } from '#/lib/inChina.ts'
import { serverNow } from '#/lib/serverClock.ts'

/** From the first moment to the last. */
export type Period = readonly [start: Date, end: Date]

/** Whole days in a row; without a last one, the first alone. */
export function wholeDays(first: Date, last = first): Period {
  return [startOfDay(first), endOfDay(last)]
}

/** By the server's clock, where the phone is. */
export const today = () => wholeDays(new Date(serverNow()))

/** The part of a query that asks for a period: `key[0]` and `key[1]` are its start and end, in China. */
export function bounds(key: string, period: Period | undefined) {
  return Object.fromEntries(period?.map((time, index) => [`${key}[${index}]`, timeInChina(time)]) ?? [])
}
