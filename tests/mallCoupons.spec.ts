/*
 * Follows coupons from the centre to the user's own tab and the detail page, including refusals,
 * late replies and users without a session. Most tests stub the coupon requests, and ticket finds
 * a coupon by the text of its article. Several of them replace or hold a reply between two taps,
 * to see that the page shows the right state before newer data comes, or in spite of data that
 * comes too late.
 */
import { pageOf } from './locators.ts'
import { answer, openAddress, openApp, ownUser, type Start } from './openApp.ts'
import { refuse } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'

/**
 * Matches any article that contains the text, so one name can yield several coupons. Callers add
 * first() where that may happen.
 */
const ticket = (page: Page, name: string) => page.getByRole('article').filter({ hasText: name })

async function openCentre(page: Page, replies?: Start['replies']) {
  await openApp(page, { preferences: ownUser(), address: '/mallCouponListPage', replies })
}

test("a coupon that was taken is among one's own, and its place in the list stays", async ({ page }) => {
  await openCentre(page)
  const offer = ticket(page, '全场通用券')
  await expect(offer).toContainText('¥5.8元')
  await expect(offer).toContainText('满99可用')
  await expect(ticket(page, '已经抢光的大额券').getByRole('button', { name: '已抢光' })).toBeDisabled()
  await page.getByRole('tab', { name: '已领取' }).tap()
  await expect(ticket(page, '新人无门槛券').first()).toBeVisible()
  await page.getByRole('tab', { name: '领券中心' }).tap()
  // The offer must be wholly in view after the change of tabs without any scrolling by the test;
  // that is how the kept place is checked.
  await expect(offer).toBeInViewport({ ratio: 1 })
  await offer.getByRole('button', { name: '立即领取' }).tap()
  await expect(page.getByText('领取成功')).toBeVisible()
  await expect(offer.getByRole('button', { name: '已领取' })).toBeDisabled()
  await page.getByRole('tab', { name: '已领取' }).tap()
  const use = ticket(page, '全场通用券').getByRole('button', { name: '立即使用' })
  await expect(use).toBeInViewport({ ratio: 1 })
  await use.tap()
  const detail = pageOf(page, '/mallCouponDetailPage')
  await expect(detail.getByText('满99元减5.8元')).toBeVisible()
  await expect(detail.getByRole('button', { name: '可使用' })).toBeDisabled()
  await expect(detail.getByText('全场通用', { exact: true })).toBeVisible()
})

test('each tab loads once whenever it is chosen', async ({ page }) => {
  // Every load gives its coupon the next number, so the name on the page tells which load it came
  // from. The opening of the page causes load 1, and tapping the tab that is already chosen must
  // not cause another. The three changes after it show 第2张, 第3张 and 第4张; a superfluous load would
  // shift these numbers.
  let loads = 0
  const reply = (route: Route) =>
    route.fulfill({ json: { code: 0, data: { list: [{ id: 1, name: `第${++loads}张` }], total: 1 } } })
  await openCentre(page, { '/promotion/coupon-template/page': reply, '/promotion/coupon/page': reply })
  for (const [index, name] of ['领券中心', '已领取', '领券中心', '已领取'].entries()) {
    await page.getByRole('tab', { name }).tap()
    await expect(ticket(page, `第${index + 1}张`)).toBeInViewport()
  }
})

test('a coupon that was taken on another page is not offered again', async ({ page }) => {
  await openCentre(page)
  const offer = ticket(page, '无门槛红包')
  await expect(offer.getByRole('button', { name: '立即领取' })).toBeVisible()
  // The detail page is opened on top of the centre, so that going back returns to the list that
  // was loaded before the coupon was taken. Its button has to have changed nevertheless.
  await openAddress(page, '/mallCouponDetailPage?id=2')
  const detail = pageOf(page, '/mallCouponDetailPage')
  await detail.getByRole('button', { name: '立即领取' }).tap()
  await expect(page.getByText('领取成功')).toBeVisible()
  await page.goBack()
  await expect(offer.getByRole('button', { name: '已领取' })).toBeDisabled()
})

// The last entry is the end of the path from which that place reads its coupons: page for the
// centre, get for a single coupon.
for (const [place, address, list] of [
  ['in the coupon centre', '/mallCouponListPage', 'page'],
  ['on its own page', '/mallCouponDetailPage?id=2', 'get'],
] as const) {
  test(`a coupon ${place} is not offered again while the newer ones are late`, async ({ page }) => {
    await openApp(page, { preferences: ownUser(), address })
    // The coupon is an article in the centre but sits in a header on its own page, and this
    // locator serves both.
    const offer = page.locator('article, header').filter({ hasText: '无门槛红包' })
    await expect(offer.getByRole('button', { name: '立即领取' })).toBeVisible()
    // A handler that does nothing leaves the request unanswered. The button can then change to 已领取
    // only through what the page knows from the taking itself.
    await answer(page, `/promotion/coupon-template/${list}`, () => {})
    await offer.getByRole('button', { name: '立即领取' }).tap()
    await expect(page.getByText('领取成功')).toBeVisible()
    await expect(offer.getByRole('button', { name: '已领取' })).toBeDisabled()
  })
}

test('whoever takes the last coupon has it, and everybody else reads that none is left', async ({ page }) => {
  const last = { name: '最后一张', totalCount: 10 }
  const list = (...coupons: object[]) => ({ list: coupons, total: coupons.length })
  await openCentre(page, {
    '/promotion/coupon-template/page': list({ ...last, id: 1, takeCount: 9, canTake: true }),
    '/promotion/coupon/take': true,
  })
  await ticket(page, '最后一张').getByRole('button', { name: '立即领取' }).tap()
  // In this reply both coupons are used up with 10 of 10, and neither carries canTake. What tells
  // them apart is that the user has just taken id 1, so that one must read 已领取 and the other 已抢光.
  await answer(
    page,
    '/promotion/coupon-template/page',
    list({ ...last, id: 1, takeCount: 10 }, { id: 2, name: '没抢到', totalCount: 10, takeCount: 10 }),
  )
  // Leaving the centre and returning makes it load again, which brings in the reply that was just
  // put in place.
  await page.getByRole('tab', { name: '已领取' }).tap()
  await page.getByRole('tab', { name: '领券中心' }).tap()
  await expect(ticket(page, '没抢到').getByRole('button', { name: '已抢光' })).toBeDisabled()
  await expect(ticket(page, '最后一张').getByRole('button', { name: '已领取' })).toBeDisabled()
})

test('a coupon that the server refuses stays to be taken, and the reason is shown', async ({ page }) => {
  await openCentre(page, {
    '/promotion/coupon/take': refuse('领取太频繁'),
  })
  const take = ticket(page, '无门槛红包').getByRole('button', { name: '立即领取' })
  await take.tap()
  await expect(page.getByText('领取太频繁')).toBeVisible()
  // After the refusal the same button has to be usable again, or the user could not make another
  // attempt.
  await expect(take).toBeEnabled()
})

test('a coupon that was taken shows until which day it is valid', async ({ page }) => {
  const coupon = { id: 1, name: '七天券', status: 1, validityType: 2, fixedEndTerm: 7 }
  // The coupon also has a fixedEndTerm, but once it is taken its own start and end count. They are
  // shown without the time of day: 2024-05-01 to 2024-05-08.
  const period = { validStartTime: '2024-05-01 10:00:00', validEndTime: '2024-05-08 10:00:00' }
  await openApp(page, {
    preferences: ownUser(),
    address: '/mallCouponListPage?tabIndex=1',
    replies: { '/promotion/coupon/page': { list: [{ ...coupon, ...period }], total: 1 } },
  })
  await expect(ticket(page, '七天券')).toContainText('2024-05-01 至 2024-05-08')
})

test('whoever takes a coupon without a session logs in first', async ({ page }) => {
  const asked: string[] = []
  // The listener is in place before the app opens and keeps bare paths. Checking them after the
  // login page has appeared means that the tap has been dealt with by then.
  page.on('request', (request) => asked.push(new URL(request.url()).pathname))
  await openApp(page, { address: '/mallCouponDetailPage?id=5' })
  await page.getByRole('button', { name: '立即领取' }).tap()
  await expect(pageOf(page, '/login')).toBeVisible()
  expect(asked).not.toContain('/app-api/promotion/coupon/take')
})

// The scope lists its categories as '1' and 2, a string beside a number, and both have to lead to
// a tab and a request for goods.
test('a coupon for categories shows the goods of the one that was tapped last', async ({ page }) => {
  const held = Promise.withResolvers<void>()
  const goods = (id: number, name: string) => ({ code: 0, data: { list: [{ id, name }], total: 1 } })
  await openApp(page, {
    preferences: ownUser(),
    address: '/mallCouponDetailPage?id=9',
    replies: {
      '/promotion/coupon-template/get': {
        id: 9,
        name: '两类券',
        productScope: 3,
        productScopeValues: ['1', 2],
      },
      '/product/category/list-by-ids': [
        { id: 1, name: '茶叶' },
        { id: 2, name: '咖啡' },
      ],
      '/product/spu/page': async (route: Route) => {
        // Goods of category 2 come at once, while those of category 1, which the page asks for
        // first, are kept back. That way the older request is the last to be answered.
        if (route.request().url().includes('categoryId=2'))
          return route.fulfill({ json: goods(2, '挂耳咖啡') })
        await held.promise
        await route.fulfill({ json: goods(1, '龙井') })
      },
    },
  })
  await page.getByRole('tab', { name: '咖啡' }).tap()
  await expect(page.getByText('挂耳咖啡')).toBeVisible()
  const late = page.waitForResponse('**/product/spu/page?*categoryId=1')
  held.resolve()
  await late
  // 挂耳咖啡 was there already, so this shows that the late reply did not replace it; the check for 龙井
  // shows that it was not added either.
  await expect(page.getByText('挂耳咖啡')).toBeVisible()
  await expect(page.getByText('龙井')).toHaveCount(0)
})

test('only the server can say that a coupon does not exist', async ({ page }) => {
  // An aborted request must lead to the offer of a retry and not to the claim that the coupon is
  // missing. Once this is false, the request goes through to the server, which has no coupon
  // 99999.
  let isLost = true
  await openApp(page, {
    address: '/mallCouponDetailPage?id=99999',
    replies: {
      '/promotion/coupon-template/get': (route: Route) => (isLost ? route.abort() : route.continue()),
    },
  })
  await expect(page.getByText('网络异常')).toBeVisible()
  isLost = false
  await page.getByText('点击重试').tap()
  await expect(page.getByText('优惠券不存在')).toBeVisible()
})
