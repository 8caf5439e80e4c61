import { apiDelete, apiGet, apiPost } from '#/net/http.ts'
import { flag, listOf, listPage, needed, number, type Read, record, text, time } from '#/net/schema.ts'

/** What ties goods to the user: they have marked them, or looked at them. */
export type RelationType = 'collect' | 'foot'

const goodsRelation = record({
  id: needed(number),
  originalProductId: needed(text),
  /** The platform. */
  category: text,
  img: text,
  title: text,
  startPrice: text,
  endPrice: text,
  /** When a favourite was added. */
  createTime: time,
  /** When the goods were last looked at. */
  updateTime: time,
})

export type GoodsRelation = Read<typeof goodsRelation>

export interface GoodsToCollect {
  goodsId: string
  platform: string
  img: string
  title: string
  startPrice: string
  endPrice: string
}

export const goodsRelationApi = {
  createProductRelation: ({ goodsId, platform, ...goods }: GoodsToCollect) =>
    apiPost('/tk/product/relation/create', {
      body: { category: platform, type: 'collect', originalProductId: goodsId, ...goods },
    }),

  deleteProductRelation: (goodsId: string, platform: string, type: RelationType = 'collect') =>
    apiDelete('/tk/product/relation/delete', { query: { goodsId, platform, type } }),

  /** Whether goods are among the favourites. */
  fetchProductRelationStatus: (goodsId: string, platform: string) =>
    apiGet('/tk/product/relation/status', { query: { goodsId, platform }, data: flag, forGuest: false }),

  fetchProductRelationPage: (pageNo: number, type: RelationType) =>
    apiGet('/tk/product/relation/page', {
      query: { pageNo, pageSize: 10, type },
      data: listPage(goodsRelation),
    }),

  /** What the user has searched for, on any of their phones; empty before the login. */
  fetchUserSearchHistory: () => apiGet('/tk/user/history', { data: listOf(needed(text)), forGuest: [] }),

  deleteUserSearchHistory: () => apiDelete('/tk/user/history/clear'),
}
