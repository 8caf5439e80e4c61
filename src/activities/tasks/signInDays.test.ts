/*
 * Checks how a sign-in summary becomes a row of days, with one character for each day.
 */
import { expect, test } from 'vitest'
import { signInDays } from './signInDays.ts'

test.each([
  [{ continuousDay: 0, todaySignIn: false }, 'T.G...G'],
  [{ continuousDay: 3, todaySignIn: false }, '###T..G'],
  [{ continuousDay: 3, todaySignIn: true }, '###...G'],
  [{ continuousDay: 7, todaySignIn: true }, '#######'],
  [{ continuousDay: 7, todaySignIn: false }, 'T.G...G'],
  [{ continuousDay: 9, todaySignIn: true, signCount: 5 }, '####G'],
])('the days of a cycle after %j', (summary, days) => {
  // The first mark that fits wins: with 3 days reached, the gift at index 2 reads "#".
  const mark = signInDays(summary).map(({ isReached, isToday, isGift }) =>
    isReached ? '#' : isToday ? 'T' : isGift ? 'G' : '.',
  )
  expect(mark.join('')).toBe(days)
})
