import { apiGet, apiPost } from '#/net/http.ts'
import { authorise } from '#/services/authorise.ts'
import type { GoodsDetail } from './GoodsDetail.ts'
import { fetchGoodsPage } from './goodsPages.ts'

export interface IdleFishGoodsWord {
  deeplink?: string
  shortUrl?: string
  tpwd?: string
}

/** Second-hand goods. */
export const ifGoodsApi = {
  async fetchIfGoodsList(pageId: number, keyword: string, tabName: number | string = '') {
    await authorise()
    return fetchGoodsPage('/ku/if/goods/list', { pageId, keyword, tabName })
  },

  async fetchIdleFishGoodsDetail(goodsId: string): Promise<GoodsDetail> {
    return (await apiGet<GoodsDetail>('/ku/if/goods/detail', { goodsId }))?.data ?? {}
  },

  /** The link of one item, or of an activity page with material type 5. */
  async fetchIdleFishGoodsWord(itemId: string, activityPageId: string | null = null, materialType = 1) {
    await authorise()
    const body = { itemId, materialType, xyUrl: null, activityPageId }
    return (await apiPost<IdleFishGoodsWord>('/ku/if/goods/word', body))?.data ?? {}
  },
}
