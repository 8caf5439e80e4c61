import * as v from 'valibot'
import { apiGet, type Query } from '#/net/http.ts'
import type { ListPage } from '#/net/PagedListController.ts'
import { listOf, listPage, number, record, text } from '#/net/schema.ts'
import { type RebateGoodsItem, rebateGoods } from './RebateGoodsItem.ts'

export type GoodsPage = ListPage<RebateGoodsItem>

const sent = v.optional(v.array(v.unknown()), [])

/** The server areas send goods under one of three names. */
const underOneName = v.pipe(
  v.optional(record({ list: sent, data: sent, goodsList: sent }), {}),
  v.transform(({ list, data, goodsList, ...page }): unknown => {
    return { ...page, list: [list, data, goodsList].find((found) => found.length > 0) }
  }),
)

/** One page of goods, with a total or a cursor. Beside a cursor the total may be 0. */
export const goodsPage = v.pipe(
  underOneName,
  record({ list: listOf(rebateGoods), total: number, minId: text }),
  v.transform(({ list: items, total, minId }): GoodsPage => {
    return total ? { items, total } : { items, cursor: minId }
  }),
)

/** Goods that lie beside the code of their reply. It says something only where there are none; 200 is no refusal. */
const goodsBesideCode = v.pipe(
  record({ code: number }),
  v.transform((reply) => ({ ...v.parse(goodsPage, reply), code: reply.code })),
  v.check(({ items, code = 0 }) => items.length > 0 || code === 0 || code === 200),
  v.transform(({ code: _, ...page }): GoodsPage => page),
)

export const fetchGoodsBesideCode = (path: string, query: Query) =>
  apiGet(path, { query, reply: goodsBesideCode, needsSuccess: false })

export async function fetchGoodsPage(path: string, query: Query & { pageSize?: number }): Promise<GoodsPage> {
  return { ...(await apiGet(path, { query, data: goodsPage })), pageSize: query.pageSize }
}

/** A ranking without a total goes on as long as its pages are full. */
export const fetchRankedGoods = (path: string, query: Query & { pageSize: number }): Promise<GoodsPage> =>
  apiGet(path, { query, data: v.pipe(underOneName, listPage(rebateGoods, query.pageSize)) })
