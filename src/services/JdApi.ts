/*
 * Fetches the detail of a JD item, and its link and `pwd`; without data both give an empty object.
 */
import { apiGet, type Reply } from '#/net/http.ts'
import { authorise } from './authorise.ts'
import type { GoodsDetail } from './GoodsDetail.ts'

export interface JdGoodsWord {
  link?: string
  pwd?: string
}

export const jdApi = {
  async fetchJdGoodsDetail(goodsId: string): Promise<GoodsDetail> {
    const reply: (Reply<GoodsDetail> & { detail?: GoodsDetail }) | null = await apiGet('/jd/goods/detail', {
      goodsId,
    })
    // `data` wins over `detail` when both are present.
    return reply?.data ?? reply?.detail ?? {}
  },

  async fetchJdGoodsWord(goodsId: string, couponLink: string | null = null): Promise<JdGoodsWord> {
    // Must finish before the request starts; its result is not checked.
    await authorise()
    return (await apiGet<JdGoodsWord>('/jd/goods/word', { goodsId, couponLink }))?.data ?? {}
  },
}
