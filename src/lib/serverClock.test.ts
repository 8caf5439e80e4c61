/*
 * Checks how a reply's headers move the clock, with fake timers in place of the real time. The
 * lead lives in the module and outlasts a test, so it is set back before each one.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { serverNow, setServerClock } from './serverClock.ts'

const noon = Date.parse('2026-03-08T12:00:00Z')
const date = 'content-type: text/plain\r\ndate: Sun, 08 Mar 2026 12:00:00 GMT\r\n'

beforeEach(() => {
  // With now at noon and sending at noon + 1000, both bounds are 0, which forces the lead to 0.
  vi.useFakeTimers({ now: noon })
  // Both clocks show the same.
  setServerClock(date, noon + 1000)
})

// For the fast clock the bounds are -600200 and -599000; the lead moves from 0 only to the nearer
// one, so noon + 600200 becomes noon + 1200.
test.each([
  ['a clock that may be right stays as it is', date, noon - 2000, noon + 3000, noon + 3000],
  ['one that is fast is put back', date, noon + 600_000, noon + 600_200, noon + 1200],
  ['one that is slow is put forward', date, noon - 600_200, noon - 600_000, noon],
  [
    'a reply that a cache has had for some time sets nothing, whoever has written its date',
    `${date}age: 600\r\n`,
    noon + 600_000,
    noon + 600_200,
    noon + 600_200,
  ],
  ['one without a date sets nothing', '', noon + 600_000, noon + 600_200, noon + 600_200],
])('%s', (_, headers, sentAt, now, expected) => {
  vi.setSystemTime(now)
  setServerClock(headers, sentAt)
  expect(serverNow()).toBe(expected)
})
