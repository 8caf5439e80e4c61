import { apiDelete, apiGet } from '#/net/http.ts'
import { fen, listPage, needed, number, type Read, record, text } from '#/net/schema.ts'
import { picture } from './picture.ts'

const browseRecord = record({
  id: needed(number),
  spuId: needed(number),
  spuName: text,
  picUrl: picture,
  price: fen,
})

export type BrowseRecord = Read<typeof browseRecord>

/** The goods of the mall that the user has looked at; the server keeps them by itself. */
export const browseHistoryService = {
  fetchBrowseHistoryPage: (pageNo: number) =>
    apiGet('/product/browse-history/page', {
      query: { pageNo, pageSize: 10 },
      data: listPage(browseRecord),
    }),

  /** The ids are those of the records, not of the goods. */
  deleteBrowseHistory: (ids: number[]) => apiDelete('/product/browse-history/delete', { body: { ids } }),

  cleanBrowseHistory: () => apiDelete('/product/browse-history/clean'),
}
