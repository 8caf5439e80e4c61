/*
 * Checks how items are spread over columns and which of them a stretch of the grid touches.
 */
import { expect, test } from 'vitest'
import { itemsWithin, placeInColumns } from './masonry.ts'

/**
 * In the first case both columns end at 300 after four items; the tie goes to column 0, so the
 * fifth starts there.
 */
const cases = [
  { heights: [300, 100, 100, 100, 100], count: 2, columns: [0, 1, 1, 1, 0], tops: [0, 0, 100, 200, 300] },
  { heights: [50, 100, 50, 10], count: 2, columns: [0, 1, 0, 0], tops: [0, 0, 50, 100] },
  { heights: [0, 40, 40], count: 3, columns: [0, 0, 1], tops: [0, 0, 0] },
  { heights: [20.5, 30, 10], count: 1, columns: [0, 0, 0], tops: [0, 20.5, 50.5] },
  { heights: [], count: 2, columns: [], tops: [] },
]

test.each(cases)('$heights in $count columns', ({ heights, count, columns, tops }) => {
  const places = placeInColumns(Float64Array.from(heights), count)
  expect([...places.columns]).toEqual(columns)
  expect([...places.tops]).toEqual(tops)
  expect(places.height).toBe(Math.max(0, ...tops.map((top, index) => top + (heights[index] ?? 0))))
})

test('an item that is higher than the screen stays while any of it is in sight', () => {
  const places = placeInColumns(Float64Array.from([5000, ...new Array(100).fill(50)]), 2)
  // Item 20 ends exactly at 1000 and item 23 starts at 1100: touching a bound does not count.
  expect(itemsWithin(places, 1000, 1100)).toEqual([0, 21, 22])
})
