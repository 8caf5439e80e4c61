/*
 * Reads second-hand goods: a searchable list, the detail of one item, and the links that open it.
 * The detail is brought into the common GoodsDetail form, so pages can treat it like goods of
 * other platforms.
 */
import * as v from 'valibot'
import { apiGet, apiPost } from '#/net/http.ts'
import { listOf, needed, record, text } from '#/net/schema.ts'
import { detailFields, type GoodsDetail } from './GoodsDetail.ts'
import { fetchGoodsPage } from './goodsPages.ts'

const goodsWord = record({ deeplink: text, shortUrl: text, tpwd: text })

/**
 * Pictures in imgs win over details: imgs ["a"] and details ["b"] give ["a"], while empty imgs
 * leave ["b"]. imgs itself never reaches the caller.
 */
const goodsDetail = v.optional(
  v.pipe(
    record({ ...detailFields, imgs: listOf(needed(text)) }),
    v.transform(
      ({ imgs, ...goods }): GoodsDetail => ({ ...goods, details: imgs.length ? imgs : goods.details }),
    ),
  ),
  {},
)

/** Second-hand goods. */
export const ifGoodsApi = {
  fetchIfGoodsList: (pageId: number, keyword: string, tabName: number | string = '') =>
    fetchGoodsPage('/ku/if/goods/list', { pageId, keyword, tabName }),

  fetchIdleFishGoodsDetail: (goodsId: string) =>
    apiGet('/ku/if/goods/detail', { query: { goodsId }, data: goodsDetail }),

  /** The link of one item, or of an activity page with material type 5. */
  fetchIdleFishGoodsWord: (itemId: string, activityPageId: string | null = null, materialType = 1) =>
    apiPost('/ku/if/goods/word', {
      body: { itemId, materialType, xyUrl: null, activityPageId },
      data: goodsWord,
      needsSuccess: false,
    }),
}
