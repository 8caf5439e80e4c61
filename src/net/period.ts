import { endOfDay, format, startOfDay } from 'date-fns'

/** From the first moment to the last. */
export type Period = readonly [start: Date, end: Date]

/** Whole days in a row; without a last one, the first alone. */
export function wholeDays(first: Date, last = first): Period {
  return [startOfDay(first), endOfDay(last)]
}

/** The part of a query that asks for a period: `key[0]` and `key[1]` are its start and end. */
export function bounds(key: string, period: Period | undefined) {
  return Object.fromEntries(
    period?.map((time, index) => [`${key}[${index}]`, format(time, 'yyyy-MM-dd HH:mm:ss')]) ?? [],
  )
}
