/*
 * Fixes the row heights of the header and the conditions for its navigation bar.
 */
import { expect, test } from 'vitest'
import { navigationRows, searchRow } from './headerRows.ts'

// Unset values give 44 + 8 = 52. With the right menu 40 is raised to 48, but 60 stays. A title
// ignores its height: 52 + 2 + 4 = 58.
test.each([
  [{}, 52],
  [{ height: 40, showRightMenu: true }, 56],
  [{ height: 60, showRightMenu: true }, 68],
  [{ height: 40, showRightMenu: false }, 48],
  [{ barType: 0, height: 40, style: { marginTop: 2, paddingBottom: 4 } }, 54],
  [{ barType: '1', height: 40, style: { marginTop: 2, paddingBottom: 4 } }, 58],
])('the header makes room for %o', (property, height) => {
  expect(searchRow(property).height).toBe(height)
})

test('a navigation bar needs cells and the leave of its page', () => {
  const navigationBar = { otherCells: [{}] }
  // Without a page setting the bar counts as shown.
  expect(navigationRows({ navigationBar })).toHaveLength(1)
  expect(navigationRows({ navigationBar, page: { showNavigationBar: false } })).toHaveLength(0)
  expect(navigationRows({ navigationBar: { otherCells: [] }, page: { showNavigationBar: true } })).toEqual([])
})
