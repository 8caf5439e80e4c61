/*
 * Checks the list of orders, the page of a single order and the tracking of its parcel. A test
 * opens an address as a logged-in user, acts through buttons that are found by their label, and
 * compares the tab in sight with what the server was asked and what it sent. Many tests play the
 * server themselves: order and answer build the replies, queryOf reads what was asked for, and
 * variables in the test let a reply change or fail after an action. The chief concern is that an
 * order never shows a state that it no longer has.
 */
import { button, pageOf } from './locators.ts'
import { openAddress, openApp, ownUser } from './openApp.ts'
import { noAnswer } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'

const open = (page: Page, address: string, replies = {}) =>
  openApp(page, { preferences: ownUser(), address, replies })

/**
 * Panels of other tabs can be in the document as well, marked inert. Leaving those out gives the
 * cards of the chosen tab alone, so that counts and positions refer to what the user can see.
 */
const cards = (page: Page) =>
  page.getByRole('tabpanel').and(page.locator(':not([inert])')).getByRole('article')
const detail = (page: Page) => pageOf(page, '/mallOrderDetailPage')

/** An order with one article, as the server sends it. */
const order = (id: number, status = 0, more = {}) => ({
  id,
  no: `A${id}`,
  status,
  payPrice: 990,
  productCount: 1,
  items: [{ id, spuId: 7, spuName: `商品${id}`, price: 990, payPrice: 990, count: 1 }],
  ...more,
})

/**
 * The total equals the number of orders given, so the list learns that there is nothing beyond
 * this page. Tests with several pages build their replies by hand for that reason.
 */
const answer = (...orders: object[]) => ({ list: orders, total: orders.length })
/**
 * Values come out as strings, and as null where the parameter is absent. Handlers convert or
 * compare them accordingly.
 */
const queryOf = (route: Route) => new URL(route.request().url()).searchParams

test('an order is cancelled on its page and then deleted, and the list behind it follows', async ({
  page,
}) => {
  await open(page, '/mallOrderListPage?tabIndex=1')
  await cards(page).getByRole('button', { name: '查看详情' }).tap()
  // The list stays behind the opened order and can offer the same button, so the last one is
  // taken, which belongs to the page on top.
  await button(page, '取消订单').last().tap()
  await button(page, '确定').tap()
  await expect(page.getByText('订单已取消', { exact: true }).first()).toBeVisible()
  await expect(detail(page).getByRole('heading', { name: '已取消' })).toBeVisible()
  await expect(detail(page).getByRole('region', { name: '金额' })).toContainText('合计：¥869.60')
  await detail(page).getByRole('button', { name: '返回' }).tap()
  // This tab held the one unpaid order. It has to be empty on return, without the test loading the
  // list again.
  await expect(page.getByText('暂无订单')).toBeVisible()

  await page.getByRole('tab', { name: '全部' }).tap()
  const cancelled = cards(page).first()
  await expect(cancelled).toContainText('已取消')
  // The order is remembered by its label, since after the deletion another order may take the
  // first place in the list.
  const number = (await cancelled.getAttribute('aria-label')) ?? ''
  await cancelled.getByRole('button', { name: '查看详情' }).tap()
  await detail(page).getByRole('button', { name: '删除订单' }).tap()
  await button(page, '确定').tap()
  await expect(page.getByText('订单已删除')).toBeVisible()
  await expect(detail(page)).toHaveCount(0)
  await expect(page.getByRole('article', { name: number })).toHaveCount(0)
})

test('an order is received and commented on from the list that "我的" opens', async ({ page }) => {
  await openApp(page, { preferences: ownUser(), address: '/mePage', tabs: 'real' })
  await button(page, '待收货').tap()
  await expect(cards(page)).toHaveCount(2)
  const parcel = cards(page).last()
  // The number is read before the parcel is received. parcel means whichever card is last at the
  // moment, so after the receipt it would point to a different order.
  const number = (await parcel.getAttribute('aria-label')) ?? ''
  await parcel.getByRole('button', { name: '确认收货' }).tap()
  await button(page, '确定').tap()
  await expect(page.getByText('已确认收货')).toBeVisible()
  await expect(cards(page)).toHaveCount(1)

  await page.getByRole('tab', { name: '待评价' }).tap()
  // Joins the number with the tab in sight. The same locator first finds the order under 待评价 and
  // later shows that it has left that tab once the comment is accepted.
  const received = cards(page).and(page.getByRole('article', { name: number }))
  await received.getByRole('button', { name: '去评价' }).tap()
  await page.getByRole('textbox', { name: '评价内容' }).fill('很合身')
  await button(page, '发布').tap()
  await expect(page.getByText('评价成功')).toBeVisible()
  await expect(received).toHaveCount(0)
  await page.getByRole('tab', { name: '全部' }).tap()
  await expect(cards(page).and(page.getByRole('article', { name: number }))).toContainText('已完成')
})

// Each row holds a button, a status in which an order offers it, the path it calls, and the words
// the page puts before the server's reason. The first row leads to 取消失败：订单正在处理.
for (const [label, status, path, message] of [
  ['取消订单', 0, '/trade/order/cancel', '取消失败'],
  ['确认收货', 20, '/trade/order/receive', '操作失败'],
  ['删除订单', 40, '/trade/order/delete', '删除失败'],
] as const) {
  test(`"${label}" that the server refuses shows a message, is sent once, and changes nothing`, async ({
    page,
  }) => {
    let requests = 0
    await open(page, '/mallOrderListPage', {
      '/trade/order/page': answer(order(1, status)),
      [path]: (route: Route) => {
        // Counted in the handler, so that a second click on 确定 would be noticed even though it has
        // the same visible outcome.
        requests += 1
        return route.fulfill({ json: { code: 1, msg: '订单正在处理' } })
      },
    })
    await button(page, label).tap()
    // Two quick clicks stand for an impatient user; just one request may result from them.
    await button(page, '确定').dblclick()
    await expect(page.getByText(`${message}：订单正在处理`)).toBeVisible()
    // The label depends on the status of the order. Finding it still there shows that the refused
    // action did not change the card.
    await expect(button(page, label)).toBeVisible()
    expect(requests).toBe(1)
  })
}

test('what has been cancelled does not show as unpaid, even if the orders can not be loaded', async ({
  page,
}) => {
  let isCancelled = false
  let isOnline = true
  await open(page, '/mallOrderListPage', {
    '/trade/order/page': (route: Route) =>
      isOnline
        ? route.fulfill({ json: { code: 0, data: answer(order(1, isCancelled ? 40 : 0)) } })
        : route.abort(),
    '/trade/order/cancel': (route: Route) => {
      // The cancellation succeeds and the connection goes down right after it. The list can then
      // not fetch the new state, and has to offer a retry instead of keeping the card that says
      // unpaid.
      isCancelled = true
      isOnline = false
      return route.fulfill({ json: { code: 0, data: true } })
    },
  })
  await button(page, '取消订单').tap()
  await button(page, '确定').tap()
  await expect(page.getByText('订单已取消')).toBeVisible()
  const retry = page.getByRole('button', { name: '点击重试' })
  await expect(retry).toBeVisible()
  // No card at all may remain here, because the one the page had is known to be out of date.
  await expect(cards(page)).toHaveCount(0)
  isOnline = true
  await retry.tap()
  await expect(cards(page)).toContainText(['已取消'])
})

test('whoever receives a parcel far down the list stays there, even if a reply gets lost', async ({
  page,
}) => {
  // With ten orders to a page, the 25 orders fill three pages. A22 is the second on the third, so
  // it is reached only after the pages before it have been loaded.
  let orders = Array.from({ length: 25 }, (_, index) => order(index + 1, 20))
  let losesReply = false
  await open(page, '/mallOrderListPage', {
    '/trade/order/page': (route: Route) => {
      // Fails a single request for page 2, after the receipt, and then behaves again. The
      // reloading of a long list is thus broken in the middle, above the card that the user is
      // looking at.
      if (losesReply && queryOf(route).get('pageNo') === '2') {
        losesReply = false
        return route.abort()
      }
      // Page 3 starts at (3 - 1) * 10 = 20, and the slice from 20 to 30 yields the last five
      // orders, A21 to A25.
      const from = (Number(queryOf(route).get('pageNo')) - 1) * 10
      const data = { list: orders.slice(from, from + 10), total: orders.length }
      return route.fulfill({ json: { code: 0, data } })
    },
    '/trade/order/receive': (route: Route) => {
      // The id from the query is a string, hence the conversion. The order is built anew with
      // status 30, which the card shows as 待评价.
      orders = orders.map((one) => (String(one.id) === queryOf(route).get('id') ? order(one.id, 30) : one))
      losesReply = true
      return route.fulfill({ json: { code: 0, data: true } })
    },
  })
  const parcel = page.getByRole('article', { name: '订单号：A22', exact: true })
  // Scrolling to the last card makes the list load its next page, so this repeats until A22 is in
  // view. The short timeout ends a vain look quickly and leaves the time for scrolling on.
  await expect(async () => {
    await cards(page).last().scrollIntoViewIfNeeded()
    await expect(parcel).toBeInViewport({ timeout: 100 })
  }).toPass()
  await parcel.getByRole('button', { name: '确认收货' }).tap()
  await button(page, '确定').tap()
  await expect(parcel).toContainText('待评价')
  // Being updated is not enough: the card has to be in view without another scroll, or the user
  // would have lost the place.
  await expect(parcel).toBeInViewport()
})

test('each tab asks for its own orders and shows no others, however late they come', async ({ page }) => {
  const held = Promise.withResolvers<void>()
  const asked: string[] = []
  await open(page, '/mallOrderListPage?tabIndex=1', {
    '/trade/order/page': async (route: Route) => {
      const query = queryOf(route)
      const status = query.get('status')
      // Recorded before the wait below, so the list has the order in which the tabs asked. A
      // parameter that was not sent appears as the word null.
      asked.push(`${status} ${query.get('commentStatus')}`)
      if (status === '0') await held.promise
      // The id tells which tab a card was meant for: status 30 gives 商品30. For 全部 there is no
      // status, so the id becomes 99, while Number(null) makes the status 0.
      await route.fulfill({ json: { code: 0, data: answer(order(Number(status ?? 99), Number(status))) } })
    },
  })
  await page.getByRole('tab', { name: '待评价' }).tap()
  await expect(cards(page)).toContainText(['商品30'])
  // Waiting is set up before the reply is let go. The same check on the cards is then repeated,
  // since the orders of the first tab could replace the right ones just now.
  const late = page.waitForResponse('**/trade/order/page?*status=0')
  held.resolve()
  await late
  await expect(cards(page)).toContainText(['商品30'])
  await page.getByRole('tab', { name: '全部' }).tap()
  await expect(cards(page)).toContainText(['商品99'])
  // An exact comparison: one request for each tab, in the order in which they were opened, and no
  // repeats for the late one.
  expect(asked).toEqual(['0 null', '30 false', 'null null'])
})

test('a page of orders that failed is asked for again', async ({ page }) => {
  let fails = true
  const orders = Array.from({ length: 12 }, (_, index) => order(index + 1))
  await open(page, '/mallOrderListPage', {
    '/trade/order/page': (route: Route) => {
      const from = (Number(queryOf(route).get('pageNo')) - 1) * 10
      // The first page of ten always arrives; the second, with orders 11 and 12, fails until the
      // test allows it. That puts the failure at the end of a list that is otherwise filled.
      if (from > 0 && fails) return route.abort()
      return route.fulfill({ json: { code: 0, data: { list: orders.slice(from, from + 10), total: 12 } } })
    },
  })
  await cards(page).last().scrollIntoViewIfNeeded()
  const failure = page.getByRole('button', { name: '网络异常' })
  // The button stands below the loaded orders and has to be brought into view. fails is changed
  // after that, so the tap is what fetches the missing page.
  await failure.scrollIntoViewIfNeeded()
  fails = false
  await failure.tap()
  await page.getByText('商品12').scrollIntoViewIfNeeded()
  await expect(page.getByText('商品12')).toBeVisible()
})

test('an order that can not be loaded is no unpaid order, and one that there is not is called so', async ({
  page,
}) => {
  await open(page, '/mallOrderDetailPage?id=7', {
    '/trade/order/get-detail': noAnswer,
  })
  await expect(detail(page)).toContainText('网络异常')
  // No amount may appear, because a price without a loaded order would be made up from nothing.
  await expect(detail(page)).not.toContainText('¥')
  await page.unrouteAll()
  await detail(page).getByRole('button', { name: '点击重试' }).tap()
  await expect(detail(page).getByRole('heading', { name: '待自提' })).toBeVisible()
  await expect(detail(page)).toContainText('请到自提门店取货')
  await expect(page.getByRole('region', { name: '自提核销' })).toContainText('营业中')
  // This time the server does answer, but has no such order, so the page must say so instead of
  // blaming the network.
  await openAddress(page, '/mallOrderDetailPage?id=999')
  await expect(page.getByText('订单不存在')).toBeVisible()
})

test('an order shows what it costs, where it is collected, and leads to the return of each article', async ({
  page,
}) => {
  // Amounts are in hundredths: 2000 less a coupon of 300 leaves 1700, shown as ¥20.00, -¥3.00 and
  // ¥17.00. The full text is compared later, so the delivery keeps its row at zero while the
  // points get none.
  const price = { totalPrice: 2000, deliveryPrice: 0, couponPrice: 300, pointPrice: 0, payPrice: 1700 }
  // The two cups cost 900 after the discount, so one is shown at ¥4.50 beside its price of ¥5.00.
  // The cups have no return yet and offer 申请售后; the pot has one under way, and its button 退款中
  // leads to it.
  const items = [
    { id: 1, spuId: 7, spuName: '茶杯', price: 500, payPrice: 900, count: 2, afterSaleStatus: 0 },
    {
      id: 2,
      spuId: 8,
      spuName: '茶壶',
      price: 1000,
      payPrice: 800,
      count: 1,
      afterSaleStatus: 10,
      afterSaleId: 6,
    },
  ]
  const pickUp = { deliveryType: 2, pickUpStoreId: 1, pickUpVerifyCode: '58201746' }
  await open(page, '/mallOrderDetailPage?id=3', {
    '/trade/order/get-detail': order(3, 10, { ...pickUp, items, price, payTime: 1_772_935_200_000 }),
  })
  await expect(page.getByRole('region', { name: '金额' })).toHaveText(
    '商品金额¥20.00运费¥0.00优惠券-¥3.00已付款：¥17.00',
  )
  await expect(page.getByRole('region', { name: '商品' })).toContainText('茶杯¥4.50¥5.00x2申请售后茶壶')
  await expect(page.getByRole('region', { name: '自提核销' })).toContainText('营业中')
  await button(page, '退款中').tap()
  await expect(pageOf(page, '/mallAfterSaleDetailPage')).toBeVisible()
})

test('an order that has been fetched or cancelled names its store, but no code', async ({ page }) => {
  await open(page, '/mallOrderListPage', {
    '/trade/order/get-detail': (route: Route) => {
      // The id in the address doubles as the status, so opening ?id=20 yields an order with status
      // 20, and a single handler serves all the cases below.
      const status = Number(queryOf(route).get('id'))
      const pickUp = { deliveryType: 2, pickUpStoreId: 1, pickUpVerifyCode: '58201746' }
      return route.fulfill({ json: { code: 0, data: order(status, status, pickUp) } })
    },
  })
  await expect(cards(page).first()).toBeVisible()
  // The second number says how often the code and its copy button may appear: once while the goods
  // can still be fetched, not at all after that.
  for (const [status, codes] of [
    [10, 1],
    [20, 1],
    [30, 0],
    [40, 0],
  ]) {
    await openAddress(page, `/mallOrderDetailPage?id=${status}`)
    // Earlier orders can stay open underneath, hence last(). Waiting for the number and the store
    // first matters, because a count of 0 would also hold on a page that has not loaded yet.
    await expect(detail(page).last().getByText(`A${status}`)).toBeVisible()
    await expect(detail(page).last().getByText('营业中')).toBeVisible()
    for (const text of ['58201746', '点击复制']) {
      await expect(detail(page).last().getByText(text)).toHaveCount(codes ?? 0)
    }
  }
})

test('a phone number in the tracking of a parcel is called', async ({ page }) => {
  await open(page, '/mallExpressLogPage?id=4', {
    '/trade/order/get-express-track-list': {
      list: [{ content: '王师傅13812345678正在派送', time: 1_772_935_200_000 }, { content: '已揽收' }],
    },
  })
  // The number stands in the middle of the sentence without any spaces and has to become a button
  // of its own. The call itself is seen as a console message with a tel: address.
  const calls = page.waitForEvent('console', (message) => message.text().includes('tel:13812345678'))
  await button(page, '13812345678').tap()
  await calls
  // The time in milliseconds is 02:00 UTC, which reads 10:00 at +08:00. The second entry came
  // without a time, so its text has to be 已揽收 with nothing after it.
  await expect(page.getByRole('listitem')).toHaveText([/2026-03-08 10:00:00$/, '已揽收'])
  await expect(page.getByRole('region', { name: '包裹' })).toContainText('顺丰速运')
})
