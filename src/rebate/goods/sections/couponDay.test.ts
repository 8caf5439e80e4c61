/*
 * Checks the day taken from a dated text, from seconds, and from no time.
 */
import { expect, test } from 'vitest'
import { couponDay } from './couponDay.ts'

test.each([
  ['2024-05-01 10:00:00', '2024-05-01'],
  ['1714575600', '2024年5月1日'],
  [undefined, ''],
])('a coupon of %j begins on %j', (time, day) => expect(couponDay(time)).toBe(day))
