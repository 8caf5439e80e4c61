import { apiGet, apiPost } from '#/net/http.ts'
import { authorise } from '#/services/authorise.ts'
import type { GoodsDetail } from './GoodsDetail.ts'
import { fetchCategories } from './goodsCategories.ts'
import { fetchGoodsPage } from './goodsPages.ts'

export interface TaobaoGoodsWord {
  link?: string
  shortUrl?: string
  /** The share word: a text that opens the goods once it is copied. */
  longTpwd?: string
  tpwd?: string
}

export const taobaoApi = {
  fetchTaoGoodsCate: () => fetchCategories('/tao/goods/cate'),

  fetchTaoGoodsList(pageId: number, cids: number | string) {
    const unused = { sort: null, inspectedGoods: null, brand: 0, tchaoshi: 0, lowestPrice: 0 }
    return fetchGoodsPage('/tao/goods/list', { pageId, pageSize: 10, cids, ...unused })
  },

  async fetchTaoGoodsSearch(pageNo: number, keyWords: string, sort: string | null = null) {
    await authorise()
    return fetchGoodsPage('/tao/goods/search', { pageNo, keyWords, sort })
  },

  /** Goods that the operator has gathered under a number. */
  async fetchUnionGoodsList(pageNo: number, materialId: unknown) {
    await authorise()
    return fetchGoodsPage('/tao/union/goods/list', { pageNo, pageSize: 10, materialId })
  },

  fetchSimilarTaobaoGoods: (id: unknown) => fetchGoodsPage('/tao/goods/similar/list', { id }),

  async fetchTaobaoGoodsDetail(goodsId: string): Promise<GoodsDetail> {
    return (await apiGet<GoodsDetail>('/tao/goods/detail', { goodsId }))?.data ?? {}
  },

  async fetchTaobaoGoodsWord(goodsId: string): Promise<TaobaoGoodsWord> {
    await authorise()
    return (await apiGet<TaobaoGoodsWord>('/tao/goods/word', { goodsId }))?.data ?? {}
  },

  /** The address of a Taobao campaign, carrying the user's rebate. */
  async parseTaobaoActivity(promotionSceneId: string): Promise<{ click_url?: string }> {
    await authorise()
    return (await apiGet<{ click_url?: string }>('/tao/activity/parse', { promotionSceneId }))?.data ?? {}
  },

  /** Whether the user has bound a Taobao account. Nobody is asked to before the login. */
  async fetchTaobaoChannelAuth(): Promise<{ auth?: boolean }> {
    if (!(await authorise())) return { auth: true }
    return (await apiGet<{ auth?: boolean }>('/tk/user/tbchannel/authed'))?.data ?? {}
  },

  /** Binds the Taobao account that the trade SDK has logged in; the server says how it went. */
  async bindTaobaoChannel(session: string) {
    await authorise()
    return apiPost('/tao/channel/binding', { session }, undefined, { timeout: 15_000 })
  },
}
