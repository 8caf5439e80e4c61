import { apiGet, type Query } from '#/net/http.ts'
import type { ListPage } from '#/net/PagedListController.ts'
import type { RebateGoodsItem } from './RebateGoodsItem.ts'

export type GoodsPage = ListPage<RebateGoodsItem>

/** One page of goods as the server areas answer it: the items under one of three names, a total or a cursor. */
export interface GoodsPageReply {
  list?: RebateGoodsItem[] | null
  data?: RebateGoodsItem[] | null
  goodsList?: RebateGoodsItem[] | null
  total?: number | string | null
  minId?: number | string | null
}

export function readGoodsPage(reply: GoodsPageReply | null | undefined): GoodsPage {
  const items = (reply?.list ?? reply?.data ?? reply?.goodsList ?? []).filter(isGoods)
  if (items.length === 0) return { items, total: 0 }
  const total = reply?.total ?? undefined
  return total === undefined ? { items, cursor: reply?.minId ?? '0' } : { items, total: Number(total) }
}

/** One broken entry must not cost the others of its list. */
function isGoods(item: unknown) {
  return typeof item === 'object' && item !== null
}

/** null: no reply came. */
export async function fetchGoodsPage(path: string, query: Query): Promise<GoodsPage | null> {
  const reply = await apiGet<GoodsPageReply>(path, query)
  return reply && readGoodsPage(reply.data)
}
