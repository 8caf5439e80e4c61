/*
 * Reads the goods lists of several promotion channels, along with the categories, brands and
 * coupon floors that lead to them. Category replies are checked against the small records here,
 * and the ids they bring go back unchanged as arguments of the matching list call. Lists of goods
 * mostly pass through the shared helpers of goodsPages; the nine and brand lists are unwrapped
 * here because their replies are shaped differently.
 */
import * as v from 'valibot'
import { apiGet } from '#/net/http.ts'
import type { ListPage } from '#/net/PagedListController.ts'
import { asSent, count, field, listOf, needed, number, type Read, record, text } from '#/net/schema.ts'
import { type FlashRound, flashRounds } from './flashRounds.ts'
import { fetchGoodsBesideCode, fetchGoodsPage, fetchRankedGoods, goodsPage } from './goodsPages.ts'
import { rebateGoods } from './RebateGoodsItem.ts'

const nineCategory = record({ id: needed(asSent), title: text })

export type NineCategory = Read<typeof nineCategory>

const rankingCategory = record({
  title: needed(text),
  cid: asSent,
  /** 1 what sells best right now, 2 all day long. */
  rankType: number,
})

const pickCategory = record({ title: needed(text), cid: asSent, type: number })

export type PickCategory = Read<typeof pickCategory>

const brand = record({
  brandId: asSent,
  brandLogo: text,
  brandName: text,
  sales: text,
  /** The lowest price, in tenths of the usual one. */
  maxDiscount: text,
  goodsList: listOf(rebateGoods),
})

export type Brand = Read<typeof brand>

/**
 * Ids read with asSent keep the form the server gave them, so both numbers and strings have to fit
 * here.
 */
type CategoryId = number | string | null

/**
 * Title and config.url are both required. couponFloors cuts off the first entry while it is still
 * unchecked, so that one need not meet this.
 */
const couponFloor = record({ title: needed(text), config: record({ url: needed(text) }) })

/** The first floor has no goods. */
const couponFloors = v.optional(
  v.pipe(
    v.array(v.unknown()),
    v.transform((floors): unknown => floors.slice(1)),
    listOf(couponFloor),
  ),
  [],
)

/**
 * Travels whole as the single value `params`, not as separate query fields.
 */
const bigCouponQuery =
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

  // A reply without data still reads as a page: nineList puts {} in its place and lets goodsPage
  // fill in the rest.
  fetchNineList: (pageId: number, cid: CategoryId) =>
    apiGet('/tao/cms/nine/list', { query: { pageId, pageSize: 10, cid }, data: nineList }),

  fetchRankingCate: () => apiGet('/tao/cms/ranking/cate', { data: listOf(rankingCategory) }),

  // Pass the rankType of the chosen ranking category along with its cid; left out, it asks for
  // what sells best right now.
  fetchRankingList: (pageId: number, cid: CategoryId, rankType = 1, pageSize = 10) =>
    fetchRankedGoods('/tao/ranking/list', { rankType, pageId, cid, pageSize }),

  /** The flash rounds with the goods of one; the server chooses that when none is asked for. */
  fetchDdqList: (roundTime: FlashRound['ddqTime'] | null = null) =>
    apiGet('/tao/ddq/list', { query: { roundTime }, data: flashRounds }),

  // Floors [a, b, c] give b and c. Without data, {} stands in, and the missing floor then becomes
  // an empty list.
  fetchLargeCouponCate: () =>
    apiGet('/tao/cms/largecoupon/cate', { data: v.optional(field('floor', couponFloors), {}) }),

  // Turning the page changes `page` alone; `params` has to stay the same from page to page to
  // remain in one list.
  fetchLargeCouponList: (page: number, params = bigCouponQuery) =>
    fetchGoodsPage('/tao/cms/largecoupon/list', { page, params, size: null }),

  // Renames the reply for paged lists: { lists: [a, b], total: 37 } becomes { items: [a, b],
  // total: 37 }.
  async fetchBrandList(page: number, cid: CategoryId): Promise<ListPage<Brand>> {
    const data = record({ lists: listOf(brand), total: count })
    const { lists, total } = await apiGet('/tao/brand/list', { query: { page, cid }, data })
    return { items: lists, total }
  },

  // Asks for page 1 only, so goods beyond it are not reached from here.
  fetchBrandGoodsList: (brandId: CategoryId) => fetchGoodsPage('/tao/brand/goods/list', { brandId, page: 1 }),

  fetchPickCate: () => apiGet('/ku/pick/cate', { data: listOf(pickCategory) }),

  fetchPickList: (pageId: number, cateId: CategoryId) =>
    fetchGoodsBesideCode('/ku/pick/list', { pageId, cateId }),

  fetchMiniList: (pageId: number, cid: CategoryId) =>
    fetchGoodsBesideCode('/ku/mini/list', { keyword: '', pageId, cid }),

  fetchCoudanList: (pageId: number) => fetchGoodsPage('/ku/coudan/list', { pageId, pageSize: 10 }),
}
