import { douyinApi } from '#/services/platforms/DouyinApi.ts'
import type { GoodsCategory } from '#/services/platforms/goodsCategories.ts'
import { pddApi } from '#/services/platforms/PddApi.ts'
import type { Platform } from '#/services/platforms/platform.ts'
import { taobaoApi } from '#/services/platforms/TaobaoApi.ts'
import type { Colour } from '#/ui/style/colours.ts'

export interface PlatformList {
  title: string
  logo: string
  slogan: string
  appName: string
  dataType: string
  /** The card of the goods. */
  itemType: number
  /** Categories that are known from the start. */
  categories: GoodsCategory[]
  /** Loads the other categories. */
  fetchCategories?: () => Promise<GoodsCategory[]>
  /** The goods of a category are found by its title. */
  findsByTitle?: boolean
  /** Behind the page, from top to bottom. */
  gradient: readonly [Colour, Colour]
  /** The top of the page is too light for white text. */
  isLight?: boolean
}

const picked = { cid: 0, title: '精选' }

/** The goods pages of the outside platforms: they differ in these values alone. */
export const platformLists: Record<Platform, PlatformList> = {
  tb: {
    title: '淘宝返利',
    logo: 'dialog_ic_tb',
    slogan: '淘宝|天猫  至高返利50%',
    appName: '淘宝App',
    dataType: 'listTbGoods',
    itemType: 0,
    categories: [picked],
    fetchCategories: taobaoApi.fetchTaoGoodsCate,
    gradient: ['rgb(255 75 16)', 'var(--page)'],
  },
  jd: {
    title: '京东返利',
    logo: 'dialog_ic_jd',
    slogan: '京东 90%的商品都有返利',
    appName: '京东App',
    dataType: 'listJdRank',
    itemType: 15,
    categories: [{ cid: 200000, title: '实时榜单' }],
    gradient: ['rgb(244 67 54)', 'rgb(244 67 54 / 90%)'],
  },
  pdd: {
    title: '拼多多返利',
    logo: 'dialog_ic_pdd',
    slogan: '拼多多 搜索商品领返利',
    appName: '拼多多App',
    dataType: 'searchPdd',
    itemType: 20,
    categories: [picked],
    fetchCategories: pddApi.fetchPddGoodsCate,
    gradient: ['rgb(237 41 30)', 'var(--surface)'],
  },
  dy: {
    title: '抖音返利',
    logo: 'dialog_ic_douyin',
    slogan: '抖音 搜索商品领返利',
    appName: '抖音App',
    dataType: 'searchDy',
    itemType: 24,
    categories: [],
    fetchCategories: douyinApi.fetchDyGoodsCate,
    gradient: ['rgb(1 1 1)', 'var(--surface)'],
  },
  vip: {
    title: '唯品会返利',
    logo: 'dialog_ic_vipshop',
    slogan: '唯品会 90%的商品都有返利',
    appName: '唯品会App',
    dataType: 'listVipGoods',
    itemType: 28,
    categories: ['美妆', '母婴', '鞋包', '女装', '男装', '居家百货'].map((title) => ({ title })),
    findsByTitle: true,
    gradient: ['rgb(255 50 149)', 'rgb(255 50 149)'],
  },
  idleFish: {
    title: '闲鱼返利',
    logo: 'dialog_ic_if',
    slogan: '闲鱼 让你的闲置游起来',
    appName: '闲鱼App',
    dataType: 'listIfGoods',
    itemType: 29,
    categories: [picked],
    gradient: ['rgb(255 215 0)', 'var(--page)'],
    isLight: true,
  },
}
