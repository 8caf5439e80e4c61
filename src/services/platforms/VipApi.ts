import * as v from 'valibot'
import { apiGet, apiPost } from '#/net/http.ts'
import { maybe, record, text, yuan } from '#/net/schema.ts'
import { detailFields, type GoodsDetail } from './GoodsDetail.ts'
import { fetchGoodsPage, type GoodsPage, goodsPage } from './goodsPages.ts'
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
      const coupon = couponInfo?.fav || goods.coupon
      return { ...takeOffCoupon(goods, couponInfo?.fav), coupon }
    }),
  ),
  {},
)

export const vipApi = {
  fetchVipGoodsList: (page: number, keyword: string) =>
    fetchGoodsPage('/vip/goods/list', { page, keyword, fieldName: 'SALES', order: 1 }),

  fetchVipGoodsSearch: (page: number, keyword: string | null, order: VipOrder) =>
    apiPost('/vip/goods/search', { body: { page, keyword, ...order }, data: goodsPage, needsSuccess: false }),

  async fetchSimilarVipGoods(title: string): Promise<GoodsPage> {
    const found = await vipApi.fetchVipGoodsSearch(1, title, { fieldName: null, order: null })
    return { ...found, items: found.items.map((item) => takeOffCoupon(item, item.couponInfo?.fav)) }
  },

  /** `destUrl` and `adCode` make the link of the goods. */
  fetchVipGoodsDetail: (goodsId: string) =>
    apiGet('/vip/goods/detail', { query: { goodsId }, data: goodsDetail }),

  fetchVipGoodsWord: (goodsId: string, adCode: string | null = null) =>
    apiGet('/vip/goods/word', { query: { goodsId, adCode }, reply: wordReply }),
}
