/*
 * Covers the list of local offers, which depends on where the phone is. standIn grants the
 * position and sets it; called before openLocalLife it is known from the start, called later it
 * stands for a permission given afterwards or for a journey. The handlers name offers after the
 * request that brought them, by number, kind, page or city, so the text on the screen tells which
 * reply the list is showing. Failures are switched on for certain requests, and the tests then
 * look at what stays and what is asked for again.
 */
import { topPage } from './locators.ts'
import { openApp } from './openApp.ts'
import { comeToRest, pullDown } from './swipe.ts'
import { expect, type Page, type Route, test } from './test.ts'

/**
 * The keyword differs from the title, so a request shows which of the two was sent. 酒店 has no
 * keyword and no kinds below it.
 */
const categories = {
  list: [
    { title: '美食', val: 100, keyword: '吃', children: [{ title: '火锅', val: 101 }] },
    { title: '酒店', val: 400, children: [] },
  ],
}

/**
 * The distance decides whether an offer is shown: 500 is, 100,001 is too far, and an empty one
 * counts as unknown and is kept.
 */
const offer = (name: string, distance: number | '' = 500) => ({ item_title: name, price: 9.9, distance })

const list = (offers: unknown[]) => ({ json: { code: 0, msg: '', data: offers, min_id: 2 } })

const openLocalLife = (page: Page, replies: Record<string, unknown> = {}) =>
  openApp(page, { address: '/listDyLocal', replies: { '/app/activity/list': [], ...replies } })

async function standIn(page: Page, latitude: number, longitude: number) {
  await page.context().grantPermissions(['geolocation'])
  await page.context().setGeolocation({ latitude, longitude })
}

test('without a position the list says so, and a tap asks for it again', async ({ page }) => {
  await openLocalLife(page)
  const question = page.getByText('是否允许在使用过程中获取您的定位信息')
  const needsPosition = page.getByRole('button', { name: '展示附近商家和团购商品需要您的位置' })
  await expect(question).toBeVisible()
  await page.getByRole('button', { name: '否' }).tap()
  await needsPosition.tap()
  await page.getByRole('button', { name: '是', exact: true }).tap()
  // The question of the application was answered with yes, but the browser has not granted the
  // position yet, so the button has to stay.
  await page.getByRole('button', { name: '取消' }).tap()
  await expect(needsPosition).toBeVisible()

  await standIn(page, 30.27, 120.16)
  // The position is there now. One tap is enough, and the question must not come a second time.
  await needsPosition.tap()
  await expect(page.getByText('杭州')).toBeVisible()
  await expect(page.getByText('km').first()).toBeVisible()
  await page.getByRole('tab', { name: '丽人' }).tap()
  await expect(page.getByRole('button', { name: '美甲' })).toBeVisible()
  await expect(question).toHaveCount(0)
})

test('offers come in the order and of the kind that was tapped, none from another town', async ({ page }) => {
  await standIn(page, 22.54, 114.06)
  const asked: string[] = []
  await openLocalLife(page, {
    '/ku/dy/life/category/list': categories,
    '/tk/user/getcity': { city: '深圳市', cityCode: 440300 },
    '/ku/dy/life/goods/list': (route: Route) => {
      const query = new URL(route.request().url()).searchParams
      // Further pages are empty and are not noted, so asked gets one entry for each new list,
      // however far it loads on.
      if (query.get('page') !== '1') return route.fulfill(list([]))
      asked.push(['categoryId', 'sort'].map((key) => query.get(key)).join())
      // The pattern also fixes the order of the parameters. %E5%90%83 is the keyword 吃 as it
      // stands in an address.
      expect(query.toString()).toMatch(/cityCode=440300&longitude=114.06&latitude=22.54&keyword=%E5%90%83/)
      // The number of requests so far becomes part of the name. The loop below can thus wait for
      // the reply to its own tap: after one request the next offer has to be 第2份.
      return route.fulfill(list([offer(`第${asked.length}份`), offer('远方', 100_001), offer('某处', '')]))
    },
  })
  await expect(page.getByText('第1份')).toBeVisible()
  await expect(page.getByText('某处')).toBeVisible()
  await expect(page.getByText('远方')).toHaveCount(0)
  for (const name of ['销量', '销量', '距离', '价格', '距离', '火锅']) {
    const count = asked.length
    await page.getByRole('button', { name }).tap()
    await expect(page.getByText(`第${count + 1}份`)).toBeVisible()
  }
  // The first entry comes from opening the page. The first tap on 销量 asks with 1 again and the
  // second with 2, 距离 gives 3 both times and 价格 gives 5. The tap on 火锅 changes the category to 101
  // and keeps the order 3.
  expect(asked).toEqual(['100,1', '100,1', '100,2', '100,3', '100,5', '100,3', '101,3'])
})

test('a pull in vain leaves the offers of the kind that was tapped, and further ones follow', async ({
  page,
}) => {
  await standIn(page, 22.54, 114.06)
  let fails = false
  await openLocalLife(page, {
    '/ku/dy/life/category/list': categories,
    '/ku/dy/life/goods/list': (route: Route) => {
      const query = new URL(route.request().url()).searchParams
      const place = `第${query.get('categoryId')}类第${query.get('page')}页`
      // Three pages of 20 offers, numbered from 0, and an empty fourth one that marks the end. The
      // last offer is therefore 第101类第3页19.
      const found = Array.from({ length: query.get('page') === '4' ? 0 : 20 }, (_, number) =>
        offer(`${place}${number}`),
      )
      return fails ? route.abort() : route.fulfill(list(found))
    },
  })
  await page.getByRole('button', { name: '火锅' }).tap()
  const first = page.getByText('第101类第1页0')
  await expect(first).toBeVisible()
  fails = true
  await comeToRest(page, topPage(page))
  // Awaited from before the pull, so that the check after it is made when the refresh has really
  // been tried and has failed.
  const failure = page.waitForEvent('requestfailed')
  await pullDown(page)
  await failure
  await expect(first).toBeVisible()
  fails = false
  const scroller = page.getByRole('tabpanel').locator('[data-scroller]')
  // A scroll to the end may bring just one more page, which moves the end down. It is repeated
  // until the closing line is in sight.
  await expect(async () => {
    await scroller.evaluate((list) => list.scrollTo(0, list.scrollHeight))
    await expect(page.getByText('我是有底线的')).toBeInViewport({ timeout: 100 })
  }).toPass()
  await expect(page.getByText('第101类第3页19')).toBeVisible()
})

test('offers go on behind those that are too far away, and after a journey all are those of the new city', async ({
  page,
}) => {
  await standIn(page, 22.54, 114.06)
  await openLocalLife(page, {
    '/ku/dy/life/category/list': categories,
    '/tk/user/getcity': (route: Route) => {
      // The longitude in the address decides the city, so the same handler serves before and after
      // the journey.
      const isInSouth = route.request().url().includes('114.06')
      const data = isInSouth ? { city: '深圳市', cityCode: 440300 } : { city: '杭州市', cityCode: 330100 }
      return route.fulfill({ json: { code: 0, data } })
    },
    '/ku/dy/life/goods/list': (route: Route) => {
      const query = new URL(route.request().url()).searchParams
      const near = offer(`${query.get('categoryId')}在${query.get('cityCode')}`)
      // Page 1 has only an offer that is too far away, page 2 the near one, and any later page is
      // empty. Nothing of page 1 can be shown, so the list has to ask for page 2 without being
      // scrolled.
      return route.fulfill(list([[offer('远方', 100_001)], [near]][Number(query.get('page')) - 1] ?? []))
    },
  })
  await expect(page.getByText('100在440300')).toBeVisible()
  // Opens the second tab before the journey, so that both tabs hold offers of the old city.
  await page.getByRole('tab', { name: '酒店' }).tap()
  await expect(page.getByText('400在440300')).toBeVisible()
  await standIn(page, 30.27, 120.16)
  await comeToRest(page, topPage(page))
  await pullDown(page)
  await expect(page.getByText('400在330100')).toBeVisible()
  // This tab was not the one that was pulled, and still it must not show what it had loaded for
  // the old city.
  await page.getByRole('tab', { name: '美食' }).tap()
  await expect(page.getByText('100在330100')).toBeVisible()
  await expect(page.getByText('440300')).toHaveCount(0)
})

test('what could not be loaded is asked for again, and ten pages are the end', async ({ page }) => {
  await standIn(page, 22.54, 114.06)
  const failing = new Set(['/category', '/goods1', '/goods3'])
  const asked: number[] = []
  await openLocalLife(page, {
    '/ku/dy/life/category/list': (route: Route) =>
      failing.delete('/category') ? route.abort() : route.fulfill({ json: { code: 0, data: categories } }),
    '/ku/dy/life/goods/list': (route: Route) => {
      const number = Number(new URL(route.request().url()).searchParams.get('page'))
      // delete returns true only while the entry is in the set, so each entry makes one request
      // fail and the repeated one goes through.
      if (failing.delete(`/goods${number}`)) return route.abort()
      asked.push(number)
      return route.fulfill(list(Array.from({ length: 20 }, (_, place) => offer(`${number}-${place + 1}`))))
    },
  })
  // The categories fail first. Offers are asked for only when they are there, and their first page
  // fails as well, which is why a second retry follows.
  await page.getByRole('button', { name: '网络异常 点击重试' }).tap()
  // The first button may still be fading out.
  await page.getByRole('tabpanel').getByRole('button', { name: '网络异常 点击重试' }).tap()
  await expect(page.getByText('1-1', { exact: true })).toBeVisible()
  const scroller = page.getByRole('tabpanel').locator('[data-scroller]')
  await expect(async () => {
    await scroller.evaluate((list) => list.scrollTo(0, list.scrollHeight))
    const retry = page.getByRole('button', { name: '网络异常' })
    // Page 3 fails once on the way down. The button is there only then, so the tap depends on it.
    if (await retry.isVisible()) await retry.tap()
    await expect(page.getByText('我是有底线的')).toBeInViewport({ timeout: 100 })
  }).toPass({ intervals: [50] })
  // Every page is full, so no reply tells the list to stop: it has to end by itself after page 10.
  // Failed requests are not noted, which leaves page 3 in the row once.
  expect(asked).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10])
})
