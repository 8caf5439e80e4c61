import { day, dayOf } from '../times.ts'

/** How many days in a row, until today or yesterday, there was a sign-in at one of these times. */
export function runOf(times: number[]) {
  const days = new Set(times.map(dayOf))
  const hasSigned = days.has(dayOf(Date.now()))
  const last = Date.now() - (hasSigned ? 0 : day)
  let totalDay = 0
  while (days.has(dayOf(last - totalDay * day))) totalDay++
  return { hasSigned, totalDay }
}
