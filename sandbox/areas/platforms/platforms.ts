import { Hono } from 'hono'
import { categories } from '../../data/platforms/catalogue.ts'
import { beforeCoupon, findGoods } from '../../data/platforms/goods.ts'
import { findOffers } from '../../data/platforms/shops.ts'
import { cursorPageOf, pageOf } from '../../paging.ts'
import { numberOf } from '../../query.ts'
import { ok } from '../../reply.ts'

/** Goods lists of JD, Pinduoduo, Vipshop and Meituan, and the operator's own pool of picked goods. */
export const jd = new Hono()

jd.get('/goods/list', (context) => {
  const { keyword, sortName, sort } = context.req.query()
  const order =
    sortName === 'price' ? (sort === 'desc' ? 'priceDown' : 'price') : sortName ? 'sales' : undefined
  // By sales, JD counts its pages from 2.
  const page = numberOf(context, 'pageId', 1) - Number(order === 'sales')
  return ok(context, pageOf(findGoods('jd', { keyword, order }), page))
})

for (const [path, order] of [
  ['/brand/list', undefined],
  ['/nines/list', 'price'],
] as const) {
  jd.get(path, (context) => ok(context, pageOf(findGoods('jd', { order }), numberOf(context, 'pageId', 1))))
}

export const pdd = new Hono()

const pddOrders = { 2: undefined, 3: 'price', 4: 'priceDown', 6: 'sales' } as const

pdd.get('/goods/cate', (context) => ok(context, categories.map((title, cid) => ({ title, cid })).slice(1)))

pdd.get('/goods/list', (context) => {
  const order = pddOrders[numberOf(context, 'sortType') as keyof typeof pddOrders]
  const found = findGoods('pdd', {
    keyword: context.req.query('keyword'),
    category: numberOf(context, 'catId'),
    order,
  })
  return ok(context, pageOf(found.map(beforeCoupon), numberOf(context, 'page', 1)))
})

export const vip = new Hono()

vip.get('/goods/list', (context) => {
  const keyword = context.req.query('keyword') ?? ''
  const found = findGoods('vip', { keyword: vipWords[keyword] ?? keyword })
  return ok(context, pageOf(found, numberOf(context, 'page', 1)))
})

/** Names under which the client asks for a category of ours. */
const vipWords: Record<string, string> = { 居家百货: '居家' }

interface VipSearch {
  page?: number
  keyword?: string | null
  fieldName?: string | null
  order?: 0 | 1 | null
}

vip.post('/goods/search', async (context) => {
  const { page = 1, keyword, fieldName, order } = await context.req.json<VipSearch>()
  const sorting =
    fieldName === 'PRICE' ? (order ? 'priceDown' : 'price') : fieldName === 'SALES' ? 'sales' : 'fee'
  return ok(context, pageOf(findGoods('vip', { keyword: keyword ?? undefined, order: sorting }), page))
})

export const mt = new Hono()

mt.get('/goods/list', (context) =>
  ok(context, cursorPageOf(findOffers(context.req.query('searchText')), numberOf(context, 'pageNo', 1))),
)

export const taokeSelf = new Hono()

taokeSelf.get('/goods/list', (context) => {
  const ids = context.req.query('ids')?.split(',').filter(Boolean)
  const all = findGoods('tb')
  const found = ids?.length ? all.filter((goods) => ids.includes(String(goods.id))) : all.slice(0, 200)
  return ok(context, pageOf(found, numberOf(context, 'pageNo', 1)))
})

const selfOrders: Record<string, 'sales' | 'fee'> = { sales: 'sales', fee: 'fee' }

taokeSelf.get('/goods/search', (context) => {
  const { title, sortField = '', sortOrder } = context.req.query()
  const order =
    sortField === 'endPrice' ? (sortOrder === 'desc' ? 'priceDown' : 'price') : selfOrders[sortField]
  return ok(context, pageOf(findGoods('tb', { keyword: title, order }), numberOf(context, 'pageNo', 1)))
})
