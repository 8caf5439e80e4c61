/*
 * Tests the list of pick-up stores and the page of a single store. The list is opened with
 * `selectMode` where a store is to be chosen, and a choice shows by the list page going away. The
 * position comes from the browser at once, late or not at all, and the tests check how order,
 * distances and requests follow from that. Other tests replace the server's replies to show
 * missing fields and failures.
 */
import { noteLaunches } from './launches.ts'
import { pageOf } from './locators.ts'
import { openApp } from './openApp.ts'
import { expect, type Page, type Route, test } from './test.ts'

const list = (page: Page) => pageOf(page, '/mallPickUpStoreListPage')
const names = (page: Page) => list(page).locator('strong')

test('the nearest store comes first, can be called and found on the map, and a tap hands it over', async ({
  page,
}) => {
  // Permission and position have to be there before the page opens, as it asks for them during its
  // start.
  await page.context().grantPermissions(['geolocation'])
  await page.context().setGeolocation({ latitude: 22.54, longitude: 114.06 })
  const launches = noteLaunches(page)
  await openApp(page, { address: '/mallPickUpStoreListPage?selectMode=true' })
  await expect(names(page)).toHaveText([/福田店/, /文三路店/, /察布查尔/, /东莞/])
  await expect(page.getByText('营业时间：10:00 - 22:00')).toBeVisible()

  await page.getByRole('button', { name: '拨打电话' }).first().tap()
  // The position and the first store lie about 0.0065 degrees of latitude and 0.0021 of longitude
  // apart, some 0.75 km, hence the leading zero.
  const distance = page.getByRole('button', { name: /^距离0\.\d\d千米$/ })
  await distance.tap()
  // Nobody knows where the last one lies, nor its number.
  await expect(page.getByRole('button', { name: '拨打电话' })).toHaveCount(3)
  await page.getByText('查看地图').tap()
  // The links are decoded to keep the names readable. A store with a position gets its
  // coordinates; the one without gets 0,0 and is searched by its address.
  await expect
    .poll(() => launches.map(({ url = '' }) => decodeURIComponent(url)))
    .toEqual([
      'tel:0755-88885678',
      'geo:22.5335,114.0579?q=22.5335,114.0579(南风生活馆·福田店)',
      'geo:0,0?q=广东省东莞市鸿福路 200 号',
    ])
  // The store is chosen by a tap on the card itself, 10 pixels below the distance. A tap on one of
  // its buttons would call or open the map instead.
  const { y = 0, height = 0 } = (await distance.boundingBox()) ?? {}
  await page.touchscreen.tap(60, y + height + 10)
  await expect(list(page)).toHaveCount(0)
})

test('who is slow to be found gets the stores first, and then their distances where they stand', async ({
  page,
}) => {
  await page.clock.install()
  await page.addInitScript(() => {
    // Holds the position back until the test dispatches `found`. No failure is reported either, so
    // the page has to stop waiting by itself.
    navigator.geolocation.getCurrentPosition = (succeed) =>
      window.addEventListener('found', () =>
        succeed({ coords: { latitude: 22.54, longitude: 114.06 } } as GeolocationPosition),
      )
  })
  await openApp(page, { address: '/mallPickUpStoreListPage?selectMode=true' })
  await expect(async () => {
    // Moves the timers on by half a second at each try, so the page's patience runs out without a
    // real wait.
    await page.clock.runFor(500)
    await expect(names(page)).toHaveCount(4, { timeout: 50 })
  }).toPass()
  const place = await names(page).last().boundingBox()
  await page.evaluate(() => window.dispatchEvent(new Event('found')))
  await expect(page.getByRole('button', { name: /^距离\d+\.\d\d千米$/ })).toHaveCount(3)
  // With the position known from the start, 福田店 came first. Here the order already on show has to
  // stay, and the last store may not move by a pixel.
  await expect(names(page)).toHaveText([/文三路店/, /福田店/, /察布查尔/, /东莞/])
  expect(await names(page).last().boundingBox()).toEqual(place)
})

test('a store that is closed can not be chosen, one of which nobody knows can', async ({ page }) => {
  // The second store has no `status` at all, which must not keep it from being chosen.
  const stores = [
    { id: 1, name: '旧店', status: 0 },
    { id: 2, name: '新店' },
  ]
  await openApp(page, {
    address: '/mallPickUpStoreListPage?selectMode=true',
    replies: { '/trade/delivery/pick-up-store/list': stores },
  })
  await names(page).first().tap()
  await expect(page.getByText('该门店已关闭')).toBeVisible()
  await names(page).last().tap()
  await expect(list(page)).toHaveCount(0)
})

test('without a position the stores come all the same, and a list that does not come is not an empty one', async ({
  page,
}) => {
  const asked: string[] = []
  // Served by the number of the request: the failure first, then the list after the tap. The entry
  // without an id has to be dropped.
  const replies = [
    { code: 500, msg: '系统繁忙' },
    { code: 0, data: [{ id: 5, name: '小店', distance: 3 }, { id: null }] },
  ]
  await openApp(page, {
    address: '/mallPickUpStoreListPage',
    replies: {
      '/trade/delivery/pick-up-store/list': (route: Route) => {
        asked.push(new URL(route.request().url()).search)
        return route.fulfill({ json: replies[asked.length - 1] })
      },
    },
  })
  await page.getByText('系统繁忙').tap()
  await expect(names(page)).toHaveText(['小店'])
  await expect(page.getByText('距离3.00千米')).toBeVisible()
  await expect(page.getByText('已关闭')).toBeVisible()
  // Both queries are empty: without a position, none is sent.
  expect(asked).toEqual(['', ''])
  await expect(page.getByRole('button', { name: '小店' })).toBeDisabled()
})

test('a store that is known shows at once; of another one only the server can say that it is gone', async ({
  page,
}) => {
  let isOnline = false
  // The address brings enough to show the store although its request is aborted. Nothing in it
  // tells where the store lies, so no way there is offered.
  await openApp(page, {
    address: '/mallPickUpStoreDetailPage?id=5&name=小店&phone=10086&openingTime=09:00&closingTime=21:00',
    replies: {
      '/trade/delivery/pick-up-store/get': (route: Route) => (isOnline ? route.fallback() : route.abort()),
    },
  })
  await expect(page.getByText('小店')).toBeVisible()
  await expect(page.getByText('营业时间：09:00 - 21:00')).toBeVisible()
  await expect(page.getByText('导航到店')).toHaveCount(0)

  // Only the part after the hash changes, so the app is not loaded anew and the replies stay in
  // force.
  await page.goto('/#/mallPickUpStoreDetailPage?id=404')
  await expect(page.getByText('网络异常')).toBeVisible()
  // A request that failed proves nothing about the store. That it does not exist may be said only
  // after the server has answered.
  await expect(page.getByText('门店不存在')).toHaveCount(0)
  isOnline = true
  await page.getByText('点击重试').tap()
  await expect(page.getByText('门店不存在')).toBeVisible()
  await page.goto('/#/mallPickUpStoreDetailPage?id=3')
  await expect(page.getByText(/^营业时间：周一至周五/)).toBeVisible()
})
