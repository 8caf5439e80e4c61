import { format, isSameDay, isSameYear } from 'date-fns'

/** The hour of today's messages, the day of earlier ones, the year too of those from before this one. */
export function formatMessageTime(time: Date | undefined, now = new Date()): string {
  if (!time) return ''
  if (isSameDay(time, now)) return format(time, 'HH:mm')
  return format(time, isSameYear(time, now) ? 'MM-dd' : 'yyyy-MM-dd')
}
