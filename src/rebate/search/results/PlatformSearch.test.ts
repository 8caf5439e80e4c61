/*
 * Checks how `PlatformSearch` reacts to a new word, with the loading of goods replaced by a mock
 * that finds nothing.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { loadGoodsSourcePage } from '#/rebate/sources/loadGoodsSourcePage.ts'
import { PlatformSearch } from './PlatformSearch.ts'

// Vitest lifts this above the imports, so `PlatformSearch` already gets the mock.
vi.mock('#/rebate/sources/loadGoodsSourcePage.ts', () => ({ loadGoodsSourcePage: vi.fn() }))
const load = vi.mocked(loadGoodsSourcePage)

// `void` matters: Vitest would run a returned function as clean-up, and the mock is one.
beforeEach(() => void load.mockReset().mockResolvedValue({ items: [] }))

test('a tab that names no platform searches for a new word, too', async () => {
  const search = new PlatformSearch('茶')
  search.show('')
  search.search('杯')
  await vi.waitFor(() => expect(search.foundOn('').status).toBe('empty'))
  expect(load.mock.lastCall?.[0]).toMatchObject({ keyword: '杯' })
})

// Order 2 survives the new word only in the second row; otherwise it falls back to 0.
test.each([
  [false, 0],
  [true, 2],
])('a new word keeps the order only where all platforms share one (%s)', (hasOneOrder, kept) => {
  const search = new PlatformSearch('茶', { hasOneOrder })
  search.sort('tb', 2)
  search.search('杯')
  expect(search.sortCodeOn('tb')).toBe(kept)
})
