import { apiGet } from '#/net/http.ts'
import { authorise } from '#/services/authorise.ts'
import type { GoodsDetail } from './GoodsDetail.ts'
import { fetchCategories } from './goodsCategories.ts'
import { fetchGoodsPage } from './goodsPages.ts'

export interface PddGoodsWord {
  link?: string
  longLink?: string
  /** Account and page of the platform's WeChat mini program. */
  wechatId?: string
  wechatPath?: string
}

export const pddApi = {
  fetchPddGoodsCate: () => fetchCategories('/pdd/goods/cate', { parentId: 0 }),

  fetchPddGoodsList: (
    page: number,
    keyword: string | null,
    sortType: number,
    catId: number | string | null = null,
  ) => fetchGoodsPage('/pdd/goods/list', { page, keyword, sortType, listId: null, catId }),

  async fetchPddGoodsDetail(goodsId: string): Promise<GoodsDetail> {
    return (await apiGet<GoodsDetail>('/pdd/goods/detail', { goodsId }))?.data ?? {}
  },

  async fetchPddGoodsWord(goodsId: string): Promise<PddGoodsWord> {
    await authorise()
    return (await apiGet<PddGoodsWord>('/pdd/goods/word', { goodsId }))?.data ?? {}
  },

  /** 0: the user has not authorised the operator yet. Nobody is asked to before the login. */
  async fetchPddAuthState(): Promise<number> {
    if (!(await authorise())) return 1
    return (await apiGet<number>('/pdd/auth/query'))?.data ?? 1
  },

  /** The platform's own page on which the user authorises the operator. */
  async fetchPddAuthUrl(): Promise<{ mobileUrl?: string }> {
    await authorise()
    return (await apiGet<{ mobileUrl?: string }[]>('/pdd/auth'))?.data?.[0] ?? {}
  },
}
