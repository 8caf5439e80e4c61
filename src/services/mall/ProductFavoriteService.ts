/*
 * Lists, adds, removes and looks up the goods that the user has marked, each with a request of its
 * own. No state is kept here, so a page loaded earlier doesn't change after an add or a removal.
 */
import { apiDelete, apiGet, apiPost } from '#/net/http.ts'
import { fen, flag, listPage, needed, number, record, text } from '#/net/schema.ts'
import { picture } from './picture.ts'

const favorite = record({
  spuId: needed(number),
  spuName: text,
  picUrl: picture,
  price: fen,
})

/**
 * Goes into the query and to `listPage` alike, so both work with the same size.
 */
const pageSize = 6

/** The goods of the mall that the user has marked. */
export const productFavoriteService = {
  fetchFavoritePage: (pageNo: number) =>
    apiGet('/product/favorite/page', { query: { pageNo, pageSize }, data: listPage(favorite, pageSize) }),

  createMallFavorite: (spuId: number) => apiPost('/product/favorite/create', { body: { spuId } }),

  deleteMallFavorite: (spuId: number) => apiDelete('/product/favorite/delete', { body: { spuId } }),

  checkMallFavorite: (spuId: number) => apiGet('/product/favorite/exits', { query: { spuId }, data: flag }),
}
