/*
 * Checks the wording of message times and the pause after which a message shows its time.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { formatKefuTime, needsTimeDivider } from './formatKefuTime.ts'

// A fixed noon keeps "today" and "yesterday" the same on every run.
beforeAll(() => void vi.useFakeTimers({ now: new Date(2026, 2, 9, 12) }))
afterAll(() => void vi.useRealTimers())

test.each([
  [new Date(2026, 2, 9, 9, 5), '09:05'],
  [new Date(2026, 2, 8, 23, 10), '昨天 23:10'],
  [new Date(2026, 2, 2, 8), '3月2日 08:00'],
  [new Date(2023, 11, 31, 22, 15), '2023年12月31日 22:15'],
])('%s shows as %s', (time, text) => expect(formatKefuTime(time)).toBe(text))

// Exactly five minutes is not enough; one millisecond more is.
test.each([
  [0, 300_000, false],
  [0, 300_001, true],
  [undefined, 300_001, false],
])('a message at %s and one at %i: with a time %s', (earlier, later, needs) =>
  expect(needsTimeDivider(earlier === undefined ? undefined : new Date(earlier), new Date(later))).toBe(
    needs,
  ),
)
