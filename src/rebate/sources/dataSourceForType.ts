/*
 * Maps the name of a list type to the request that brings a page of its goods. A caller takes a
 * loader from `dataSourceForType` and calls it with a page number and a query; each loader picks
 * from the query what its service needs and ignores the rest. A result may have a `total`, by
 * which a list can tell whether more pages follow; requests that know no pages return only the
 * items. Nothing is kept between calls.
 */
import { isNotBlank } from '#/lib/texts.ts'
import { readId } from '#/net/schema.ts'
import { contentService } from '#/services/ContentService.ts'
import { channelListApi } from '#/services/platforms/ChannelListApi.ts'
import { douyinApi } from '#/services/platforms/DouyinApi.ts'
import type { GoodsPage } from '#/services/platforms/goodsPages.ts'
import { ifGoodsApi } from '#/services/platforms/IfGoodsApi.ts'
import { jdApi } from '#/services/platforms/JdApi.ts'
import { type MeituanTopic, meituanApi } from '#/services/platforms/MeituanApi.ts'
import { pddApi } from '#/services/platforms/PddApi.ts'
import { selfGoodsApi } from '#/services/platforms/SelfGoodsApi.ts'
import { taobaoApi } from '#/services/platforms/TaobaoApi.ts'
import { vipApi } from '#/services/platforms/VipApi.ts'
import { fetchMallGoods } from './fetchMallGoods.ts'

/** What a list asks its source for beside the page: a category, a tab, a rank …, and further parameters. */
interface GoodsQuery {
  param: number | string
  paramMap: GoodsParamMap
}

export interface GoodsParamMap {
  keyword?: string
  /** A code of `sortTabs`. */
  sort?: number
  goodsId?: unknown
  mtField?: MeituanTopic
  tbMaterialField?: { id?: unknown }
  /**
   * Of the loaders here, only `listKuCustom` sends these on.
   */
  [more: string]: unknown
}

type GoodsLoader = (page: number, query: GoodsQuery) => Promise<GoodsPage>

/** The source of each list type. */
const sources: Record<string, GoodsLoader> = {
  listTbGoods: (page, { param }) => taobaoApi.fetchTaoGoodsList(page, param),
  searchTb: (page, { paramMap }) => taobaoApi.fetchTaoGoodsSearch(page, paramMap.keyword ?? ''),
  listTbMaterial: (page, { paramMap }) =>
    taobaoApi.fetchUnionGoodsList(page, paramMap.tbMaterialField?.id ?? null),
  listTbGoodsSimilar: (_, { paramMap }) => onlyPage(taobaoApi.fetchSimilarTaobaoGoods(paramMap.goodsId)),

  listRanking: (page, { param }) => channelListApi.fetchRankingList(page, param),
  listDdq: async () => ({ items: (await channelListApi.fetchDdqList()).goodsList }),
  listLargeCoupon: (page) => channelListApi.fetchLargeCouponList(page),
  // The reply lists brands, each with goods of its own; they are joined into one list in the order
  // of the brands.
  async listBrand(page, { param }) {
    const { items, total } = await channelListApi.fetchBrandList(page, param)
    return { items: items.flatMap(({ goodsList }) => goodsList), total }
  },
  listBrandGoods: (_, { param }) => onlyPage(channelListApi.fetchBrandGoodsList(param)),
  listNine: (page, { param }) => channelListApi.fetchNineList(page, param),
  listPick: (page, { param }) => channelListApi.fetchPickList(page, param),
  listMini: (page, { param }) => channelListApi.fetchMiniList(page, param),
  listCoudan: (page) => channelListApi.fetchCoudanList(page),
  // The operator's own query, without the settings that every list carries along.
  listKuCustom: (_, { paramMap: { mtField: _topic, tbMaterialField: _material, ...query } }) =>
    onlyPage(contentService.fetchCustomList(query)),

  listJdGoods: loadJdGoods,
  searchJd: loadJdGoods,
  listJdBrand: (page) => jdApi.fetchJdBrandList(page),
  listJdNines: (page) => jdApi.fetchJdNinesList(page),
  listJdRank: (page, { param }) => jdApi.fetchJdRankList(page, param),

  searchPdd: (page, { param, paramMap }) =>
    pddApi.fetchPddGoodsList(page, paramMap.keyword ?? null, 0, param),
  // A blank category becomes 0, which asks for all.
  searchDy: (page, { param, paramMap }) =>
    douyinApi.fetchDyGoodsList(page, firstHalf(paramMap.keyword) ?? null, 0, isNotBlank(param) ? param : 0),

  listVipGoods: (page, { paramMap }) => vipApi.fetchVipGoodsList(page, paramMap.keyword ?? '美妆'),
  searchVip: (page, { paramMap }) =>
    vipApi.fetchVipGoodsSearch(page, paramMap.keyword ?? null, { fieldName: null, order: null }),

  listIfGoods: loadIfGoods,
  searchIf: loadIfGoods,

  listMtGoods: (page, { paramMap }) => meituanApi.fetchMtGoodsListByField(page, paramMap.mtField ?? {}),

  listSelf: (page, { param }) => selfGoodsApi.fetchSelfGoodsList(page, param),
  searchTaokeGoods: (page) =>
    selfGoodsApi.fetchSelfGoodsSearch(page, '', { sortField: null, sortOrder: null }),

  // An empty id becomes undefined, so that no category is asked for rather than an empty one.
  listMallGoods: (page, { param }) => fetchMallGoods(page, { categoryId: readId(param) || undefined }),
}

export function hasDataSource(name: string): boolean {
  // Own keys only: with `in`, a name such as "constructor" would be found on the prototype and
  // taken for a loader.
  return Object.hasOwn(sources, name)
}

/** A name without a source has the goods of Taobao. */
export function dataSourceForType(name: string): GoodsLoader {
  return sources[hasDataSource(name) ? name : 'listTbGoods'] as GoodsLoader
}

function loadJdGoods(page: number, { paramMap }: GoodsQuery) {
  // Serves list and search alike; null for both sort fields leaves the order to the server.
  return jdApi.fetchJdGoodsList(page, paramMap.keyword ?? null, { sortName: null, sort: null })
}

function loadIfGoods(page: number, { param, paramMap }: GoodsQuery) {
  // Blank words, among them the text "null", give way to the default word.
  return ifGoodsApi.fetchIfGoodsList(page, firstHalf(paramMap.keyword) ?? '美妆', param)
}

/** These two platforms take half of the word that a list is set up with. */
function firstHalf(keyword: string | undefined) {
  // Rounds down: "abcde" has 5 characters, so 2 remain, "ab".
  return isNotBlank(keyword) ? keyword.slice(0, Math.floor(keyword.length / 2)) : undefined
}

/** For requests that know no pages: the total would only bring the same goods again. */
async function onlyPage(request: Promise<GoodsPage>): Promise<GoodsPage> {
  // If a reply has 20 items and a total of 90, keeping the total would make the list go on to a
  // page 2 that the request does not know.
  return { items: (await request).items }
}
