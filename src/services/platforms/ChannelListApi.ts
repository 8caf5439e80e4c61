import { apiGet } from '#/net/http.ts'
import { fetchCategories } from './goodsCategories.ts'
import { fetchGoodsPage, type GoodsPage, type GoodsPageReply, readGoodsPage } from './goodsPages.ts'

export interface NineCategory {
  id: number | string
  title: string | null
}

type CategoryId = number | string

const bigCouponWish =
  '/api/goods/search?&add_type=0&chooseIndex=4&searchType=1&selectActivity=0&classify=6&platform-select=3' +
  '&collector-select=0&goods_type=platform-goods&version=v1.0.0&cids=6&sortType=12&goods_num=0'

/** Goods lists of the channels. null: no reply came. */
export const channelListApi = {
  fetchNineCate: () => fetchCategories<NineCategory>('/tao/cms/nine/cate'),

  async fetchNineList(pageId: number, cid: CategoryId): Promise<GoodsPage | null> {
    const query = { pageId, pageSize: 10, cid }
    const reply = await apiGet<{ data?: GoodsPageReply }>('/tao/cms/nine/list', query)
    return reply && readGoodsPage(reply.data?.data)
  },

  fetchRankingList: (pageId: number, cid: CategoryId) =>
    fetchGoodsPage('/tao/ranking/list', { rankType: 1, pageId, cid, pageSize: 10 }),

  /** The goods of the flash round that is running. */
  fetchDdqList: () => fetchGoodsPage('/tao/ddq/list', { roundTime: null }),

  fetchLargeCouponList: (page: number) =>
    fetchGoodsPage('/tao/cms/largecoupon/list', { page, params: bigCouponWish, size: null }),

  fetchBrandList: (page: number, cid: CategoryId) => fetchGoodsPage('/tao/brand/list', { page, cid }),

  fetchBrandGoodsList: (brandId: CategoryId) => fetchGoodsPage('/tao/brand/goods/list', { brandId, page: 1 }),

  async fetchPickList(pageId: number, cateId: CategoryId): Promise<GoodsPage | null> {
    const reply: GoodsPageReply | null = await apiGet('/ku/pick/list', { pageId, cateId })
    return reply && readGoodsPage(reply)
  },

  async fetchMiniList(pageId: number, cid: CategoryId): Promise<GoodsPage | null> {
    const reply: GoodsPageReply | null = await apiGet('/ku/mini/list', { keyword: '', pageId, cid })
    return reply && readGoodsPage(reply)
  },

  fetchCoudanList: (pageId: number) => fetchGoodsPage('/ku/coudan/list', { pageId, pageSize: 10 }),
}
