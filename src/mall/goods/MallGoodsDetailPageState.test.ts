/*
 * Runs the state of the goods page against faked replies, from loading to the order that `buyNow`
 * opens. The fake sits at `apiClient.request`, so the services and loaders above it do their real
 * work. `open` starts a page and waits for its main data; the tests then look at the choice, the
 * button's label, the route on the navigator's stack or the requests sent. `beforeEach` ends the
 * page of the previous test and resets the shared globals.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest'
import { navigatorContext } from '#/navigator/stack.ts'
import { apiClient } from '#/net/http.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { activityActionLabel } from './buy/activityActionLabel.ts'
import { buyNow } from './buy/buySpec.ts'
import { MallGoodsDetailPageState } from './MallGoodsDetailPageState.ts'

// Vitest moves this above the imports, so the modules under test already get this session.
vi.mock('#/store/session.ts', () => ({ getAccessToken: async () => '' }))

const properties = (valueName: string) => [{ propertyId: 1, propertyName: '颜色', valueId: 1, valueName }]
/**
 * The second specification has a picture of its own, which is why the order below expects '/blue'
 * and not '/mug'.
 */
const goods = {
  id: 5,
  name: '马克杯',
  categoryId: 902,
  picUrl: '/mug',
  price: 3900,
  marketPrice: 5900,
  skus: [
    { id: 51, price: 3900, stock: 9, properties: properties('白色') },
    { id: 52, price: 4100, stock: 9, picUrl: '/blue', properties: properties('蓝色') },
  ],
}
/** The first specification is sold out in the activity. */
const products = [
  { skuId: 51, stock: 0, seckillPrice: 1900, combinationPrice: 2900, price: 0, point: 300 },
  { skuId: 52, stock: 4, seckillPrice: 2100, combinationPrice: 3100, price: 0, point: 310, count: 2 },
]
/**
 * One reply serves all three kinds of activity, as each product carries a price field for each
 * kind. For 52 that gives 2100, 3100 or 0.
 */
const activity = { userSize: 3, totalLimitCount: 5, singleLimitCount: 3, products }
const heads = [{ id: 88, nickname: '南风', userSize: 3, userCount: 1 }]

/**
 * Answers by path. A path that isn't listed still succeeds, with undefined as its data.
 */
const replies: Record<string, unknown> = {
  '/product/spu/get-detail': goods,
  '/product/comment/page': { list: [], total: 0 },
  '/trade/order/settlement-product': [
    { spuId: 5, skus: [{ id: 52, promotionType: 6, promotionPrice: 3500 }] },
  ],
  '/promotion/seckill-activity/get-detail': activity,
  '/promotion/combination-activity/get-detail': activity,
  '/promotion/point-activity/get-detail': activity,
  '/promotion/combination-record/get-head-list': heads,
}

const request = vi.spyOn(apiClient, 'request')
/**
 * Plays the part of the page's life: aborting it ends what the state has tied to `closed`.
 */
let page = new AbortController()

beforeEach(() => {
  // Comes first, so that nothing from the previous page reacts to the resets below.
  page.abort()
  page = new AbortController()
  navigatorContext.entries = []
  navigatorContext.generateRoute = () => null
  appGlobals.loggedIn = false
  // Also drops recorded calls and one-time replies that a test has left unused.
  request.mockReset()
  request.mockImplementation(async ({ path }) => ({ code: 0, data: replies[path] }))
})

/**
 * Calls `start` itself, as no page is rendered here. It waits for the goods and for either the
 * activity or, without a mode, the promotions. Groups, comments and what is loaded for the user
 * may still be on their way.
 */
async function open(args: object = {}) {
  const state = new MallGoodsDetailPageState(page.signal, { id: 5, ...args })
  state.start()
  const { goods: spu, mode, activity: offers, skuPromotions } = state.sale
  const loads = [spu, mode ? offers : skuPromotions]
  await vi.waitFor(() => expect(loads.map(({ status }) => status)).toEqual(['ready', 'ready']))
  return state
}

const inActivity = (type: string) => open({ type, activityId: 7 })
const endingIn = (milliseconds: number) => ({ ...activity, endTime: Date.now() + milliseconds })

describe('what is handed over to the order', () => {
  const item = {
    skuId: 52,
    spuId: 5,
    count: 2,
    categoryId: 902,
    picUrl: '/blue',
    spuName: '马克杯',
    skuText: '蓝色',
  }

  // The order gets the key of its own activity and no other, as `toEqual` would report a second
  // one that is set.
  test.each([
    ['seckill', { seckillActivityId: 7 }, 2100],
    ['combination', { combinationActivityId: 7 }, 3100],
    ['point', { pointActivityId: 7 }, 0],
  ])('%s: one activity, and its price', async (type, keys, price) => {
    appGlobals.loggedIn = true
    const { sale } = await inActivity(type)
    sale.choice.setCount(2)
    buyNow(sale)
    await vi.waitFor(() => expect(navigatorContext.top?.name).toBe('/mallOrderConfirmPage'))
    expect(navigatorContext.top?.args).toEqual({ items: [{ ...item, price }], ...keys })
  })

  test('a group only while it is joined', async () => {
    appGlobals.loggedIn = true
    const { sale } = await inActivity('combination')
    const { groups } = sale
    // `open` doesn't wait for the groups.
    await vi.waitFor(() => expect(groups.heads.status).toBe('ready'))
    const labels = []
    // Joining comes first, so the second round shows that `openOwn` lets go of group 88.
    for (const combinationHeadId of [88, undefined]) {
      if (combinationHeadId) groups.join({ id: 88, userSize: 3, userCount: 1 })
      else groups.openOwn()
      labels.push(activityActionLabel(sale))
      buyNow(sale)
      // Each round adds one route, and `labels` has as many entries as there were rounds. Waiting
      // for that length keeps the second round from checking the route of the first.
      await vi.waitFor(() => expect(navigatorContext.open).toHaveLength(labels.length))
      expect(navigatorContext.top?.args.combinationHeadId).toBe(combinationHeadId)
    }
    expect(labels).toEqual(['立即参团', '立即开团'])
  })

  test('no group that has found its people meanwhile', async () => {
    const state = await inActivity('combination')
    const { groups } = state.sale
    await vi.waitFor(() => expect(groups.heads.status).toBe('ready'))
    groups.join({ id: 88, userSize: 3, userCount: 1 })
    expect(groups.joined?.id).toBe(88)
    // From now on group 88 has 3 of 3 people, while all else answers as before.
    request.mockImplementation(async ({ path }) => ({
      code: 0,
      data: path.includes('head-list') ? [{ ...heads[0], userCount: 3 }] : replies[path],
    }))
    await state.refresh()
    await vi.waitFor(() => expect(groups.joined).toBeUndefined())
    expect(groups.isTooLate).toBe(true)
    // The button on the page opens an own one now.
    expect(activityActionLabel(state.sale)).toBe('立即开团')
  })
})

// Goods and activity may arrive in either order. Each of them is held back once, and the outcome
// has to be the same.
test.each(['/product/spu/get-detail', '/promotion/seckill-activity/get-detail'])(
  'when %s answers last, the page is the same',
  async (latest) => {
    const { promise: others, resolve: goOn } = Promise.withResolvers<void>()
    request.mockImplementation(async ({ path }) => {
      if (path === latest) await others
      return { code: 0, data: replies[path] }
    })
    // Has to be set before the page opens: `open` waits for the reply that this timer lets go.
    setTimeout(goOn, 20)
    const { choice, bestPromotion } = (await inActivity('seckill')).sale
    // 51 is sold out in the activity, so 52 is chosen. Of its stock of 4 and the limits of 5 and
    // 3, the smallest sets `maxCount`.
    expect(choice.offer).toMatchObject({ sku: { id: 52 }, price: 2100, stock: 4, maxCount: 3 })
    // The settlement reply does hold a promotion for 52, at 3500, but it must not mix with the
    // price of the activity.
    expect(bestPromotion).toBeUndefined()
  },
)

// With 900 ms left the activity is already expected to be over. The sold-out case lists a single
// product, without stock.
test.each<[string, unknown, string]>([
  ['runs', endingIn(60_000), '立即抢购'],
  ['is over', endingIn(900), '活动已结束'],
  ['is sold out', { products: [{ skuId: 51, stock: 0 }] }, '已售罄'],
])('an activity that %s says so', async (_, reply, label) => {
  request.mockImplementation(async ({ path }) => ({
    code: 0,
    data: path.includes('seckill') ? reply : replies[path],
  }))
  expect(activityActionLabel((await inActivity('seckill')).sale)).toBe(label)
})

test('a guest asks for nothing that needs a session', async () => {
  await open()
  // Sorted, since the order of the requests doesn't matter. The exact list also proves that
  // favourite, coupons, activities and cart weren't asked for.
  expect(request.mock.calls.map(([{ path }]) => path).toSorted()).toEqual([
    '/product/comment/page',
    '/product/spu/get-detail',
    '/trade/order/settlement-product',
  ])
})

test('goods are no favourite any more once the session is over', async () => {
  appGlobals.loggedIn = true
  // Says yes to the question whether the goods are a favourite; other paths get their usual reply.
  request.mockImplementation(async ({ path }) => ({
    code: 0,
    data: path.endsWith('/exits') || replies[path],
  }))
  const { isFavorite } = (await open()).forUser
  await vi.waitFor(() => expect(isFavorite.value).toBe(true))
  appGlobals.loggedIn = false
  // Checked without waiting: the change of `loggedIn` runs the reaction in `GoodsForUser` at once,
  // and that clears the value.
  expect(isFavorite.value).toBeUndefined()
})

test('goods are gone only when the server says so', async () => {
  // Not started, so that the one-time replies below go to the goods and not to another request.
  const state = new MallGoodsDetailPageState(page.signal, { id: 5 })
  // A lost connection says nothing about the goods, so the load fails and the page stays. Only the
  // reply with an error code, after `retry`, makes them gone.
  request.mockRejectedValueOnce(new Error('no connection'))
  await state.sale.goods.refresh()
  expect([state.sale.goods.status, state.isGone]).toEqual(['failed', false])
  request.mockResolvedValueOnce({ code: 1_008_005_000, msg: '商品不存在' })
  await state.sale.goods.retry()
  expect(state.isGone).toBe(true)
})
