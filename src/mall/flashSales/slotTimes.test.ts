/*
 * Checks the phase of a slot and the minutes left, above all at its edges and around midnight.
 */
import { expect, test } from 'vitest'
import { slotAt } from './slotTimes.ts'

/**
 * 10:01 → 601
 */
const minute = (time: string) => Number(time.slice(0, 2)) * 60 + Number(time.slice(3))

// Both edges count as running, so 10:00 belongs to two slots. An end at 00:00 means minute 1440,
// which leaves 1 at 23:59.
test.each([
  ['07:30', '08:00:00', '10:00:00', 'toCome', 30],
  ['10:00', '08:00:00', '10:00:00', 'running', 0],
  ['10:00', '10:00:00', '12:00:00', 'running', 120],
  ['10:01', '08:00:00', '10:00:00', 'over', 0],
  ['21:15', '20:00:00', '22:00:00', 'running', 45],
  ['23:59', '22:00:00', '00:00:00', 'running', 1],
  ['00:00', '22:00:00', '00:00:00', 'toCome', 1320],
  ['00:00', '', '02:00:00', 'running', 120],
])('at %s a slot from "%s" to "%s" is %s', (now, startTime, endTime, phase, left) => {
  expect(slotAt(minute(now), { startTime, endTime })).toEqual({ phase, left })
})
