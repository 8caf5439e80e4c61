import { Hono } from 'hono'
import { categories } from '../../data/platforms/catalogue.ts'
import { findGoods } from '../../data/platforms/goods.ts'
import { guessedWords, suggestWords } from '../../data/platforms/search.ts'
import { cursorPageOf, pageOf } from '../../paging.ts'
import { banner } from '../../pictures/addresses.ts'
import { numberOf } from '../../query.ts'
import { ok } from '../../reply.ts'

/** Douyin and second-hand goods, picked deals, banners and tiles. */
export const ku = new Hono()

const tiles = [
  {
    img: banner('710x190', '年货节好物六折起', '领券再减 最高返20%', 'nuts,snacks', 0),
    link_type: 4,
    id: 1,
    title: '年货节',
    link: 'newyear',
  },
  {
    img: banner('710x190', '冬日暖居计划', '四件套 被子 放心试睡', 'bedding,towel', 5),
    link_type: 4,
    id: 2,
    title: '暖居',
    link: 'warm',
  },
  {
    img: banner('710x190', '数码焕新季', '以旧换新 六期免息', 'phone,headphones', 6),
    link_type: 4,
    id: 3,
    title: '数码',
    link: 'digital',
  },
]

ku.get('/tile/list', (context) => ok(context, tiles))
ku.get('/banner/list', (context) => ok(context, tiles.toReversed()))
ku.get('/hot/words', (context) => ok(context, guessedWords))

ku.get('/associational/word', (context) =>
  ok(
    context,
    suggestWords(context.req.query('keyword') ?? '').map((keyword) => ({ keyword })),
  ),
)

ku.get('/dy/goods/cate', (context) =>
  ok(
    context,
    categories.map((title, cid) => ({ title, cid })),
  ),
)

const dyOrders = { 1: 'sales', 3: 'priceDown', 4: 'price' } as const

ku.get('/dy/goods/list', (context) => {
  const order = dyOrders[numberOf(context, 'sort') as keyof typeof dyOrders]
  const found = findGoods('dy', {
    category: numberOf(context, 'cateId'),
    keyword: context.req.query('keyword'),
    order,
  })
  return ok(context, cursorPageOf(found, numberOf(context, 'pageId', 1)))
})

ku.get('/if/goods/list', (context) => {
  const found = findGoods('idleFish', { keyword: context.req.query('keyword') }).map((goods, index) => ({
    ...goods,
    isFishShop: index % 3 === 0,
    userFishShopGrade: 1 + (index % 5),
  }))
  return ok(context, pageOf(found, numberOf(context, 'pageId', 1)))
})

ku.get('/coudan/list', (context) =>
  ok(context, pageOf(findGoods('tb', { order: 'price' }), numberOf(context, 'pageId', 1))),
)
