import { apiGet, type Query, type Reply } from '#/net/http.ts'
import { fetchGoodsPage } from '#/services/platforms/goodsPages.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { appGlobals, emptyShareConfig, type ShareConfig } from '#/store/appGlobals.ts'
import type { MainTemplate, ServerPage } from '#/store/template.ts'

/** A picture that the operator links to somewhere. */
export interface TileEntry {
  img: string
  /** 3 a web page, 4 a channel list, 6 an activity. */
  link_type: number
  id: number
  title?: string
  link?: string
}

/** A picture that the home tab shows on top of itself, once a day. */
export interface ActivityPopup {
  id: number
  img: string
  enabled: number
  /** 1: its small icon at the edge of the page shakes. */
  isBeat?: number
  /** Chooses the kind of link that `activityId` is. */
  type?: number
  width?: number
  height?: number
  activityId?: string
}

function isActivityPopup({ id, img, enabled }: ActivityPopup) {
  return typeof id === 'number' && typeof img === 'string' && typeof enabled === 'number'
}

/** An activity on an outside platform. */
export interface ActivityMeeting {
  /** 1 Taobao, 2 JD, 5 Vipshop, 9 Douyin. */
  terrace?: number
  activity_id?: string
  activity_url?: string
  extra_activity_id?: string
}

export interface HomeBrand {
  brandLogo?: string
  brandFeatures?: string
  sales?: number | string
  goodsList?: RebateGoodsItem[]
}

/** Goods with the number of coupons that users have taken for them. */
type ClaimedGoods = RebateGoodsItem & { couponReceiveNum?: number }

export type ArticleGoods = RebateGoodsItem & { id?: number | string; goodsId?: number | string }

export interface Article {
  title?: string
  /** HTML; `{{product:0}}` stands where a card of the goods goes. */
  content?: string
  productList?: ArticleGoods[]
}

/** A sale that begins at a fixed hour. */
export interface FlashRound {
  ddqTime: string
  /** 0 has begun, 1 sells now, 2 is still to come. */
  status: number
}

/** Pages, banners and activities that the operator lays out. None of these reads needs a login. null: no reply came. */
export const contentService = {
  /** Goods that the operator has picked. The query is the operator's own. */
  fetchCustomList: (query: Query) => fetchGoodsPage('/ku/custom/list', query),

  async fetchDiyPage(type: number | null, id: number | string | null = null): Promise<ServerPage | null> {
    const reply = await apiGet<ServerPage>('/promotion/diy-page/get', { id, type })
    return reply && (reply.data ?? {})
  },

  /** The layout of goods detail pages. */
  fetchHomeDiyPage: (): Promise<ServerPage | null> => contentService.fetchDiyPage(5),

  /** The whole reply, since only one with code 0 may replace the template in use. */
  fetchUsedDiyTemplate: (version: string): Promise<Reply<MainTemplate> | null> =>
    apiGet('/promotion/diy-template/used', { type: 2, version }),

  async fetchTileList(): Promise<TileEntry[] | null> {
    const reply = await apiGet<TileEntry[]>('/ku/tile/list')
    return reply && (reply.data ?? [])
  },

  async fetchKuBannerList(): Promise<TileEntry[] | null> {
    const reply = await apiGet<TileEntry[]>('/ku/banner/list')
    return reply && (reply.data ?? [])
  },

  async fetchArticle(query: { id?: number; title?: string }): Promise<Article | null> {
    const reply = await apiGet<Article>('/promotion/article/get', query)
    return reply && (reply.data ?? {})
  },

  async fetchTaoHomeBrand(): Promise<HomeBrand[] | null> {
    const reply = await apiGet<{ lists?: HomeBrand[] }>('/tao/home/brand')
    return reply && (reply.data?.lists ?? [])
  },

  async fetchEveryoneBuy(): Promise<ClaimedGoods[] | null> {
    const reply = await apiGet<{ list?: ClaimedGoods[] }>('/tao/cms/everyone/buy')
    return reply && (reply.data?.list ?? [])
  },

  /** The goods of the present flash round, and the rounds of the day. */
  async fetchTaoHomeDdq(): Promise<{ goodsList?: RebateGoodsItem[]; roundsList?: FlashRound[] }> {
    return (await apiGet<object>('/tao/home/ddq'))?.data ?? {}
  },

  async fetchTaoHomeHot(): Promise<RebateGoodsItem[]> {
    return (await apiGet<{ list?: RebateGoodsItem[] }>('/tao/home/hot'))?.data?.list ?? []
  },

  /** Ends before the first entry that is no popup; one without a picture is left out. */
  async fetchActivityPopups(): Promise<ActivityPopup[]> {
    const popups = (await apiGet<ActivityPopup[]>('/app/activity/list'))?.data ?? []
    const end = popups.findIndex((popup) => !isActivityPopup(popup))
    return popups.slice(0, end === -1 ? undefined : end).filter(({ img }) => img !== '')
  },

  /** Keeps the texts and links for sharing as they were unless new ones arrive. */
  async fetchAppShare() {
    const share = (await apiGet<Partial<ShareConfig>>('/app/share'))?.data
    if (share && Object.keys(share).length > 0) appGlobals.shareConfig = { ...emptyShareConfig, ...share }
  },

  async fetchActivityMeeting(id: string | number): Promise<ActivityMeeting> {
    const options = { timeout: 15_000 }
    const reply = await apiGet<{ meeting?: ActivityMeeting }>('/ku/activity/detail', { id }, options)
    return reply?.data?.meeting ?? {}
  },
}
