import { readSavedLocation } from '#/services/location.ts'
import { fetchGoodsPage } from './goodsPages.ts'

/** Chooses a list of shops. */
export interface MeituanTopic {
  platform?: unknown
  bizLine?: unknown
  listTopiId?: unknown
}

export const meituanApi = {
  async fetchMtGoodsListByField(pageNo: number, { platform, bizLine, listTopiId }: MeituanTopic) {
    const query = { platform, bizLine, listTopiId, pageNo, pageSize: 20, ...(await savedPosition()) }
    return fetchGoodsPage('/mt/goods/list', query)
  },

  /** `searchId` is the cursor that the page before brought. */
  async fetchMtGoodsSearch(pageNo: number, searchText: string, searchId: string, sortField: number | null) {
    const query = { searchText, sortField, searchId, pageNo, pageSize: 20, ...(await savedPosition()) }
    return fetchGoodsPage('/mt/goods/list', query)
  },
}

/** In millionths of a degree. */
async function savedPosition() {
  const position = await readSavedLocation()
  if (!position) return { longitude: null, latitude: null }
  const { longitude, latitude } = position
  return { longitude: Math.trunc(longitude * 1_000_000), latitude: Math.trunc(latitude * 1_000_000) }
}
