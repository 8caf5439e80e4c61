/*
 * Drives the order centre in a browser against replies that the tests write themselves.
 * `openOrders` lays a test's list and its other replies over the shared defaults, where a reply is
 * either plain data or a handler for the route. Handlers read what was asked with `queryOf` and
 * answer through `send`. Where the server's side changes during a test, a local variable holds its
 * state and the handlers read it at the time of the request, so that the same address answers
 * differently later on.
 */
import { pageOf } from './locators.ts'
import { openApp, type Start } from './openApp.ts'
import { noAnswer, refuse } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'

/**
 * `details` is spread last, so a test can replace any default. With `bind` 0 and `remain` 'ok' as
 * they stand here, an order offers "领奖励"; tests pass other values to take that offer away.
 */
const order = (orderId: string, details: object = {}) => ({
  orderId,
  title: `订单${orderId}`,
  img: '',
  platform: 'tb',
  createTime: 1_772_935_200,
  payPrice: 59.9,
  fee: 1.5,
  remain: 'ok',
  bind: 0,
  ...details,
})

/**
 * The first level has no `level` of its own, yet its lists are expected to be asked for with level
 * 0.
 */
const levels = [{ title: '自购' }, { title: '粉丝', level: 1 }]
/**
 * The first platform is the one whose list is asked for when the address names none, and again
 * after a change of level.
 */
const platforms = ['tb', 'jd', 'pdd'].map((platform) => ({
  platform,
  title: `平台${platform}`,
  hasHb: false,
}))

const replies = {
  '/tk/user/get': { id: 7 },
  '/tk/order/tab/first': levels,
  '/tk/order/tab/second': platforms,
}

/** Opens the order centre; each list is asked for by its query. */
async function openOrders(page: Page, list: unknown, start: Start = {}) {
  // `start` may replace the address and the preferences as a whole, but `replies` has to follow it
  // and is merged key by key. With the spread of `start` alone, one reply of a test's own would
  // drop the defaults.
  await openApp(page, {
    preferences: { agree: 'true', accessToken: 'token' },
    address: '/orderList',
    ...start,
    replies: { ...replies, '/tk/order/list': list, ...start.replies },
  })
}

/**
 * The values are strings, which is why the handlers compare the level with '0' and not with 0.
 */
const queryOf = (route: Route) => Object.fromEntries(new URL(route.request().url()).searchParams)
const tab = (page: Page, name: string) => page.getByRole('tab', { name })
/**
 * Code 0 marks a success; a refusal comes with another code and a `msg`, as in the test of the
 * missing order.
 */
const send = (route: Route, data: unknown) => route.fulfill({ json: { code: 0, msg: '', data } })

/** One order, named after what was asked for. */
const namedAfterQuery = (route: Route) => {
  // The title tells on the page which request has been answered, such as "pdd 0". The number has
  // 13 digits, of which the orders of others show the first seven, followed by six stars.
  const { level, platform } = queryOf(route)
  return send(route, { list: [order('1234567890123', { title: `${platform} ${level}` })], total: 1 })
}

test('shows the orders of each platform and level; those of others keep their secrets', async ({ page }) => {
  // Keeps the queries in the order in which they come, so that a list asked for twice fails the
  // comparison at the end.
  const asked: object[] = []
  const list = (route: Route) => {
    asked.push(queryOf(route))
    return namedAfterQuery(route)
  }
  await openOrders(page, list, { address: '/orderList?platform=pdd' })
  await expect(page.getByText('pdd 0')).toBeVisible()
  await expect(page.getByText('订单号 1234567890123')).toBeVisible()
  // The change of level also goes back to the first platform: the expected query names 'tb'
  // although 'pdd' was open.
  await tab(page, '粉丝').tap()
  await expect(page.getByText('订单号 1234567******')).toBeVisible()
  // The title is hidden as well. The masked number has to be seen first, since a count of zero
  // would also hold while the list is still loading.
  await expect(page.getByText('tb 1')).toHaveCount(0)
  await tab(page, '平台jd').tap()
  await expect(tab(page, '平台jd')).toHaveAttribute('aria-selected', 'true')
  const query = { page: '0', size: '10', hbRecordId: '' }
  // Polled, because the tab can be marked as selected before its request has reached the handler.
  // Each platform is sorted by a field of its own.
  await expect
    .poll(() => asked)
    .toEqual([
      { ...query, platform: 'pdd', level: '0', sort: 'order_create_time,desc' },
      { ...query, platform: 'tb', level: '1', sort: 'tk_create_time,desc' },
      { ...query, platform: 'jd', level: '1', sort: 'order_time,desc' },
    ])
})

// The first list can be left for another platform or for another level. The second case has to be
// recognised by the masked number, as the title does not show there.
for (const [choice, shown] of [
  ['平台jd', 'jd 0'],
  ['粉丝', '订单号 1234567******'],
] as const) {
  test(`a reply from before the choice of "${choice}" changes nothing`, async ({ page }) => {
    const late = Promise.withResolvers<void>()
    const list = async (route: Route) => {
      const { platform, level } = queryOf(route)
      // Holds back the first list alone. The platform is not enough to tell it, because the choice
      // of "粉丝" asks for 'tb' too, with level 1.
      if (platform === 'tb' && level === '0') await late.promise
      return namedAfterQuery(route)
    }
    await openOrders(page, list)
    await tab(page, choice).tap()
    await expect(page.getByText(shown)).toBeVisible()
    // The wait has to start before the release, or the reply could pass unnoticed. `finished` then
    // waits for the whole body, so that the checks below come after the late reply and not before
    // it.
    const hasCome = page.waitForResponse(/platform=tb/)
    late.resolve()
    await (await hasCome).finished()
    await expect(page.getByText(shown)).toBeVisible()
    await expect(page.getByText('tb 0')).toHaveCount(0)
  })
}

test('the picture of an order is named after its goods and leads to them', async ({ page }) => {
  await openOrders(page, { list: [order('1', { goodsId: 'tb-100003' })], total: 1 })
  await page.getByRole('button', { name: '订单1' }).tap()
  await expect(pageOf(page, '/detail')).toBeVisible()
})

test('a failure of the platforms or levels is none of "暂无平台数据", and goes with a tap', async ({
  page,
}) => {
  let fails = true
  // `fails` is read at each request and not when the handler is made, so the same two handlers
  // abort at first and answer after the switch.
  const fail = (data: unknown) => (route: Route) => (fails ? route.abort() : send(route, data))
  await openOrders(page, namedAfterQuery, {
    replies: { '/tk/order/tab/first': fail(levels), '/tk/order/tab/second': fail([]) },
  })
  const retry = page.getByText('点击重试')
  await expect(retry).toBeVisible()
  fails = false
  // Now the platforms do arrive, as an empty list, and this is the case for which "暂无平台数据" is
  // meant.
  await retry.tap()
  await expect(page.getByText('暂无平台数据')).toBeVisible()
})

test('without a connection another level says so, and comes by itself with its own marks', async ({
  page,
}) => {
  // The mark depends on the level asked for: 'tb' has it at level 0 and lacks it at level 1. The
  // tab therefore shows whose platforms are on the page.
  const marked = (route: Route) =>
    send(route, [{ ...platforms[0], hasHb: queryOf(route).level === '0' }, platforms[1]])
  await openOrders(page, namedAfterQuery, { replies: { '/tk/order/tab/second': marked } })
  await expect(tab(page, '平台tb')).toContainText('红包')
  await expect(page.getByText('tb 0')).toBeVisible()
  const isCutOff = (url: URL) => url.pathname.startsWith('/app-api/tk/order')
  // A route added later is asked first, so this one covers the replies set up by `openOrders`
  // until it is removed. `unroute` needs the same two functions to find it.
  await page.route(isCutOff, noAnswer)
  await page.context().setOffline(true)
  await tab(page, '粉丝').tap()
  await expect(page.getByText('点击重试')).toBeVisible()
  // The replies have to be back before the connection is. Nobody taps afterwards, so the return of
  // the connection is the one cue on which the page can ask again.
  await page.unroute(isCutOff, noAnswer)
  await page.context().setOffline(false)
  await expect(page.getByText('订单号 1234567******')).toBeVisible()
  await expect(tab(page, '平台tb')).not.toContainText('红包')
})

const take = (page: Page) => page.getByRole('button', { name: '领奖励' })

async function openPacket(page: Page) {
  // After "领奖励" it takes two taps on a button named "拆红包". It is looked up afresh for each of
  // them, so the page may replace it in between.
  await take(page).tap()
  await page.getByRole('button', { name: '拆红包' }).tap()
  await page.getByRole('button', { name: '拆红包' }).tap()
}

test('an opened red packet counts as taken, however its dialog is left, also on "我的"', async ({ page }) => {
  // Set by the opening and read by the replies behind both marks, the one on the menu entry and
  // the one on the platform's tab. They vanish only if the pages ask again.
  let isOpened = false
  const tabBar = { style: { tabStyle: '7' }, items: [{ text: '我的', url: '/mePage' }] }
  const menu = { id: 'AppMenuSwiper', property: { list: [{ title: '订单中心', url: '/orderList' }] } }
  // Two goods share the order number 8. Opening the packet must leave the second in the list with
  // its own title.
  const list = [order('8', { taskPrice: 0.5 }), order('8', { title: '同一订单的另一件', remain: 'err' })]
  await openOrders(
    page,
    { list, total: 2 },
    {
      address: '',
      replies: {
        '/promotion/diy-template/used': { property: { tabBar }, user: { components: [menu] } },
        '/tk/user/hasUnlockOrder': (route: Route) => send(route, !isOpened),
        '/tk/order/tab/second': (route: Route) => send(route, [{ ...platforms[0], hasHb: !isOpened }]),
        '/tk/order/open/hb': (route: Route) => {
          isOpened = true
          expect(queryOf(route)).toEqual({ orderId: '8', type: 'tb' })
          return send(route, { hb: 1.2, taskHb: 0.5 })
        },
      },
    },
  )
  const menuEntry = page.getByRole('button', { name: /订单中心/ })
  await expect(menuEntry).toContainText('红包')
  await menuEntry.tap()
  await expect(tab(page, '平台tb')).toContainText('红包')
  // The fee of 1.5 and the `taskPrice` of 0.5 make 2.00 in the list; the explanation names them
  // apart, as 1.50 and 0.5.
  await expect(page.getByText('约返￥2.00')).toBeVisible()
  await page.getByRole('button', { name: '红包说明' }).tap()
  await expect(page.getByRole('dialog', { name: '约返￥1.50' })).toContainText('红包￥0.5')
  // Going back closes the dialog and not the page, for the list is used again right after it.
  await page.goBack()
  await openPacket(page)
  await expect(page.getByRole('dialog', { name: '恭喜您获得' })).toContainText('￥1.2 + ￥0.5')
  await page.goBack()
  // The sum of the reply to the opening: `hb` 1.2 and `taskHb` 0.5 give 1.70. The dialog was left
  // by going back, without any button of its own.
  await expect(page.getByText('奖励 ￥1.70 · 等待解冻')).toBeVisible()
  await expect(page.getByText('同一订单的另一件')).toBeVisible()
  await expect(take(page)).toHaveCount(0)
  await expect(tab(page, '平台tb')).not.toContainText('红包')
  await page.goBack()
  await expect(menuEntry).not.toContainText('红包')
})

test('a red packet whose opening got no reply is looked up where it stands; a refused one stays', async ({
  page,
}) => {
  let bind = 0
  // The route calls `opens` through a small function of its own. Handing over the variable itself
  // would fix the refusal for good, and the later assignment would have no effect.
  let opens: (route: Route) => Promise<void> = refuse('奖励尚未解锁')
  const list = (route: Route) => {
    // Pages 0 to 2 carry ten lapsed orders each and page 3 the one with a packet, 31 in all. Page
    // and index form the number, so order 8 of page 0 is '08' and does not clash with '8'.
    const number = Number(queryOf(route).page)
    const lapsed = Array.from({ length: 10 }, (_, index) => order(`${number}${index}`, { bind: 3 }))
    return send(route, { list: number === 3 ? [order('8', { bind, hb: 1.5 })] : lapsed, total: 31 })
  }
  await openOrders(page, list, {
    replies: {
      '/taokemember/user-task-hb-record/hasRecord': noAnswer,
      '/tk/order/open/hb': (route: Route) => opens(route),
    },
  })
  // Scrolling to the last order makes the list load its next page. This is repeated until page 3
  // has come, which holds the one button to be found.
  await expect(async () => {
    await page.getByRole('article').last().scrollIntoViewIfNeeded()
    expect(await take(page).count()).toBe(1)
  }).toPass({ intervals: [100] })
  await openPacket(page)
  await expect(page.getByText('奖励尚未解锁')).toBeVisible()
  // The server has opened the packet, but its answer is lost. The page can learn of this only by
  // asking for the list again.
  opens = async (route) => {
    bind = 1
    await route.abort()
  }
  await openPacket(page)
  // Being in the viewport matters here: after the look-up the order must still stand where the
  // user had scrolled to, three pages down.
  await expect(page.getByText('奖励 ￥1.50')).toBeInViewport()
})

test('a reward that was taken on another phone shows as taken once the server refuses it', async ({
  page,
}) => {
  let bind = 0
  await openOrders(page, (route: Route) => send(route, { list: [order('8', { bind, hb: 1.5 })], total: 1 }), {
    replies: { '/tk/order/open/hb': refuse('奖励已领取') },
  })
  await expect(take(page)).toBeVisible()
  // The list on the page still holds 0. The new value comes to light only when the refusal makes
  // the page ask again.
  bind = 1
  await openPacket(page)
  await expect(page.getByText('奖励 ￥1.50')).toBeVisible()
})

test('a red packet from tasks is offered first; orders of others have none to open', async ({ page }) => {
  await openOrders(
    page,
    { list: [order('8')], total: 1 },
    {
      replies: { '/taokemember/user-task-hb-record/hasRecord': true },
    },
  )
  await take(page).tap()
  await expect(page.getByRole('button', { name: '去绑定' })).toBeVisible()
  // Leaving the offer does not use it up; the next tap on "领奖励" brings it back.
  await page.goBack()
  await take(page).tap()
  await page.getByRole('button', { name: '去绑定' }).tap()
  await expect(pageOf(page, '/userHbListPage')).toBeVisible()
  await page.goBack()
  await tab(page, '粉丝').tap()
  await take(page).tap()
  // Searched within the dialog, because the list beneath has a button with the same words.
  await page.getByRole('dialog').getByText('领奖励').tap()
  await expect(page.getByText('这不是您的订单哦')).toBeVisible()
})

test('a red packet is used on an order that can still carry one, on whichever page that stands', async ({
  page,
}) => {
  const asked: unknown[] = []
  // Three reasons why an order can not carry a packet. The index modulo 3 spreads them over the
  // first page, so that all ten of its orders are unfit and the page has to ask for the next one
  // by itself.
  const lapsed = [{ bind: 1 }, { bind: 3 }, { remain: 'err' }]
  const list = (route: Route) => {
    const { page: number, hbRecordId } = queryOf(route)
    asked.push([number, hbRecordId])
    const first = Array.from({ length: 10 }, (_, index) => order(`${index}`, lapsed[index % 3]))
    return send(route, { list: number === '0' ? first : [order('88')], total: 11 })
  }
  // With `onlyShowSelfBuy` the levels must not be asked for; their reply is an expectation that
  // can not hold.
  await openOrders(page, list, {
    address: '/orderList?onlyShowSelfBuy=true&hbRecordId=5',
    replies: {
      '/tk/order/tab/first': () => expect('the levels').toBe('left alone'),
      '/taokemember/user-task-hb-record/update': (route: Route) => {
        asked.push(route.request().postDataJSON())
        return send(route, true)
      },
    },
  })
  await expect(page.getByText('订单88')).toBeVisible()
  await expect(page.getByRole('article')).toHaveCount(1)
  await page.getByRole('button', { name: '兑现红包' }).tap()
  await page.getByRole('button', { name: '确定' }).tap()
  await expect(page.getByText('兑现成功')).toBeVisible()
  await expect(pageOf(page, '/orderList')).toHaveCount(0)
  // Requests after the redemption are left out of the comparison. The record is the text '5' in
  // the queries but the number 5 in the body sent.
  expect(asked.slice(0, 3)).toEqual([['0', '5'], ['1', '5'], { id: 5, orderId: '88', orderPlatform: 'tb' }])
})

test('a missing order is claimed by its number without the blanks, and then in the list', async ({
  page,
}) => {
  const sent: unknown[] = []
  // Governs the claim and the list together: once the claim is accepted, the list holds the order
  // too.
  let refuses = true
  const list = (route: Route) => send(route, { list: refuses ? [] : [order('2600023758')], total: 1 })
  await openOrders(page, list, {
    replies: {
      '/tk/order/submit': (route: Route) => {
        sent.push(route.request().postDataJSON())
        return refuses ? route.fulfill({ json: { code: 1, msg: '该订单已归属' } }) : send(route, true)
      },
    },
  })
  await page.getByText('订单找回').tap()
  const field = page.getByPlaceholder('请输入或粘贴订单号')
  const submit = page.getByRole('button', { name: '提交订单' })
  await field.fill('  ')
  await expect(submit).toBeDisabled()
  // Blanks in front and within and a tab at the end, as pasting may bring them; 2600023758 has to
  // be sent.
  await field.fill(' 2600 0237 58\t')
  await submit.tap()
  await expect(page.getByText('该订单已归属')).toBeVisible()
  // A refusal keeps what was typed, so the second tap can send the same number again. A success
  // empties the field.
  await expect(field).not.toHaveValue('')
  refuses = false
  await submit.tap()
  await expect(page.getByText('提交成功')).toBeVisible()
  await expect(field).toHaveValue('')
  await expect(submit).toBeDisabled()
  expect(sent).toEqual(Array(2).fill({ orderId: '2600023758' }))
  await page.goBack()
  await expect(page.getByText('订单2600023758')).toBeVisible()
})
