import { format, isSameDay } from 'date-fns'

/** From the first day to the last one, both included. Their hours don't matter. */
export interface DayRange {
  from: Date
  to: Date
}

export function today(): DayRange {
  const now = new Date()
  return { from: now, to: now }
}

/** How a request asks for what was made on these days. */
export function madeWithin({ from, to }: DayRange) {
  return {
    'createTime[0]': `${format(from, 'yyyy-MM-dd')} 00:00:00`,
    'createTime[1]': `${format(to, 'yyyy-MM-dd')} 23:59:59`,
  }
}

/** 03-01~03-31, or the day alone. */
export function dayRangeText({ from, to }: DayRange, pattern = 'MM-dd'): string {
  const days = isSameDay(from, to) ? [from] : [from, to]
  return days.map((day) => format(day, pattern)).join('~')
}
