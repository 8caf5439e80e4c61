/*
 * Runs both loaders over the same four entries, with the two service calls replaced by spies
 * before the tests start, and compares the ids that are left.
 */
import { expect, test, vi } from 'vitest'
import { contentService } from '#/services/ContentService.ts'
import { loadBannerCarouselData, loadTileCarouselData } from './carouselFeeds.ts'

const entries = [
  { id: 380, link_type: 3 },
  { id: 7, link_type: 3 },
  { id: 530, link_type: 1 },
  { id: 8, link_type: 4 },
].map((entry) => ({ ...entry, img: '', title: '', link: '' }))

vi.spyOn(contentService, 'fetchKuBannerList').mockResolvedValue(entries)
vi.spyOn(contentService, 'fetchTileList').mockResolvedValue(entries)

// Entry 7 drops out of both lists; 380 stays only as a banner, 530 only as a tile.
test.each([
  ['banners', loadBannerCarouselData, [380, 8]],
  ['tiles', loadTileCarouselData, [530, 8]],
])('of all %s only those show that lead into the application', async (_, load, ids) => {
  expect((await load())?.map(({ id }) => id)).toEqual(ids)
})
