/*
 * Serves the categories of several channels and the goods that belong to them. A client first
 * reads a category list, then sends an id from it to the matching goods route, which selects goods
 * and mostly cuts them into pages with pageOf. The replies differ in shape on purpose of each
 * route: some have a list and a total, some only a list, and two go through wholeReply.
 */
import { type Context, Hono } from 'hono'
import { brands, categories } from '../../data/platforms/catalogue.ts'
import {
  bestSellers,
  brandOnSale,
  couponFloors,
  customChannels,
  jdRankings,
  pickedDeals,
  rankings,
  samples,
  taobaoCategories,
} from '../../data/platforms/channels.ts'
import { findGoods } from '../../data/platforms/goods.ts'
import { cursorPageOf, pageOf } from '../../paging.ts'
import { numberOf } from '../../query.ts'
import { ok } from '../../reply.ts'

/** Rankings, brand sales and other channels: their categories and their goods. */
export const channels = new Hono()

channels.get('/tao/cms/ranking/cate', (context) =>
  ok(
    context,
    rankings.map(({ title, cid, rankType }) => ({ title, cid, rankType })),
  ),
)

channels.get('/tao/ranking/list', (context) => {
  const cid = numberOf(context, 'cid')
  // The goods of the matching ranking are passed along, or undefined when no ranking has this cid.
  const found = bestSellers('tb', cid, rankings.find((ranking) => ranking.cid === cid)?.goods)
  return ok(context, pageOf(found, numberOf(context, 'pageId', 1), numberOf(context, 'pageSize', 10)))
})

channels.get('/jd/rank/cate', (context) =>
  ok(
    context,
    jdRankings.map(({ title, rankId }) => ({ title, rankId })),
  ),
)

/** The reply has no total. */
channels.get('/jd/rank/list', (context) => {
  const ranking = jdRankings.find(({ rankId }) => rankId === numberOf(context, 'rankId'))
  // An unknown ranking falls back to category 0.
  const found = bestSellers('jd', ranking?.category ?? 0)
  const { list } = pageOf(found, numberOf(context, 'pageId', 1), numberOf(context, 'pageSize', 10))
  return ok(context, { list })
})

// The id is the position in categories, and the goods route below uses it as the category, so
// reordering the array changes what an id means.
channels.get('/tao/cms/nine/cate', (context) =>
  ok(
    context,
    categories.map((title, id) => ({ id, title })),
  ),
)

channels.get('/tao/cms/nine/list', (context) => {
  const found = findGoods('tb', { category: numberOf(context, 'cid'), maxPrice: 60 })
  return ok(context, { data: pageOf(found, numberOf(context, 'pageId', 1)) })
})

channels.get('/tao/cms/largecoupon/cate', (context) => ok(context, { floor: couponFloors }))

channels.get('/tao/cms/largecoupon/list', (context) => {
  // The category is buried in the params text: cids=3 gives 3, and a text without it gives 0.
  const [, category = 0] = /cids=(\d+)/.exec(context.req.query('params') ?? '') ?? []
  const found = findGoods('tb', { category: Number(category), minCoupon: 20 })
  return ok(context, pageOf(found, numberOf(context, 'page', 1)))
})

channels.get('/tao/brand/list', (context) => {
  const category = taobaoCategories[numberOf(context, 'cid')]
  // Brands without goods in the category are dropped before paging, so they don't leave gaps in a
  // page.
  const onSale = brands
    .map((_, index) => brandOnSale(index, category))
    .filter(({ goodsList }) => goodsList.length > 0)
  const { list, total } = pageOf(onSale, numberOf(context, 'page', 1))
  return ok(context, { lists: list, total })
})

channels.get('/tao/brand/goods/list', (context) => {
  // Brand ids count from 1 and brandOnSale from 0, so brandId 1 asks for index 0.
  const list = brandOnSale(numberOf(context, 'brandId', 1) - 1).goodsList
  return ok(context, { list, total: list.length })
})

channels.get('/tao/shop/convert', (context) => {
  const { shopId } = context.req.query()
  // Without a shopId the reply is ok with null, not a refusal.
  return ok(context, shopId ? { link: `https://s.click.taobao.com/shop-${shopId}` } : null)
})

// An unknown or missing id gives an empty content list.
channels.get('/ku/custom/cate', (context) =>
  ok(context, { content: customChannels[context.req.query('id') ?? ''] ?? [] }),
)

channels.get('/ku/custom/list', (context) => {
  const ids = context.req.query('item')?.split(',') ?? []
  // The goods keep the order of findGoods, not that of the ids asked for. Ids are compared as text
  // because the query is split into texts.
  const list = findGoods('tb').filter(({ id }) => ids.includes(String(id)))
  return ok(context, { list, total: list.length })
})

// Math.sign gives type 0 for the first category and 1 for the others.
channels.get('/ku/pick/cate', (context) =>
  ok(
    context,
    categories.map((title, cid) => ({ title, cid, type: Math.sign(cid) })),
  ),
)

channels.get('/ku/pick/list', (context) => wholeReply(context, pickedDeals(numberOf(context, 'cateId'))))
channels.get('/ku/mini/list', (context) => wholeReply(context, samples))

/** These two answer with their goods where others have an envelope around them. */
function wholeReply(context: Context, goods: object[]) {
  // The cursor for the client comes from cursorPageOf along with the goods, and is sent as a
  // number next to them.
  const { list, minId } = cursorPageOf(goods, numberOf(context, 'pageId', 1))
  return context.json({ code: 0, msg: '', data: list, minId: Number(minId) })
}
