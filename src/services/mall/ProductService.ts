import { apiGet } from '#/net/http.ts'
import { code, fen, listOf, listPage, maybe, needed, number, type Read, record } from '#/net/schema.ts'
import { mallSpu } from './MallSpu.ts'

/** Ids stand in a text, joined by ",". */
export interface SpuQuery {
  pageSize?: number
  categoryId?: number
  keyword?: string
  sortField?: 'salesCount' | 'price' | 'createTime' | 'id'
  /** A text, as the server wants it. */
  sortAsc?: 'true' | 'false'
  ids?: string
  categoryIds?: string
}

/** 4: for a limited time, 6: for members. */
const skuPromotion = record({ id: needed(number), promotionType: code, promotionPrice: fen })

const settlementProduct = record({ spuId: needed(number), skus: listOf(skuPromotion) })

export type SkuPromotion = Read<typeof skuPromotion>

/** Goods of the mall. */
export const productService = {
  fetchSpuPage: (pageNo: number, { pageSize = 10, ...query }: SpuQuery = {}) =>
    apiGet('/product/spu/page', { query: { pageNo, pageSize, ...query }, data: listPage(mallSpu, pageSize) }),

  fetchSpusByIds: (ids: string) =>
    apiGet('/product/spu/list-by-ids', { query: { ids }, data: listOf(mallSpu) }),

  /** Undefined if there are no such goods. */
  fetchSpuDetailById: (id: number) =>
    apiGet('/product/spu/get-detail', { query: { id }, data: maybe(mallSpu) }),

  /** What goods cost at the moment. */
  fetchSettlementProduct: (spuIds: number[]) =>
    apiGet('/trade/order/settlement-product', {
      query: { spuIds: spuIds.join(',') },
      data: listOf(settlementProduct),
    }),
}
