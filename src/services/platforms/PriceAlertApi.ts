import * as v from 'valibot'
import type { Fen } from '#/lib/money.ts'
import { formatDecimal } from '#/lib/numbers.ts'
import { apiDelete, apiGet, apiPost, apiPut } from '#/net/http.ts'
import { fenFromYuan, flag, listOf, needed, number, type Read, record, text } from '#/net/schema.ts'

/** Which alerts to list: all, those that still wait, or those whose price has been reached. */
export type AlertFilter = 0 | 1 | 2

const priceAlert = record({
  id: needed(number),
  goodsId: text,
  /** The server's own key of the goods. */
  goodsUniqueId: text,
  goodsTitle: text,
  goodsImg: text,
  platform: text,
  shopName: text,
  /** Once the goods cost less, the user is notified. */
  alertPrice: fenFromYuan,
  currentPrice: fenFromYuan,
  /** How the two compare, in words. */
  priceStatus: text,
})

export type PriceAlert = Read<typeof priceAlert>

export interface GoodsToWatch {
  goodsId: string
  platform: string
  title: string
  img: string
}

const goodsInfo = record({ goodsId: text, title: text, img: text })

const priceTrend = record({
  /** The oldest first. */
  priceList: listOf(record({ endPrice: needed(fenFromYuan), recordDate: text })),
  minPrice: fenFromYuan,
})

export type PriceTrend = Read<typeof priceTrend>
export type PricePoint = PriceTrend['priceList'][number]

/** Whether the server follows the prices of a platform. */
export function hasWatchedPrices(platform: string): boolean {
  return ['tb', 'jd', 'pdd', 'dy', 'vip'].includes(platform)
}

/** Taobao's goods are watched by their number alone: 123456 in place of "abc-123456". */
function watchedId({ goodsId, platform }: GoodsToWatch): string {
  return (platform === 'tb' && goodsId.split('-')[1]) || goodsId
}

const path = '/app/taoke-goods/price-alert'

export const priceAlertApi = {
  fetchPriceAlertList: (pageNo: number, status: AlertFilter) =>
    apiGet(`${path}/list`, {
      query: { status, pageNo, pageSize: 10 },
      data: record({ list: listOf(priceAlert), total: number }),
      forGuest: { list: [], total: 0 },
    }),

  fetchPriceAlertGoodsInfo: (goodsUniqueId: string, platform: string) =>
    apiGet(`${path}/goods-info`, { query: { goodsUniqueId, platform }, data: v.optional(goodsInfo) }),

  createPriceAlert: (goods: GoodsToWatch, price: Fen) =>
    apiPost(path, {
      body: {
        goodsId: watchedId(goods),
        alertPrice: price / 100,
        goodsTitle: goods.title,
        goodsImg: goods.img,
        platform: goods.platform,
      },
    }),

  deletePriceAlert: (id: number) => apiDelete(`${path}/${id}`),

  updatePriceAlertPrice: (id: number, price: Fen) =>
    apiPut(`${path}/${id}/alert-price`, { query: { alertPrice: formatDecimal(price / 100) } }),

  /** Puts an alert at the head of the list. */
  submitPriceAlertPin: (id: number) => apiPut(`${path}/${id}/pin`),

  /** Whether the user has an alert for goods. */
  fetchPriceAlertCheck: (goodsId: string, platform: string) =>
    apiGet(`${path}/check`, { query: { goodsId, platform }, data: flag, forGuest: false }),

  fetchPriceHistoryTrend: (goodsId: string, platform: string, days: number) =>
    apiGet('/app/taoke-goods/price-history/trend', {
      query: { goodsId, platform, days },
      data: v.optional(priceTrend, {}),
    }),
}
