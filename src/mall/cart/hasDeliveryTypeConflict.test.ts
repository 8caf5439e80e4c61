/*
 * Checks that goods conflict when any two share no delivery type, while a single one has no
 * conflict.
 */
import { expect, test } from 'vitest'
import { hasDeliveryTypeConflict } from './hasDeliveryTypeConflict.ts'

test.each([
  [[], false],
  [[[]], false],
  [[[1], [2]], true],
  [[[1, 2], [2]], false],
  [[[1], [1, 2], [2]], true],
  [[[1], []], true],
])('goods that are delivered by %j: conflict %s', (types, expected) => {
  expect(hasDeliveryTypeConflict(types)).toBe(expected)
})
