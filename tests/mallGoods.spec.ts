/*
 * Exercises the detail page of a product, from its specifications, pictures, cart, coupons and
 * sharing to a flash sale, along with the order of the goods list. goodsPage and sheet keep the
 * page apart from the dialog that opens over it, since both can carry buttons of the same name.
 * Replies are refused, lost or left open to check what the user sees when the server does not go
 * along. Tests that depend on time set the browser's clock before the app opens.
 */
import { pageOf } from './locators.ts'
import { answer, openApp, ownUser, reconnect } from './openApp.ts'
import { loseReply, noAnswer, refuse } from './replies.ts'
import { setTime } from './setTime.ts'
import { swipe } from './swipe.ts'
import { expect, type Page, test } from './test.ts'

const goodsPage = (page: Page) => pageOf(page, '/mallGoodsDetailPage')
const sheet = (page: Page) => page.getByRole('dialog')

async function openGoods(page: Page, address: string) {
  await openApp(page, { preferences: ownUser(), address })
}

test('every tap on a specification is answered, and what is chosen goes into the cart', {
  tag: '@old',
}, async ({ page }) => {
  await openGoods(page, '/mallGoodsDetailPage?id=100000')
  await goodsPage(page).getByRole('button', { name: '加入购物车' }).tap()
  const value = (name: string) => sheet(page).getByRole('button', { name, exact: true })
  await value('S').tap()
  // Choosing a size must not choose a colour on the user's behalf, which is why the next tap on
  // the cart button asks for a specification.
  await expect(value('雾蓝色')).toHaveAttribute('aria-pressed', 'false')
  await sheet(page).getByRole('button', { name: '加入购物车' }).tap()
  await expect(page.getByText('请选择商品规格')).toBeVisible()
  await value('经典黑').tap()
  await sheet(page).getByRole('button', { name: '增加' }).tap()
  // The wait starts ahead of the tap that sends the request. The count in its body is 2, because
  // 增加 was tapped once and the amount starts at 1.
  const added = page.waitForRequest('**/trade/cart/add')
  await sheet(page).getByRole('button', { name: '加入购物车' }).tap()
  expect((await added).postDataJSON()).toMatchObject({ count: 2 })
  await expect(goodsPage(page).getByRole('button', { name: '购物车 5' })).toBeVisible()
  await expect(goodsPage(page)).toContainText('已选经典黑 S')
})

test('only a finger turns the pictures', async ({ page }) => {
  // The clock is replaced before the page sets up any timer. Running it for 15 seconds later fires
  // whatever would have turned the pictures by itself, without the test having to wait that long.
  await page.clock.install()
  await openGoods(page, '/mallGoodsDetailPage?id=100000')
  const pictures = goodsPage(page).locator('.swiper-initialized')
  await expect(pictures).toBeVisible()
  // The counter reads as the current picture, a slash and a one-digit total; the anchors keep
  // other text from matching. It has to stay at 1 while time passes and reach 2 after the swipe.
  await expect(goodsPage(page).getByText(/^1\/\d$/)).toBeVisible()
  await page.clock.runFor(15_000)
  await expect(goodsPage(page).getByText(/^1\/\d$/)).toBeVisible()
  await swipe(page, pictures, -250)
  await expect(goodsPage(page).getByText(/^2\/\d$/)).toBeVisible()
})

test('what the server refuses never looks done', async ({ page }) => {
  await openApp(page, {
    preferences: ownUser(),
    address: '/mallGoodsDetailPage?id=100000',
    replies: {
      '/product/favorite/create': refuse('操作太频繁'),
      '/promotion/coupon/take': refuse('操作太频繁'),
      '/trade/cart/add': refuse('操作太频繁'),
    },
  })
  const favourite = goodsPage(page).getByRole('button', { name: '收藏' })
  const refusal = page.getByText('操作太频繁')
  await favourite.tap()
  await expect(refusal).toBeVisible()
  await expect(favourite).toHaveAttribute('aria-pressed', 'false')
  // Both refusals have the same text. Without waiting for the first message to go, the check after
  // the tap on the coupon could be met by the old one.
  await expect(refusal).toBeHidden()

  await goodsPage(page).getByText('领券').tap()
  const take = sheet(page).getByRole('button', { name: '领取' }).first()
  await take.tap()
  await expect(refusal).toBeVisible()
  await expect(take).toBeEnabled()
})

test('replies that got lost leave the count of the cart right', async ({ page }) => {
  // The cart's first request fails, so the page opens without a count. This has to be in place
  // before openGoods, as the page asks for the cart while it loads.
  await page.route('**/trade/cart/list', noAnswer)
  const lost = page.waitForEvent('requestfailed', (request) => request.url().endsWith('/trade/cart/list'))
  await openGoods(page, '/mallGoodsDetailPage?id=100004')
  await lost
  // The failing route has to be gone before the page reconnects; otherwise the count could not be
  // fetched and 购物车 4 would not appear.
  await page.unrouteAll()
  await reconnect(page)
  // Here the user sees a network error although the article has reached the cart. The count must
  // therefore come from the server afterwards: 4 before, 5 after, in spite of the failure.
  await page.route('**/trade/cart/add', loseReply)
  await expect(goodsPage(page).getByRole('button', { name: '购物车 4' })).toBeVisible()
  await goodsPage(page).getByRole('button', { name: '加入购物车' }).tap()
  await sheet(page).getByRole('button', { name: '加入购物车' }).tap()
  await expect(page.getByText('网络异常')).toBeVisible()
  await expect(goodsPage(page).getByRole('button', { name: '购物车 5' })).toBeVisible()
})

test("a coupon that was taken is the user's own", async ({ page }) => {
  await openGoods(page, '/mallGoodsDetailPage?id=100000')
  const offer = goodsPage(page).getByText('领券')
  await offer.tap()
  // The newer coupons are late.
  await answer(page, '/promotion/coupon-template/list', () => {})
  await sheet(page).getByRole('button', { name: '领取' }).first().tap()
  await expect(page.getByText('领取成功')).toBeVisible()
  await expect(sheet(page)).toBeHidden()
  // The sheet closed after the taking and is opened a second time. With the newer coupons still on
  // their way, it has to show 已领取 from what it already knows.
  await offer.tap()
  await expect(sheet(page).getByRole('button', { name: '已领取' })).toBeDisabled()
})

// Each row pairs the server's reply about the user's code with what must be added to the shared
// path, which is nothing if the code is refused.
for (const [sharer, code, ending] of [
  ['the first share already counts for the user', { inviteCode: 'NF1280' }, '&inviteCode=NF1280'],
  ['a user without a code can share as well', refuse('没有邀请码'), ''],
] as const) {
  test(sharer, async ({ page }) => {
    await openApp(page, {
      preferences: ownUser(),
      phone: { installed: ['com.tencent.mm'] },
      replies: { '/tk/user/code': code },
      address: '/mallGoodsDetailPage?id=100000',
    })
    // The call to the phone shows up as a console message in these tests. Waiting from before the
    // tap makes sure that the very first share is the one examined.
    const shared = page.waitForEvent('console', (call) => call.text().includes('shareMiniProgram'))
    await goodsPage(page).getByRole('button', { name: '分享' }).tap()
    // The comma belongs to the check: it marks the end of the path. For the user without a code it
    // proves that nothing follows the id, not even an empty inviteCode.
    expect((await shared).text()).toContain(`path: /pages/goods/index?id=100000${ending},`)
  })
}

test('a flash sale that ends while the user looks sells nothing more; the usual way stays', async ({
  page,
}) => {
  // This is 20 seconds before the endTime below. Running the clock for 20_000 ms therefore lands
  // on 10:00:00, with the sheet open all the while.
  await setTime(page, '2026-03-08T09:59:40+08:00')
  const activity = {
    endTime: '2026-03-08 10:00:00',
    products: [{ skuId: 10000400, stock: 3, seckillPrice: 990 }],
  }
  await openApp(page, {
    preferences: { agree: 'true' },
    address: '/mallGoodsDetailPage?id=100004&activityId=7&type=seckill',
    replies: { '/promotion/seckill-activity/get-detail': activity },
  })
  await goodsPage(page).getByRole('button', { name: '立即抢购' }).tap()
  const buy = sheet(page).getByRole('button', { name: '立即抢购' })
  // The button has to work before the end, or finding it disabled afterwards would say nothing
  // about the sale running out.
  await expect(buy).toBeEnabled()
  await page.clock.runFor(20_000)
  await expect(sheet(page).getByRole('button', { name: '活动已结束' })).toBeDisabled()
  await sheet(page).getByRole('button', { name: '关闭' }).tap()
  await goodsPage(page).getByRole('button', { name: '原价购买' }).tap()
  await expect(page.getByRole('button', { name: '立即购买' })).toBeVisible()
})

test('goods that did not come can be asked for again', async ({ page }) => {
  await openApp(page, {
    address: '/mallGoodsDetailPage?id=100004',
    replies: { '/product/spu/get-detail': noAnswer },
  })
  await expect(goodsPage(page).getByText('网络异常')).toBeVisible()
  // Removing the routes lets the retry be answered in the usual way, and the heading then shows
  // that the goods themselves arrived.
  await page.unrouteAll()
  await goodsPage(page).getByText('点击重试').first().tap()
  await expect(goodsPage(page).getByRole('heading', { level: 1 })).toContainText('防晒乳')
})

test('a short list of goods says that there are no more', async ({ page }) => {
  const list = [1, 2, 3].map((id) => ({ id, name: `商品${id}` }))
  await openApp(page, { address: '/mallGoodsListPage', replies: { '/product/spu/page': { list, total: 3 } } })
  // The end of the list must be in view without scrolling, as three goods do not fill the page.
  await expect(page.getByText('没有数据~')).toBeInViewport()
})

test('a list of goods shows them in the order that was tapped, "价格" both ways', async ({ page }) => {
  await openApp(page, { address: '/mallGoodsListPage?categoryId=9' })
  const orders: string[] = []
  page.on('request', (request) => {
    // Takes everything after sortField=, so the direction is compared along with the field.
    // Requests without an order give no match, and the empty array stands in for it.
    const [, order] = /sortField=(.*)/.exec(request.url()) ?? []
    if (order) orders.push(order)
  })
  await expect(pageOf(page, '/mallGoodsListPage').getByText('已售').first()).toBeVisible()
  // 价格 starts with the cheapest first and turns round the next time, even with 销量 tapped in
  // between. 销量 goes from most to least.
  for (const tab of ['价格', '销量', '价格']) {
    await page.getByRole('button', { name: tab, exact: true }).tap()
  }
  await expect
    .poll(() => orders)
    .toEqual(['price&sortAsc=true', 'salesCount&sortAsc=false', 'price&sortAsc=false'])
})
