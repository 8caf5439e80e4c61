import { apiGet, type Reply } from '#/net/http.ts'
import { authorise } from '#/services/authorise.ts'
import type { GoodsDetail } from './GoodsDetail.ts'
import { fetchGoodsPage } from './goodsPages.ts'

interface JdOrder {
  sortName: string | null
  sort: string | null
}

export interface JdGoodsWord {
  link?: string
  pwd?: string
}

export const jdApi = {
  fetchJdGoodsList: (pageId: number, keyword: string | null, order: JdOrder) =>
    fetchGoodsPage('/jd/goods/list', { pageId, keyword, ...order }),

  fetchJdBrandList: (pageId: number) => fetchGoodsPage('/jd/brand/list', { pageId }),

  fetchJdNinesList: (pageId: number) => fetchGoodsPage('/jd/nines/list', { pageId }),

  fetchJdRankList: (pageId: number, rankId: number | string) =>
    fetchGoodsPage('/jd/rank/list', { pageId, pageSize: 10, rankId, sortType: 1 }),

  async fetchJdGoodsDetail(goodsId: string): Promise<GoodsDetail> {
    const reply: (Reply<GoodsDetail> & { detail?: GoodsDetail }) | null = await apiGet('/jd/goods/detail', {
      goodsId,
    })
    return reply?.data ?? reply?.detail ?? {}
  },

  async fetchJdGoodsWord(goodsId: string, couponLink: string | null = null): Promise<JdGoodsWord> {
    await authorise()
    return (await apiGet<JdGoodsWord>('/jd/goods/word', { goodsId, couponLink }))?.data ?? {}
  },
}
