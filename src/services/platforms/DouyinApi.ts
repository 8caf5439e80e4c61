/*
 * Reads Douyin's goods, their details and links, and the offers of shops near the user. List calls
 * hand their query to the shared goods helpers, while details and links are checked against the
 * records here. For nearby offers the category list comes first: its values and keyword fill the
 * query that fetchDyLifeGoodsList sends.
 */
import * as v from 'valibot'
import { apiGet } from '#/net/http.ts'
import { field, listOf, maybe, needed, number, type Read, record, text } from '#/net/schema.ts'
import { type GoodsDetail, goodsDetail } from './GoodsDetail.ts'
import { fetchCategories } from './goodsCategories.ts'
import { fetchGoodsBesideCode, fetchGoodsPage } from './goodsPages.ts'
import type { RebateGoodsItem } from './RebateGoodsItem.ts'

/** Goods that are not described show their main picture there. */
const describedGoods = v.pipe(
  goodsDetail,
  v.transform(({ details = [], img, ...goods }): GoodsDetail => {
    // With img "a.jpg" and no details the result is ["a.jpg"]; without img the list stays empty.
    // The default [] above is needed because goodsDetail reads a missing reply as {}, which has no
    // details at all.
    return { ...goods, img, details: img && details.length === 0 ? [img] : details }
  }),
)

const goodsWord = record({ link: text, longLink: text, tpwd: text })

const bannerWord = record({
  deeplink: text,
  /** The web page for phones without the app. */
  zlink: text,
})

const localSubCategory = record({ title: needed(text), val: needed(number) })

/** What shops near the user offer is sorted by these. */
const localCategory = record({
  title: needed(text),
  val: needed(number),
  /** Goes along with every request for offers. */
  keyword: maybe(text),
  children: listOf(localSubCategory),
})

export type LocalCategory = Read<typeof localCategory>
export type LocalSubCategory = Read<typeof localSubCategory>

/**
 * The object is spread into the request as it is, so these property names are the server's query
 * names; renaming one changes the request.
 */
interface LocalOfferQuery {
  categoryId: number
  cityCode: number
  longitude: number
  latitude: number
  keyword: string | null
  /** A code of `distanceSortTabs`. */
  sort: number
}

export const douyinApi = {
  fetchDyGoodsCate: () => fetchCategories('/ku/dy/goods/cate'),

  /** Category 0 has the goods of all. */
  fetchDyGoodsList: (pageId: number, keyword: string | null, sort: number, cateId: number | string = 0) =>
    fetchGoodsPage('/ku/dy/goods/list', { cateId, pageId, pageSize: 20, sort, keyword }),

  // Unlike the other calls here that use apiGet directly, this one sets needsSuccess.
  fetchDouyinGoodsDetail: (goodsId: string) =>
    apiGet('/ku/dy/goods/detail', { query: { goodsId }, data: describedGoods, needsSuccess: true }),

  fetchDouyinGoodsWord: (goodsId: string) =>
    apiGet('/ku/dy/goods/word', { query: { goodsId }, data: goodsWord }),

  fetchDyBannerWord: (activityId: string, mixActivityId: string, activityUrl: string) =>
    apiGet('/ku/dy/banner/word', { query: { activityId, mixActivityId, activityUrl }, data: bannerWord }),

  fetchDyLifeCategoryList: () =>
    apiGet('/ku/dy/life/category/list', { data: field('list', listOf(localCategory)) }),

  // Hands on the items alone; whatever else the helper returns is dropped, so callers have to
  // count pages themselves.
  async fetchDyLifeGoodsList(page: number, offers: LocalOfferQuery): Promise<RebateGoodsItem[]> {
    return (await fetchGoodsBesideCode('/ku/dy/life/goods/list', { page, size: 20, ...offers })).items
  },
}
