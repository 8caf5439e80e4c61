import * as v from 'valibot'
import { apiGet, apiPost } from '#/net/http.ts'
import { RequestFailure, unknownUser } from '#/net/RequestFailure.ts'
import { field, flag, record, text } from '#/net/schema.ts'
import { giftMoneyGoodsPage } from '../activities/GiftMoneyGoods.ts'
import { detailFields, type GoodsDetail } from './GoodsDetail.ts'
import { fetchCategories } from './goodsCategories.ts'
import { fetchGoodsPage } from './goodsPages.ts'

const goodsDetail = v.pipe(
  record({ ...detailFields, imgs: text }),
  v.transform(({ imgs, ...goods }): GoodsDetail => {
    // Some goods have their pictures in one text.
    const pictures = imgs.split(',').filter(Boolean)
    return {
      ...goods,
      title: goods.title || goods.dtitle,
      banners: goods.banners.length > 0 ? goods.banners : pictures,
    }
  }),
)

const goodsWord = record({
  link: text,
  shortUrl: text,
  /** The share word: a text that opens the goods once it is copied. */
  longTpwd: text,
  tpwd: text,
})

export const taobaoApi = {
  fetchTaoGoodsCate: () => fetchCategories('/tao/goods/cate'),

  /** `inspectedGoods` 1 has only goods that the platform has inspected. */
  fetchTaoGoodsList(pageId: number, cids: number | string, inspectedGoods: 1 | null = null) {
    const unused = { brand: 0, tchaoshi: 0, lowestPrice: 0 }
    return fetchGoodsPage('/tao/goods/list', {
      pageId,
      pageSize: 10,
      cids,
      sort: null,
      inspectedGoods,
      ...unused,
    })
  },

  fetchTaoGoodsSearch: (pageNo: number, keyWords: string, sort: string | null = null) =>
    fetchGoodsPage('/tao/goods/search', { pageNo, keyWords, sort }),

  /** Goods that the operator has gathered under a number. */
  fetchUnionGoodsList: (pageNo: number, materialId: unknown) =>
    fetchGoodsPage('/tao/union/goods/list', { pageNo, pageSize: 10, materialId }),

  fetchSimilarTaobaoGoods: (id: unknown) => fetchGoodsPage('/tao/goods/similar/list', { id }),

  fetchTaobaoGoodsDetail: (goodsId: string) =>
    apiGet('/tao/goods/detail', { query: { goodsId }, data: v.optional(goodsDetail, {}) }),

  fetchTaobaoGoodsWord: (goodsId: string) =>
    apiGet('/tao/goods/word', { query: { goodsId }, data: goodsWord }),

  /** The address of a shop, carrying the user's rebate; "" when there is none. */
  convertTaobaoShop: (shopId: string, shopName: string) =>
    apiGet('/tao/shop/convert', { query: { shopId, shopName }, data: v.optional(field('link', text), {}) }),

  /** The address of a Taobao campaign, carrying the user's rebate. */
  parseTaobaoActivity: (promotionSceneId: string) =>
    apiGet('/tao/activity/parse', { query: { promotionSceneId }, data: record({ click_url: text }) }),

  /** The address of an activity and its share word. */
  fetchKuTaoActivityWord: (activityId: string) =>
    apiGet('/ku/tao/activity/word', {
      query: { activityId },
      data: v.optional(record({ url: text, tao_code: text }), {}),
    }),

  /** Whether the user has bound a Taobao account. Nobody is asked to before the login. */
  fetchTaobaoChannelAuth: () =>
    apiGet('/tk/user/tbchannel/authed', { data: field('auth', v.optional(flag, true)), forGuest: true }),

  /** Binds the Taobao account that the trade SDK has logged in. */
  bindTaobaoChannel: (session: string) =>
    apiPost('/tao/channel/binding', { body: { session }, timeout: 15_000 }),

  fetchTljGoodsList: (pageId: number) =>
    apiGet('/tao/tlj/goods/list', { query: { pageId, pageSize: 10 }, data: giftMoneyGoodsPage }),

  /** Whether the user may still buy with gift money. A guest may, since new users can. */
  async fetchTljUse(): Promise<boolean> {
    try {
      return await apiGet('/tao/tlj/use', { reply: field('canBuy', flag) })
    } catch (error) {
      if (error instanceof RequestFailure && error.code === unknownUser) return true
      throw error
    }
  },

  /** The address where gift money pays for goods. The server refuses whoever may have none. */
  fetchTljGoodsWord: (goodsId: string) =>
    apiGet('/tao/tlj/goods/word', { query: { goodsId }, reply: field('url', text) }),
}
