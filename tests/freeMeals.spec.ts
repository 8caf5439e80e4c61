/*
 * These tests follow a free meal from the list through sign-up and order to the user's own
 * sign-ups. `takeMeal` opens the first meal and leaves the form to `signUp`; a test then replaces
 * single replies below `/baodan/`. Replies to a sign-up or a cancellation may be refused, lost or
 * odd, so the tests check that the pages go by what `record/check` and `record/list` say
 * afterwards. In the mocked records, status 0 is a sign-up that can still be ordered, 1 an ordered
 * and 2 a cancelled one.
 */
import { noteLaunches } from './launches.ts'
import { pageOf, tapBack } from './locators.ts'
import { answer, openAddress, openApp, ownUser, reconnect } from './openApp.ts'
import { noAnswer, refuse } from './replies.ts'
import { setTime } from './setTime.ts'
import { expect, type Page, type Route, test } from './test.ts'

const signup = {
  userEventId: '900719925474099312',
  status: 0,
  mobile: '13800138000',
  poiName: '川渝小馆',
  planActivityType: '2',
  userMaxCommission: 1250,
  userRatio: 550,
}

/**
 * With nothing installed, shops open in a page of the application; the test that lists
 * `com.tencent.mm` expects a launch instead.
 */
const open = (page: Page, address: string, replies = {}, installed: string[] = []) =>
  openApp(page, {
    preferences: ownUser(),
    address,
    replies,
    phone: { installed },
  })

async function takeMeal(page: Page) {
  // Exact, since 立即抢单 on the next page contains the same word.
  await page.getByRole('button', { name: '抢单', exact: true }).first().tap()
  await signUp(page, '13800138000')
}

async function signUp(page: Page, mobile: string) {
  await page.getByRole('button', { name: '立即抢单' }).tap()
  await page.getByRole('textbox', { name: '请填写手机号' }).fill(mobile)
  await page.getByRole('button', { name: '确认报名' }).tap()
}

test('a free meal is found, taken and ordered', async ({ page }) => {
  await open(page, '/baodanListPage')
  await takeMeal(page)
  await expect(page.getByText('抢单成功').last()).toBeVisible()
  // Half an hour is left. Up to ten seconds may have passed before the check, hence 29:50 to
  // 29:59.
  await expect(page.getByRole('timer')).toHaveText(/00:(30:00|29:5\d)/)
  await page.getByRole('button', { name: '第二步：快捷进店下单' }).tap()
  const shop = page.frameLocator('iframe')
  await shop.getByText('提交订单').tap()
  await expect(shop.getByText('已下单')).toBeVisible()
  // How far the sign-up is by now does not arrive at first.
  await page.route('**/baodan/record/list*', noAnswer, { times: 1 })
  // Listens before the steps back, which cause the request that gets lost.
  const lost = page.waitForEvent('requestfailed', (request) => request.url().includes('/baodan/record/list'))
  // Two web pages lie on top of the page of success, and each takes one step back.
  for (const route of ['/webview', '/webview']) {
    await expect(pageOf(page, route)).toBeVisible()
    await tapBack(page)
  }
  // The lost request must be over first, so that `reconnect` brings a second one, which is
  // answered.
  await lost
  await reconnect(page)
  const success = pageOf(page, '/baodanSuccessPage')
  await expect(success.getByRole('button', { name: '已下单' })).toBeDisabled()
  await expect(success.getByRole('button', { name: '取消报名' })).toHaveCount(0)
  await tapBack(page)
  // The page of the meal, which was open underneath all the while, has to know of the order, too.
  await expect(page.getByRole('button', { name: '已下单' })).toBeDisabled()
  await tapBack(page)
  await page.getByRole('button', { name: '我的任务' }).tap()
  await expect(page.getByRole('article').first()).toContainText('已下单')
})

test('on the web a shop is called by its name for the order, and has the yellow of Meituan before', async ({
  page,
}) => {
  const shop = { lpUrl: 'https://i.meituan.com/shop' }
  await page.route(shop.lpUrl, (route) => route.fulfill({ body: 'a shop' }))
  await open(page, '/baodanTaskPage', {
    '/baodan/record/list': [signup],
    '/baodan/record/action-url': shop,
  })
  const web = pageOf(page, '/webview')
  await page.getByRole('button', { name: '前往下单' }).tap()
  await page.getByRole('button', { name: '第二步：快捷进店下单' }).tap()
  // On the way to an order the page bears the name of the shop from the sign-up.
  await expect(web).toContainText(signup.poiName)
  await openAddress(page, '/baodanListPage')
  await page.getByRole('button', { name: '抢单', exact: true }).first().tap()
  await page.getByRole('button', { name: '进店查看' }).tap()
  // The web page of the order is still open below, so `last` takes the new one. The colour belongs
  // to the parent of the header.
  const bar = web.last().locator('header').locator('..')
  await expect(bar).toHaveText('美团')
  await expect(bar).toHaveCSS('background-color', 'rgb(255, 214, 0)')
})

test('a sign-up is cancelled only when the server agrees, and can be taken again', async ({ page }) => {
  await open(page, '/baodanListPage')
  await takeMeal(page)
  const cancel = async () => {
    await page.getByRole('button', { name: '取消报名' }).last().tap()
    await page.getByRole('button', { name: '确定取消' }).tap()
  }
  // Three ways of not agreeing: a refusal with a message of its own, no reply at all, and a reply
  // that succeeds but says `false`.
  for (const [reply, message] of [
    [refuse('您已下单'), '您已下单'],
    [noAnswer, '取消失败，请重试'],
    [(route: Route) => route.fulfill({ json: { code: 0, data: false } }), '取消失败，请重试'],
  ] as const) {
    await page.route(/\/baodan\/cancel/, reply)
    await cancel()
    await expect(page.getByText(message)).toBeVisible()
    // Removed after each round, so that the cancellation after the loop reaches the usual reply.
    await page.unroute(/\/baodan\/cancel/)
    // The last two rounds expect the same message, and the one of the round before could pass for
    // it.
    await expect(page.getByText(message)).toBeHidden()
  }
  await tapBack(page)
  await page.getByRole('button', { name: '已报名，前往下单' }).tap()
  await cancel()
  await expect(page.getByText('已取消报名')).toBeVisible()
  // The form can be used at once, as the meal is free again after the cancellation.
  await signUp(page, '13800138000')
  await expect(page.getByRole('button', { name: '取消报名' })).toBeVisible()
})

test('after a sign-up without a reply, the server is asked whether it stands', async ({ page }) => {
  // Neither the sign-up nor the question about it gets a reply, so the page can only report a
  // failure.
  await open(page, '/baodanListPage', { '/baodan/apply': noAnswer, '/baodan/record/check': noAnswer })
  await takeMeal(page)
  await expect(page.getByText('抢单失败，请重试')).toBeVisible()
  // From now on the question goes through to the server.
  await answer(page, '/baodan/record/check', (route: Route) => route.continue())
  let sent = 0
  await answer(page, '/baodan/apply', async (route: Route) => {
    sent++
    // The server receives the sign-up, then its reply is thrown away: it stands, though the
    // application sees a failure.
    await route.fetch()
    await route.abort()
  })
  await signUp(page, '13800138000')
  await expect(page.getByText('请确保美团下单的手机号必须为13800138000')).toBeVisible()
  await expect(page.getByRole('timer')).toHaveText(/^00:/)
  // The application has to ask about the sign-up, not send it a second time.
  expect(sent).toBe(1)
})

test('who has signed up before gets there; who has cancelled without a reply is out', async ({ page }) => {
  // What the server knows of the user's sign-up; `null` means none.
  let known: object | null = null
  await open(page, '/baodanListPage', {
    '/baodan/record/check': (route: Route) => route.fulfill({ json: { code: 0, data: known } }),
    '/baodan/record/list': (route: Route) => route.fulfill({ json: { code: 0, data: [known] } }),
    '/baodan/apply': (route: Route) => {
      // Becomes known only with the refusal. Had it been known before, the page would not offer
      // the sign-up at all.
      known = signup
      return refuse('您已报名')(route)
    },
    '/baodan/cancel': (route: Route) => {
      // The cancellation counts although its reply is lost, as the next look at the record shows.
      known = { ...signup, status: 2 }
      return route.abort()
    },
  })
  await takeMeal(page)
  const cancel = pageOf(page, '/baodanSuccessPage').getByRole('button', { name: '取消报名' })
  await cancel.tap()
  await page.getByRole('button', { name: '确定取消' }).tap()
  await expect(page.getByText('取消失败，请重试')).toBeVisible()
  // The message speaks of a failure, but the record says cancelled, so there is nothing left to
  // cancel.
  await expect(cancel).toHaveCount(0)
})

test('who has ordered the meal on another phone is not sent to order it again', async ({ page }) => {
  let known: object | null = null
  await open(page, '/baodanListPage', {
    '/baodan/record/check': (route: Route) => route.fulfill({ json: { code: 0, data: known } }),
    '/baodan/apply': (route: Route) => {
      // Status 1 makes the difference from the test above: the meal is already ordered, so the
      // page must not lead on to the shop.
      known = { ...signup, status: 1 }
      return refuse('您已下单')(route)
    },
  })
  await takeMeal(page)
  await expect(page.getByText('您已下单')).toBeVisible()
  await expect(page.getByRole('button', { name: '已下单' })).toBeDisabled()
})

/** Signs up, but says something else than the id of the sign-up. */
const agreeWith = (data: unknown) => async (route: Route) => {
  // The server does take the sign-up; only what it answers is replaced.
  await route.fetch()
  await route.fulfill({ json: { code: 0, data } })
}

// None of the answers holds an id. Beside each stands an odd or negative reply about barred
// numbers, none of which may stop the sign-up.
for (const [answered, isBarred] of [
  [{}, noAnswer],
  [true, {}],
  [[], false],
] as const) {
  test(`a sign-up that the server answers with ${JSON.stringify(answered)} is looked up`, async ({
    page,
  }) => {
    await open(page, '/baodanListPage', {
      '/baodan/blacklist': isBarred,
      '/baodan/apply': agreeWith(answered),
    })
    // The digit matters: an id read from such an answer would be sent as `undefined` or the like,
    // so a number can only come from the record.
    const order = page.waitForRequest(/action-url\?userEventId=\d/)
    await takeMeal(page)
    await order
  })
}

test('a sign-up that the server does not know afterwards has failed, whatever it answered', async ({
  page,
}) => {
  // The sign-up gets this answer without reaching the server, so the look-up finds nothing,
  // although the reply itself reports success.
  await open(page, '/baodanListPage', { '/baodan/apply': '名额已满' })
  await takeMeal(page)
  await expect(page.getByText('抢单失败，请重试')).toBeVisible()
})

test('only a whole phone number that is not barred can sign up', async ({ page }) => {
  const asked: string[] = []
  await open(page, '/baodanDetailPage', {
    '/baodan/apply': (route: Route) => {
      // Filled only by requests that are really sent, so that numbers stopped by the page do not
      // appear.
      asked.push(route.request().postDataJSON().mobile)
      return refuse('名额已抢光')(route)
    },
  })
  // Ten digits, twelve digits, a wrong first digit and a barred number are stopped on the way. The
  // last one is whole once its spaces are gone.
  for (const [mobile, message] of [
    ['1380013800', '请输入正确的11位手机号'],
    ['138001380001', '请输入正确的11位手机号'],
    ['23800138000', '请输入正确的11位手机号'],
    ['13800130044', '该手机号已被限制，无法抢单'],
    [' 138 0013 8000 ', '名额已抢光'],
  ] as const) {
    await signUp(page, mobile)
    await expect(page.getByText(message)).toBeVisible()
    const decline = page.getByRole('button', { name: '暂不报名' })
    // The form may still be open after a message; it has to be closed before the next round can
    // begin with 立即抢单.
    if (await decline.isVisible()) await decline.tap()
    await expect(decline).toBeHidden()
  }
  expect(asked).toEqual(['13800138000'])
})

test('the way to an order is asked for again with a tap; nothing is over before the server says so', async ({
  page,
}) => {
  const launches = noteLaunches(page)
  // Each request takes the next prepared reply; while there is none, it gets no answer.
  const replies: ((route: Route) => unknown)[] = []
  const waiting = Promise.withResolvers<void>()
  await open(
    page,
    '/baodanTaskPage',
    {
      '/baodan/record/list': [{ ...signup, expireTime: Date.now() + 60_000 }],
      '/baodan/record/action-url': async (route: Route) => {
        // Keeps the first request open until the test has seen that a tap meanwhile only asks for
        // patience.
        await waiting.promise
        await (replies.shift() ?? noAnswer)(route)
      },
    },
    ['com.tencent.mm'],
  )
  await page.getByRole('button', { name: '前往下单' }).tap()
  const order = page.getByRole('button', { name: '第二步：快捷进店下单' })
  await order.tap()
  await expect(page.getByText('链接加载中，请稍候')).toBeVisible()
  const timer = page.getByRole('timer').last()
  // Catches the first text that the timer changes to. The whole object is returned instead of its
  // promise, because `evaluateHandle` would wait for a promise, and that one could settle before
  // `waiting` is resolved or not at all.
  const change = await timer.evaluateHandle((view) => {
    const firstText = Promise.withResolvers<string | null>()
    new MutationObserver(() => firstText.resolve(view.textContent)).observe(view, { childList: true })
    return firstText
  })
  waiting.resolve()
  // After the lost reply the timer must go on within the minute that the list gave, for example at
  // 00:00:58.
  expect(await change.evaluate(({ promise }) => promise)).toMatch(/^00:00:/)
  await order.tap()
  await expect(page.getByText('网络异常')).toBeVisible()
  // This reply brings a time of its own, three seconds ahead, which replaces the minute from the
  // list and lets the test wait for the end.
  const data = { wxAppOrgid: 'gh_1', wxPath: '/shop', expireTime: Date.now() + 3_000 }
  replies.push((route) => route.fulfill({ json: { code: 0, data } }))
  await order.tap()
  await expect.poll(() => launches).toMatchObject([{ userName: 'gh_1', path: '/shop' }])
  // Only now, when the time given by the server has passed, is the order over.
  await expect(page.getByRole('button', { name: '下单倒计时已结束' })).toBeDisabled()
})

test('a meal that was not ordered in time can not be ordered any longer', async ({ page }) => {
  const now = Date.now()
  // The clock and `expireTime` start from the same `now`, so that ten minutes later, 600,000
  // milliseconds, the time is exactly up.
  await setTime(page, now)
  await open(page, '/baodanTaskPage', {
    '/baodan/record/list': [{ ...signup, expireTime: now + 600_000 }],
  })
  await expect(page.getByRole('button', { name: '前往下单' })).toBeEnabled()
  await page.clock.fastForward('10:00')
  await expect(page.getByRole('button', { name: '已过期' })).toBeDisabled()
})

test('each kind of sign-ups has a list of its own, which can be loaded again', async ({ page }) => {
  let isLost = true
  const late = Promise.withResolvers<void>()
  await open(page, '/baodanTaskPage', {
    '/baodan/record/list': async (route: Route) => {
      const status = new URL(route.request().url()).searchParams.get('status')
      // Holds back the ordered ones, so that their list arrives when another is already open.
      if (status === '1') await late.promise
      // Read after the wait, so the late request goes by the value of that moment and succeeds.
      if (isLost) return route.abort()
      await route.fulfill({ json: { code: 0, data: [{ ...signup, status: 2, poiName: `店铺${status}` }] } })
    },
  })
  await expect(page.getByRole('button', { name: '网络异常 点击重试' })).toBeVisible()
  isLost = false
  await page.getByRole('button', { name: '网络异常 点击重试' }).tap()
  // The first list asks without a status, hence `null` in the name.
  await expect(page.getByText('店铺null')).toBeVisible()
  await page.getByRole('tab', { name: '已下单' }).tap()
  await page.getByRole('tab', { name: '已取消' }).tap()
  await expect(page.getByText('店铺2')).toBeInViewport()
  const hasArrived = page.waitForEvent('requestfinished')
  late.resolve()
  await hasArrived
  // The late reply belongs to the list of 已下单 and must not replace the one in view.
  await expect(page.getByText('店铺2')).toBeInViewport()
  await expect(page.getByText('店铺1')).not.toBeInViewport()
})

test('whoever comes back to their sign-ups sees what has become of them', async ({ page }) => {
  // What the server knows of the two sign-ups; the test changes it while the list is covered or a
  // reply is lost.
  const statuses = [0, 0]
  await open(page, '/baodanTaskPage', {
    '/baodan/record/list': (route: Route) =>
      route.fulfill({ json: { code: 0, data: statuses.map((status) => ({ ...signup, status })) } }),
    // The server has cancelled it, but its reply is lost.
    '/baodan/cancel': (route: Route) => {
      statuses[1] = 2
      return route.abort()
    },
  })
  const meals = page.getByRole('article')
  await meals.first().getByRole('button', { name: '前往下单' }).tap()
  await expect(page.getByRole('button', { name: '第二步：快捷进店下单' })).toBeVisible()
  // Changes while another page lies on top, so the list can only learn of it by asking again on
  // the way back.
  statuses[0] = 1
  await tapBack(page)
  await expect(meals.first()).toContainText('已下单')
  await meals.last().getByRole('button', { name: '取消报名' }).tap()
  await page.getByRole('button', { name: '确定取消' }).tap()
  await expect(page.getByText('取消失败，请重试')).toBeVisible()
  // The lost reply leaves the outcome open, and the list shows what the server has made of it.
  await expect(meals.last()).toContainText('已取消')
})
