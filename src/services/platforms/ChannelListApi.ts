import * as v from 'valibot'
import { apiGet } from '#/net/http.ts'
import { asSent, listOf, needed, type Read, record, text } from '#/net/schema.ts'
import { fetchGoodsPage, goodsPage } from './goodsPages.ts'

const nineCategory = record({ id: needed(asSent), title: text })

export type NineCategory = Read<typeof nineCategory>

type CategoryId = number | string

const bigCouponWish =
  '/api/goods/search?&add_type=0&chooseIndex=4&searchType=1&selectActivity=0&classify=6&platform-select=3' +
  '&collector-select=0&goods_type=platform-goods&version=v1.0.0&cids=6&sortType=12&goods_num=0'

/** The list lies one level deeper than elsewhere. */
const nineList = v.pipe(
  v.optional(record({ data: goodsPage }), {}),
  v.transform(({ data }) => data),
)

/** Goods lists of the channels. */
export const channelListApi = {
  fetchNineCate: () => apiGet('/tao/cms/nine/cate', { data: listOf(nineCategory) }),

  fetchNineList: (pageId: number, cid: CategoryId) =>
    apiGet('/tao/cms/nine/list', { query: { pageId, pageSize: 10, cid }, data: nineList }),

  fetchRankingList: (pageId: number, cid: CategoryId) =>
    fetchGoodsPage('/tao/ranking/list', { rankType: 1, pageId, cid, pageSize: 10 }),

  /** The goods of the flash round that is running. */
  fetchDdqList: () => fetchGoodsPage('/tao/ddq/list', { roundTime: null }),

  fetchLargeCouponList: (page: number) =>
    fetchGoodsPage('/tao/cms/largecoupon/list', { page, params: bigCouponWish, size: null }),

  fetchBrandList: (page: number, cid: CategoryId) => fetchGoodsPage('/tao/brand/list', { page, cid }),

  fetchBrandGoodsList: (brandId: CategoryId) => fetchGoodsPage('/tao/brand/goods/list', { brandId, page: 1 }),

  /** This reply and the next have their goods beside the code. */
  fetchPickList: (pageId: number, cateId: CategoryId) =>
    apiGet('/ku/pick/list', { query: { pageId, cateId }, reply: goodsPage }),

  fetchMiniList: (pageId: number, cid: CategoryId) =>
    apiGet('/ku/mini/list', { query: { keyword: '', pageId, cid }, reply: goodsPage }),

  fetchCoudanList: (pageId: number) => fetchGoodsPage('/ku/coudan/list', { pageId, pageSize: 10 }),
}
