import { fetchGoodsPage } from '#/services/platforms/goodsPages.ts'

interface SpuWish {
  categoryId?: number
  keyword?: string
  sortField?: 'salesCount' | 'price' | 'createTime' | 'id'
  /** A text, as the server wants it. */
  sortAsc?: 'true' | 'false'
}

/** Goods of the mall. */
export const productService = {
  fetchSpuPage: (pageNo: number, wish: SpuWish = {}) =>
    fetchGoodsPage('/product/spu/page', { pageNo, pageSize: 10, ...wish }),
}
