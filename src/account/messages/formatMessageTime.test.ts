/*
 * Checks each format of a message's time against a fixed present, so the day of the run does not
 * matter.
 */
import { expect, test } from 'vitest'
import { formatMessageTime } from './formatMessageTime.ts'

/**
 * Months count from zero: this is noon on 9 March 2026.
 */
const now = new Date(2026, 2, 9, 12)

test.each([
  [new Date(2026, 2, 9, 9, 5), '09:05'],
  [new Date(2026, 2, 8, 23, 59), '03-08'],
  [new Date(2025, 11, 31, 9), '2025-12-31'],
  [undefined, ''],
])('a message of %s shows "%s"', (time, text) => expect(formatMessageTime(time, now)).toBe(text))
