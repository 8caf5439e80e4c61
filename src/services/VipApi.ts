/*
 * Asks the server for the details of goods and for the links that open them. Both requests wait
 * for `authorise` first; when that rejects, the caller gets the error and neither request goes
 * out.
 */
import { apiGet, type Reply } from '#/net/http.ts'
import { authorise } from './authorise.ts'
import type { GoodsDetail } from './GoodsDetail.ts'

export interface VipGoodsDetail extends GoodsDetail {
  /** With these two the link of the goods is made. */
  destUrl?: string
  adCode?: string
}

export interface VipGoodsWord {
  /** Opens the app. */
  link?: string
  longLink?: string
  url?: string
  wechatPath?: string
}

export const vipApi = {
  async fetchVipGoodsDetail(goodsId: string): Promise<VipGoodsDetail> {
    await authorise()
    return (await apiGet<VipGoodsDetail>('/vip/goods/detail', { goodsId }))?.data ?? {}
  },

  async fetchVipGoodsWord(goodsId: string, adCode: string | null = null): Promise<VipGoodsWord> {
    await authorise()
    // `word` lies beside `data` in the reply; without it the result is an empty object.
    const reply: (Reply & { word?: VipGoodsWord }) | null = await apiGet('/vip/goods/word', {
      goodsId,
      adCode,
    })
    return reply?.word ?? {}
  },
}
