/*
 * Follows the ways from a goods page to the shop through their gates: login first, then
 * authorisation, then a converted link. openGoods opens the same goods each time, and a test
 * varies the user's preferences and the replies. Several tests flip a flag that a route handler
 * reads on each request, so an answer can change while the app keeps running.
 */
import { pageOf } from './locators.ts'
import { openAddress, openApp, ownUser, restart, type Start } from './openApp.ts'
import { expect, type Page, type Route, test } from './test.ts'

/**
 * Detail pages can be open on top of one another, so the newest one is meant.
 */
const goods = (page: Page) => pageOf(page, '/detail').last()
const goodsButton = (page: Page, name: string | RegExp) => goods(page).getByRole('button', { name })
const shop = (page: Page) => pageOf(page, '/webview')

function openGoods(page: Page, start: Start) {
  return openApp(page, {
    address: '/detail?goodsId=tb-100001',
    ...start,
  })
}

const waysToBuy = ['立即领券', '全部店铺优惠', /^购买返/]

test('no way into the shop passes the login and the authorisation by', async ({ page }) => {
  await openGoods(page, {})
  for (const way of waysToBuy) {
    await goodsButton(page, way).tap()
    await expect(page).toHaveURL(/login/)
    await page.goBack()
    await expect(page).toHaveURL(/detail/)
  }
  // The token is written straight into the app's storage, and the restart makes the app start with
  // it. The user is then logged in but not authorised, so the same buttons must now stop at the
  // dialog.
  await page.evaluate(
    (token) => localStorage.setItem('CapacitorStorage.accessToken', token),
    ownUser().accessToken,
  )
  await restart(page)
  for (const way of waysToBuy) {
    await goodsButton(page, way).tap()
    await expect(page.getByRole('dialog').getByRole('button', { name: '确认授权' })).toBeVisible()
    // Going back must close the dialog, or the next button could not be tapped.
    await page.goBack()
    await expect(page.getByRole('dialog')).toHaveCount(0)
  }
})

test('a lost answer about the authorisation is asked for again before goods are bought', async ({ page }) => {
  let isOffline = true
  await openGoods(page, {
    preferences: ownUser(),
    replies: {
      '/tk/user/tbchannel/authed': (route: Route) => (isOffline ? route.abort() : route.fallback()),
    },
  })
  await expect(goodsButton(page, '全部店铺优惠')).toBeAttached()
  isOffline = false
  await goodsButton(page, /^购买返/).tap()
  await expect(page.getByRole('dialog').getByRole('button', { name: '确认授权' })).toBeVisible()
})

test('an authorisation counts for all goods that are open', async ({ page }) => {
  await openGoods(page, { preferences: ownUser() })
  const reminder = page.getByLabel('淘宝授权')
  await expect(reminder).toHaveCount(1)
  await openAddress(page, '/detail?goodsId=tb-100002')
  // Both open pages show a reminder. Authorising from the newer one has to clear the older one
  // too, hence the count of zero below.
  await expect(reminder).toHaveCount(2)
  await reminder.last().tap()
  await page.getByRole('button', { name: '确认授权' }).tap()
  await expect(reminder).toHaveCount(0)
})

test('a shop whose link got lost stays closed, since its plain one brings no rebate', async ({ page }) => {
  let isLost = true
  // Stands in for the shop, so the frame loads without the network.
  await page.route('https://shop.example/*', (route) => route.fulfill({ body: 'a shop' }))
  await openGoods(page, {
    preferences: ownUser(),
    replies: {
      '/tk/user/tbchannel/authed': { auth: true },
      '/tao/shop/convert': (route: Route) =>
        isLost
          ? route.abort()
          : route.fulfill({ json: { code: 0, data: { link: 'https://shop.example/1' } } }),
    },
  })
  await goodsButton(page, '全部店铺优惠').tap()
  await expect(page.getByText('网络异常')).toBeVisible()
  // The failed conversion must not open a shop page. The second tap shows that the failure is not
  // remembered.
  await expect(shop(page)).toHaveCount(0)
  isLost = false
  await goodsButton(page, '全部店铺优惠').tap()
  await expect(shop(page).locator('iframe')).toHaveAttribute('src', 'https://shop.example/1')
})

test('rebates that only agents may see are shown to nobody else', async ({ page }) => {
  await openGoods(page, { replies: { '/app/common': { settleMode: 1 } } })
  await expect(goodsButton(page, '直达链接')).toBeVisible()
  await expect(goods(page).getByText(/返￥|购买赚/)).toHaveCount(0)
})
