import { apiGet } from '#/net/http.ts'
import { record, text } from '#/net/schema.ts'
import { goodsDetail } from './GoodsDetail.ts'
import { fetchCategories } from './goodsCategories.ts'
import { fetchGoodsPage } from './goodsPages.ts'

const goodsWord = record({ link: text, longLink: text, tpwd: text })

const bannerWord = record({
  deeplink: text,
  /** The web page for phones without the app. */
  zlink: text,
})

export const douyinApi = {
  fetchDyGoodsCate: () => fetchCategories('/ku/dy/goods/cate'),

  /** Category 0 has the goods of all. */
  fetchDyGoodsList: (pageId: number, keyword: string | null, sort: number, cateId: number | string = 0) =>
    fetchGoodsPage('/ku/dy/goods/list', { cateId, pageId, pageSize: 20, sort, keyword }),

  fetchDouyinGoodsDetail: (goodsId: string) =>
    apiGet('/ku/dy/goods/detail', { query: { goodsId }, data: goodsDetail, needsSuccess: true }),

  fetchDouyinGoodsWord: (goodsId: string) =>
    apiGet('/ku/dy/goods/word', { query: { goodsId }, data: goodsWord }),

  fetchDyBannerWord: (activityId: string, mixActivityId: string, activityUrl: string) =>
    apiGet('/ku/dy/banner/word', { query: { activityId, mixActivityId, activityUrl }, data: bannerWord }),
}
