import { format, isSameYear, isToday, isYesterday } from 'date-fns'

/** The hour, with the day before it where that is not today. */
export function formatKefuTime(time: Date): string {
  if (isToday(time)) return format(time, 'HH:mm')
  if (isYesterday(time)) return format(time, '昨天 HH:mm')
  return format(time, isSameYear(time, new Date()) ? 'M月d日 HH:mm' : 'yyyy年M月d日 HH:mm')
}

const longestPause = 5 * 60_000

/** Whether so much time lies between two messages that the later one is shown with its time. */
export function needsTimeDivider(earlier: Date | undefined, later: Date | undefined): later is Date {
  return Boolean(earlier && later && Math.abs(later.getTime() - earlier.getTime()) > longestPause)
}
