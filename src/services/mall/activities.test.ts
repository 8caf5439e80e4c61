/*
 * Checks how combinationActivity reads its end: a timestamp or date text gives a Date; zero or
 * nothing gives undefined.
 */
import * as v from 'valibot'
import { expect, test } from 'vitest'
import { combinationActivity } from './activities.ts'

// The text row is 02:00 UTC, so it passes only when read at UTC+8.
test.each([
  [1_772_935_200_000, new Date(1_772_935_200_000)],
  ['2026-03-08 10:00:00', new Date(1_772_935_200_000)],
  [0, undefined],
  ['0', undefined],
  [undefined, undefined],
])('an activity with the end %s ends at %s', (endTime, end) =>
  expect(v.parse(combinationActivity, { endTime }).endTime).toEqual(end),
)
