import { apiGet, apiPost, type Reply } from '#/net/http.ts'
import { authorise } from '#/services/authorise.ts'
import type { GoodsDetail } from './GoodsDetail.ts'
import { fetchGoodsPage, type GoodsPage, type GoodsPageReply, readGoodsPage } from './goodsPages.ts'

interface VipOrder {
  fieldName: 'SALES' | 'PRICE' | 'COMMISSION_RATE' | null
  /** 1: the highest first. */
  order: 0 | 1 | null
}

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
  async fetchVipGoodsList(page: number, keyword: string) {
    await authorise()
    return fetchGoodsPage('/vip/goods/list', { page, keyword, fieldName: 'SALES', order: 1 })
  },

  async fetchVipGoodsSearch(
    page: number,
    keyword: string | null,
    order: VipOrder,
  ): Promise<GoodsPage | null> {
    await authorise()
    const reply = await apiPost<GoodsPageReply>('/vip/goods/search', { page, keyword, ...order })
    return reply && readGoodsPage(reply.data)
  },

  async fetchVipGoodsDetail(goodsId: string): Promise<VipGoodsDetail> {
    await authorise()
    return (await apiGet<VipGoodsDetail>('/vip/goods/detail', { goodsId }))?.data ?? {}
  },

  async fetchVipGoodsWord(goodsId: string, adCode: string | null = null): Promise<VipGoodsWord> {
    await authorise()
    const reply: (Reply & { word?: VipGoodsWord }) | null = await apiGet('/vip/goods/word', {
      goodsId,
      adCode,
    })
    return reply?.word ?? {}
  },
}
