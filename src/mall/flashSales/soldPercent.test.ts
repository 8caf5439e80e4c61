/*
 * Checks that 62.5% is floored and that an unknown or too small total gives 0%.
 */
import { expect, test } from 'vitest'
import { soldText } from './soldPercent.ts'

test.each([
  [3, 8, '已抢62%'],
  [71, 100, '已抢29%'],
  [5, 0, '已抢0%'],
  [9, 8, '已抢0%'],
])('%i left of %i: %s', (stock, totalStock, text) => expect(soldText({ stock, totalStock })).toBe(text))
