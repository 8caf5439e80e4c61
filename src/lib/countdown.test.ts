/*
 * Checks that formatCountdown drops parts of a second, lets hours pass 99 and keeps the minus
 * sign.
 */
import { expect, test } from 'vitest'
import { formatCountdown } from './countdown.ts'

test.each([
  [3_725_999, '1:02:05'],
  [100 * 3_600_000, '100:00:00'],
  [-5000, '-0:00:05'],
])('%i milliseconds left read %s', (left, text) => expect(formatCountdown(left)).toBe(text))
