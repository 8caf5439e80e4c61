import * as v from 'valibot'
import { apiGet, type Query } from '#/net/http.ts'
import type { ListPage } from '#/net/PagedListController.ts'
import { listOf, number, record, text } from '#/net/schema.ts'
import { type RebateGoodsItem, rebateGoods } from './RebateGoodsItem.ts'

export type GoodsPage = ListPage<RebateGoodsItem>

const goods = listOf(rebateGoods)

/** One page of goods as the server areas answer it: the items under one of three names, a total or a cursor. */
export const goodsPage = v.pipe(
  v.optional(record({ list: goods, data: goods, goodsList: goods, total: number, minId: text }), {}),
  v.transform(({ list, data, goodsList, total, minId }): GoodsPage => {
    const items = [list, data, goodsList].find((found) => found.length > 0) ?? []
    return total === undefined ? { items, cursor: minId } : { items, total }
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

/** A ranking without total and cursor goes on as long as its pages are full. */
export async function fetchRankedGoods(
  path: string,
  query: Query & { pageSize: number },
): Promise<GoodsPage> {
  const page = await fetchGoodsPage(path, query)
  if (page.total !== undefined) return page
  return { ...page, cursor: page.items.length < query.pageSize ? '0' : 'next' }
}
