/*
 * Reads JD's goods lists, rankings, details and links. Lists go through the shared goods helpers;
 * a detail is first reshaped into the common GoodsDetail form. A ranking takes two steps:
 * fetchJdRankCate brings the rankId that fetchJdRankList needs.
 */
import * as v from 'valibot'
import { apiGet } from '#/net/http.ts'
import { asSent, listOf, maybe, needed, record, text } from '#/net/schema.ts'
import { detailFields, type GoodsDetail } from './GoodsDetail.ts'
import { fetchGoodsPage, fetchRankedGoods } from './goodsPages.ts'

interface JdOrder {
  sortName: string | null
  sort: string | null
}

/**
 * JD marks its own goods in either of two fields, and one is enough: isOwner false with owner "1"
 * gives true. owner is then removed from the result.
 */
const goodsDetail = v.pipe(
  record({ ...detailFields, owner: text }),
  v.transform(({ owner, ...goods }): GoodsDetail => {
    // Small copies of pictures that come in full as well.
    const details = goods.details.filter((picture) => !picture.includes('s800x800'))
    return { ...goods, details, isOwner: goods.isOwner || owner === '1' }
  }),
)

/** Some replies have the goods beside `data`. */
const detailReply = v.pipe(
  record({ data: maybe(goodsDetail), detail: maybe(goodsDetail) }),
  v.transform(({ data, detail }) => data ?? detail ?? {}),
)

const rankCategory = record({ title: needed(text), rankId: needed(asSent) })

export const jdApi = {
  fetchJdGoodsList: (pageId: number, keyword: string | null, order: JdOrder) =>
    fetchGoodsPage('/jd/goods/list', { pageId, keyword, ...order }),

  fetchJdBrandList: (pageId: number) => fetchGoodsPage('/jd/brand/list', { pageId }),

  fetchJdNinesList: (pageId: number) => fetchGoodsPage('/jd/nines/list', { pageId }),

  fetchJdRankCate: () => apiGet('/jd/rank/cate', { data: listOf(rankCategory) }),

  fetchJdRankList: (pageId: number, rankId: number | string, pageSize = 10) =>
    fetchRankedGoods('/jd/rank/list', { pageId, pageSize, rankId, sortType: 1 }),

  // The schema is given as `reply`, not `data`, because it must see the fields beside data too.
  // When both hold goods, data wins over detail; with neither, the result is {}.
  fetchJdGoodsDetail: (goodsId: string) =>
    apiGet('/jd/goods/detail', { query: { goodsId }, reply: detailReply }),

  fetchJdGoodsWord: (goodsId: string, couponLink: string | null = null) =>
    apiGet('/jd/goods/word', { query: { goodsId, couponLink }, data: record({ link: text, pwd: text }) }),
}
