import { serverNow } from './serverClock.ts'

/** Milliseconds that are left: 3725000 → 1:02:05; -5000 → -0:00:05 */
export function formatCountdown(milliseconds: number): string {
  const seconds = Math.trunc(Math.abs(milliseconds) / 1000)
  const [minutes, hours] = [Math.trunc(seconds / 60), Math.trunc(seconds / 3600)]
  const twoDigits = (count: number) => String(count % 60).padStart(2, '0')
  return `${milliseconds < 0 ? '-' : ''}${hours}:${twoDigits(minutes)}:${twoDigits(seconds)}`
}

/** Milliseconds that are left, with two digits for the hours: 3725000 → 01:02:05 */
export function formatTimeLeft(milliseconds: number): string {
  return formatCountdown(milliseconds).padStart(8, '0')
}

/** A countdown ends with its last whole second. */
export function hasRunOut(end: Date): boolean {
  return end.getTime() - serverNow() < 1000
}
