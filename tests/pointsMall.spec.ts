/*
 * Walks through spending points, from the mall to the goods, the order page and the address list,
 * with replies that come late, get lost or refuse. Several tests rely on one article, whose price
 * is subtracted from the points read at the start. Much of the care goes to orders without a
 * reply: the same order must not be placed twice, while another address, a changed address or a
 * page opened anew leads to a question that the user has to answer.
 */
import { button, pageOf, spentBefore } from './locators.ts'
import { answer, openApp, ownUser, restart } from './openApp.ts'
import { heldReply, loseReply, noAnswer } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'

const order = (page: Page) => pageOf(page, '/createOrder')
const submit = (page: Page) => page.getByRole('button', { name: '提交订单' })
const goods = { id: 100_005, price: 510 }

function open(page: Page, address: string, replies = {}) {
  return openApp(page, {
    preferences: ownUser(),
    address,
    replies: { '/app/activity/list': [], ...replies },
  })
}

/** Opens the mall, and returns how many points the user has. */
async function openMall(page: Page, replies: object) {
  // The wait has to begin before the application opens, or the response could pass unseen. The $
  // keeps out longer paths such as /tk/user/getPointAlias.
  const reply = page.waitForResponse(/\/tk\/user\/get$/)
  await open(page, '/pointsMall', replies)
  return (await (await reply).json()).data.point
}

test('goods are had for points and sent to the chosen address; the pages beneath show what is left', async ({
  page,
}) => {
  const { release, reply } = heldReply((route) => route.fallback())
  const before = await openMall(page, { '/member/address/get-default': reply })
  await pageOf(page, '/pointsMall').getByText('胶囊口袋伞').tap()
  await page.getByRole('button', { name: '立即兑换' }).tap()
  await submit(page).tap()
  await expect(page.getByText('请手动添加地址')).toBeVisible()

  await page.getByRole('button', { name: '手动添加填写地址' }).tap()
  const other = pageOf(page, '/addressList')
    .getByRole('button')
    .filter({ hasNotText: '默认', hasText: /\d{11}/ })
    .first()
  const receiver = (await other.locator('strong').textContent()) ?? ''
  await other.tap()
  await expect(order(page).getByText(receiver)).toBeVisible()
  // The default address arrives only now, after another one was chosen, and has to be in before
  // the order is submitted. The wait starts before release() so that the response is not missed.
  const defaultCame = page.waitForResponse(/get-default/)
  release()
  await defaultCame
  await submit(page).tap()
  await expect(page.getByText('下单成功')).toBeVisible()
  await expect(order(page)).toHaveCount(0)
  await page.goBack()
  // The mall stayed open beneath; with 1000 points before, it has to show 490 now.
  await expect(
    pageOf(page, '/pointsMall').getByText(String(before - goods.price), { exact: true }),
  ).toBeVisible()
})

test('an address that was chosen and then deleted is not the one of the order any longer', async ({
  page,
}) => {
  const [usual, other] = ['林晓南', '周小北'].map((name, id) => ({ id, name, mobile: '13800138000' }))
  await open(page, `/createOrder?id=${goods.id}&price=${goods.price}`, {
    '/member/address/get-default': usual,
    '/member/address/list': [usual, other],
  })
  await order(page).getByRole('button', { name: '林晓南' }).tap()
  await pageOf(page, '/addressList').getByRole('button', { name: '周小北' }).tap()
  await order(page).getByRole('button', { name: '周小北' }).tap()
  await expect(pageOf(page, '/addressList').getByText('周小北')).toBeVisible()
  // Deletion is played by a list that no longer holds the chosen address; the order then has to
  // fall back to the default one.
  await answer(page, '/member/address/list', [usual])
  await page.goBack()
  await expect(order(page).getByRole('button', { name: '林晓南' })).toBeVisible()
})

test('an address that does not come is not missing', async ({ page }) => {
  await open(page, `/createOrder?id=${goods.id}&price=${goods.price}`, {
    '/member/address/get-default': noAnswer,
  })
  // A failed load has its own wording, and submitting then asks the user to choose an address, not
  // to add one.
  const place = order(page).getByRole('button', { name: '收货地址加载失败，点击选择' })
  await expect(place).toBeVisible()
  await submit(page).tap()
  await expect(page.getByText('请选择收货地址')).toBeVisible()
  await answer(page, '/member/address/get-default', { id: 1, name: '林晓南' })
  await page.evaluate(() => window.dispatchEvent(new Event('online')))
  await expect(order(page).getByRole('button', { name: '林晓南' })).toBeVisible()
})

test('an order without a reply is not placed twice', async ({ page }) => {
  let orders = 0
  const before = await openMall(page, {
    '/order/create': async (route: Route) => {
      orders++
      // fetch lets the server process the order, and abort then drops its reply, so the page sees
      // nothing but a network error.
      await route.fetch()
      await route.abort()
    },
  })
  await pageOf(page, '/pointsMall').getByText('胶囊口袋伞').tap()
  await page.getByRole('button', { name: '立即兑换' }).tap()
  await expect(order(page).getByText('默认')).toBeVisible()
  await submit(page).tap()
  await expect(page.getByText('网络异常')).toBeVisible()
  await expect(order(page)).toBeVisible()
  await submit(page).tap()
  await expect(page.getByText('下单成功')).toBeVisible()
  // The second tap ended in success without a second request, so the page must have found out that
  // the first order went through.
  expect(orders).toBe(1)
  await page.goBack()
  await expect(
    pageOf(page, '/pointsMall').getByText(String(before - goods.price), { exact: true }),
  ).toBeVisible()
})

/**
 * Leaves the page on an order whose reply got lost. It waits for the default address first,
 * because submitting without one would ask for an address instead.
 */
async function orderWithoutReply(page: Page) {
  const { id, price } = goods
  await open(page, `/createOrder?id=${id}&price=${price}`, { '/order/create': loseReply })
  await expect(order(page).getByText('默认')).toBeVisible()
  await submit(page).tap()
  await expect(page.getByText('网络异常')).toBeVisible()
}

test('an order without a reply is none to another address', async ({ page }) => {
  await orderWithoutReply(page)
  await order(page).getByText('默认').tap()
  await pageOf(page, '/addressList').getByText('林建国').tap()
  await expect(order(page).getByText('林建国')).toBeVisible()
  await submit(page).tap()
  // The order sent before was for another address, so it cannot pass as this one, and the user is
  // asked before points are spent again.
  await expect(spentBefore(page)).toBeVisible()
})

test('nor to the same address once that has been changed', async ({ page }) => {
  await orderWithoutReply(page)
  await order(page).getByText('默认').tap()
  const list = pageOf(page, '/addressList')
  // The first entry has to be the address that the order uses, since the order page is expected to
  // show the new name.
  await list.getByRole('button', { name: '编辑' }).first().tap()
  await page.getByLabel('收货人').fill('周小北')
  await page.getByText('保存').tap()
  await expect(list.getByText('周小北')).toBeVisible()
  await page.goBack()
  await expect(order(page).getByText('周小北')).toBeVisible()
  await submit(page).tap()
  await expect(spentBefore(page)).toBeVisible()
})

test('nor is it placed twice from a page that was opened anew, unless the user wants to', async ({
  page,
}) => {
  let orders = 0
  // orders++ gives 0 at the first request, whose reply is lost, and 1 at the next, which goes
  // through.
  await open(page, `/createOrder?id=${goods.id}&price=${goods.price}`, {
    '/order/create': (route: Route) => (orders++ ? route.fallback() : loseReply(route)),
  })
  await expect(order(page).getByText('默认')).toBeVisible()
  await submit(page).tap()
  await expect(page.getByText('网络异常')).toBeVisible()
  await restart(page)
  await expect(order(page).getByText('默认')).toBeVisible()
  await submit(page).tap()
  await button(spentBefore(page), '取消').tap()
  await expect(spentBefore(page)).toHaveCount(0)
  await expect(page.getByText('下单成功')).toHaveCount(0)
  expect(orders).toBe(1)
  await submit(page).tap()
  await button(spentBefore(page), '继续').tap()
  await expect(page.getByText('下单成功')).toBeVisible()
  expect(orders).toBe(2)
})

test('an order that is refused, or never arrived, can be placed again', async ({ page }) => {
  const replies = [
    (route: Route) => route.fulfill({ json: { success: false, msg: '该商品已兑完' } }),
    (route: Route) => route.fulfill({ json: {} }),
    noAnswer,
  ]
  const bodies: unknown[] = []
  await open(page, `/createOrder?id=${goods.id}&price=${goods.price}.00`, {
    '/order/create': (route: Route) => {
      bodies.push(route.request().postDataJSON())
      // After three attempts the queue is empty, shift() gives undefined, and the fourth request
      // goes through.
      return replies.shift()?.(route) ?? route.fallback()
    },
  })
  await expect(order(page).getByText('-510')).toBeVisible()
  await expect(order(page).getByText('默认')).toBeVisible()
  // A refusal is a definite answer, so the second attempt raises no question. The empty reply to
  // that one leaves open whether the order exists, so the third attempt does.
  for (const [message, isAsked] of [
    ['该商品已兑完', false],
    ['网络异常', false],
    ['网络异常', true],
  ] as const) {
    await submit(page).tap()
    if (isAsked) await button(spentBefore(page), '继续').tap()
    await expect(page.getByText(message)).toBeVisible()
    // The second and third messages are the same text, so the old one must be gone before the next
    // round looks for it.
    await expect(page.getByText(message)).toBeHidden()
    await expect(order(page)).toBeVisible()
  }
  await submit(page).tap()
  await button(spentBefore(page), '继续').tap()
  await expect(page.getByText('下单成功')).toBeVisible()
  await expect(order(page)).toHaveCount(0)
  const body = {
    addressId: expect.any(Number),
    goodsId: String(goods.id),
    payType: 'integral',
    useIntegral: 1,
  }
  expect(bodies).toEqual([body, body, body, body])
})

test('goods for 0 points are ordered only once a request has arrived', async ({ page }) => {
  await open(page, `/createOrder?id=${goods.id}&price=0`, { '/order/create': noAnswer })
  await expect(order(page).getByText('默认')).toBeVisible()
  await submit(page).tap()
  await expect(page.getByText('网络异常')).toBeVisible()
  // An order for 0 points leaves the balance unchanged, so the balance cannot tell whether it was
  // placed. From here on, requests reach the server.
  await answer(page, '/order/create', (route: Route) => route.continue())
  await submit(page).tap()
  await button(spentBefore(page), '继续').tap()
  await expect(page.getByText('下单成功')).toBeVisible()
})

test('goods are asked for by their whole id, and can be had only once they are there', async ({ page }) => {
  let reply = noAnswer
  // The id a/b?c has to stay encoded as one path segment, or its slash and question mark would
  // split the address. reply is looked up at each request, so it can be swapped below.
  await page.route(/\/product\/detail\/a%2Fb%3Fc$/, (route) => reply(route))
  await open(page, '/pointsMallDetail?id=a%2Fb%3Fc', {
    '/integral/confirm': (route: Route) => route.fulfill({ json: { success: false } }),
  })
  const exchange = page.getByRole('button', { name: '立即兑换' })
  const retry = page.getByRole('button', { name: '网络异常 点击重试' })
  await expect(retry).toBeVisible()
  await expect(exchange).toBeDisabled()
  const storeInfo = { id: 'a/b?c', price: '120.90', otPrice: '59.9', storeName: '雨伞' }
  reply = (route) => route.fulfill({ json: { data: { storeInfo } } })
  await retry.tap()
  // 120.90 is shown as 120: the decimals are cut off, not rounded up to 121.
  await expect(page.getByText('积分120')).toBeVisible()
  await exchange.tap()
  await expect(page.getByText('积分不足，去购物获得积分吧')).toBeVisible()
  await expect(order(page)).toHaveCount(0)
})

test('whoever asks for the list stays unknown, and a page that is not full ends it', async ({ page }) => {
  const asked: string[] = []
  const headers: Record<string, string>[] = []
  await open(page, '/pointsMall', {
    '/products': (route: Route) => {
      asked.push(route.request().url().split('/app-api')[1] ?? '')
      headers.push(route.request().headers())
      // Ten goods fill the limit, so a second page is asked for; three do not, so the list ends.
      // The ids run from 10 to 19 and from 20 to 22 and do not collide.
      const count = asked.length === 1 ? 10 : 3
      const data = Array.from({ length: count }, (_, index) => {
        const id = asked.length * 10 + index
        return { id, image: '', storeName: `商品${id}`, price: '10.00', sales: 12345 }
      })
      return route.fulfill({ json: { data } })
    },
  })
  // The list grows while it is scrolled, so scrolling and looking are repeated together until the
  // closing line is in view.
  await expect(async () => {
    await pageOf(page, '/pointsMall')
      .locator('[data-scroller]')
      .evaluate((scroller) => scroller.scrollBy(0, 600))
    await expect(page.getByText('我是有底线的')).toBeInViewport({ timeout: 300 })
  }).toPass()
  expect(asked).toEqual([1, 2].map((number) => `/products?&page=${number}&limit=10&isIntegral=1`))
  for (const sent of headers) {
    for (const name of ['authorization', 'tenant-id', 'terminal']) expect(sent[name]).toBeUndefined()
  }
})
