/*
 * Checks that a text gives the same moment in whatever zone the device is set to.
 */
import { expect, test, vi } from 'vitest'
import { tryParseDateTime } from './parseDateTime.ts'

test.each([
  ['2026-12-31 20:00:00', '2026-12-31T12:00:00.000Z'],
  ['2026-12-31T20:00:00.5', '2026-12-31T12:00:00.500Z'],
  ['2026-12-31T20:00:00Z', '2026-12-31T20:00:00.000Z'],
  ['2026-12-31 20:00:00+09:00', '2026-12-31T11:00:00.000Z'],
  ['2026-12-31', '2026-12-30T16:00:00.000Z'],
  ['2026-13-31 20:00:00', undefined],
  ['明天', undefined],
  ['', undefined],
])('the time "%s" is %s, wherever the phone is', (text, moment) => {
  // Were a text without a zone read as local time, the Shanghai round would still pass; New York
  // shows the difference.
  for (const zone of ['Asia/Shanghai', 'America/New_York']) {
    vi.stubEnv('TZ', zone)
    expect(tryParseDateTime(text)?.toISOString()).toBe(moment)
  }
  vi.unstubAllEnvs()
})
