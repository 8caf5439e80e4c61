/*
 * Follows special offers from their lists to the order: an exchange for points, a flash sale and a
 * discount, along with activities that fail to load or no longer exist. The purchases go through
 * order, which ends at the confirmation, and then compare amounts with those seen before. The
 * tests of failing activities count or collect the requests for goods, since none may go out while
 * the activity is unknown.
 */
import { pageOf, tapBack } from './locators.ts'
import { openApp, ownUser } from './openApp.ts'
import { expect, type Page, type Route, test } from './test.ts'

/** From the page of goods to their order. */
async function order(page: Page, label: string) {
  await page.getByRole('button', { name: label }).tap()
  // The label is tapped twice: first on the page of goods, then on the last button that bears it,
  // which leads on to the confirmation.
  await page.getByRole('button', { name: label }).last().tap()
  await expect(pageOf(page, '/mallOrderConfirmPage')).toBeVisible()
}

test('goods are had for points, and afterwards there are fewer', async ({ page }) => {
  await openApp(page, { preferences: ownUser(), address: '/customDirPage?id=15' })
  await page.getByText('积分商城').tap()
  const list = pageOf(page, '/mallPointProductListPage')
  await expect(list.getByText('2295')).toBeVisible()
  await list.getByRole('button', { name: '1740积分' }).first().tap()
  await order(page, '立即兑换')
  await expect(page.getByText('兑换积分1740')).toBeVisible()
  await page.getByRole('button', { name: '提交订单' }).tap()
  await expect(pageOf(page, '/mallOrderDetailPage')).toBeVisible()
  await tapBack(page)
  await tapBack(page)
  // 2295 - 1740 = 555. The list was opened before the purchase, so it has to renew the balance on
  // return.
  await expect(list.getByText('555')).toBeVisible()
  await list.getByRole('button', { name: '积分明细' }).tap()
  await expect(page.getByText('-1740')).toBeVisible()
})

test('who buys in a flash sale pays its price', async ({ page }) => {
  await openApp(page, { preferences: ownUser(), address: '/customDirPage?id=15' })
  await page.getByText('限时秒杀').first().tap()
  const running = pageOf(page, '/mallSeckillListPage').getByRole('button', { name: '马上抢' })
  // Goods marked as 100% taken are passed over. The price is read before the tap, to be compared
  // with the one in the order.
  const goods = running.filter({ hasNotText: '已抢100%' }).first()
  const price = await goods.locator('strong').innerText()
  await goods.tap()
  await order(page, '立即抢购')
  await expect(pageOf(page, '/mallOrderConfirmPage').locator('footer strong')).toHaveText(price)
})

test('an activity that cannot be loaded shows no goods but a way to try again', async ({ page }) => {
  const asked: URLSearchParams[] = []
  let isOnline = false
  await openApp(page, {
    preferences: ownUser(),
    address: '/mallRewardActivityPage?activityId=1',
    replies: {
      '/promotion/reward-activity/list-by-spu-id': (route: Route) =>
        isOnline ? route.fallback() : route.abort(),
      '/product/spu/page': (route: Route) => {
        asked.push(new URL(route.request().url()).searchParams)
        // Records the query and passes the request on to the handlers registered before this one.
        return route.fallback()
      },
    },
  })
  const retry = page.getByText('点击重试')
  await expect(retry).toBeVisible()
  await expect(page.getByText('暂无活动商品')).toHaveCount(0)
  // The retry is already visible here, so the first attempt is over and has asked for no goods.
  expect(asked).toHaveLength(0)
  isOnline = true
  await retry.tap()
  await expect(page.getByText('满199元减30元')).toBeVisible()
  const [label, rule] = await Promise.all(
    ['满减：', '满199元减30元'].map((text) => page.getByText(text).boundingBox()),
  )
  // Equal x means that the label and the rule line up on the left.
  expect(rule?.x).toBe(label?.x)
  await expect(page.getByRole('heading', { name: '居家满减' })).toBeVisible()
  expect(asked[0]?.get('categoryIds')).toBe('9')
})

for (const [name, address] of [
  ['a discount', '/mallRewardActivityPage?activityId=404'],
  ['a flash sale', '/mallGoodsDetailPage?id=100004&activityId=404&type=seckill'],
  ['an exchange for points', '/mallGoodsDetailPage?id=100003&activityId=404&type=point'],
] as const) {
  test(`${name} that is gone says so, and lists no goods`, async ({ page }) => {
    let lists = 0
    // Number turns true into 1, so this counts the requests for goods. The count is read only
    // after the message has appeared.
    page.on('request', (request) => (lists += Number(request.url().includes('/product/spu/page'))))
    await openApp(page, { preferences: ownUser(), address })
    await expect(page.getByText('活动不存在或已结束')).toBeVisible()
    expect(lists).toBe(0)
  })
}
