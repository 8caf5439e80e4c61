/*
 * Tests the home tab and other pages put together by the operator, with templates and goods made
 * up here. `templateOf` builds a design, `openHome` starts the application with it, and `answer`
 * swaps the reply while it is open, after which a pull, a retry or a new day has to bring the
 * change in. Replies that are held back, lost or answered out of turn let a test fix the order in
 * which things arrive. Where a feature depends on time, the clock is set before the application
 * starts.
 */
import { pageOf } from './locators.ts'
import { answer, openAddress, openApp, restart } from './openApp.ts'
import { heldReply } from './replies.ts'
import { setTime } from './setTime.ts'
import { drag, pullDown, pullDownInVain } from './swipe.ts'
import { expect, type Page, type Route, test } from './test.ts'

const title = (text: string) => ({ id: 'TitleBar', property: { title: text } })
const goodsList = { id: 'AppProductList', property: { dataType: 'listTbGoods', itemType: '4', style: {} } }

const templatePath = '/promotion/diy-template/used'

/** A home tab, the only one, that has these components. */
function templateOf(...components: unknown[]) {
  const tabBar = { style: { tabStyle: '7' }, items: [{ text: '首页', url: '/customHomePage' }] }
  return { property: { tabBar }, home: { components } }
}

function openHome(page: Page, components: unknown[], replies: Record<string, unknown> = {}) {
  // The replies of a test come last and win over these. Without activities of its own a test gets
  // none, so no popup lies over the page.
  return openApp(page, {
    replies: { '/app/activity/list': [], [templatePath]: templateOf(...components), ...replies },
  })
}

const queryOf = (route: Route) => new URL(route.request().url()).searchParams

/** 24 goods on three pages; each load from the first page brings others. */
function changingGoods() {
  // Counts the loads of the first page, and all later pages carry that number. Page 2 at index 2
  // gives (2 - 1) * 10 + 2 + 1, so '第1批商品13' until the first page is loaded again. Pages of 10, 10
  // and 4 make up the total of 24.
  let generation = 0
  return (route: Route) => {
    const page = Number(queryOf(route).get('pageId'))
    if (page === 1) generation++
    const list = Array.from({ length: page === 3 ? 4 : 10 }, (_, index) => {
      const title = `第${generation}批商品${(page - 1) * 10 + index + 1}`
      return { goodsId: title, title }
    })
    return route.fulfill({ json: { code: 0, data: { list, total: 24 } } })
  }
}

test('the goods scroll to their end, and a pull brings new ones', { tag: '@old' }, async ({ page }) => {
  await openHome(page, [goodsList], { '/tao/goods/list': changingGoods() })
  await expect(page.getByText('第1批商品1', { exact: true })).toBeVisible()
  const end = page.getByText('我是有底线的')
  // One drag reaches only as far as the goods loaded so far, so it is repeated until the end
  // shows. The short timeout keeps a failed look from using up the time for the next drag.
  await expect(async () => {
    await drag(page, [180, 700], [180, 100])
    await expect(end).toBeInViewport({ timeout: 300 })
  }).toPass()
  await expect(page.getByText('第1批商品24', { exact: true })).toBeInViewport()

  // Back to the top first, since a pull further down would merely scroll.
  await page.locator('[data-scroller]').evaluate((scroller) => scroller.scrollTo(0, 0))
  await pullDown(page)
  await expect(page.getByText('第2批商品1', { exact: true })).toBeInViewport()
  await expect(page.getByText(/第1批/)).toHaveCount(0)
})

test('a goods list is kept with its place while another tab is open', { tag: '@old' }, async ({ page }) => {
  const list = ['listTbGoods', 'listJdGoods'].map((dataType) => ({ title: dataType, dataType }))
  const tabs = { id: 'AppProductList', property: { showTabBar: true, list } }
  await openHome(page, [title('猜你喜欢'), tabs], { '/tao/goods/list': changingGoods() })
  const far = page.getByText('第1批商品13', { exact: true })
  await expect(async () => {
    await page.locator('[data-scroller]').evaluate((scroller) => scroller.scrollBy(0, 200))
    await expect(far).toBeInViewport({ timeout: 300 })
  }).toPass()
  await page.getByRole('tab', { name: 'listJdGoods' }).tap()
  await expect(far).toBeHidden()
  await expect(page.getByRole('tab', { selected: true })).toBeInViewport()
  // A swipe to the right goes back to the first tab. Its goods must be in view without any
  // scrolling, which shows that the place was kept.
  await drag(page, [100, 500], [320, 500])
  await expect(far).toBeInViewport()

  // A pull there renews this list, too, once it is seen again.
  await drag(page, [320, 500], [100, 500])
  await expect(far).toBeHidden()
  const scrollTo = (top: number) =>
    page.locator('[data-scroller]').evaluate((scroller, place) => scroller.scrollTo(0, place), top)
  await scrollTo(0)
  await pullDown(page)
  // The pull has left the page at the top, and item 13 lies further down, so the place is moved
  // before the first tab is seen again.
  await scrollTo(500)
  await drag(page, [100, 500], [320, 500])
  await expect(page.getByText('第2批商品13', { exact: true })).toBeInViewport()
})

test('what the operator has changed since the last start shows, and the user stays where they are', async ({
  page,
}) => {
  const newer = templateOf(title('今日大促'), title('猜你喜欢'), goodsList)
  const { release, reply } = heldReply((route) => route.fulfill({ json: { code: 0, data: newer } }))
  // `mainTemplate` is the design kept from the last start, which shows while the reply is held.
  // The new one differs only by a title at the very top.
  await openApp(page, {
    preferences: { agree: 'true', mainTemplate: JSON.stringify(templateOf(title('猜你喜欢'), goodsList)) },
    replies: { '/app/activity/list': [], [templatePath]: reply, '/tao/goods/list': changingGoods() },
  })
  const far = page.getByText('第1批商品13', { exact: true })
  await expect(async () => {
    await page.locator('[data-scroller]').evaluate((scroller) => scroller.scrollBy(0, 200))
    await expect(far).toBeInViewport({ timeout: 300 })
  }).toPass()
  const place = await far.boundingBox()
  release()
  // Attached is all that can be asked, as the new title comes in above the part in view. The goods
  // must then stand at the same coordinates as before, so the scroll position has to make up for
  // the added height.
  await expect(page.getByText('今日大促')).toBeAttached()
  expect(await far.boundingBox()).toEqual(place)
})

test('it shows, too, when the first reply gets lost', async ({ page }) => {
  await page.clock.install()
  let asked = 0
  const reply = (route: Route) =>
    asked++ ? route.fulfill({ json: { code: 0, data: templateOf(title('今日大促')) } }) : route.abort()
  await openApp(page, {
    preferences: { agree: 'true', mainTemplate: JSON.stringify(templateOf(title('昨日榜单'))) },
    replies: { '/app/activity/list': [], [templatePath]: reply },
  })
  await expect(page.getByText('昨日榜单')).toBeVisible()
  await page.clock.runFor(5000)
  await expect(page.getByText('今日大促')).toBeVisible()
})

test('a home page that the operator has emptied by mistake comes back with another try', async ({ page }) => {
  await openHome(page, [])
  await expect(page.getByText('暂无数据')).toBeVisible()
  await answer(page, templatePath, templateOf(title('今日大促')))
  await page.getByText('点击重试').tap()
  await expect(page.getByText('今日大促')).toBeVisible()
})

for (const occasion of ['with a pull', 'on a new day']) {
  test(`what the operator changes while the application is open shows ${occasion}`, async ({ page }) => {
    // Two hours before midnight in China. Eight hours on it is 6:00 on the next day, so the second
    // case crosses the date without any action by the user.
    await setTime(page, '2026-05-01T22:00:00+08:00')
    await openHome(page, [title('昨日榜单')])
    await expect(page.getByText('昨日榜单')).toBeVisible()
    await answer(page, templatePath, templateOf(title('今日大促')))
    if (occasion === 'with a pull') await pullDown(page)
    else await page.clock.fastForward('08:00:00')
    await expect(page.getByText('今日大促')).toBeVisible()
    await expect(page.getByText('昨日榜单')).toHaveCount(0)
  })
}

test('five long names of goods lists stand whole beside each other', async ({ page }) => {
  const names = [
    '坚果炒货礼盒专场',
    '进口水果当季鲜品',
    '新年服饰焕新清单',
    '冬日暖居床品毛毯',
    '数码家电以旧换新',
  ]
  const list = names.map((name) => ({ title: name, dataType: 'listTbGoods' }))
  const tabs = { id: 'AppProductList', property: { showTabBar: true, list } }
  await openHome(page, [title('猜你喜欢'), tabs], { '/tao/goods/list': changingGoods() })
  await page.getByRole('tab').first().waitFor()
  // Content wider than its box means that a name is cut. The spans are measured as well, since the
  // text may be clipped inside a tab that itself fits.
  const cutOff = await page
    .locator('[role=tab], [role=tab] span')
    .evaluateAll((all) => all.filter(({ scrollWidth, clientWidth }) => scrollWidth > clientWidth).length)
  expect(cutOff).toBe(0)
  await page.getByRole('tab').last().tap()
  await expect(page.getByText('数码家电以旧换新')).toBeInViewport({ ratio: 1 })
})

/** Answers in the order of the requests, each when the test says so. */
function heldReplies(path: string) {
  const routes: Route[] = []
  return {
    replies: { [path]: (route: Route) => void routes.push(route) },
    count: () => routes.length,
    // An index that nobody has asked for yet is passed over in silence, because of the `?.`. Wait
    // for `count` to reach it where the order of requests matters.
    answer: (index: number, data: unknown) => routes[index]?.fulfill({ json: { code: 0, data } }),
  }
}

const hotGoods = (price: number) => ({ list: [{ img: '', sales: 100, endPrice: price }] })
const flashGoods = {
  '/tao/home/ddq': { goodsList: [{ img: '', labels: ['直降'], endPrice: 9 }], roundsList: [] },
}

test('the blocks of goods show what the server has picked', async ({ page }) => {
  const blocks = ['AppTopMagicCube', 'AppBrandImageBar', 'AppPeopleBuyImageBar'].map((id) => ({ id }))
  await openHome(page, blocks)
  const titles = ['实时榜单', '整点好货', '品牌特卖', '大家都在领']
  for (const text of titles) await expect(page.getByText(text, { exact: true })).toBeVisible()
})

test('blocks of goods keep the room that they will take', async ({ page }) => {
  const { release, reply } = heldReply((route) => route.continue())
  await page.route('**/app-api/tao/**', reply)
  const blocks = ['AppTopMagicCube', 'AppBrandImageBar', 'AppPeopleBuyImageBar']
  await openHome(page, [...blocks.map((id) => ({ id })), title('下面')])
  await expect(page.getByText('大家都在领')).toBeVisible()
  // The title below the blocks acts as a gauge: whatever height they gain or lose moves it.
  const top = async () => (await page.getByText('下面').boundingBox())?.y ?? 0
  const before = await top()
  release()
  // Each text comes from a different block with its goods in place. Only when all three show is
  // the second measurement worth comparing with the first.
  for (const text of ['整点好货', '已售', '已领']) {
    await expect(page.getByText(text).first()).toBeVisible()
  }
  expect(Math.abs((await top()) - before)).toBeLessThan(10)
})

test('goods that cost new users nothing stay away until they have come', async ({ page }) => {
  const { release, reply } = heldReply((route) => route.continue())
  // Other blocks show their heading and keep their room while they load. This one must not, as its
  // heading is expected to be hidden until the reply is let through.
  await openHome(page, [{ id: 'AppZeroBuyImageBar' }, title('下面')], { '/tao/tlj/goods/list': reply })
  await expect(page.getByText('下面')).toBeVisible()
  await expect(page.getByText('新人0元购')).toBeHidden()
  release()
  await expect(page.getByText('新人0元购')).toBeVisible()
})

test('a block of goods gives its room up when nothing comes, at once after a fault of the server', async ({
  page,
}) => {
  await page.clock.install()
  const { release, reply } = heldReply((route) => route.fulfill({ json: { code: 500, msg: '系统异常' } }))
  // The first handler never answers, the second answers with an error once released. The error has
  // to remove its block while the silent one still stands; that one goes only after ten seconds of
  // the installed clock, so the order of these checks matters.
  await openHome(page, [{ id: 'AppBrandImageBar' }, { id: 'AppPeopleBuyImageBar' }, title('下面')], {
    '/tao/home/brand': () => {},
    '/tao/cms/everyone/buy': reply,
  })
  await expect(page.getByText('大家都在领')).toBeVisible()
  release()
  await expect(page.getByText('大家都在领')).toBeHidden()
  await expect(page.getByText('品牌特卖')).toBeVisible()
  await page.clock.runFor(10_000)
  await expect(page.getByText('品牌特卖')).toBeHidden()
  await expect(page.getByText('下面')).toBeVisible()
})

test('a broken component and one that is late keep nothing else from showing', async ({ page }) => {
  const hot = heldReplies('/tao/home/hot')
  // Two entries are broken on purpose: a list that holds null, and null in place of a component.
  // The block between them is whole, but its first reply is held back until the rest has been
  // seen.
  const components = [
    title('上面'),
    { id: 'AppMagicCube', property: { list: [null] } },
    { id: 'AppTopMagicCube' },
    null,
    title('下面'),
    goodsList,
  ]
  await openHome(page, components, { ...hot.replies, ...flashGoods, '/tao/goods/list': changingGoods() })
  await expect(page.getByText('上面')).toBeVisible()
  await expect(page.getByText('下面')).toBeVisible()
  await expect(page.getByText('第1批商品1', { exact: true })).toBeVisible()

  await hot.answer(0, hotGoods(7))
  await expect(page.getByText('实时榜单')).toBeVisible()
  // Matches come in the order of the document, so this also proves that the late block takes its
  // own place between the titles and isn't added at the end.
  await expect(page.getByText(/^(上面|实时榜单|下面)$/)).toHaveText(['上面', '实时榜单', '下面'])
})

test('of two loads at once the newer one shows, whichever comes last', async ({ page }) => {
  const hot = heldReplies('/tao/home/hot')
  await openHome(page, [title('榜单'), { id: 'AppTopMagicCube' }], { ...hot.replies, ...flashGoods })
  // The first request must be in before the pull, or the two could not be told apart: index 0 is
  // the old load, index 1 the one from the pull.
  await expect.poll(hot.count).toBe(1)
  await pullDown(page)
  await expect.poll(hot.count).toBe(2)
  await hot.answer(1, hotGoods(222))
  await expect(page.getByText('￥222')).toBeVisible()
  await hot.answer(0, hotGoods(111))
  await expect(page.getByText('成功了')).toBeHidden()
  // The array has one entry, so a single price may be left: 222 from the newer load, although 111
  // came after it.
  await expect(page.getByText(/￥(111|222)/)).toHaveText([/222/])
})

test('a page that the server did not send can be left or asked for again', async ({ page }) => {
  let isOnline = false
  // Read at each request. Once online, `fallback` passes the request on to the handler beneath
  // this one, which supplies the usual page.
  const answer = (route: Route) => (isOnline ? route.fallback() : route.abort())
  const replies = { '/app/activity/list': [], '/promotion/diy-page/get': answer }
  await openApp(page, { address: '/customDirPage?id=12', replies })
  const retry = page.getByRole('button', { name: /网络异常/ })
  await expect(retry).toBeVisible()
  await page.getByRole('button', { name: '返回' }).tap()
  await expect(retry).toHaveCount(0)
  await openAddress(page, '/customDirPage?id=12')
  await expect(retry).toBeVisible()
  isOnline = true
  await retry.tap()
  await expect(page.getByRole('heading', { name: '年货会场' })).toBeVisible()
})

/**
 * A component with an id that the application doesn't know. The page is not empty in this case, so
 * it has to ask for an update and not claim that there is no data.
 */
const ofNewerVersion = {
  navigationBar: { otherCells: [{ type: 'text', text: '年货' }] },
  components: [{ id: 'AppToCome' }],
}

for (const [what, property, message] of [
  ['nothing on it', {}, '暂无数据'],
  ['only components of a newer version', ofNewerVersion, '当前版本还打不开这个页面，请更新到最新版本'],
] as const) {
  test(`a page with ${what} says so and can be left`, async ({ page }) => {
    const replies = { '/promotion/diy-page/get': { property } }
    await openApp(page, { address: '/customDirPage?id=12', replies })
    const notice = pageOf(page, '/customDirPage').getByText(message)
    await expect(notice).toBeVisible()
    await page.getByRole('button', { name: '返回' }).tap()
    await expect(notice).toHaveCount(0)
  })
}

test('an activity opens by itself once a day, and from its icon at any time', async ({ page }) => {
  // Holds the date still while timers go on running, so the popup can open by itself and the
  // restart below falls on the same day.
  await page.clock.setFixedTime('2026-01-11T20:00:00+08:00')
  const activity = { id: 12, img: '/pictures/icon/nuts-1.svg', enabled: 1, activityId: '/listTb', type: 4 }
  await openHome(page, [title('榜单')], { '/app/activity/list': [activity] })
  const popup = page.getByRole('dialog', { name: '活动' })
  const icon = page.getByRole('main').getByRole('button', { name: '查看活动' })
  const close = popup.getByRole('button', { name: '关闭' })
  await close.tap()
  await expect(popup).toBeHidden()
  await icon.tap()
  await close.tap()
  await expect(popup).toBeHidden()

  await restart(page)
  // While a popup is still to come, its icon is away.
  await expect(icon).toBeVisible()

  // Another day with the same digits: January 11 and November 1 both become 2026111 when month and
  // day are joined without padding. The popup must open again all the same, so the days have to be
  // told apart properly.
  await page.clock.setFixedTime('2026-11-01T08:00:00+08:00')
  await restart(page)
  await expect(popup).toBeVisible()
})

test('a small screen shows the picture of an activity whole', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 640 })
  // Larger than the screen both ways. At half as wide as high, a height of 640 leaves a width of
  // 320, which fills this screen exactly.
  const activity = { id: 12, img: '/pictures/icon/nuts-1.svg', enabled: 1, width: 350, height: 700 }
  await openHome(page, [title('榜单')], { '/app/activity/list': [activity] })
  const picture = page.getByRole('dialog', { name: '活动' }).locator('img')
  await expect(picture).toBeInViewport({ ratio: 1 })
  const { width = 0, height = 0 } = (await picture.boundingBox()) ?? {}
  expect(width / height).toBeCloseTo(0.5)

  await page.setViewportSize({ width: 360, height: 640 })
  // The height is still the limit, so the picture stays 320 wide on a screen of 360, and (360 -
  // 320) / 2 puts it 20 from the left.
  await expect.poll(() => picture.boundingBox()).toEqual({ x: 20, y: 0, width: 320, height: 640 })
})

test('activities open one after the other, and never over another page', async ({ page }) => {
  const activities = ['nuts', 'bag'].map((drawing, index) => {
    return { id: index + 1, img: `/pictures/icon/${drawing}-1.svg`, enabled: 1 }
  })
  const shortcuts = {
    id: 'FloatingActionButton',
    property: { list: [{ text: '购物车', url: '/mallCartPage' }] },
  }
  await page.clock.install()
  await openHome(page, [title('榜单'), shortcuts], { '/app/activity/list': activities })
  const popup = page.getByRole('dialog', { name: '活动' })
  await expect(popup.locator('[src*=nuts]')).toBeVisible()
  // Time enough for a second popup to come, yet there may be only one until the user closes it.
  await page.clock.runFor(5000)
  await expect(popup).toHaveCount(1)
  await popup.getByRole('button', { name: '关闭' }).tap()

  await openAddress(page, '/mePage')
  await expect(pageOf(page, '/mePage')).toBeVisible()
  // The second activity is due by now but has to wait while another page is on top. It comes after
  // the way back, so it must be put off and not dropped.
  await page.clock.runFor(5000)
  await expect(popup).toHaveCount(0)
  await page.goBack()
  await expect(popup.locator('[src*=bag]')).toBeVisible()
  await popup.getByRole('button', { name: '关闭' }).tap()

  const icons = page.getByRole('button', { name: '查看活动' })
  await expect(icons).toHaveCount(2)
  // The bottom edge of the last icon, its top plus its height, may not reach below the top of the
  // shortcut button, or the two would overlap.
  const lowest = await icons.last().boundingBox()
  const button = await page.getByRole('button', { name: '快捷入口' }).boundingBox()
  expect((lowest?.y ?? 0) + (lowest?.height ?? 0)).toBeLessThanOrEqual(button?.y ?? 0)
})

test('an activity whose picture is gone does not cover the page', async ({ page }) => {
  // The first picture doesn't exist, the second does. The popup must go straight to the second,
  // and after it is closed nothing may be left over the page.
  const activities = ['gone.png', 'icon/bag-1.svg'].map((picture, index) => {
    return { id: index + 1, img: `/pictures/${picture}`, enabled: 1 }
  })
  await openHome(page, [title('榜单')], { '/app/activity/list': activities })
  const popup = page.getByRole('dialog', { name: '活动' })
  await expect(popup.locator('img')).toHaveAttribute('src', /bag/)
  await popup.getByRole('button', { name: '关闭' }).tap()
  await expect(popup).toBeHidden()
})

test('a pull without a connection keeps what is on the page', async ({ page }) => {
  const brands = { lists: [{ brandFeatures: '山野好物', goodsList: [] }] }
  let isOnline = true
  const answer = (route: Route) =>
    isOnline ? route.fulfill({ json: { code: 0, data: brands } }) : route.abort()
  await openHome(page, [{ id: 'AppBrandImageBar' }, title('下面')], { '/tao/home/brand': answer })
  await expect(page.getByText('山野好物')).toBeVisible()
  // From here on the same handler drops the connection, so the pull finds nothing new and the
  // brands loaded earlier have to stay.
  isOnline = false
  await pullDownInVain(page)
  await expect(page.getByText('山野好物')).toBeVisible()
})

test.describe('on a phone far from China', () => {
  // New York is twelve hours behind China in May. The times of the rounds carry no zone, so
  // reading them as local time would put every countdown half a day out.
  test.use({ timezoneId: 'America/New_York' })

  test('the flash sale counts down to its next round, and asks for more after the last', async ({ page }) => {
    await setTime(page, '2026-05-01T09:30:00+08:00')
    const round = (ddqTime: string, status: number) => ({ ddqTime, status })
    const days = [
      [round('2026-05-01 08:00:00', 1), round('2026-05-01 10:00:00', 2), round('2026-05-01 12:00:00', 2)],
      [round('2026-05-01 12:00:00', 1), round('2026-05-02 00:00:00', 2)],
    ]
    // Each request takes the next list away: the first load gets the rounds up to noon, the next
    // one those up to midnight. A third would get no list at all.
    const rounds = (route: Route) =>
      route.fulfill({ json: { code: 0, data: { goodsList: [{ endPrice: 9 }], roundsList: days.shift() } } })
    await openHome(page, [{ id: 'AppTopMagicCube' }], {
      '/tao/home/hot': hotGoods(7),
      '/tao/home/ddq': rounds,
    })
    // From 9:30 to the round at 10:00 half an hour is left, and a few seconds have passed, hence
    // 0:29. The label says 9, the hour of the clock, although the running round began at 8:00.
    await expect(page.getByText(/9点场0:29:\d\d/)).toBeVisible()
    await page.clock.fastForward('01:00:00')
    await expect(page.getByText(/10点场1:29:\d\d/)).toBeVisible()
    // At 12:30 the first list has no round ahead any more. Only the second knows of midnight, 11
    // and a half hours away, so this text proves that the page has asked again.
    await page.clock.fastForward('02:00:00')
    await expect(page.getByText(/12点场11:29:\d\d/)).toBeVisible()
  })
})

test('the home page needs no styles that come with other pages', async ({ page }) => {
  await openApp(page, { preloads: true, replies: { '/app/activity/list': [] } })
  const home = pageOf(page, '/index')
  await home.locator('[data-list-items]').waitFor()
  // The styles of the other pages arrive later by preloading. Without them in the document there
  // would be nothing to compare, and the test would pass for no reason.
  await page.waitForFunction(() => [...document.styleSheets].some(({ href }) => href?.includes('/pages-')))
  const missing = await home.evaluate((root) => {
    const classesOf = (name: string) => {
      const sheets = [...document.styleSheets].filter(({ href }) => href?.includes(name))
      const rules = sheets.flatMap(({ cssRules }) => [...cssRules].map(({ cssText }) => cssText))
      // Collects class selectors in their escaped form, with a backslash and the sign after it
      // taken as part of the name. A class `w-1/2` is found as `.w-1\/2`, which is just what
      // `CSS.escape` yields below.
      return new Set(rules.join().match(/\.(\\.|[\w-])+/g))
    }
    const [own, others] = [classesOf('/start-'), classesOf('/pages-')]
    const used = [...root.querySelectorAll('[class]')].flatMap(({ classList }) => [...classList])
    return [...new Set(used)].filter((name) => {
      const selector = `.${CSS.escape(name)}`
      // A class counts as missing when only the later sheets style it. One that no sheet knows is
      // left out, since it has no look to lose.
      return others.has(selector) && !own.has(selector)
    })
  })
  expect(missing).toEqual([])
})
