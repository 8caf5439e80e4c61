/*
 * Tests the earnings page with fixed replies, for the user as well as for a friend. `openEarnings`
 * notes the category, period and user of each request for details, and `openTab` switches tabs and
 * waits until the new panel stands still. The tests then compare both the sums on the page and the
 * exact sequence of requests.
 */
import { openApp, ownUser } from './openApp.ts'
import { expect, type Locator, type Page, test } from './test.ts'

/**
 * Prices are in fen: 12345 + 55 = 12400 gives ￥124.00. The values in the details are in yuan, one
 * a number and one a string, and must be added as numbers: 1.1 + 2.20 = 3.30. The platform `abc`
 * has no details and shows zeros.
 */
const replies = {
  '/trade/brokerage-user/get': { brokeragePrice: 12345, frozenPrice: 55 },
  '/tk/user/feetab': [
    { title: '淘宝', platform: 'tb' },
    { title: '京东', platform: 'jd' },
    { title: '新店', platform: 'abc' },
  ],
  '/tk/user/feedetail': { tb: { count: 3, feeValue: 1.1 }, jd: { count: 2, feeValue: '2.20' } },
}

/** Answers the list of categories, periods and users whose earnings are asked for. */
async function openEarnings(page: Page, address: string) {
  // The listener is attached before the page opens, so the very first request is noted too.
  const asked: string[] = []
  page.on('request', (request) => {
    const { pathname, searchParams } = new URL(request.url())
    if (pathname.endsWith('/feedetail'))
      asked.push(['cid', 'type', 'uid'].map((key) => searchParams.get(key)).join())
  })
  await openApp(page, { preferences: ownUser(), address, replies })
  return asked
}

/** Returns the page of the tab, once it has come to rest. */
async function openTab(tabs: Page | Locator, name: string) {
  await tabs.getByRole('tab', { name }).tap()
  const panel = tabs.getByRole('tabpanel', { name })
  // A panel that is still sliding in is partly outside the window, so the full ratio means that it
  // has arrived.
  await expect(panel).toBeInViewport({ ratio: 1 })
  return panel
}

test('earnings are asked for by category and period, and add up to the fen', async ({ page }) => {
  const asked = await openEarnings(page, '/feeTabPage')
  await expect(page.getByText('￥124.00')).toBeVisible()
  await expect(page.getByText('总预估收入')).toBeVisible()
  await expect(page.locator('dd')).toHaveText(['5', '￥3.30'])
  await expect(page.getByRole('button', { name: '新店' })).toHaveText(/0单￥0$/)
  await expect(page.getByRole('button', { name: '淘宝' })).toBeDisabled()

  const settled = await openTab(page, '已结算')
  for (const period of ['上月', '今日', '近7日'])
    await expect((await openTab(settled, period)).getByText('总结算收入')).toBeVisible()
  // Each entry is category, period and user, where 0 is the user's own id. Opening 已结算 asks for
  // its first period at once, and each further tab adds one request.
  expect(asked).toEqual(['1,3,0', '6,3,0', '6,4,0', '6,1,0', '6,6,0'])
  await settled.getByRole('button', { name: '京东' }).last().tap()
  await expect(page.getByRole('heading', { name: '资金明细' })).toBeVisible()
})

test("a friend's page shows what that friend brings, and nothing of the user's own", async ({ page }) => {
  const asked = await openEarnings(page, '/feeTabPage?showName=小明&uid=7')
  await expect(page.getByRole('heading', { name: '小明的收益' })).toBeVisible()
  await expect(page.getByText('￥3.30')).toBeVisible()
  await expect(page.getByText('立即提现')).toHaveCount(0)
  const own = await openTab(page, '自购')
  await expect(own.getByRole('button', { name: '淘宝' })).toBeDisabled()
  // The id from the address goes into each request, also after a change of tab.
  expect(asked).toEqual(['1,3,7', '2,3,7'])
})

test('the earnings from friends lead to the orders of friends', async ({ page }) => {
  await openEarnings(page, '/feeTabPage?clickable=true')
  const friends = await openTab(page, '粉丝')
  await friends.getByRole('button', { name: '京东' }).first().tap()
  await expect(page.getByRole('tab', { name: '粉丝订单' })).toHaveAttribute('aria-selected', 'true')
  await expect(page.getByRole('tab', { name: '京东' })).toHaveAttribute('aria-selected', 'true')
})

test('a friend whom the server has not named is not taken for the user', async ({ page }) => {
  // A name without a `uid`. Falling back to 0 would show the user's own earnings under the
  // friend's name, so nothing may be asked at all.
  const asked = await openEarnings(page, '/feeTabPage?showName=小明')
  await expect(page.getByText('暂无数据')).toBeVisible()
  expect(asked).toEqual([])
})
