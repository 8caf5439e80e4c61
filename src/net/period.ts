import { endOfDay, format, startOfDay } from 'date-fns'

/** From the first moment to the last. */
export type Period = readonly [start: Date, end: Date]

/** Whole days in a row; without a last one, the first alone. */
export function wholeDays(first: Date, last = first): Period {
  return [startOfDay(first), endOfDay(last)]
}

/** How a request tells the period in which something called `key` has to lie. */
export function bounds(key: string, period: Period | undefined) {
  return Object.fromEntries(
    period?.map((time, index) => [`${key}[${index}]`, format(time, 'yyyy-MM-dd HH:mm:ss')]) ?? [],
  )
}
