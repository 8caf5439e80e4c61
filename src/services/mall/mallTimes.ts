import { format } from 'date-fns'

/** "" for what has not happened yet. */
export function formatOrderTime(time: Date | undefined): string {
  return time ? format(time, 'yyyy-MM-dd HH:mm') : ''
}

/** The same to the second. */
export function formatMallDateTime(time: Date | undefined): string {
  return time ? format(time, 'yyyy-MM-dd HH:mm:ss') : ''
}
