/*
 * Fetches goods, their details and their links from Vipshop, and lowers each price by the coupon
 * before a caller sees it. Lists, searches and similar goods share one page schema, while a single
 * article has its own; both hand the `fav` of `couponInfo` to `takeOffCoupon`.
 */
import * as v from 'valibot'
import { apiGet, apiPost } from '#/net/http.ts'
import { maybe, record, text, yuan } from '#/net/schema.ts'
import { detailFields, type GoodsDetail } from './GoodsDetail.ts'
import { type GoodsPage, goodsPage } from './goodsPages.ts'
import { takeOffCoupon } from './takeOffCoupon.ts'

interface VipOrder {
  fieldName: 'SALES' | 'PRICE' | 'COMMISSION_RATE' | null
  /** 1: the highest first. */
  order: 0 | 1 | null
}

const goodsWord = record({
  /** Opens the app. */
  link: text,
  longLink: text,
  url: text,
  wechatPath: text,
})

/** The links stand beside `data`. */
const wordReply = v.pipe(
  record({ word: maybe(goodsWord) }),
  v.transform(({ word }) => word ?? { link: '', longLink: '', url: '', wechatPath: '' }),
)

const couponInfo = maybe(record({ fav: yuan }))

/** Vipshop sends the coupon in a record of its own. */
const goodsDetail = v.optional(
  v.pipe(
    record({ ...detailFields, couponInfo }),
    v.transform(({ couponInfo, ...goods }): GoodsDetail => {
      // A `fav` that is missing or 0 gives way to the coupon among the goods' own fields.
      const coupon = couponInfo?.fav || goods.coupon
      // Only `fav` lowers the price: 99.9 with a `fav` of 10 becomes "89.90", but a coupon known
      // from `goods.coupon` alone is shown without being subtracted.
      return { ...takeOffCoupon(goods, couponInfo?.fav), coupon }
    }),
  ),
  {},
)

/**
 * Runs after `goodsPage`, so the items are already in one shape and the total or cursor passes
 * through unchanged.
 */
const vipGoodsPage = v.pipe(
  goodsPage,
  v.transform(({ items, ...page }): GoodsPage => {
    return { ...page, items: items.map((item) => takeOffCoupon(item, item.couponInfo?.fav)) }
  }),
)

export const vipApi = {
  fetchVipGoodsList: (page: number, keyword: string) =>
    apiGet('/vip/goods/list', {
      query: { page, keyword, fieldName: 'SALES', order: 1 },
      data: vipGoodsPage,
    }),

  fetchVipGoodsSearch: (page: number, keyword: string | null, order: VipOrder) =>
    apiPost('/vip/goods/search', {
      body: { page, keyword, ...order },
      data: vipGoodsPage,
      needsSuccess: false,
    }),

  // A search for the title without a sort order, limited to the first page.
  fetchSimilarVipGoods: (title: string) =>
    vipApi.fetchVipGoodsSearch(1, title, { fieldName: null, order: null }),

  /** `destUrl` and `adCode` make the link of the goods. */
  fetchVipGoodsDetail: (goodsId: string) =>
    apiGet('/vip/goods/detail', { query: { goodsId }, data: goodsDetail }),

  fetchVipGoodsWord: (goodsId: string, adCode: string | null = null) =>
    apiGet('/vip/goods/word', { query: { goodsId, adCode }, reply: wordReply }),
}
