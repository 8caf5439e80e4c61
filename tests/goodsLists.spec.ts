/*
 * Checks how lists of goods load page by page, recover from failures, and behave when they are
 * scrolled, sorted, searched or switched between tabs. Most tests pass openList a handler that
 * reads the page or category from the request and answers with shelfPage. The handlers close over
 * local flags, counters or promises, so a test changes later replies by changing these. Titles
 * such as 精选第11件 tell which list the goods belong to and how far it has loaded.
 */
import { reconnect } from './openApp.ts'
import { numberIn, openList, scrollToEnd, scrollUntilSeen, shelfPage } from './shelf.ts'
import { drag, swipe } from './swipe.ts'
import { expect, type Route, test } from './test.ts'

const categories = [
  { title: '女装', cid: 1 },
  { title: '母婴', cid: 2 },
]

test('a list asks for each page once, as far as there are goods', async ({ page }) => {
  const asked: number[] = []
  const answerPage = (route: Route) => {
    asked.push(numberIn(route, 'pageId'))
    return route.fulfill(shelfPage('精选', 25, numberIn(route, 'pageId')))
  }
  await openList(page, '/listTb', { '/tao/goods/cate': [], '/tao/goods/list': answerPage })
  await expect(page.getByText('精选第1件')).toBeVisible()
  await scrollUntilSeen(page, page.getByText('精选第25件'))
  await expect(page.getByText('我是有底线的')).toBeVisible()
  // The exact array proves order, no repeats and no request beyond the end: 25 goods take three
  // pages here, while the 20 goods of a later test take two.
  expect(asked).toEqual([1, 2, 3])
})

/** A busy phone reports late, and all at once, what has come into sight and left it. */
function reportSightLate() {
  // This function runs inside the page, so it can use nothing from this module. The built-in class
  // is kept in a constant because the subclass takes its place on window.
  const Observer = window.IntersectionObserver
  window.IntersectionObserver = class extends Observer {
    constructor(callback: IntersectionObserverCallback, options?: IntersectionObserverInit) {
      const changes: IntersectionObserverEntry[] = []
      super((entries, observer) => {
        // Only a report that finds the queue empty starts the timer, so the length must be tested
        // before the push. A report at 0 ms and another at 300 ms reach the callback together at
        // 1000 ms. splice(0) hands them over and empties the queue, so that the next report starts
        // a new timer.
        if (changes.length === 0) setTimeout(() => callback(changes.splice(0), observer), 1000)
        changes.push(...entries)
      }, options)
    }
  }
}

test('a list that is scrolled to its end faster than the phone reports it goes on', async ({ page }) => {
  // The replacement must be registered before the app opens, or the app would create its observers
  // from the built-in class.
  await page.addInitScript(reportSightLate)
  await openList(page, '/listTb', {
    '/tao/goods/cate': [],
    '/tao/goods/list': (route: Route) => route.fulfill(shelfPage('精选', 20, numberIn(route, 'pageId'))),
  })
  await expect(page.getByText('精选第1件')).toBeVisible()
  await scrollToEnd(page)
  await expect(page.getByText('精选第11件')).toBeAttached()
})

test('a failed page keeps the goods, and is asked for again with a tap', async ({ page }) => {
  const asked: number[] = []
  const failing = new Set([1, 2])
  const answerPage = (route: Route) => {
    const number = numberIn(route, 'pageId')
    asked.push(number)
    // delete returns true only while the number is still in the set, so pages 1 and 2 fail once
    // each and succeed the second time. That gives the expected [1, 1, 2, 2].
    return failing.delete(number) ? route.abort() : route.fulfill(shelfPage('精选', 20, number))
  }
  await openList(page, '/listTb', { '/tao/goods/cate': [], '/tao/goods/list': answerPage })
  await page.getByRole('button', { name: '网络异常 点击重试' }).tap()
  await expect(page.getByText('精选第1件')).toBeVisible()
  await scrollToEnd(page)
  await page.getByRole('button', { name: '网络异常' }).tap()
  await scrollUntilSeen(page, page.getByText('精选第20件'))
  expect(asked).toEqual([1, 1, 2, 2])
})

test('the next page comes by itself when the network returns', async ({ page }) => {
  let isOnline = false
  const answerPage = (route: Route) => {
    const number = numberIn(route, 'pageId')
    return number === 1 || isOnline ? route.fulfill(shelfPage('精选', 20, number)) : route.abort()
  }
  await openList(page, '/listTb', { '/tao/goods/cate': [], '/tao/goods/list': answerPage })
  await expect(page.getByText('精选第1件')).toBeVisible()
  await scrollToEnd(page)
  await expect(page.getByRole('button', { name: '网络异常' })).toBeVisible()
  // The flag is set before reconnect, because the request that follows the reconnection must
  // already find a working network. No button is tapped here.
  isOnline = true
  await reconnect(page)
  await expect(page.getByText('精选第11件')).toBeAttached()
})

test('a late reply stays with its own tab', async ({ page }) => {
  const late = Promise.withResolvers<void>()
  const answerPage = async (route: Route) => {
    const cid = numberIn(route, 'cids')
    // Only the goods of 女装 wait for the promise, so 母婴, which is tapped later, gets its reply
    // first.
    if (cid === 1) await late.promise
    await route.fulfill(shelfPage(['精选', '女装', '母婴'][cid] ?? '', 5, 1))
  }
  await openList(page, '/listTb', { '/tao/goods/cate': categories, '/tao/goods/list': answerPage })
  await page.getByRole('tab', { name: '女装' }).tap()
  await page.getByRole('tab', { name: '母婴' }).tap()
  await expect(page.getByText('母婴第1件')).toBeInViewport({ ratio: 1 })
  late.resolve()
  await expect(page.getByText('女装第1件')).toBeAttached()
  // The same check as before the late reply: the goods of 女装 are now in the document but must not
  // have moved 母婴 out of sight. The swipe then shows that they landed in their own tab.
  await expect(page.getByText('母婴第1件')).toBeInViewport({ ratio: 1 })
  await swipe(page, page.getByText('母婴第1件'), 250)
  await expect(page.getByText('女装第1件')).toBeInViewport({ ratio: 1 })
})

test('a late reply of the order before is dropped', async ({ page }) => {
  const late = Promise.withResolvers<void>()
  const answerPage = async (route: Route) => {
    const sort = new URL(route.request().url()).searchParams.get('sortField')
    // A request without a sort order has an empty or missing sortField, and only that one is held
    // back.
    if (!sort) await late.promise
    await route.fulfill(shelfPage(sort ? '热卖' : '综合', 5, 1))
  }
  await openList(page, '/customDirPage?id=3&keyword=%E6%9D%AF', { '/taoke-self/goods/search': answerPage })
  await page.getByRole('button', { name: '销量' }).tap()
  await expect(page.getByText('热卖第1件')).toBeVisible()
  // The pattern finds the held request by its empty sortField. The wait is set up before the
  // release so that it cannot miss the reply, and it is awaited because otherwise the check for
  // absent goods would pass before the late reply came.
  const reply = page.waitForResponse(/goods\/search.*sortField=&/)
  late.resolve()
  await reply
  await expect(page.getByText('综合第1件')).not.toBeAttached()
  await expect(page.getByText('热卖第1件')).toBeVisible()
})

test('search results load anew when they are pulled down and when the same words are searched again', async ({
  page,
}) => {
  let loads = 0
  const answerPage = (route: Route) => {
    const number = numberIn(route, 'pageNo')
    // Only requests for the first page count as a new load. Further pages keep the number, so the
    // batch in a title tells which load the goods came from.
    if (number === 1) loads++
    return route.fulfill(shelfPage(`第${loads}批`, 30, number))
  }
  await openList(page, '/customDirPage?id=3&keyword=%E6%9D%AF', { '/taoke-self/goods/search': answerPage })
  await expect(page.getByText('第1批第1件')).toBeVisible()
  await drag(page, [180, 250], [180, 650])
  await expect(page.getByText('第2批第1件')).toBeInViewport()

  // Searching from the end of the list makes the last check stricter: the new first goods must be
  // in view, so the list has to return to its top.
  await scrollToEnd(page)
  await page.getByRole('textbox').press('Enter')
  await expect(page.getByText('第3批第1件')).toBeInViewport()
})

test('search results have the whole page once the components above them are scrolled away', async ({
  page,
}) => {
  const components = [
    ...['上', '中', '下'].map((title) => ({ id: 'TitleBar', property: { title, height: 300 } })),
    { id: 'SearchTabBar', property: { platforms: [{ name: '精选', platform: 'local' }], showSort: true } },
    { id: 'AppSearchProductList', property: { itemType: '0', layoutType: 'oneCol' } },
  ]
  await openList(page, '/customDirPage?id=3&keyword=%E6%9D%AF', {
    '/promotion/diy-page/get': { property: { components } },
    '/taoke-self/goods/search': (route: Route) => route.fulfill(shelfPage('精选', 10, 1)),
  })
  const last = page.getByText('精选第10件')
  // One drag covers 600 pixels and may not be enough, so drag and look are repeated until the last
  // goods are seen. The short inner timeout keeps a failed round from using up the time.
  await expect(async () => {
    await drag(page, [180, 700], [180, 100])
    await expect(last).toBeInViewport({ timeout: 300 })
  }).toPass()
  // The tabs must still be wholly visible after the titles above them have gone.
  await expect(page.getByRole('tab', { name: '精选' })).toBeInViewport({ ratio: 1 })
  await expect(async () => {
    await drag(page, [180, 300], [180, 700])
    await expect(page.getByText('上', { exact: true })).toBeInViewport({ timeout: 300 })
  }).toPass()
})

test('the head of a platform page goes away with the goods and stands still while tabs change', async ({
  page,
}) => {
  const answerPage = (route: Route) => route.fulfill(shelfPage('精选', 30, numberIn(route, 'pageId')))
  await openList(page, '/listTb', { '/tao/goods/cate': categories, '/tao/goods/list': answerPage })
  const steps = page.getByText('简单三步 轻松领返利')
  const tab = page.getByRole('tab', { name: '母婴' })
  await expect(page.getByText('精选第1件')).toBeVisible()
  await scrollToEnd(page)
  await expect(steps).not.toBeInViewport()
  await expect(tab).toBeInViewport({ ratio: 1 })
  await tab.tap()
  await expect(tab).toHaveAttribute('aria-selected', 'true')
  // Changing the tab must not bring the head back, even though the new tab has not been scrolled
  // itself.
  await expect(steps).not.toBeInViewport()
})

test('Douyin categories that did not arrive can be asked for again', async ({ page }) => {
  let isOffline = true
  const answerCategories = (route: Route) =>
    isOffline ? route.abort() : route.fulfill({ json: { code: 0, data: categories } })
  await openList(page, '/listDy', { '/ku/dy/goods/cate': answerCategories })
  const retry = page.getByRole('button', { name: '网络异常 点击重试' })
  await expect(retry).toBeVisible()
  isOffline = false
  await retry.tap()
  await expect(page.getByRole('tab', { name: '母婴' })).toBeVisible()
})

test('on a narrow phone a price before the coupon shows whole or not at all', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 900 })
  const goods = { title: '保温杯', endPrice: 88.9, startPrice: 96.9, feePlatform: 1.78 }
  const list = [goods, { ...goods, endPrice: 8, startPrice: 9 }]
  await openList(page, '/listTb', { '/tao/goods/cate': [], '/tao/goods/list': { list, total: 2 } })
  // Not in the viewport means that no part of the price is visible, so a price cut in half fails
  // here. 96.9 beside 88.9 is too wide for this screen, while 9 beside 8 fits.
  await expect(page.getByText('￥96.9')).not.toBeInViewport()
  await expect(page.getByText('￥9', { exact: true })).toBeInViewport({ ratio: 1 })
})

test('in two columns on a narrow phone every price shows whole', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 900 })
  const list = ['tb', 'mt'].map((platform) => ({
    platform,
    title: platform,
    endPrice: 12999.9,
    feePlatform: 26,
  }))
  const property = { dataType: 'listTbGoods', itemType: '4', layoutType: 'twoCol' }
  await openList(page, '/customDirPage?id=5', {
    '/promotion/diy-page/get': { property: { components: [{ id: 'AppProductList', property }] } },
    '/tao/goods/list': { list, total: 2 },
  })
  const prices = page.getByText('12999.9')
  // The count is awaited first because all() takes the elements present at that moment and does
  // not wait for more.
  await expect(prices).toHaveCount(2)
  for (const price of await prices.all()) await expect(price).toBeInViewport({ ratio: 1 })
})

test('categories that did not arrive say so and can be asked for again', async ({ page }) => {
  let isOnline = false
  // Builds a handler around a reply. It reads the flag at each request, not when it is built, so
  // setting isOnline later is enough to change the answer.
  const whenOnline = (reply: object) => (route: Route) => (isOnline ? route.fulfill(reply) : route.abort())
  await openList(page, '/listTb', {
    '/tao/goods/cate': whenOnline({ json: { code: 0, data: categories } }),
    '/tao/goods/list': whenOnline(shelfPage('精选', 3, 1)),
  })
  const retry = page.getByRole('button', { name: '网络异常 点击重试' })
  await expect(retry).toBeVisible()
  isOnline = true
  await retry.tap()
  await expect(page.getByText('精选第1件')).toBeVisible()
  // The first retry brought back the goods, but the categories have a retry of their own. After it
  // the tabs must be exactly these three in this order, with 精选 in front although the reply does
  // not contain it.
  await page.getByRole('button', { name: '更多分类加载失败 点击重试' }).tap()
  await expect(page.getByRole('tab')).toHaveText(['精选', '女装', '母婴'])
})
