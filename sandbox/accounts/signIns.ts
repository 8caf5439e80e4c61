import { day, dayOf } from '../times.ts'

/** Points for the first day in a row, the second and so on; then from the beginning. */
export const signInRewards = [5, 5, 10, 5, 5, 5, 20]

export const signInReward = (daysBefore: number) => signInRewards[daysBefore % signInRewards.length] ?? 0

/** How many days in a row, until today or yesterday, there was a sign-in at one of these times. */
export function runOf(times: number[]) {
  const days = new Set(times.map(dayOf))
  const hasSigned = days.has(dayOf(Date.now()))
  const last = Date.now() - (hasSigned ? 0 : day)
  let totalDay = 0
  while (days.has(dayOf(last - totalDay * day))) totalDay++
  return { hasSigned, totalDay }
}
