import * as v from 'valibot'
import { fenFromYuan, listOf, number, type Read, record, text } from '#/net/schema.ts'

/** Goods whose price the user has the server watch. */
const watchedGoods = v.pipe(
  record({ img: text, title: text, alertPrice: fenFromYuan, currentPrice: fenFromYuan, priceStatus: text }),
  v.transform(({ img, title, alertPrice = 0, currentPrice = 0, priceStatus }) => ({
    img,
    title,
    /** 0 when it is missing. */
    alertPrice,
    currentPrice,
    hasDropped: priceStatus === '1',
    /** By how much, as far as it is known. */
    drop: priceStatus === '1' && currentPrice > 0 ? Math.max(alertPrice - currentPrice, 0) : 0,
  })),
)

export type WatchedGoods = Read<typeof watchedGoods>

export const priceAlerts = v.pipe(
  record({ data: listOf(watchedGoods), total: number }),
  v.transform(({ data, total = 0 }) => ({
    goods: data,
    /** The list may hold only the first ones. */
    total: Math.max(total, data.length),
    dropped: data.filter(({ hasDropped }) => hasDropped).length,
    largestDrop: Math.max(0, ...data.map(({ drop }) => drop)),
  })),
)
