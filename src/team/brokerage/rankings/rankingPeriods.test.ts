import { format } from 'date-fns'
import { expect, test } from 'vitest'
import { rankingPeriods } from './rankingPeriods.ts'

const [week, month] = rankingPeriods

test.each([
  [week, '2025-01-15T12:00', '2025-01-13 00:00:00', '2025-01-19 23:59:59'],
  [week, '2025-01-19T23:30', '2025-01-13 00:00:00', '2025-01-19 23:59:59'],
  [month, '2025-01-15T12:00', '2025-01-01 00:00:00', '2025-01-31 23:59:59'],
  [month, '2024-02-10T12:00', '2024-02-01 00:00:00', '2024-02-29 23:59:59'],
])('$name at %s goes from %s to %s', (period, now, ...bounds) =>
  expect(period.boundsAt(new Date(now)).map((time) => format(time, 'yyyy-MM-dd HH:mm:ss'))).toEqual(bounds),
)
