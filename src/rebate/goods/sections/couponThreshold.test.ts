/*
 * Checks the amount read from a coupon's limit, and 0 where the text has none.
 */
import { expect, test } from 'vitest'
import { couponThreshold } from './couponThreshold.ts'

test.each([
  ['满99减20', 99],
  ['满99.5减20', 99.5],
  ['99', 99],
  ['', 0],
  [undefined, 0],
  ['无门槛', 0],
])('a coupon with the limit "%s" holds from %s yuan on', (limit, threshold) =>
  expect(couponThreshold(limit)).toBe(threshold),
)
