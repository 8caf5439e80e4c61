import { authorise } from '#/services/authorise.ts'
import { fetchGoodsPage } from './goodsPages.ts'

interface SelfGoodsOrder {
  sortField: string | null
  sortOrder: 'asc' | 'desc' | null
}

/** Goods of outside platforms that the operator has picked by hand. */
export const selfGoodsApi = {
  async fetchSelfGoodsList(pageNo: number, platform: number | string, ids: string | null = null) {
    await authorise()
    return fetchGoodsPage('/taoke-self/goods/list', { pageNo, goodsId: '', ids, platform })
  },

  async fetchSelfGoodsSearch(pageNo: number, title: string, order: SelfGoodsOrder) {
    await authorise()
    return fetchGoodsPage('/taoke-self/goods/search', { pageNo, title, ...order })
  },
}
