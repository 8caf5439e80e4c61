import * as v from 'valibot'
import { apiGet } from '#/net/http.ts'
import { maybe, record, text } from '#/net/schema.ts'
import { goodsDetail } from './GoodsDetail.ts'
import { fetchGoodsPage } from './goodsPages.ts'

interface JdOrder {
  sortName: string | null
  sort: string | null
}

/** Some replies have the goods beside `data`. */
const detailReply = v.pipe(
  record({ data: maybe(goodsDetail), detail: maybe(goodsDetail) }),
  v.transform(({ data, detail }) => data ?? detail ?? {}),
)

export const jdApi = {
  fetchJdGoodsList: (pageId: number, keyword: string | null, order: JdOrder) =>
    fetchGoodsPage('/jd/goods/list', { pageId, keyword, ...order }),

  fetchJdBrandList: (pageId: number) => fetchGoodsPage('/jd/brand/list', { pageId }),

  fetchJdNinesList: (pageId: number) => fetchGoodsPage('/jd/nines/list', { pageId }),

  fetchJdRankList: (pageId: number, rankId: number | string) =>
    fetchGoodsPage('/jd/rank/list', { pageId, pageSize: 10, rankId, sortType: 1 }),

  fetchJdGoodsDetail: (goodsId: string) =>
    apiGet('/jd/goods/detail', { query: { goodsId }, reply: detailReply }),

  fetchJdGoodsWord: (goodsId: string, couponLink: string | null = null) =>
    apiGet('/jd/goods/word', { query: { goodsId, couponLink }, data: record({ link: text, pwd: text }) }),
}
