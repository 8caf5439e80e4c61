/*
 * Covers alerts on the price of goods, the chart of earlier prices, and claims for the difference
 * after a purchase. Alerts and claims share one page under two tabs; tabIndex=1 in its address
 * opens the alerts. Many tests replace single replies to make them late, lost or refused, and then
 * check that the page keeps what it knows. Waits for requests and console messages begin before
 * the step that triggers them, since what went by earlier is not seen.
 */
import { loginPage, pageOf } from './locators.ts'
import { answer, openApp, ownUser, reconnect, type Start } from './openApp.ts'
import { heldReply, loseReply, noAnswer, refuse } from './replies.ts'
import { comeToRest, drag, swipe } from './swipe.ts'
import { expect, type Page, type Route, test } from './test.ts'
import { logInWithWeChat } from './weChatLogin.ts'

/** Goods in the list that is in sight; the lists beside it may have them, too. */
const row = (page: Page, text: string) =>
  pageOf(page, '/priceAlertPage').locator('[data-index]:not([inert] *)').filter({ hasText: text })
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })

async function actOn(page: Page, text: string, action: string) {
  // The swipe to the left uncovers the action buttons of the row. The text must fit one row only,
  // as Playwright refuses to act on several matches.
  await swipe(page, row(page, text), -200)
  await row(page, text).getByRole('button', { name: action }).tap()
}

test('an alert is set on a page of goods, changed, put on top, reached and deleted', async ({ page }) => {
  await openApp(page, { preferences: ownUser(), address: '/detail?goodsId=tb-100066' })
  await page.getByRole('button', { name: '降价提醒' }).tap()
  const dialog = page.getByRole('dialog')
  const price = dialog.getByRole('textbox')
  await expect(price).toHaveValue('26.10')
  await price.fill('0')
  await dialog.getByRole('button', { name: '确定' }).tap()
  await expect(page.getByText('请输入正确的价格')).toBeVisible()
  // The Chinese full stop becomes a decimal point, and the third decimal is dropped.
  await price.fill('20。555')
  await expect(price).toHaveValue('20.55')
  await dialog.getByRole('button', { name: '确定' }).tap()
  await expect(page.getByText('监控成功')).toBeVisible()

  await page.getByRole('button', { name: '已监控' }).tap()
  const goods = '【万物日常】加厚笔记本B5'
  await expect(row(page, goods)).toContainText('监控价: ¥20.55')
  const sent = page.waitForRequest('**/alert-price?*')
  await actOn(page, goods, '编辑')
  await price.fill('28')
  await dialog.getByRole('button', { name: '确定' }).tap()
  expect(new URL((await sent).url()).search).toBe('?alertPrice=28.0')
  await expect(row(page, goods)).toContainText('监控中监控价: ¥28.0')

  const other = '青禾'
  await actOn(page, other, '置顶')
  await expect(row(page, '¥').first()).toContainText(other)
  // Right after the change the status still read 监控中; it turns to 已达标 later, so the two checks
  // have to stand in this order.
  await expect(row(page, goods)).toContainText('已达标')
  await tab(page, '监控成功').tap()
  await actOn(page, goods, '删除')
  await expect(page.getByText('已取消监控')).toBeVisible()
  await expect(row(page, goods)).toHaveCount(0)
  await tab(page, '全部').tap()
  // The other row shows that the list is there; without it, the count of 0 could come from a list
  // that is still loading.
  await expect(row(page, other)).toBeInViewport()
  await expect(row(page, goods)).toHaveCount(0)
  await page.goBack()
  await expect(page.getByRole('button', { name: '降价提醒' })).toBeVisible()
})

test('goods are watched once their alert is set, though the server takes a moment to know', async ({
  page,
}) => {
  // The check keeps answering false, so 已监控 can come only from what the page itself remembers of
  // the alert just set.
  await openApp(page, {
    preferences: ownUser(),
    address: '/detail?goodsId=tb-100066',
    replies: { '/app/taoke-goods/price-alert/check': false },
  })
  await page.getByRole('button', { name: '降价提醒' }).tap()
  await page.getByRole('dialog').getByRole('button', { name: '确定' }).tap()
  await expect(page.getByText('监控成功')).toBeVisible()
  await expect(page.getByText('监控成功')).toBeHidden()
  await expect(page.getByRole('button', { name: '已监控' })).toBeVisible()
})

test('an alert counts as set also when its confirmation gets lost, but not when it is refused', async ({
  page,
}) => {
  // The route calls whatever reply holds at that moment, so the same dialog, still open after the
  // refusal, meets a lost reply at its second try.
  let reply: (route: Route) => Promise<void> = refuse()
  await openApp(page, {
    preferences: ownUser(),
    address: '/detail?goodsId=tb-100066',
    replies: { '/app/taoke-goods/price-alert': (route: Route) => reply(route) },
  })
  await page.getByRole('button', { name: '降价提醒' }).tap()
  const confirm = page.getByRole('dialog').getByRole('button', { name: '确定' })
  await confirm.tap()
  await expect(page.getByText('监控失败')).toBeVisible()
  await expect(page.getByText('监控失败')).toBeHidden()
  reply = loseReply
  await confirm.tap()
  await expect(page.getByText('监控成功')).toBeVisible()
  await expect(page.getByRole('button', { name: '已监控' })).toBeVisible()
})

test('an alert with a new price stands where it belongs now', async ({ page }) => {
  await openApp(page, { preferences: ownUser(), address: '/priceAlertPage?tabIndex=1' })
  const goods = '【简一】加厚笔记本B5'
  await expect(row(page, goods)).toContainText('已达标')
  // Visiting this tab first loads its list without the goods; after the change it has to contain
  // them all the same.
  await tab(page, '监控中').tap()
  await expect(row(page, '¥').first()).toBeVisible()
  await expect(row(page, goods)).toHaveCount(0)
  await tab(page, '监控成功').tap()
  await actOn(page, goods, '编辑')
  await page.getByRole('dialog').getByRole('textbox').fill('1')
  await page.getByRole('button', { name: '确定' }).tap()
  await expect(row(page, goods)).toContainText('高于监控价监控中监控价: ¥1.0')
  await tab(page, '监控中').tap()
  await expect(row(page, goods)).toContainText('监控中监控价: ¥1.0')

  // The new price reaches the server and only the reply is lost, so the dialog reports an error
  // and yet the row shows 2.0 once it is closed.
  await page.route('**/alert-price?*', loseReply)
  await actOn(page, goods, '编辑')
  await page.getByRole('dialog').getByRole('textbox').fill('2')
  await page.getByRole('button', { name: '确定' }).tap()
  await expect(page.getByText('网络异常')).toBeVisible()
  await page.getByRole('button', { name: '取消' }).tap()
  await expect(row(page, goods)).toContainText('监控价: ¥2.0')
})

test('the finger moves the row under it, and the pages where the row has no way to go', async ({ page }) => {
  await openApp(page, { preferences: ownUser(), address: '/priceAlertPage?tabIndex=1' })
  const first = row(page, '青禾')
  const action = first.getByRole('button', { name: '删除' })
  // The browser may ignore a finger for as long as it takes the row for gliding, a quarter of a second.
  const hasEnded = first.evaluate(
    (element) =>
      new Promise<void>((resolve) => {
        element.addEventListener('scrollend', () => resolve(), { capture: true, once: true })
      }),
  )
  await swipe(page, first, -200)
  await hasEnded
  await expect(action).toBeInViewport({ ratio: 0.9 })
  await swipe(page, first, 200)
  await expect(action).not.toBeInViewport()
  await expect(tab(page, '价格监控')).toHaveAttribute('aria-selected', 'true')
  // Neither a row at rest nor a tab can follow the finger to the right, so the drag of 260 pixels
  // has to turn the page instead.
  for (const place of [first, tab(page, '监控成功')]) {
    await tab(page, '价格监控').tap()
    await comeToRest(page, first)
    const { y, height } = (await place.boundingBox()) ?? { y: 0, height: 0 }
    await drag(page, [80, y + height / 2], [340, y + height / 2])
    await expect(tab(page, '一键价保')).toHaveAttribute('aria-selected', 'true')
  }
})

/**
 * Prices repeat after seven days: index 0 and index 7 both give 20.5. Only indexes up to 21 make
 * real dates, since index 22 would be 32 March.
 */
const day = (index: number) => ({ endPrice: `${20 + (index % 7)}.5`, recordDate: `2026-03-${10 + index}` })
const pricesOf = (count: number) => ({
  priceList: Array.from({ length: count }, (_, index) => day(index)),
  minPrice: 20.5,
})

test('a trend that could not be loaded comes by itself, and then stays whatever another period brings', async ({
  page,
}) => {
  const trend = '/app/taoke-goods/price-history/trend'
  const late = Promise.withResolvers<void>()
  let isFirst = true
  const hasFailed = page.waitForEvent('requestfailed', (request) => request.url().includes(trend))
  await openApp(page, {
    address: '/detail?goodsId=tb-100066',
    replies: {
      // Until isFirst is cleared, every request is aborted. After that, 30 days bring 8 prices, 60
      // days wait for late and bring 3, and 90 days fail.
      [trend]: async (route: Route) => {
        const days = new URL(route.request().url()).searchParams.get('days')
        if (isFirst) return route.abort()
        if (days === '60') await late.promise
        if (days === '90') return route.abort()
        await route.fulfill({ json: { code: 0, data: pricesOf(days === '30' ? 8 : 3) } })
      },
    },
  })
  const chart = page.getByRole('img', { name: '价格走势图' })
  await expect(page.getByText('真折扣').or(page.getByText('购买渠道'))).toBeVisible()
  // The heading is also absent before the request fails, so the failure is awaited before its
  // absence counts.
  await hasFailed
  await expect(page.getByText('价格走势')).toHaveCount(0)
  isFirst = false
  await reconnect(page)
  await expect(page.getByText('* 数据来源淘宝，2026-03-10开始收录，共计8天 *')).toBeVisible()
  // Eight days hold the lowest price twice, on 10 and 17 March; the earlier date is the one shown.
  await expect(page.getByText('历史最低')).toHaveText('历史最低¥20.50(2026-03-10)')
  await page.getByRole('button', { name: '60天' }).tap()
  await page.getByRole('button', { name: '90天' }).tap()
  // The reply for 60 days arrives while 90 days are chosen, and must not take the place of the
  // error.
  late.resolve()
  await expect(page.getByText('网络异常')).toBeVisible()
  await expect(chart).toBeHidden()
  await answer(page, trend, pricesOf(20))
  await page.getByText('点击重试').tap()
  await expect(page.getByText('共计20天')).toBeVisible()
  // The server would now answer with 20 days, so the 3 days must come from the reply that arrived
  // late and was kept.
  await page.getByRole('button', { name: '60天' }).tap()
  await expect(page.getByText('共计3天')).toBeVisible()
})

const protection = '/app/taoke-goods/price-protect'

function openProtection(page: Page, start: Start = {}) {
  // start is spread last, so a test can replace the user or the address, as the one for guests
  // does.
  return openApp(page, { preferences: ownUser(), address: '/priceAlertPage', ...start })
}

/** Where claims lead: to apps, or to web pages inside the application. */
function followClaims(page: Page) {
  // The array is returned at once and fills as claims are opened, so a caller that wants an
  // address has to poll it.
  const opened: string[] = []
  page.on('console', async (message) => {
    if (!message.text().includes('AppLauncher.openUrl')) return
    const options = await message.args()[1]?.jsonValue()
    opened.push(options?.url)
  })
  // Web addresses get an empty reply, so no shop is contacted and the address is only noted.
  void page.route(/^https:/, (route) => {
    opened.push(route.request().url())
    return route.fulfill({ body: '' })
  })
  return opened
}

for (const { name, installed, address } of [
  { name: '京东价保', installed: [], address: 'https://m.jd.com/price-protect' },
  {
    name: '淘宝价保',
    installed: ['com.taobao.taobao'],
    address: 'taobao://market.m.taobao.com/app/price-protect',
  },
  { name: '唯品会价保', installed: [], address: 'https://h5.vip.com/price-protect' },
  {
    name: '唯品会价保',
    installed: ['com.achievo.vipshop'],
    address: 'https://h5.vip.com/price-protect',
  },
]) {
  const place = installed.length > 0 ? 'in its app' : 'on a web page'
  test(`the difference is claimed ${place}: ${name}`, async ({ page }) => {
    const opened = followClaims(page)
    await openProtection(page, { phone: { installed } })
    await page.getByRole('button', { name }).tap()
    await expect.poll(() => opened.at(-1)).toBe(address)
  })
}

test('a claim is reported only when its page has opened', async ({ page }) => {
  followClaims(page)
  const key = '**/assets/key/private.pem'
  // Without this file the claim cannot open its page, so nothing may be reported and the item has
  // to stay.
  await page.route(key, (route) => route.fulfill({ status: 404 }))
  await openProtection(page)
  const fallen = page.getByRole('listitem').filter({ hasText: '申请价保' })
  await expect(fallen).toHaveCount(3)
  // Amounts below 1 do not match, as the first digit must be 1 to 9: 12.50元 counts, 0.00元 does
  // not.
  const amounts = page.getByText(/^[1-9]\d*\.\d\d元$/)
  await expect(amounts).toHaveCount(3)
  // From here the statistics reply is null, which must not wipe the amounts already shown; the end
  // of the test counts them again.
  await answer(page, `${protection}/statistics`, null)
  await fallen.first().tap()
  await expect(page.getByText('跳转失败，请重试')).toBeVisible()
  await page.unroute(key)
  await fallen.first().tap()
  await expect(page.locator('iframe')).toBeVisible()
  await page.goBack()
  await expect(fallen).toHaveCount(2)
  // The report arrives; only the answer to it gets lost.
  await answer(page, `${protection}/apply`, loseReply)
  await fallen.first().tap()
  await expect(page.locator('iframe')).toBeVisible()
  await page.goBack()
  await expect(fallen).toHaveCount(1)
  await page.getByRole('listitem').filter({ hasText: '监控中' }).first().tap()
  await expect(page.getByText('未满足价保条件')).toBeVisible()
  await expect(amounts).toHaveCount(3)
})

test('a guest who turns back at the login has claimed nothing', async ({ page }) => {
  const sent: string[] = []
  page.on('request', (request) => sent.push(new URL(request.url()).pathname))
  await openProtection(page, { preferences: { agree: 'true' } })
  await expect(page.getByText('当前没有监控中的订单')).toBeVisible()
  await page.getByRole('button', { name: '京东价保' }).tap()
  await expect(loginPage(page)).toBeVisible()
  await page.goBack()
  await tab(page, '价格监控').tap()
  await expect(page.getByText('暂无数据')).toBeVisible()
  // With its hyphen, /price- fits the server's paths for alerts and claims, but not the page
  // address /priceAlertPage.
  expect(sent.filter((path) => path.includes('/price-') || path.includes('miniprogram'))).toEqual([])
})

test('the tabs stay where they are when the amounts come', async ({ page }) => {
  const { release, reply } = heldReply((route) => route.continue())
  await openProtection(page, { replies: { [`${protection}/statistics`]: reply } })
  await expect(page.getByRole('listitem').filter({ hasText: '下单价' })).toHaveCount(7)
  // Measured while the amounts are still held back and compared once they have come: equal boxes
  // mean that nothing was pushed down.
  const place = await tab(page, '监控中').boundingBox()
  release()
  await expect(page.getByText('累计价保成功订单')).toBeVisible()
  expect(await tab(page, '监控中').boundingBox()).toEqual(place)
})

test('a status that can not be loaded shows no other records and no amounts', async ({ page }) => {
  await openProtection(page, { replies: { [`${protection}/statistics`]: noAnswer } })
  await expect(page.getByText('网络异常')).toBeVisible()
  await expect(page.getByText('--元')).toHaveCount(3)
  // All routes set on the page go, so the retry is answered normally.
  await page.unrouteAll()
  await page.getByText('点击重试').tap()
  await expect(page.getByText('--元')).toHaveCount(0)
  await expect(page.getByRole('listitem').filter({ hasText: '下单价' })).toHaveCount(7)

  await answer(page, `${protection}/list`, noAnswer)
  await tab(page, '已结束').tap()
  await expect(page.getByText('网络异常')).toBeVisible()
  await expect(page.getByRole('listitem').filter({ hasText: '下单价' })).toHaveCount(0)
  await page.unrouteAll()
  // The retry must ask for the status of the tab that is chosen now, not for that of the first
  // load.
  const asked = page.waitForRequest(`**${protection}/list?*`)
  await page.getByText('点击重试').tap()
  expect(new URL((await asked).url()).search).toBe('?protectStatuses=2')
  await expect(page.getByRole('listitem').filter({ hasText: '价保金额' })).toHaveCount(1)
})

test('the switch for WeChat shows what the server says when the user comes back', async ({ page }) => {
  await openProtection(page)
  const notice = page.getByRole('switch')
  await expect(notice).toBeChecked()
  const late = Promise.withResolvers<void>()
  const isRead = Promise.withResolvers<void>()
  // The server's answer is read before the tap but delivered after it, so it still says that the
  // switch is on. times: 1 limits the delay to a single request.
  const holdReply = async (route: Route) => {
    const response = await route.fetch()
    isRead.resolve()
    await late.promise
    await route.fulfill({ response })
  }
  await page.route(`**${protection}/wechat-notify`, holdReply, { times: 1 })
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await isRead.promise
  await notice.tap()
  await expect(notice).not.toBeChecked()
  const isOver = page.waitForResponse(`**${protection}/wechat-notify`)
  late.resolve()
  await isOver
  // The outdated answer has come, and must not undo what the user has just chosen.
  await expect(notice).not.toBeChecked()
  const isOpen = page.waitForEvent('console', (message) => message.text().includes('launchMiniProgram'))
  await notice.tap()
  await isOpen
  // Turning it on only launches the mini program; the switch stays off until the server reports 1.
  await expect(notice).not.toBeChecked()
  await answer(page, `${protection}/wechat-notify`, 1)
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await expect(notice).toBeChecked()
})

test('in a tab, both halves load again after a login', async ({ page }) => {
  const tabBar = { style: { tabStyle: '7' }, items: [{ text: '价保', url: '/priceAlertPage' }] }
  const goods = { id: 1, goodsTitle: '保温杯', platform: 'jd' }
  await openApp(page, {
    replies: {
      '/promotion/diy-template/used': { property: { tabBar }, home: {} },
      '/app/taoke-goods/price-alert/list': { list: [goods], total: 1 },
      [`${protection}/list`]: [goods],
      [`${protection}/statistics`]: noAnswer,
    },
  })
  await tab(page, '价格监控').tap()
  await expect(page.getByText('暂无数据')).toBeVisible()
  await expect(page.getByRole('button', { name: '返回' })).toHaveCount(0)
  await tab(page, '一键价保').tap()
  await expect(page.getByText('0.00元')).toHaveCount(3)
  await page.getByRole('button', { name: '京东价保' }).tap()
  await logInWithWeChat(page)
  // One row in each half makes 2. The amounts change from 0.00 for a guest to -- because the
  // statistics fail.
  await expect(page.getByText('保温杯')).toHaveCount(2)
  await expect(page.getByText('--元')).toHaveCount(3)
})
