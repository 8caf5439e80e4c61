/*
 * Checks that counts and distances are cut, never rounded up, and that a count which is no number
 * comes back as its own text.
 */
import { expect, test } from 'vitest'
import { formatDistance, formatTenThousands } from './numbers.ts'

// 19999 / 10000 is 1.9999, which is cut to 1.9.
test.each([
  [null, ''],
  ['9999', '9999'],
  ['很多', '很多'],
  [12.5, '12.5'],
  [10000, '1.0万'],
  [19999, '1.9万'],
  ['123456', '12.3万'],
])('the count %s reads %s', (count, text) => expect(formatTenThousands(count)).toBe(text))

test.each([
  [532.9, '532m'],
  [999.99, '999m'],
  [1000, '1.0km'],
  [2560, '2.5km'],
])('%s metres read %s', (metres, text) => expect(formatDistance(metres)).toBe(text))
