/*
 * Checks how a discount is divided among lines, and that nothing is returned when the parts miss
 * the whole.
 */
import { expect, test } from 'vitest'
import { activityDiscountLines } from './activityDiscounts.ts'

/**
 * Neither constant has a `payPrice`, which counts as no discount.
 */
const shirts = { skuId: 1, price: 1000, count: 2 }
const phone = { skuId: 2, price: 5000, count: 1 }

test.each([
  ['an activity for one line', [{ ...shirts, payPrice: 1800 }, phone], 200, [200]],
  ['goods for nothing', [{ ...shirts, payPrice: 0 }], 2000, [2000]],
  ['a line that only members get cheaper', [shirts, { ...phone, payPrice: 4400 }], 0, []],
  [
    'both in one line',
    [
      { ...shirts, payPrice: 1900 },
      { ...phone, payPrice: 4000 },
    ],
    500,
    [100, 400],
  ],
  ['a discount that nobody can divide', [{ ...shirts, payPrice: 1900 }], 300, []],
])('activities take off %s', (_, lines, whole, discounts) => {
  // Members pay 4400 for the phone, so 4000 leaves 400 for activities, and 2 * 1000 - 1900 gives
  // 100 for the shirts.
  const found = activityDiscountLines(lines, new Map([[2, 4400]]), whole)
  expect(found.map(({ discount }) => discount)).toEqual(discounts)
})
