/*
 * Pays orders through the cashier with a pretended phone and follows them to the page of the
 * result. `openCashier` opens the page for an account of its own, notes the requests about
 * payments and returns readers for the server's view, so that tests can compare what is shown with
 * what was really paid. The phone's answer is set at the start or exchanged with `answersOf`.
 * Waiting is done on the page's clock: once it is installed, `waitFor` pushes it on until the
 * expected verdict appears. A bill has the status 0 while unpaid, 10 when paid and 30 when closed.
 */
import type { PretendedPhone } from '../src/bridge/phonePlugin.ts'
import { noteLaunches } from './launches.ts'
import { pageOf, tapBack, toast, topPage } from './locators.ts'
import { answer, askAs, openAddress, openApp, ownUser } from './openApp.ts'
import { loseReply, noAnswer, refuse, refuseToken } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'

const bill = '/pay/order/get'
const submission = '/pay/order/submit'
/** The order of each demo account that waits for its money. */
const payOrderId = 508

const verdict = (page: Page) => pageOf(page, '/mallPayResultPage').locator('h2')
const pay = (page: Page) => page.getByRole('button', { name: '立即支付' })
const choose = (page: Page, name: string) => page.getByRole('radio', { name }).tap()
/**
 * The page takes this event for a return from another app.
 */
const comeBack = (page: Page) => page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
/**
 * Replaces the whole `phone` object on the window. Settings that were given at the start and are
 * not repeated here are gone.
 */
const answersOf = (phone: Partial<PretendedPhone>) => (page: Page) =>
  page.evaluate((changed) => Object.assign(window, { phone: changed }), phone)

interface Start {
  phone?: Partial<PretendedPhone>
  replies?: Record<string, unknown>
  /** Arguments of the cashier. */
  args?: string
}

/** Opens the cashier of an account that no other test pays with; from then on the clock can be put on. */
async function openCashier(page: Page, { phone, replies, args = '' }: Start = {}) {
  // Kept in a variable, because the app and the questions put by `askAs` must be about the same
  // account.
  const user = ownUser()
  const asked: string[] = []
  // Set up before the app opens, so that the first request for the bill counts: a cashier that has
  // just opened stands at 1. Paths are noted without their query, so `count` is given a bare path
  // such as `bill`.
  page.on('request', (request) => {
    const { pathname } = new URL(request.url())
    if (pathname.startsWith('/app-api/pay/order')) asked.push(pathname.replace('/app-api', ''))
  })
  await openApp(page, {
    preferences: user,
    address: `/mallCashierPage?payOrderId=${payOrderId}${args}`,
    phone,
    replies,
  })
  await expect(page.getByText('选择支付方式')).toBeVisible()
  // Installed only after the page is there, so the opening itself runs on the real clock.
  await page.clock.install()
  return {
    count: (path: string) => asked.filter((one) => one === path).length,
    balance: async () => (await askAs(page, user, '/pay/wallet/get')).balance,
    bill: () => askAs(page, user, `${bill}?id=${payOrderId}`),
  }
}

/** Lets two seconds pass at a time, as long as it takes. */
async function waitFor(page: Page, title: string) {
  // The text gets just 50 ms of real time per try. What the page waits for are its own timers, so
  // a miss should quickly lead to the next two seconds, not use up the usual timeout.
  await expect(async () => {
    await page.clock.runFor(2000)
    await expect(verdict(page)).toHaveText(title, { timeout: 50 })
  }).toPass()
}

// Two channels with five outcomes each make ten tests. The last value is the status the bill must
// have on the server, whatever the phone has reported.
for (const channel of ['微信支付', '支付宝支付']) {
  for (const [payment, title, status] of [
    ['paid', '支付成功', 10],
    ['twice', '支付成功', 10],
    ['late', '支付成功', 10],
    ['refused', '支付失败', 0],
    ['unanswered', '支付失败', 0],
  ] as const) {
    test(`${channel}, ${payment}: ${title}`, async ({ page }) => {
      const server = await openCashier(page, { phone: { payment } })
      await choose(page, channel)
      await pay(page).tap()
      await expect(page.getByRole('button', { name: '支付中...' })).toBeDisabled()
      await waitFor(page, title)
      // Asks the server itself, so a page that merely claims success would fail here.
      await expect.poll(async () => (await server.bill()).status).toBe(status)
      // One tap is one submission, also when the phone reports its result twice or late.
      expect(server.count(submission)).toBe(1)
      // When the cashier opened, then five times each there and on the page of the result.
      if (payment === 'unanswered') expect(server.count(bill)).toBe(11)
      // An unpaid result has something open that must be dismissed before the way back is free.
      if (status === 0) await page.getByRole('button', { name: '取消' }).tap()
      // The cashier was left once: beneath the result lies the page that opened it.
      await tapBack(page)
      await expect(topPage(page)).toHaveAttribute('data-route', '/index')
    })
  }

  test(`${channel}, called off: the cashier waits for another try`, async ({ page }) => {
    const server = await openCashier(page, { phone: { payment: 'cancelled' } })
    await choose(page, channel)
    await pay(page).tap()
    await page.clock.runFor(1000)
    await expect(toast(page)).toHaveText('用户取消支付')
    // Long enough for a page that still asks for the result to give itself away: the bill must
    // stay at the one request from the opening.
    await page.clock.runFor(20_000)
    await expect(pay(page)).toBeEnabled()
    expect(server.count(bill)).toBe(1)
    // The second try needs another answer from the phone, but the same cashier, without opening it
    // anew.
    await answersOf({ payment: 'paid' })(page)
    await pay(page).tap()
    await waitFor(page, '支付成功')
  })
}

test('whose session has ended meanwhile is led to the login, and finds the cashier unpaid', async ({
  page,
}) => {
  await openCashier(page, { replies: { [submission]: refuseToken } })
  // Set after the opening, which needs a valid user. From here on both the payment and the
  // question who the user is are refused.
  await answer(page, '/tk/user/get', refuseToken)
  await pay(page).tap()
  await expect(topPage(page)).toHaveAttribute('data-route', /^\/login/)
  await page.goBack()
  await expect(pay(page)).toBeEnabled()
})

test('a payment that was not handed over ends at once', async ({ page }) => {
  // No channel is chosen, so this also relies on WeChat being the one that is ticked at first.
  await openCashier(page, { phone: { answers: { 'WeChat.pay': { value: false } } } })
  await pay(page).tap()
  await expect(toast(page)).toHaveText('支付失败')
  await expect(pay(page)).toBeEnabled()
})

for (const [name, content, message] of [
  ['微信支付', '{"appid":"wx"}', '支付参数异常'],
  ['微信支付', 'no JSON', '支付参数异常'],
  ['支付宝支付', '', '支付参数异常'],
] as const) {
  test(`${name} with "${content}" from the server: ${message}`, async ({ page }) => {
    await openCashier(page, { replies: { [submission]: { status: 0, displayContent: content } } })
    await choose(page, name)
    await pay(page).tap()
    // No `waitFor` here: content that can't be used must be noticed before anything is handed to
    // the phone, and the button must be free again.
    await expect(toast(page)).toHaveText(message)
    await expect(pay(page)).toBeEnabled()
  })
}

test('Alipay on a web page: who is back has the payment asked for', async ({ page }) => {
  let isPaid = false
  const replies = {
    [submission]: { status: 0, displayContent: 'http://localhost/pay' },
    // A function, so that the status is worked out at each request and changes as soon as `isPaid`
    // does.
    [bill]: (route: Route) =>
      route.fulfill({ json: { code: 0, data: { price: 1999, appId: 1, status: isPaid ? 10 : 0 } } }),
  }
  await openCashier(page, { replies })
  // The list is filled while the page runs, hence the poll on it below.
  const launches = noteLaunches(page)
  await choose(page, '支付宝支付')
  await pay(page).tap()
  await expect.poll(() => launches).toEqual([{ url: 'http://localhost/pay' }])
  isPaid = true
  await waitFor(page, '支付成功')
})

test('who has not tried to pay finds the cashier as it was', async ({ page }) => {
  const server = await openCashier(page)
  await choose(page, '余额支付')
  // Only opens the question whether to pay. Nothing is submitted before "确定" is tapped.
  await pay(page).tap()
  await comeBack(page)
  await page.clock.runFor(20_000)
  await page.getByRole('button', { name: '取消' }).tap()
  // Coming back is tried twice, with the question open and after it was dismissed. Neither may set
  // off a search for a payment that was never begun.
  await comeBack(page)
  await page.clock.runFor(20_000)
  await expect(page.getByRole('radio', { name: '余额支付' })).toBeChecked()
  await expect(pay(page)).toBeEnabled()
  expect([server.count(bill), server.count(submission)]).toEqual([1, 0])
})

const payFromWallet = async (page: Page) => {
  await choose(page, '余额支付')
  await pay(page).tap()
  await page.getByRole('button', { name: '确定' }).tap()
}

for (const [name, reply] of [
  ['the money goes once', undefined],
  ['also when the reply is lost', loseReply],
  [
    'also when the request arrives twice, and only the second is answered',
    async (route: Route) => {
      // The server gets the same submission twice. The first reply is dropped and the page sees
      // that of the second, which must still end in success.
      await route.fetch()
      await route.continue()
    },
  ],
] as const) {
  test(`wallet: ${name}`, async ({ page }) => {
    // Without a reply of its own the first case passes `undefined`, and the submission goes to the
    // server as it is.
    const server = await openCashier(page, { replies: reply && { [submission]: reply } })
    const { price } = await server.bill()
    const before = await server.balance()
    await payFromWallet(page)
    await waitFor(page, '支付成功')
    await expect(page.getByText(`¥${(price / 100).toFixed(2)}`)).toBeVisible()
    // The price is taken off once, also when the submission has arrived twice. Balance and price
    // are both in cents.
    expect(await server.balance()).toBe(before - price)
  })
}

test('who leaves before the reply to a payment finds the order paid', async ({ page }) => {
  const isPaid = Promise.withResolvers<void>()
  await openApp(page, {
    preferences: ownUser(),
    address: '/mallOrderDetailPage?id=8',
    replies: {
      [submission]: async (route: Route) => {
        // Holds the submission until the user has gone back to the order, so that the payment is
        // settled when the cashier is no longer on top.
        await isPaid.promise
        await route.continue()
      },
    },
  })
  const payForOrder = page.getByRole('button', { name: '去支付' })
  await payForOrder.tap()
  await payFromWallet(page)
  await expect(page.getByRole('button', { name: '支付中...' })).toBeVisible()
  await tapBack(page)
  await expect(payForOrder).toBeVisible()
  isPaid.resolve()
  // The order has to notice the payment by itself: nothing is tapped or reloaded after the
  // release.
  await expect(payForOrder).toHaveCount(0)
  // The late success must not push the page of the result over the order.
  await expect(topPage(page)).toHaveAttribute('data-route', /^.mallOrderDetailPage/)
})

for (const [name, failure] of [
  ['余额支付', '余额支付失败'],
  ['模拟支付', '模拟支付失败'],
] as const) {
  test(`${name} that the server refuses: ${failure}`, async ({ page }) => {
    const refusal = refuse('余额不足')
    await openCashier(page, { replies: { [submission]: refusal } })
    await choose(page, name)
    await pay(page).tap()
    // Only the wallet asks back before it pays; the pretended payment is submitted at once.
    if (name === '余额支付') await page.getByRole('button', { name: '确定' }).tap()
    await expect(toast(page)).toHaveText(`${failure}：余额不足`)
    await expect(pay(page)).toBeEnabled()
  })
}

test('without a network after the payment, who says that they have paid is asked for until there is an answer', async ({
  page,
}) => {
  let isCutOff = false
  // `fallback` passes the request on to whatever would have handled it without this route.
  const reply = (route: Route) => (isCutOff ? route.abort() : route.fallback())
  await openCashier(page, { phone: { payment: 'late' }, replies: { [bill]: reply } })
  // Cut off only after the opening, since a cashier without its bill has nothing to pay for.
  isCutOff = true
  await pay(page).tap()
  await waitFor(page, '支付失败')
  const paid = page.getByRole('button', { name: '我已支付' })
  // Still without a network: the failed question must leave the button usable, because the same
  // one is tapped again below.
  await paid.tap()
  await expect(toast(page)).toHaveText('网络异常')
  isCutOff = false
  await paid.tap()
  await expect(verdict(page)).toHaveText('支付成功')
})

test('a recharge is not paid from the wallet, and leads to the recharges, also after a second try', async ({
  page,
}) => {
  await openCashier(page, { args: '&orderType=recharge', phone: { payment: 'refused' } })
  // The wallet is missing among the ways to pay, as a recharge would otherwise be paid from what
  // it fills.
  await expect(page.getByRole('radio')).toHaveCount(3)
  await pay(page).tap()
  await waitFor(page, '支付失败')
  await page.getByRole('button', { name: '取消' }).tap()
  await answersOf({ payment: 'paid' })(page)
  await page.getByRole('button', { name: '重新支付' }).tap()
  // Three again: the kind of the order has to travel from the cashier to the result and back into
  // the new cashier.
  await expect(page.getByRole('radio')).toHaveCount(3)
  await pay(page).tap()
  await waitFor(page, '支付成功')
  await page.getByRole('button', { name: '查看订单' }).tap()
  await expect(topPage(page)).toHaveAttribute('data-route', '/mallRechargeLogPage')
})

test('from the result the way home leads to the first tab, whichever was open', { tag: '@old' }, async ({
  page,
}) => {
  await openApp(page, { replies: { '/app/activity/list': [] } })
  const tab = (name: string) => page.getByRole('navigation').getByRole('button', { name, exact: true })
  // Another tab than the first is opened, or the test could not tell a change of tab from merely
  // closing the result.
  await tab('热榜').tap()
  await openAddress(page, '/mallPayResultPage?success=true&price=1999')
  await page.getByRole('button', { name: '返回首页' }).tap()
  await expect(tab('首页')).toHaveAttribute('aria-current', 'page')
  await expect(topPage(page)).toHaveAttribute('data-route', '/index')
})

for (const [name, reply, isClosed] of [
  ['the server has closed the order', { status: 30 }, true],
  ['the server still takes the money', { status: 0 }, false],
  ['the server does not reply', noAnswer, false],
] as const) {
  test(`the time to pay runs out, and ${name}`, async ({ page }) => {
    // 1 hour, 2 minutes and 5.5 seconds from now. The countdown starts near 01:02:05 and may
    // already be below 01:02:00 when the page is slow, so the pattern allows both minutes.
    const expireTime = Date.now() + 3_725_500
    const server = await openCashier(page, { replies: { [bill]: { price: 1999, appId: 1, expireTime } } })
    await expect(page.getByText(/^剩余支付时间 01:0[12]:\d\d$/)).toBeVisible()
    await answer(page, bill, reply)
    // Jumps to the last half second at most; the three seconds after it run past the end.
    await page.clock.fastForward(3_725_000)
    await page.clock.runFor(3000)
    // One request from the opening and one when the time is up, which lets the server decide
    // whether the order is really closed.
    await expect.poll(() => server.count(bill)).toBe(2)
    if (isClosed) {
      await expect(page.getByText('支付已过期')).toBeVisible()
      await expect(page.getByRole('button', { name: '已过期' })).toBeDisabled()
    } else {
      // If the server does not say that the order is closed, paying stays possible, and a further
      // minute brings no more requests.
      await page.clock.runFor(60_000)
      await expect(pay(page)).toBeEnabled()
      expect(server.count(bill)).toBe(2)
    }
  })
}

test('an order that turns out to be closed is no longer offered for payment on the list', async ({
  page,
}) => {
  await openApp(page, { preferences: ownUser(), address: '/mallOrderListPage?tabIndex=1' })
  const toPay = pageOf(page, '/mallOrderListPage').getByRole('button', { name: '去支付' })
  await expect(toPay).toHaveCount(1)
  // Both replies are exchanged while the old list is still shown, so the button to pay is there to
  // be tapped although the order is closed by now.
  await answer(page, bill, { status: 30, price: 1999 })
  await answer(page, '/trade/order/page', { list: [], total: 0 })
  await toPay.tap()
  await expect(toast(page)).toHaveText('支付单已关闭')
  await page.goBack()
  // The list must be loaded again on the way back; the one from before still had the order.
  await expect(pageOf(page, '/mallOrderListPage').getByText('暂无订单')).toBeVisible()
})

for (const [name, reply, message] of [
  ['there is none', null, '未查询到支付单信息'],
  ['it is closed', { status: 30, price: 1999 }, '支付单已关闭'],
] as const) {
  test(`nothing can be paid when ${name}`, async ({ page }) => {
    await openCashier(page, { replies: { [bill]: reply } })
    await expect(toast(page)).toHaveText(message)
    await expect(page.getByText('暂无可用支付方式')).toBeVisible()
    await expect(pay(page)).toBeDisabled()
  })
}

for (const [name, reply, title] of [
  ['closed', { status: 30 }, '该订单已关闭'],
  ['unknown', null, '支付失败'],
  ['paid after all, in a group', { status: 10, price: 1999, orderNo: 'o1', merchantOrderId: 8 }, '支付成功'],
] as const) {
  test(`the result of a payment that is ${name}: ${title}`, async ({ page }) => {
    // Installed before the app opens, unlike in `openCashier`, because here the page that waits
    // for the result is the first one.
    await page.clock.install()
    await openApp(page, {
      preferences: ownUser(),
      address: `/mallPayResultPage?success=false&payOrderId=${payOrderId}`,
      replies: { [bill]: reply, '/trade/order/get-detail': { id: 8, type: 3 } },
    })
    // The address says `success=false` in each case, so the title has to come from the bill.
    await waitFor(page, title)
    const isPaid = title === '支付成功'
    // The order is of type 3 in all three cases, yet the way to the group is offered only once it
    // is paid.
    await expect(page.getByRole('button', { name: '我的拼团' })).toHaveCount(isPaid ? 1 : 0)
    await expect(page.getByRole('button', { name: '重新支付' })).toHaveCount(isPaid ? 0 : 1)
  })
}
