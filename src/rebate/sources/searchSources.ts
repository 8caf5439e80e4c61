/*
 * Sends a goods search to the API that belongs to a list type. An entry of `searchSources`
 * receives the page and a `GoodsSearch`, and most entries translate the shared sort code through
 * `inOrder` and an order table before they call their API. The order tables stand below the
 * searches that use them; this works because they are read only when a search runs, after the
 * module has loaded.
 */
import { table } from '#/lib/table.ts'
import { douyinApi } from '#/services/platforms/DouyinApi.ts'
import type { GoodsPage } from '#/services/platforms/goodsPages.ts'
import { ifGoodsApi } from '#/services/platforms/IfGoodsApi.ts'
import { jdApi } from '#/services/platforms/JdApi.ts'
import { meituanApi } from '#/services/platforms/MeituanApi.ts'
import { pddApi } from '#/services/platforms/PddApi.ts'
import { selfGoodsApi } from '#/services/platforms/SelfGoodsApi.ts'
import { taobaoApi } from '#/services/platforms/TaobaoApi.ts'
import { vipApi } from '#/services/platforms/VipApi.ts'
import { fetchMallGoods } from './fetchMallGoods.ts'

interface GoodsSearch {
  keyword: string
  /** 2 sales, 4 and 5 price up and down, 6 commission, 7 newest, else as the platform likes. */
  sortCode: number
  /** The cursor that came with the page before; "" for the first page. */
  cursor: string
}

type GoodsSearcher = (page: number, search: GoodsSearch) => Promise<GoodsPage>

/** How a platform names an order, by sort code. `other` stands for the codes that it does not know. */
interface Orders<Order> {
  [code: number]: Order
  other: Order
}

/**
 * A code without an entry falls to `other`: with `pddOrders`, code 4 gives 3, while code 6 has no
 * entry and gives 2.
 */
const inOrder = <Order>(orders: Orders<Order>, sortCode: number): Order => orders[sortCode] ?? orders.other

/** JD has no goods for this word, so it is not asked. */
const unknownToJd = '神仙水'

/** The search of each list type that has one. */
export const searchSources: Record<string, GoodsSearcher | undefined> = table({
  searchTaokeGoods: (page, { keyword, sortCode }) =>
    selfGoodsApi.fetchSelfGoodsSearch(page, keyword, inOrder(selfGoodsOrders, sortCode)),
  searchTb: (page, { keyword, sortCode }) =>
    taobaoApi.fetchTaoGoodsSearch(page, keyword, inOrder(taobaoOrders, sortCode)),
  searchJd: async (page, { keyword, sortCode }) => {
    // Only the exact word is held back; a longer keyword that contains it is still sent.
    if (keyword === unknownToJd) return { items: [] }
    // By sales the platform counts its pages from 2.
    return jdApi.fetchJdGoodsList(sortCode === 2 ? page + 1 : page, keyword, inOrder(jdOrders, sortCode))
  },
  searchPdd: (page, { keyword, sortCode }) =>
    pddApi.fetchPddGoodsList(page, keyword, inOrder(pddOrders, sortCode)),
  searchDy: (page, { keyword, sortCode }) =>
    douyinApi.fetchDyGoodsList(page, keyword, inOrder(douyinOrders, sortCode)),
  searchVip: (page, { keyword, sortCode }) =>
    vipApi.fetchVipGoodsSearch(page, keyword, inOrder(vipOrders, sortCode)),
  // The sort code is not passed on, so it has no effect on this search.
  searchIf: (page, { keyword }) => ifGoodsApi.fetchIfGoodsList(page, keyword),
  // The sort code goes out untranslated, except that 0 becomes null. The cursor of the page before
  // is passed on too.
  searchMt: (page, { keyword, sortCode, cursor }) =>
    meituanApi.fetchMtGoodsSearch(page, keyword, cursor, sortCode || null),
  // The order is spread beside `keyword`, so the empty `other` adds no sort fields.
  searchMall: (page, { keyword, sortCode }) =>
    fetchMallGoods(page, { keyword, ...inOrder(mallOrders, sortCode) }),
})

/**
 * Takes the type of a request's last parameter, so the compiler checks an order table against its
 * API. The order must therefore stay the last parameter there.
 */
type LastArgument<Request extends (...args: never[]) => unknown> =
  Parameters<Request> extends [...unknown[], infer Last] ? Last : never

const selfGoodsOrders: Orders<LastArgument<typeof selfGoodsApi.fetchSelfGoodsSearch>> = {
  2: { sortField: 'sales', sortOrder: 'desc' },
  4: { sortField: 'endPrice', sortOrder: 'asc' },
  5: { sortField: 'endPrice', sortOrder: 'desc' },
  6: { sortField: 'fee', sortOrder: 'desc' },
  7: { sortField: 'createTime', sortOrder: 'desc' },
  other: { sortField: null, sortOrder: null },
}

const taobaoOrders: Orders<string> = { 2: 'total_sales_des', 4: 'price_asc', 5: 'price_des', other: '' }

const jdOrders: Orders<LastArgument<typeof jdApi.fetchJdGoodsList>> = {
  2: { sortName: 'inOrderCount30Days', sort: 'desc' },
  4: { sortName: 'price', sort: 'asc' },
  5: { sortName: 'price', sort: 'desc' },
  other: { sortName: null, sort: null },
}

/**
 * Keys are the shared sort codes and values the platform's own, so equal numbers mean different
 * things: key 2 gives 6, while 2 as a value is the fallback.
 */
const pddOrders: Orders<number> = { 2: 6, 4: 3, 5: 4, other: 2 }

const douyinOrders: Orders<number> = { 2: 1, 4: 4, 5: 3, other: 0 }

const vipOrders: Orders<LastArgument<typeof vipApi.fetchVipGoodsSearch>> = {
  2: { fieldName: 'SALES', order: 0 },
  4: { fieldName: 'PRICE', order: 0 },
  5: { fieldName: 'PRICE', order: 1 },
  other: { fieldName: 'COMMISSION_RATE', order: 1 },
}

/**
 * `sortAsc` holds strings, not booleans. Typed as `object`, the entries do not have their field
 * names checked by the compiler.
 */
const mallOrders: Orders<object> = {
  2: { sortField: 'salesCount', sortAsc: 'false' },
  4: { sortField: 'price', sortAsc: 'true' },
  5: { sortField: 'price', sortAsc: 'false' },
  7: { sortField: 'id', sortAsc: 'false' },
  other: {},
}
