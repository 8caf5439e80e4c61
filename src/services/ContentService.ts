import * as v from 'valibot'
import { apiGet, apiPost, type Query } from '#/net/http.ts'
import {
  asSent,
  field,
  listOf,
  maybe,
  needed,
  number,
  type Read,
  record,
  type Schema,
  text,
} from '#/net/schema.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import type { MainTemplate, PageProperty } from '#/store/template.ts'
import { buyer } from './platforms/BuyersApi.ts'
import { flashRounds } from './platforms/flashRounds.ts'
import { fetchGoodsPage } from './platforms/goodsPages.ts'
import { rebateGoods } from './platforms/RebateGoodsItem.ts'

/** A picture that the operator links to somewhere. */
const tileEntry = record({
  img: needed(text),
  /** One of `tileTypes`. */
  link_type: number,
  id: number,
  title: text,
  link: text,
})

export type TileEntry = Read<typeof tileEntry>

export const tileTypes = { webPage: 3, channel: 4, activity: 6 }

/** The id of a web page's tile that opens a page of ours instead. */
export const miniListTile = 380

/** A part of a channel that the operator has put together; one of type "list" has goods. */
const channelBlock = record({
  type: text,
  _attr: v.optional(
    record({
      appName: text,
      name: text,
      /** The picture at the head of the channel, and its colour. */
      appUrl: text,
      backgroundColor: text,
      /** The query that brings the goods. */
      auto_form: v.optional(record({}) as Schema<Query>, {}),
      goodsList: listOf(record({ id: needed(asSent) })),
    }),
    {},
  ),
})

export type ChannelBlock = Read<typeof channelBlock>

/** A picture that the home tab shows on top of itself, once a day. */
const activityPopup = record({
  id: needed(number),
  img: needed(text),
  /** 1: its small icon at the edge of the page shakes. */
  isBeat: number,
  /** Chooses the kind of link that `activityId` is. */
  type: number,
  width: number,
  height: number,
  activityId: text,
})

export type ActivityPopup = Read<typeof activityPopup>

/** An activity on an outside platform. */
const activityMeeting = record({
  /** 1 Taobao, 2 JD, 5 Vipshop, 9 Douyin. */
  terrace: number,
  activity_id: text,
  activity_url: text,
  extra_activity_id: text,
})

export type ActivityMeeting = Read<typeof activityMeeting>

const homeBrand = record({
  brandLogo: text,
  brandFeatures: text,
  sales: text,
  goodsList: listOf(rebateGoods),
})

export type HomeBrand = Read<typeof homeBrand>

/** Without a platform they are goods of the mall, whose id may stand under `goodsId`. */
const articleGoods = v.pipe(
  rebateGoods,
  v.transform((goods) => {
    const platform = goods.platform ?? goods.category ?? 'mall'
    if (platform === 'mall') return { ...goods, platform, id: goods.id ?? goods.goodsId }
    return { ...goods, platform: platform === 'idle_fish' ? 'idleFish' : platform }
  }),
)

const article = record({
  title: text,
  /** HTML; `{{product:0}}` stands where a card of the goods goes. */
  content: text,
  productList: listOf(articleGoods),
})

export type Article = Read<typeof article>

const appShare = record({ share: text, shareContent: text, shareGoods: text })

/** How the server lays out a page is read by `readPageLayout`, setting by setting. */
const layout = record({}) as Schema<PageProperty>

export interface ServerPage {
  id: number | string
  property?: PageProperty
}

/** Pages, banners and activities that the operator lays out. None of these reads needs a login. */
export const contentService = {
  /** Goods that the operator has picked. The query is the operator's own. */
  fetchCustomList: (query: Query) => fetchGoodsPage('/ku/custom/list', query),

  fetchCustomCate: (id: string) =>
    apiGet('/ku/custom/cate', {
      query: { id },
      data: v.optional(field('content', listOf(channelBlock)), {}),
    }),

  async fetchDiyPage(type: number | null, id: number | string | null = null): Promise<PageProperty> {
    const page = maybe(record({ property: maybe(layout) }))
    return (await apiGet('/promotion/diy-page/get', { query: { id, type }, data: page }))?.property ?? {}
  },

  /** The page on which the operator shows search results; undefined when he has none. */
  async fetchSearchResultPage(): Promise<ServerPage | undefined> {
    const page = maybe(record({ id: asSent, property: maybe(layout) }))
    const found = await apiGet('/promotion/diy-page/get', { query: { id: null, type: 3 }, data: page })
    return found?.id === undefined ? undefined : { id: found.id, property: found.property }
  },

  /** The layout of goods detail pages. */
  fetchHomeDiyPage: () => contentService.fetchDiyPage(5),

  fetchUsedDiyTemplate: (version: string) =>
    apiGet('/promotion/diy-template/used', {
      query: { type: 2, version },
      data: maybe(record({}) as Schema<MainTemplate>),
      needsSuccess: true,
    }),

  fetchTileList: () => apiGet('/ku/tile/list', { data: listOf(tileEntry) }),

  fetchKuBannerList: () => apiGet('/ku/banner/list', { data: listOf(tileEntry) }),

  fetchArticle: (query: { id?: number; title?: string }) =>
    apiGet('/promotion/article/get', { query, data: maybe(article) }),

  fetchTaoHomeBrand: () => apiGet('/tao/home/brand', { data: field('lists', listOf(homeBrand)) }),

  /** Goods whose coupons many users take. */
  fetchEveryoneBuy: () => apiGet('/tao/cms/everyone/buy', { data: field('list', listOf(rebateGoods)) }),

  /** Who has lately taken gift money. */
  fetchCmsZeroBuyHistory: () => apiGet('/tao/cms/zero-buy/history', { data: listOf(buyer) }),

  /** The goods of the present flash round, and the rounds of the day. */
  fetchTaoHomeDdq: () => apiGet('/tao/home/ddq', { data: flashRounds }),

  fetchTaoHomeHot: () => apiGet('/tao/home/hot', { data: field('list', listOf(rebateGoods)) }),

  fetchActivityPopups: () => apiGet('/app/activity/list', { data: listOf(activityPopup) }),

  /** The texts and links for sharing; an empty answer leaves those that are known. */
  async fetchAppShare() {
    const config = await apiGet('/app/share', { data: appShare })
    if (config.share || config.shareContent || config.shareGoods) appGlobals.shareConfig = config
  },

  /** The address of a page with offers; "" when there is none. */
  fetchRatesUrl: (templateId: string) =>
    apiPost('/ku/rates/url', { body: { templateId }, data: text, needsSuccess: false }),

  async fetchActivityMeeting(id: string | number): Promise<ActivityMeeting> {
    const data = record({ meeting: maybe(activityMeeting) })
    const { meeting } = await apiGet('/ku/activity/detail', { query: { id }, data, timeout: 15_000 })
    return meeting ?? { activity_id: '', activity_url: '', extra_activity_id: '' }
  },
}
