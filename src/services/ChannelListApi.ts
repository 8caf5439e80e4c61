/*
 * Reads the categories of a channel and, for a chosen category, its goods in pages of ten.
 */
import { apiGet } from '#/net/http.ts'
import type { ListPage } from '#/net/PagedListController.ts'
import type { RebateGoodsItem } from './RebateGoodsItem.ts'

export interface NineCategory {
  id: number | string
  title: string | null
}

/** Goods lists of the channels. null: no reply came. */
export const channelListApi = {
  async fetchNineCate(): Promise<NineCategory[] | null> {
    const reply = await apiGet<NineCategory[]>('/tao/cms/nine/cate')
    // A reply without data counts as an empty list.
    return reply && (reply.data ?? [])
  },

  async fetchNineList(pageId: number, cid: number | string): Promise<ListPage<RebateGoodsItem> | null> {
    const query = { pageId, pageSize: 10, cid }
    const reply = await apiGet<{ data?: NineList }>('/tao/cms/nine/list', query)
    // The list lies one level deeper than the reply's own `data`; if either level is missing, the
    // result is null.
    const data = reply?.data?.data
    return data ? { items: data.list, total: data.total } : null
  },
}

interface NineList {
  list: RebateGoodsItem[]
  total: number
}
