/*
 * Checks grid heights and the dealing of entries to pages, empty input included.
 */
import { expect, test } from 'vitest'
import { menuGridHeight, menuPages } from './menuGrid.ts'

// 7 in 5 columns: 2 * (86 + 8) - 8 = 180. No entries would give -8, which is held at 0.
test.each([
  [7, 5, 86, 180],
  [3, 5, 86, 86],
  [0, 5, 86, 0],
  [3, 1, 84, 268],
])('%i entries in %i columns of cells %i high are %i high', (count, columns, cellHeight, height) => {
  expect(menuGridHeight(count, columns, cellHeight)).toBe(height)
})

test.each([
  [12, [10, 2]],
  [10, [10]],
  [0, []],
])('%i entries stand on pages of %j', (count, sizes) => {
  const entries = Array.from({ length: count }, (_, index) => index)
  const pages = menuPages(entries, 10)
  expect(pages.map((page) => page.length)).toEqual(sizes)
  expect(pages.flat()).toEqual(entries)
})
