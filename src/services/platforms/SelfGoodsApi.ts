import { fetchGoodsPage } from './goodsPages.ts'

interface SelfGoodsOrder {
  sortField: string | null
  sortOrder: 'asc' | 'desc' | null
}

/** Goods of outside platforms that the operator has picked by hand. */
export const selfGoodsApi = {
  fetchSelfGoodsList: (pageNo: number, platform: number | string, ids: string | null = null) =>
    fetchGoodsPage('/taoke-self/goods/list', { pageNo, goodsId: '', ids, platform }),

  fetchSelfGoodsSearch: (pageNo: number, title: string, order: SelfGoodsOrder) =>
    fetchGoodsPage('/taoke-self/goods/search', { pageNo, title, ...order }),
}
