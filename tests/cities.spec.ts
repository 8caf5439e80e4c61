/*
 * Checks how a city is chosen, from the list, by search or by the device's position, and that the
 * shops shown follow the choice. Longitude and latitude are kept in degrees and sent in millionths
 * of a degree. Where `shopsAround` answers, a shop's title repeats the longitude that was asked
 * for, so the text on the page proves which city the answer belongs to. Each test empties the
 * activity list through `noPopups`.
 */
import { pageOf } from './locators.ts'
import { openAddress, openApp } from './openApp.ts'
import { expect, type Route, test } from './test.ts'

const noPopups = { '/app/activity/list': [] }

test('shops around come from the city that the user has found in the list', async ({ page }) => {
  await openApp(page, { address: '/customDirPage?id=3', replies: noPopups })
  await page.getByRole('tab', { name: '美团' }).tap()
  await page.getByRole('button', { name: '去定位' }).tap()
  await pageOf(page, '/cityList').getByRole('button', { name: '搜索' }).tap()
  await page.getByRole('textbox').fill('京')
  // The search matches within a name: both cities end in the character that was typed.
  await expect(pageOf(page, '/search').locator('li')).toHaveText(['北京', '南京'])
  // Enter must not take a city from the typed text; the user is told to choose one from the list.
  await page.getByRole('textbox').press('Enter')
  await expect(page.getByText('请选择列表中的城市')).toBeVisible()
  // The position goes out as whole numbers: longitude 118.8 becomes 118800000 and latitude 32.06
  // becomes 32060000.
  const shops = page.waitForRequest(/mt\/goods\/list.*longitude=118800000&latitude=32060000/)
  // The city list has a button with this name as well, so only visible ones count and the last is
  // taken.
  await page.getByRole('button', { name: '南京' }).locator('visible=true').last().tap()
  await shops
  await expect(page.getByRole('tab', { selected: true })).toHaveText('美团')
  await expect(page.getByRole('button', { name: '南京' })).toBeVisible()
})

/** Each reply has one shop, named after the place for which it was asked. */
const shopsAround = (route: Route) => {
  // The title serves as the id too, so shops of different places never share an id.
  const title = `经度${new URL(route.request().url()).searchParams.get('longitude')}`
  return route.fulfill({ json: { code: 0, data: { list: [{ goodsId: title, title }], total: 1 } } })
}
/**
 * Preferences are strings. 120.16 degrees is asked for as 120160000, which gives the title
 * `经度120160000`.
 */
const inHangzhou = { agree: 'true', curCity: '杭州', longitude: '120.16', latitude: '30.27' }

test('a page shows the shops of the city that the user has chosen elsewhere', async ({ page }) => {
  const shops = { id: 'AppProductList', property: { dataType: 'listMtGoods', itemType: '4', style: {} } }
  const home = {
    property: { tabBar: { items: [{ text: '首页', url: '/customHomePage' }] } },
    home: { components: [shops] },
  }
  await openApp(page, {
    preferences: inHangzhou,
    replies: { ...noPopups, '/promotion/diy-template/used': home, '/mt/goods/list': shopsAround },
  })
  await expect(page.getByText('经度120160000')).toBeVisible()
  // The home page has loaded its shops before the list opens, so it has to ask again when the city
  // changes.
  await openAddress(page, '/cityList')
  await page.getByRole('button', { name: '南京' }).first().tap()
  await expect(page.getByText('经度118800000')).toBeVisible()
  await expect(page.getByText('经度120160000')).toHaveCount(0)
})

test('a search shows no shops of the former city when those of the new one get lost', async ({ page }) => {
  // Lets the first search succeed, loses the one for the new city, and then lets the retry
  // through.
  let isLost = false
  await openApp(page, {
    preferences: inHangzhou,
    address: '/customDirPage?id=3',
    replies: {
      ...noPopups,
      '/mt/goods/list': (route: Route) => (isLost ? route.abort() : shopsAround(route)),
    },
  })
  await page.getByRole('tab', { name: '美团' }).tap()
  await expect(page.getByText('经度120160000')).toBeVisible()
  isLost = true
  await page.getByRole('button', { name: '杭州' }).tap()
  await pageOf(page, '/cityList').getByRole('button', { name: '南京' }).first().tap()
  await expect(page.getByText('点击重试')).toBeVisible()
  // The old shops must go although nothing has come to replace them; otherwise they would pass for
  // shops of the new city.
  await expect(page.getByText('经度120160000')).toHaveCount(0)
  isLost = false
  await page.getByText('点击重试').tap()
  await expect(page.getByText('经度118800000')).toBeVisible()
})

test('a search that begins before the cities are there finds them, and says when there is none', async ({
  page,
}) => {
  let isAskedAgain = false
  // The first request is neither answered nor aborted and so stays pending. Later ones fall
  // through to the usual reply, so the cities found can only come from a second request.
  const cityList = async (route: Route) => {
    if (isAskedAgain) await route.fallback()
    isAskedAgain = true
  }
  await openApp(page, { address: '/cityList', replies: { ...noPopups, '/system/area/cityList': cityList } })
  await pageOf(page, '/cityList').getByRole('button', { name: '搜索' }).tap()
  await page.getByRole('textbox').fill('京')
  await expect(pageOf(page, '/search').locator('li')).toHaveText(['北京', '南京'])
  await page.getByRole('textbox').fill('京京')
  await expect(page.getByText('没有找到这个城市')).toBeVisible()
})

test('a city without a position is not taken', async ({ page }) => {
  // The stored city has no coordinates here, and its name must survive the failed choice below.
  await openApp(page, {
    address: '/cityList',
    preferences: { agree: 'true', curCity: '杭州' },
    replies: noPopups,
  })
  await page.getByText('S', { exact: true }).last().tap()
  await page.getByRole('button', { name: '三沙' }).tap()
  await expect(page.getByText('未能获取该城市的位置，请稍后重试')).toBeVisible()
  await expect(page.getByText('当前城市: 杭州')).toBeVisible()
})

test('the present position brings its city, and a refusal leads to the settings', async ({
  page,
  context,
}) => {
  await openApp(page, { address: '/cityList', replies: noPopups })
  await page.getByRole('button', { name: '重新定位' }).tap()
  await expect(page.getByText('定位权限被拒绝，是否前往设置开启定位权限？')).toBeVisible()
  await page.getByRole('button', { name: '取消' }).tap()
  // The first attempt needs the permission to be missing, so it is granted only after the refusal
  // was shown.
  await context.grantPermissions(['geolocation'])
  await context.setGeolocation({ latitude: 22.54, longitude: 114.06 })
  await page.getByRole('button', { name: '重新定位' }).tap()
  // Leaving the list is awaited first, since the stored values are read once, without retrying.
  await expect(page).not.toHaveURL(/cityList/)
  const kept = await page.evaluate(() =>
    ['curCity', 'latitude', 'longitude'].map((key) => localStorage.getItem(`CapacitorStorage.${key}`)),
  )
  expect(kept).toEqual(['深圳', '22.54', '114.06'])
})
