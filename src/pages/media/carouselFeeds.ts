import { contentService, miniListTile, tileTypes } from '#/services/ContentService.ts'

/** What the operator shows at present; web pages of the goods service are left out, but for one that is a page of ours. */
export async function loadBannerCarouselData() {
  const entries = await contentService.fetchKuBannerList()
  return entries?.filter(
    ({ link_type, id }) => (link_type !== tileTypes.webPage || id === miniListTile) && id !== 530,
  )
}

export async function loadTileCarouselData() {
  const entries = await contentService.fetchTileList()
  return entries?.filter(({ link_type }) => link_type !== tileTypes.webPage)
}
