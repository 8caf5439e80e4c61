/*
 * Sends taps at chosen times and checks which of them count when pages, dialogs, rows or buttons
 * change under the finger. startTapping measures a target once and returns tapAt, which keeps
 * hitting that point with timestamps of its own, so a slow test run does not stretch the pauses.
 * Between taps many tests wait until the screen is at rest, so that the next one meets what the
 * last has led to. noteSpending collects the requests that matter and has to be called before the
 * taps it should observe. Tests that drag or tap through Playwright itself use hurry to set the
 * times instead.
 */
import { openPages, pageOf } from './locators.ts'
import { answer, openAddress, openApp, ownUser, reconnect, type Start } from './openApp.ts'
import { loseReply, noAnswer } from './replies.ts'
import { comeToRest, drag, putFinger } from './swipe.ts'
import { expect, type Locator, type Page, type Route, test } from './test.ts'

/**
 * Replies given by a test are spread last and so replace the default for the same path.
 */
const open = (page: Page, address: string | undefined, replies: Start['replies'] = {}) =>
  openApp(page, {
    address,
    tabs: 'real',
    taps: 'quick',
    preferences: ownUser(),
    replies: { '/app/activity/list': [], ...replies },
  })

type Place = readonly [right: number, down: number]

/**
 * Taps slowly where something is, each time at the given second by the clock of the phone, however long the test takes.
 * The taps take turns at these places, counted from its middle.
 */
async function startTapping(page: Page, target: Locator, places: readonly Place[] = [[0, 0]]) {
  await comeToRest(page, target)
  // The point stays fixed from here on. When the target moves or goes away, later taps hit
  // whatever has taken its place.
  const [x, y] = await middleOf(target)
  let taps = 0
  const phone = await page.context().newCDPSession(page)
  // The protocol wants seconds since 1970, while Date.now() gives milliseconds.
  const start = Date.now() / 1000
  const tapAt = async (second: number) => {
    // With two places the taps go to the first, the second, the first again and so on, across all
    // calls of the same tapAt.
    const [right, down] = places[taps++ % places.length] ?? [0, 0]
    const touchPoints = [{ x: x + right, y: y + down }]
    const touch = { touchPoints, timestamp: start + second }
    await phone.send('Input.dispatchTouchEvent', { type: 'touchStart', ...touch })
    // Each tap lasts 0.1 s by its timestamps. A touchEnd has to carry an empty list of points.
    const lifted = { touchPoints: [], timestamp: touch.timestamp + 0.1 }
    await phone.send('Input.dispatchTouchEvent', { type: 'touchEnd', ...lifted })
  }
  return { phone, tapAt }
}

async function middleOf(target: Locator): Promise<Place> {
  // An element that is not visible has no box, which gives the corner [0, 0].
  const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {}
  return [x + width / 2, y + height / 2]
}

/** What the application asks the server for that spends, orders or takes goods out of the cart. */
function noteSpending(page: Page) {
  // The array is returned while it is still empty and grows with each matching request, so tests
  // have to read it after their taps.
  const sent: string[] = []
  page.on('request', (request) => {
    const { pathname } = new URL(request.url())
    // "/trade/cart/delete" counts, "/trade/cart/update-count" does not. The first eight characters
    // are cut off, so that the entries compare with the paths used in the tests.
    if (/(order|withdraw|hb-record)\/(create|submit|receive)|(cart|conversation)\/delete/.test(pathname))
      sent.push(pathname.slice(8))
  })
  return sent
}

/**
 * A double tap. Its second half comes when what the first has set going can be seen, and still moves where anything
 * moves.
 */
async function tapTwice(page: Page, target: Locator, canBeSeen: () => Promise<void>) {
  const { phone, tapAt } = await startTapping(page, target)
  await phone.send('Animation.enable')
  // At a twentieth of the speed, a transition is still under way when the second tap comes; at
  // full speed it might have ended while the test was waiting.
  await phone.send('Animation.setPlaybackRate', { playbackRate: 0.05 })
  await tapAt(0)
  await canBeSeen()
  // The first tap is lifted at 0.1 s, so only 0.05 s lie between the two for the application,
  // however long canBeSeen took.
  await tapAt(0.15)
  await phone.send('Animation.setPlaybackRate', { playbackRate: 1 })
}

for (const reducedMotion of ['no-preference', 'reduce'] as const) {
  test.describe(`with animations: ${reducedMotion}`, () => {
    test.use({ contextOptions: { reducedMotion } })

    test('the second of two quick taps does nothing on the page that the first has opened', async ({
      page,
    }) => {
      await open(page, '/settings')
      const opened = pageOf(page, '/personalPage')
      // Nine tenths of the button have to be in view, so the new page has almost arrived when the
      // second tap lands on it.
      await tapTwice(page, page.getByRole('button', { name: '完善个人信息' }), () =>
        expect(opened.getByRole('button', { name: '头像' })).toBeInViewport({ ratio: 0.9 }),
      )
      await opened.getByRole('button', { name: '返回' }).tap()
      await expect(opened).toHaveCount(0)
    })

    test('nor does it close the dialog that the first has opened', async ({ page }) => {
      await open(page, '/listMini')
      const dialog = page.getByRole('dialog')
      await tapTwice(page, page.getByText('立即抢').first(), () => expect(dialog).toBeVisible())
      await dialog.getByRole('button', { name: '取消' }).tap()
      await expect(dialog).toHaveCount(0)
    })

    test('nor does it open anything on the page to which the first has led back', async ({ page }) => {
      await open(page, '/cityList')
      const list = pageOf(page, '/cityList')
      await tapTwice(page, list.getByRole('button', { name: '安阳' }), () =>
        expect(page.getByText(/^实时/).first()).toBeVisible(),
      )
      await expect(list).toHaveCount(0)
      await page.getByRole('navigation').getByRole('button', { name: '我的' }).tap()
    })
  })
}

test('on a page that has been there, each of two quick taps counts', async ({ page }) => {
  await open(page, '/mallGoodsDetailPage?id=100001')
  await page.getByRole('button', { name: '立即购买' }).tap()
  const more = page.getByRole('button', { name: '增加' })
  // The dialog with the amount was opened by an earlier tap and is at rest, so both taps count: 1
  // becomes 2, then 3.
  await tapTwice(page, more, () => expect(page.getByRole('status').filter({ hasText: /^2$/ })).toBeVisible())
  await expect(page.getByRole('status').filter({ hasText: /^3$/ })).toBeVisible()
})

test('of five taps on the arrow back, a quarter of a second apart, every other one counts', async ({
  page,
}) => {
  await open(page, '/settings')
  const pages = openPages(page)
  await expect(pages).toHaveCount(2)
  // Two pages are there at the start and four are added, one at a time, which makes six.
  for (const [index, address] of ['/aboutUs', '/feedback', '/helpPage', '/personalPage'].entries()) {
    await openAddress(page, address)
    await expect(pages).toHaveCount(3 + index)
  }
  const { tapAt } = await startTapping(page, pages.last().getByRole('button', { name: '返回' }))
  // Taps 1, 3 and 5 each close a page and leave 5, 4 and 3. Taps 2 and 4 come 0.25 s after a page
  // was uncovered and do nothing; after 0.5 s a tap counts again.
  for (const [tap, left] of [5, 5, 4, 4, 3].entries()) {
    await tapAt(tap / 4)
    await expect(pages).toHaveCount(left)
  }
})

/** As hasty thumbs hit: 30 pixels beside the first tap at most. */
const scattered: Place[] = [
  [0, 0],
  [-30, -27],
  [20, 10],
  [30, 30],
  [-10, -5],
]

// Each case has an address, the buttons in the order in which they are tapped, and the requests
// that have to be sent. Only the last button gets the twelve taps. With an empty list nothing may
// be ordered; otherwise one order has to go out, and no second.
for (const [address, way, ordered] of [
  ['/pointsMallDetail?id=100005', ['立即兑换'], []],
  // The server refuses this order.
  ['/createOrder?id=100003&price=1000&storeName=好物', ['提交订单'], ['/order/create']],
  ['/mallGoodsDetailPage?id=100001', ['立即购买'], []],
  ['/mallCartPage', ['全选', '去结算(3)', '提交订单'], ['/trade/order/create']],
] as const) {
  for (const pause of [200, 300, 400]) {
    test(`12 taps on "${way.at(-1)}" of ${address}, ${pause} ms apart, buy nothing unseen`, async ({
      page,
    }) => {
      const sent = noteSpending(page)
      await open(page, address)
      const buttons = way.map((name) => page.getByRole('button', { name }).last())
      for (const button of buttons.slice(0, -1)) await button.tap()
      const { tapAt } = await startTapping(page, buttons.at(-1) as Locator, scattered)
      for (let tap = 0; tap < 12; tap++) {
        // With a pause of 300 ms, the taps come at 1 s, 1.3 s and so on up to 1 + 11 * 0.3 = 4.3
        // s.
        await tapAt(1 + (tap * pause) / 1000)
        // Each tap has to meet the page or dialog that the last one opened. The wait does not
        // lengthen the pause, as the timestamps are computed.
        await comeToRest(page, page.locator('.navigator-layer').last())
      }
      expect(sent).toEqual(ordered)
    })
  }
}

// Each case names the address, the button that asks, the answers no and yes, the request that yes
// sends, and the message that follows.
for (const [address, act, no, yes, path, done] of [
  ['/userTaskHbListPage', '兑换', '暂不兑换', '兑换', '/taokemember/user-task-hb-record/create', '兑换成功'],
  ['/mallOrderListPage?tabIndex=3', '确认收货', '取消', '确定', '/trade/order/receive', '已确认收货'],
] as const) {
  test(`"${act}": a question that is answered too soon stays open, and the next answer counts`, async ({
    page,
  }) => {
    const sent = noteSpending(page)
    await open(page, address)
    const action = page.getByRole('button', { name: act, exact: true }).first()
    const question = page.getByRole('dialog')
    // The question is opened once only to measure where its "yes" lies, and is then answered with
    // "no", so the tapping starts from a closed dialog.
    await action.tap()
    await comeToRest(page, question)
    const [x, y] = await middleOf(action)
    const [yesX, yesY] = await middleOf(question.getByRole('button', { name: yes, exact: true }))
    await question.getByRole('button', { name: no }).tap()
    await expect(question).toHaveCount(0)

    // Places count from the middle of the action, so the second one is the way from there to
    // "yes". The taps alternate between the two.
    const thumbs: Place[] = [
      [0, 0],
      [yesX - x, yesY - y],
    ]
    const { tapAt } = await startTapping(page, action, thumbs)
    // The taps at 1.4 s and 2.2 s hit "yes", but each comes only 0.4 s after the one before, so
    // nothing may be sent.
    for (const second of [1, 1.4, 1.8, 2.2, 2.6]) {
      await tapAt(second)
      await comeToRest(page, question)
    }
    expect(sent).toEqual([])
    // This sixth tap falls on "yes" again, now 1.4 s after the last one, and so counts as an
    // answer.
    await tapAt(4)
    await expect(page.getByText(done)).toBeVisible()
    expect(sent).toEqual([path])
  })
}

test('who taps on at "提现" while replies get lost withdraws once, and can answer after a rest', async ({
  page,
}) => {
  const sent = noteSpending(page)
  // The size is set before the page opens because the tapped point has to lie on "提现" and later on
  // "继续", which depends on the layout.
  await page.setViewportSize({ width: 393, height: 873 })
  await open(page, '/cashPage', {
    '/tk/withdraw/config': { extractMin: 10, extractMax: 3000, wallet: 1, bank: 1 },
    '/tk/user/withdraw/create': loseReply,
  })
  const withdraw = page.getByRole('button', { name: '提现' })
  await page.getByRole('textbox', { name: '提现金额' }).fill('20')
  await expect(withdraw).toBeEnabled()
  // There "继续" comes to lie.
  const { tapAt } = await startTapping(page, withdraw, [[60, 10]])
  for (let tap = 0; tap < 10; tap++) {
    await tapAt(1 + tap * 0.8)
    // The loading sign has to be gone before the next tap, or the tap would not reach what follows
    // the lost reply.
    await expect(page.getByLabel('加载中')).toHaveCount(0)
    await comeToRest(page, page.locator('.navigator-layer').last())
  }
  expect(sent).toHaveLength(1)
  await expect(page.getByRole('button', { name: '继续' })).toBeEnabled()
  // The tenth tap came at 1 + 9 * 0.8 = 8.2 s. After nearly twelve seconds of rest, the same point
  // counts as a deliberate answer and sends the second request.
  await tapAt(20)
  await expect.poll(() => sent).toHaveLength(2)
})

test('"点击重试" tries again every 400 ms, and the button that then comes to lie there spends nothing yet', async ({
  page,
}) => {
  const sent = noteSpending(page)
  const limits = { extractMin: 10, extractMax: 3000 }
  // Opening the page is the first try. That one and the tries from the taps at 1.4 s and 1.8 s
  // fail; the fourth, at 2.2 s, gets the limits.
  let tries = 0
  await open(page, '/cashPage', {
    '/tk/withdraw/config': (route: Route) =>
      ++tries < 4
        ? route.abort()
        : route.fulfill({ json: { code: 0, data: { ...limits, wallet: 1, bank: 1 } } }),
  })
  const retry = page.getByRole('button', { name: '点击重试' })
  const { tapAt } = await startTapping(page, retry)
  for (const tap of [1, 2]) {
    await tapAt(1 + tap * 0.4)
    await expect.poll(() => tries).toBe(1 + tap)
    // The button has to be back before the next tap, which would otherwise miss it.
    await expect(retry).toHaveCount(1)
  }
  await tapAt(2.2)
  const withdraw = page.getByRole('button', { name: '提现' })
  await expect(withdraw).toBeEnabled()
  // Now "提现" lies at the tapped point. These two taps follow each other, and the successful retry,
  // by 0.4 s and must not withdraw.
  for (const second of [2.6, 3]) await tapAt(second)
  await comeToRest(page, withdraw)
  expect(sent).toEqual([])
  // A full second after the last tap, the same button works.
  await tapAt(4)
  await expect.poll(() => sent).toEqual(['/tk/user/withdraw/create'])
})

test('who has just tapped elsewhere on the page can withdraw', async ({ page }) => {
  const sent = noteSpending(page)
  await open(page, '/cashPage')
  const withdraw = page.getByRole('button', { name: '提现' })
  await expect(withdraw).toBeEnabled()
  // The first tap lands 80 pixels below the button and the second, 0.3 s later, on it. Only taps
  // at the same spot may hold back a withdrawal, so this one goes through.
  const { tapAt } = await startTapping(page, withdraw, [
    [0, 80],
    [0, 0],
  ])
  for (const second of [1, 1.3]) await tapAt(second)
  await expect.poll(() => sent).toEqual(['/tk/user/withdraw/create'])
})

test.describe('on a small screen', () => {
  test.use({ viewport: { width: 375, height: 480 } })

  test('who scrolls the page that a tap has just opened can order', async ({ page }) => {
    const sent = noteSpending(page)
    // The script has to be added before the page opens, since it runs only in documents that load
    // afterwards.
    await hurry(page)
    await open(page, '/mallCartPage')
    await page.getByRole('button', { name: '全选' }).tap()
    await page.getByRole('button', { name: /^去结算/ }).tap()
    const order = page.getByRole('button', { name: '提交订单' })
    await expect(order).toBeEnabled()
    await comeToRest(page, order)
    // By the times that hurry sets, the finger goes down for this drag just 300 ms before the tap
    // on the order, which still has to count.
    await drag(page, [180, 300], [180, 140])
    await comeToRest(page, page.locator('.navigator-layer').last())
    await order.tap()
    await expect.poll(() => sent).toEqual(['/trade/order/create'])
  })
})

for (const pause of [0.3, 0.4]) {
  test(`three taps, ${pause} s apart, close three pictures over the page`, async ({ page }) => {
    const list = [1, 2, 3].map((tone) => ({ imgUrl: `/pictures/icon/nuts-${tone}.svg` }))
    const home = { components: [{ id: 'Popover', property: { list } }] }
    const tabBar = { items: [{ text: '首页', url: '/customHomePage' }] }
    await open(page, undefined, { '/promotion/diy-template/used': { property: { tabBar }, home } })
    const close = page.getByRole('button', { name: '关闭' })
    const { tapAt } = await startTapping(page, close)
    for (const tone of [1, 2, 3]) {
      await comeToRest(page, close)
      // The taps come at one, two and three times the pause. Unlike in the tests that spend, each
      // of them has to close its picture, although the next one then lies under the same point.
      await tapAt(tone * pause)
      await expect(page.locator(`[src*="nuts-${tone}"]`)).toHaveCount(0)
    }
  })
}

test('six quick taps on "减少" take no other goods out of the cart than those that they hit first', async ({
  page,
}) => {
  await open(page, '/mallCartPage')
  const less = page.getByRole('button', { name: '减少' })
  await expect(less).toHaveCount(3)
  const { tapAt } = await startTapping(page, less.first())
  // The six taps run from 1 s to 2 s, 0.2 s apart, with no wait between them.
  for (const tap of [5, 6, 7, 8, 9, 10]) await tapAt(tap / 5)
  await expect(less).toHaveCount(2)
  // The first row is gone and the others keep their amounts of 2 and 3, so no tap has hit the row
  // that moved up.
  await expect(page.getByRole('status').filter({ hasText: /^[23]$/ })).toHaveText(['2', '3'])
})

test('nor all of the goods of which there are fewer than they want', async ({ page }) => {
  const sku = { id: 7, price: 100, stock: 2 }
  await open(page, '/mallCartPage', {
    '/trade/cart/list': { validList: [{ id: 7, count: 5, spu: { id: 7, name: '好物' }, sku }] },
    '/trade/cart/update-count': true,
    '/trade/cart/delete': true,
  })
  const count = page.getByRole('article').getByRole('status')
  await expect(count).toHaveText('5')
  const { tapAt } = await startTapping(page, page.getByRole('button', { name: '减少' }))
  // Four steps of one would lead from 5 to 1. The count has to stop at 2, which is the stock.
  for (const tap of [5, 6, 7, 8]) await tapAt(tap / 5)
  await expect(count).toHaveText('2')
  // The last of the quick taps came at 1.6 s; after this rest, a tap lowers the count below the
  // stock.
  await tapAt(4)
  await expect(count).toHaveText('1')
})

test('four taps on the bin of a conversation with the assistant delete no other', async ({ page }) => {
  const sent = noteSpending(page)
  await open(page, '/aiAssistantPage')
  await page.getByRole('button', { name: '历史会话' }).tap()
  const bins = page.getByRole('dialog').getByRole('button', { name: /^删除/ })
  await expect(bins).not.toHaveCount(0)
  // When the first conversation is deleted, the next one moves up to the same point, and the
  // remaining taps must leave it alone.
  const { tapAt } = await startTapping(page, bins.first())
  for (const second of [1, 1.4, 1.8, 2.2]) {
    await tapAt(second)
    await expect(page.getByLabel('加载中')).toHaveCount(0)
    await comeToRest(page, page.getByRole('dialog').last())
  }
  await expect.poll(() => sent).toHaveLength(1)
})

/** To the application the finger goes down every 300 ms. */
const hurry = (page: Page) =>
  page.addInitScript(() => {
    let touches = 0
    // The own property hides the getter of the event. The first finger down gets 300, the second
    // 600, whatever time has really passed.
    const setTime = (event: Event) => Object.defineProperty(event, 'timeStamp', { value: ++touches * 300 })
    // Capturing on the window comes before listeners further down the tree, so those already read
    // the changed time.
    addEventListener('pointerdown', setTime, true)
  })

test('nor do they at the end of a long cart, right after quick flicks', async ({ page }) => {
  await hurry(page)
  const sent = noteSpending(page)
  const line = (id: number) => ({
    id,
    count: 1,
    spu: { id, name: `好物${id}` },
    sku: { id, price: 100, stock: 9 },
  })
  const validList = Array.from({ length: 20 }, (_, index) => line(index + 1))
  await open(page, '/mallCartPage', { '/trade/cart/list': { validList }, '/trade/cart/delete': true })
  await expect(page.getByText('好物1', { exact: true })).toBeVisible()
  for (let flick = 0; flick < 5; flick++) await drag(page, [190, 650], [190, 100])
  const cart = pageOf(page, '/mallCartPage')
  await comeToRest(page, cart)
  const last = cart.getByRole('article', { name: '好物20' })
  // The taps go to fixed coordinates and not to a locator, which would follow the row. Once the
  // last row is gone, the shorter list brings another one under the finger.
  const [x, y] = await middleOf(last.getByRole('button', { name: '减少' }))
  for (let tap = 0; tap < 6; tap++) {
    await page.touchscreen.tap(x, y)
    await comeToRest(page, cart)
  }
  // Of 20 goods with an amount of one each, just one may be gone after six taps.
  await expect(page.getByText('共19件商品')).toBeVisible()
  expect(sent).toEqual(['/trade/cart/delete'])
})

test('a tap right after quick flicks counts, though the list has dropped what lay under the finger', async ({
  page,
}) => {
  await hurry(page)
  await open(page, '/listTb')
  const list = pageOf(page, '/listTb')
  const first = await list.getByText(/已售/).first().textContent()
  for (let flick = 0; flick < 4; flick++) await drag(page, [190, 700], [190, 100])
  // This confirms that the flicks went far enough for the list to drop its first entry, without
  // which the test would prove nothing.
  await expect(list.getByText(first ?? '')).toHaveCount(0)
  await comeToRest(page, list)
  await list.getByText(/已售/).nth(4).tap()
  await expect(pageOf(page, '/detail')).toBeVisible()
})

test('a tap counts for the row on which the finger went down, also when the list has loaded anew', async ({
  page,
}) => {
  const list = (...ids: number[]) => ({
    list: ids.map((id) => ({ id, originalProductId: `tb-${id}`, category: 'tb', title: `收藏${id}` })),
  })
  await openApp(page, {
    preferences: ownUser(),
    address: '/collectPage',
    replies: { '/tk/product/relation/page': list(1) },
  })
  const row = page.getByText('收藏1')
  const goods = pageOf(page, '/detail')
  // Puts a finger on the row, lets the list load anew with the given ids, and lifts the finger
  // only when the new rows are shown.
  const tapWhileLoading = async (...ids: number[]) => {
    const { x = 0, y = 0 } = (await row.boundingBox()) ?? {}
    const finger = await putFinger(page, [x + 5, y + 5])
    await answer(page, '/tk/product/relation/page', list(...ids))
    // The application loads the list again on this event, so the new reply has to be in place
    // before it.
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
    await expect(page.getByText(/^收藏\d/)).toHaveText(ids.map((id) => `收藏${id}`))
    await finger.lift()
  }
  await tapWhileLoading(1, 2)
  await goods.getByRole('button', { name: '返回' }).tap()
  await expect(goods).toHaveCount(0)
  // Row 3 now comes first and pushes row 1 away from under the finger. Lifting must not open row
  // 3; the tap on row 1 that follows has to find the list uncovered.
  await tapWhileLoading(3, 1, 2)
  await row.tap()
  await expect(goods).toHaveCount(1)
})

for (const [address, missing] of [
  ['/cashIndex', '/trade/brokerage-user/get'],
  ['/cashPage', '/tk/user/bank/list'],
  ['/personalPage', '/tk/user/code'],
] as const) {
  test(`${address}: a finger on "点击重试" sets nothing else going when the network returns under it`, async ({
    page,
  }) => {
    await openApp(page, { preferences: ownUser(), address, replies: { [missing]: noAnswer } })
    const retry = page.getByText('点击重试').first()
    await comeToRest(page, retry)
    const { x = 0, y = 0 } = (await retry.boundingBox()) ?? {}
    const finger = await putFinger(page, [x + 5, y + 5])
    // The handler that fails the request has to go before the network returns, or the page would
    // not get past "点击重试".
    await page.unrouteAll()
    await reconnect(page)
    await expect(page.getByText('点击重试')).toHaveCount(0)
    // Counted while the finger is still down, so that anything opened by lifting it would show as
    // a further layer.
    const layers = await page.locator('.navigator-layer').count()
    // The promise is wrapped in an object because evaluateHandle awaits a bare one, and the click
    // it waits for comes only after the finger is lifted.
    const click = await page.evaluateHandle(() => ({
      done: new Promise<void>((resolve) => addEventListener('click', () => resolve(), true)),
    }))
    await finger.lift()
    // Without waiting for the click, the count below could be checked before the click had any
    // chance to open something.
    await click.evaluate(({ done }) => done)
    await expect(page.locator('.navigator-layer')).toHaveCount(layers)
  })
}
