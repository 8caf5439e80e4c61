/*
 * Checks the bounds of the week and the month as they are sent in a request, above all close to
 * midnight and at the ends of months.
 */
import { expect, test } from 'vitest'
import { bounds } from '#/net/period.ts'
import { rankingPeriods } from './rankingPeriods.ts'

const [week, month] = rankingPeriods

// On 20 January at 00:30 in China it is still the 19th in UTC, so a calendar kept in UTC would
// give the former week.
test.each([
  [week, '2025-01-15T12:00', '2025-01-13 00:00:00', '2025-01-19 23:59:59'],
  [week, '2025-01-19T23:30', '2025-01-13 00:00:00', '2025-01-19 23:59:59'],
  [week, '2025-01-20T00:30', '2025-01-20 00:00:00', '2025-01-26 23:59:59'],
  [month, '2025-01-15T12:00', '2025-01-01 00:00:00', '2025-01-31 23:59:59'],
  [month, '2024-02-29T23:30', '2024-02-01 00:00:00', '2024-02-29 23:59:59'],
  [month, '2024-12-01T00:30', '2024-12-01 00:00:00', '2024-12-31 23:59:59'],
])('$name at %s in China goes from %s to %s', (period, now, start, end) => {
  // The offset fixes the moment whatever the time zone of the machine.
  const times = bounds('times', period.boundsAt(new Date(`${now}+08:00`)))
  expect(times).toEqual({ 'times[0]': start, 'times[1]': end })
})
