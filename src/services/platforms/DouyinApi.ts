import { apiGet } from '#/net/http.ts'
import type { GoodsDetail } from './GoodsDetail.ts'
import { fetchCategories } from './goodsCategories.ts'
import { fetchGoodsPage } from './goodsPages.ts'

export interface DouyinGoodsWord {
  link?: string
  longLink?: string
  tpwd?: string
}

export interface DouyinBannerWord {
  deeplink?: string
  /** The web page for phones without the app. */
  zlink?: string
}

export const douyinApi = {
  fetchDyGoodsCate: () => fetchCategories('/ku/dy/goods/cate'),

  /** Category 0 has the goods of all. */
  fetchDyGoodsList: (pageId: number, keyword: string | null, sort: number, cateId: number | string = 0) =>
    fetchGoodsPage('/ku/dy/goods/list', { cateId, pageId, pageSize: 20, sort, keyword }),

  async fetchDouyinGoodsDetail(goodsId: string): Promise<GoodsDetail> {
    const reply = await apiGet<GoodsDetail>('/ku/dy/goods/detail', { goodsId })
    return (reply?.code === 0 && reply.data) || {}
  },

  async fetchDouyinGoodsWord(goodsId: string): Promise<DouyinGoodsWord> {
    return (await apiGet<DouyinGoodsWord>('/ku/dy/goods/word', { goodsId }))?.data ?? {}
  },

  async fetchDyBannerWord(activityId: string, mixActivityId: string, activityUrl: string) {
    const query = { activityId, mixActivityId, activityUrl }
    return (await apiGet<DouyinBannerWord>('/ku/dy/banner/word', query))?.data ?? {}
  },
}
