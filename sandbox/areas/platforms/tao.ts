import { Hono } from 'hono'
import { categories } from '../../data/platforms/catalogue.ts'
import { brandOnSale, taobaoCategories } from '../../data/platforms/channels.ts'
import { recogniseGoods } from '../../data/platforms/copiedText.ts'
import { findGoods, goodsById } from '../../data/platforms/goods.ts'
import { hotWords } from '../../data/platforms/search.ts'
import { pageOf } from '../../paging.ts'
import { avatar } from '../../pictures/addresses.ts'
import { numberOf } from '../../query.ts'
import { ok } from '../../reply.ts'
import { hour, timeText } from '../../times.ts'

/** Taobao goods, rankings, flash rounds and the blocks of the home page. */
export const tao = new Hono()

tao.get('/goods/cate', (context) => ok(context, categories.map((title, cid) => ({ title, cid })).slice(1)))

tao.get('/goods/list', (context) => {
  const order = context.req.query('sort') === 'total_sales_des' ? 'sales' : undefined
  const cid = numberOf(context, 'cids')
  const category = context.req.query('inspectedGoods') ? taobaoCategories[cid] : cid
  const found = findGoods('tb', { category, order })
  return ok(context, pageOf(found, numberOf(context, 'pageId', 1), numberOf(context, 'pageSize', 10)))
})

const searchOrders: Record<string, 'sales' | 'price' | 'priceDown'> = {
  total_sales_des: 'sales',
  price_asc: 'price',
  price_des: 'priceDown',
}

tao.get('/goods/search', (context) => {
  const order = searchOrders[context.req.query('sort') ?? '']
  const found = findGoods('tb', { keyword: context.req.query('keyWords'), order })
  return ok(context, pageOf(found, numberOf(context, 'pageNo', 1)))
})

tao.get('/goods/similar/list', (context) => {
  const keyword = String(goodsById(context.req.query('id') ?? '')?.title ?? '')
  return ok(context, { list: findGoods('tb', { keyword }).slice(0, 20) })
})

tao.get('/union/goods/list', (context) => {
  const found = findGoods('tb', { category: numberOf(context, 'materialId') % categories.length })
  return ok(context, pageOf(found, numberOf(context, 'pageNo', 1)))
})

tao.get('/cms/everyone/buy', (context) => {
  const list = findGoods('tb', { order: 'sales' }).slice(20, 40)
  return ok(context, {
    list: list.map((goods) => ({ ...goods, couponReceiveNum: goods.comments })),
    total: 20,
  })
})

tao.get('/cms/hot-words', (context) =>
  ok(
    context,
    hotWords.map((words, index) => ({
      words,
      hotValue: 98_000 - index * 7300,
      theme: index < 3 ? '爆' : '',
    })),
  ),
)

tao.get('/cms/zero-buy/history', (context) =>
  ok(
    context,
    ['小满', '省钱小能手', '木子今天早睡', 'tb881204', '爱喝茶的海棠', '南风知我意'].map((nick, index) => ({
      taobao_user_head: avatar(index),
      taobao_user_nick: nick,
    })),
  ),
)

const brandFeatures = ['源自山野的好物', '天天用的小讲究', '老牌子新鲜价', '设计师推荐']

tao.get('/home/brand', (context) =>
  ok(context, {
    lists: [...brandFeatures, ...brandFeatures].map((text, index) => ({
      ...brandOnSale(index),
      brandFeatures: text,
    })),
  }),
)

/** A flash round begins every hour: some are over, one is running, some are to come. */
function rounds() {
  const running = new Date().setUTCMinutes(0, 0, 0)
  return [-2, -1, 0, 1, 2, 3, 4].map((hours) => ({
    ddqTime: timeText(running + hours * hour),
    status: Math.sign(hours) + 1,
  }))
}

tao.get('/home/ddq', (context) =>
  ok(context, { goodsList: findGoods('tb').slice(60, 62), roundsList: rounds() }),
)
tao.get('/home/hot', (context) => ok(context, { list: findGoods('tb', { order: 'sales' }).slice(0, 2) }))

tao.get('/ddq/list', (context) => {
  const roundsList = rounds()
  const wanted = context.req.query('roundTime') || roundsList.find((round) => round.status === 1)?.ddqTime
  const place = roundsList.findIndex((round) => round.ddqTime === wanted)
  const goodsList = findGoods('tb').slice(place * 30 + 60, place * 30 + 90)
  return ok(context, { ddqTime: wanted, roundsList, goodsList })
})

tao.post('/parse/content', async (context) => {
  const { content = '' } = await context.req.json<{ content?: string }>()
  return ok(context, recogniseGoods(content))
})
