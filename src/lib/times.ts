/*
 * Writes a moment in four fixed patterns, in the time zone of the device. `format` throws on an
 * invalid Date, so a text has to be parsed by something like `tryParseDateTime`, which gives
 * undefined instead.
 */
import { format } from 'date-fns'

/** 2026-03-09; like the others "" for what has not happened yet. */
export function formatDay(time: Date | undefined): string {
  return time ? format(time, 'yyyy-MM-dd') : ''
}

/** 2026年3月9日 */
export function formatDayInWords(time: Date | undefined): string {
  return time ? format(time, 'yyyy年M月d日') : ''
}

/** 2026-03-09 08:05 */
export function formatOrderTime(time: Date | undefined): string {
  return time ? format(time, 'yyyy-MM-dd HH:mm') : ''
}

/** 2026-03-09 08:05:30 */
export function formatMallDateTime(time: Date | undefined): string {
  return time ? format(time, 'yyyy-MM-dd HH:mm:ss') : ''
}
