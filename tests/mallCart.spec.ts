/*
 * Plays through the cart page: changing counts, ticking, deleting, ordering, and what happens when
 * replies are late, lost or refused. Most tests start with `openCart` and then find a line by the
 * name of its goods. The page shows a change before the server has agreed, so many tests hold back
 * or replace a reply and check which state wins in the end. Replies that are needed from the start
 * go into `openCart`; those meant for later are set with `answer` or `page.route` once the cart is
 * there.
 */
import { loginPage, pageOf } from './locators.ts'
import { answer, openApp, ownUser, restart, type Start } from './openApp.ts'
import { heldReply, noAnswer, refuse, refuseToken } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'

const line = (page: Page, name: string) => page.getByRole('article', { name })
const tick = (page: Page, name: string) => line(page, name).getByRole('button', { name: '选择' })
const count = (page: Page, name: string) => line(page, name).getByRole('status')
const more = (page: Page, name: string) => line(page, name).getByRole('button', { name: '增加' })

/** With a shirt, 2 notebooks and 3 pencils, of which the shirt is not ticked, and a watch that is sold out. */
async function openCart(page: Page, replies?: Start['replies']) {
  await openApp(page, { preferences: ownUser(), address: '/mallCartPage', replies })
  // Lines are counted here, not pieces, and the watch that is sold out is left out: there are four
  // articles on the page.
  await expect(page.getByText('共3件商品')).toBeVisible()
}

test('quick taps on "+" add up, and an older reply does not undo them', { tag: '@old' }, async ({ page }) => {
  const sent: number[] = []
  // Three gates fix the order of events: `first` holds the first update, `list` holds the old
  // list, and `listHasCome` tells that the old list has been handed to the page.
  const first = Promise.withResolvers<void>()
  const list = Promise.withResolvers<void>()
  const listHasCome = Promise.withResolvers<void>()
  await openCart(page, {
    '/trade/cart/update-count': async (route: Route) => {
      sent.push(route.request().postDataJSON().count)
      // Only the first update waits. While it is under way the further taps must be gathered, not
      // sent one by one.
      if (sent.length === 1) await first.promise
      await route.continue()
    },
  })
  // The list as it was before the taps.
  await page.route(
    '**/trade/cart/list',
    async (route) => {
      // Fetched at once but handed over late, so the reply still has the count from before the
      // update, which is held back as well.
      const response = await route.fetch()
      await list.promise
      await route.fulfill({ response })
      listHasCome.resolve()
    },
    { times: 1 },
  )
  const isAsked = page.waitForRequest('**/trade/cart/list')
  // Coming back into view makes the page ask for its list. The wait for the request is set up
  // beforehand, since it could otherwise be missed.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await isAsked
  for (let tap = 0; tap < 5; tap++) await more(page, '笔记本').tap()
  // 2 notebooks and 5 taps make 7, shown although no update has been answered yet.
  await expect(count(page, '笔记本')).toHaveText('7')
  await expect(page.getByText('¥374.00')).toBeVisible()
  // The first tap sent 3. The other four are waiting for its reply and then go out as a single
  // request with 7.
  expect(sent).toEqual([3])
  const last = page.waitForResponse('**/trade/cart/update-count')
  first.resolve()
  await last
  await expect.poll(() => sent).toEqual([3, 7])
  list.resolve()
  await listHasCome.promise
  const isSaved = page.waitForResponse('**/trade/cart/update-count')
  // The old list says 2. Had it been taken over, this tap would lead to 3 instead of 8.
  await more(page, '笔记本').tap()
  await expect(count(page, '笔记本')).toHaveText('8')
  await isSaved
  expect(sent).toEqual([3, 7, 8])
  // A fresh start shows what the server has stored, not what the page remembers.
  await restart(page)
  await expect(count(page, '笔记本')).toHaveText('8')
})

test('what the server refuses is taken back, and the reason is shown', async ({ page }) => {
  await openCart(page, {
    '/trade/cart/update-count': refuse('商品库存不足'),
    '/trade/cart/update-selected': refuse('购物车已锁定'),
    '/trade/cart/delete': refuse('删除太频繁'),
  })
  await more(page, '笔记本').tap()
  await expect(page.getByText('商品库存不足')).toBeVisible()
  await expect(count(page, '笔记本')).toHaveText('2')
  await tick(page, '卫衣').tap()
  await expect(page.getByText('购物车已锁定')).toBeVisible()
  await expect(tick(page, '卫衣')).toHaveAttribute('aria-pressed', 'false')
  // For a line with a count of 1, "减少" deletes it, so the refusal to delete is the one that shows.
  await line(page, '卫衣').getByRole('button', { name: '减少' }).tap()
  await expect(page.getByText('删除太频繁')).toBeVisible()
  await expect(line(page, '卫衣')).toBeVisible()
  // A refusal without a reason of its own gets a general message.
  await answer(page, '/trade/cart/update-selected', refuse())
  await tick(page, '卫衣').tap()
  await expect(page.getByText('操作失败')).toBeVisible()
})

test('a change whose reply got lost shows as soon as a list comes', async ({ page }) => {
  await openCart(page, {
    '/trade/cart/delete': async (route: Route) => {
      // The server does delete the shirt; only its reply is thrown away. The next list is lost
      // too, so the page can't learn of the deletion from that one. The route is added here so
      // that the list at the opening still comes through.
      await route.fetch()
      await page.route('**/trade/cart/list', (list) => list.abort(), { times: 1 })
      await route.abort()
    },
  })
  await line(page, '卫衣').getByRole('button', { name: '减少' }).tap()
  await expect(page.getByText('网络异常')).toBeVisible()
  // Nothing is tapped in between: the page has to ask for the list once more by itself.
  await expect(page.getByText('共2件商品')).toBeVisible()
  await expect(line(page, '卫衣')).toHaveCount(0)
})

test('a cart that can not be loaded is no empty one', async ({ page }) => {
  // Read anew at each request, so that the retry gets through after the flag is turned.
  let isLost = true
  await openApp(page, {
    preferences: ownUser(),
    address: '/mallCartPage',
    replies: { '/trade/cart/list': (route: Route) => (isLost ? route.abort() : route.continue()) },
  })
  await expect(page.getByText('网络异常')).toBeVisible()
  await expect(page.getByText('购物车空空如也')).toHaveCount(0)
  isLost = false
  await page.getByText('点击重试').tap()
  await expect(page.getByText('共3件商品')).toBeVisible()
})

test('a guest has an empty cart, from which the way leads to the goods', async ({ page }) => {
  const asked: string[] = []
  // Listens before the app is opened, so that a request made while starting would be noticed as
  // well.
  page.on('request', (request) => asked.push(new URL(request.url()).pathname))
  await openApp(page, { address: '/mallCartPage' })
  await expect(page.getByText('购物车空空如也，快去逛逛吧~')).toBeVisible()
  await page.getByRole('button', { name: '去逛逛' }).tap()
  await expect(pageOf(page, '/mallCategoryPage')).toBeVisible()
  expect(asked).not.toContain('/app-api/trade/cart/list')
})

test('in the edit mode also what is sold out can be ticked and deleted', async ({ page }) => {
  const ticked: unknown[] = []
  await openCart(page, {
    '/trade/cart/update-selected': (route: Route) => {
      ticked.push(route.request().postDataJSON())
      return route.continue()
    },
  })
  await expect(tick(page, '腕表')).toHaveCount(0)
  await expect(line(page, '腕表')).toContainText('该商品无库存')
  await page.getByRole('button', { name: '编辑' }).tap()
  await expect(page.getByRole('button', { name: '增加' })).toHaveCount(0)
  // Notebooks and pencils were ticked and lose their tick here, while the watch gets one. That
  // leaves one line to delete.
  for (const name of ['笔记本', '铅笔', '腕表']) await tick(page, name).tap()
  await page.getByRole('button', { name: '删除(1)' }).tap()
  await page.getByRole('button', { name: '确定' }).tap()
  await expect(page.getByRole('article')).toHaveCount(3)
  // Two of the three taps reach the server: the tick of the watch, which is sold out, stays on the
  // page.
  await expect.poll(() => ticked.length).toBe(2)
  await page.getByRole('button', { name: '删除' }).tap()
  await expect(page.getByText('请先选择商品')).toBeVisible()

  // Three lines are left after the watch is gone, the shirt among them, which had no tick before.
  await page.getByRole('button', { name: '全选' }).tap()
  await page.getByRole('button', { name: '删除(3)' }).tap()
  await page.getByRole('button', { name: '确定' }).tap()
  await expect(page.getByText('购物车空空如也')).toBeVisible()
  await restart(page)
  await expect(page.getByText('购物车空空如也')).toBeVisible()
})

test('what comes into an emptied cart is there to be ordered, not to be deleted', async ({ page }) => {
  await openCart(page)
  await page.getByRole('button', { name: '编辑' }).tap()
  await page.getByRole('button', { name: '全选' }).tap()
  await page.getByRole('button', { name: '删除(4)' }).tap()
  await page.getByRole('button', { name: '确定' }).tap()
  await expect(page.getByText('购物车空空如也')).toBeVisible()
  const validList = [{ id: 9, skuId: 1, count: 1, selected: true }]
  // The emptied cart was left in the edit mode. The new line has to bring back the button for
  // ordering, with its one ticked line counted.
  await answer(page, '/trade/cart/list', { validList })
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  // The emptied cart may still fade out beneath it.
  await expect(page.getByRole('button', { name: '去结算(1)' }).last()).toBeVisible()
})

test('whose session has ended is led to the login, and finds nothing in the cart behind it', async ({
  page,
}) => {
  await openCart(page, { '/trade/cart/update-count': refuseToken })
  // The user is refused only now, because the cart has to be opened by somebody who is logged in.
  await answer(page, '/tk/user/get', refuseToken)
  await page.getByRole('button', { name: '增加' }).first().tap()
  await expect(loginPage(page)).toBeVisible()
  await page.goBack()
  await expect(page.getByText('购物车空空如也')).toBeVisible()
})

test('the cart of somebody whose session turns out to be over is empty', async ({ page }) => {
  // Holding the reply shows the time in which it is still open whether the token is valid.
  const { release, reply } = heldReply(refuseToken)
  await openApp(page, {
    preferences: { agree: 'true', accessToken: 'over' },
    address: '/mallCartPage',
    replies: { '/tk/user/get': reply },
  })
  await expect(page.getByRole('button', { name: '点击登录' })).toBeVisible()
  release()
  await expect(page.getByText('购物车空空如也')).toBeVisible()
})

test('goods that can not come the same way are not ordered together', async ({ page }) => {
  await openCart(page, {
    '/product/spu/list-by-ids': [
      { id: 1, deliveryTypes: [1] },
      { id: 2, deliveryTypes: [2] },
    ],
  })
  // The two replies have no delivery type in common, so the order stops here with a message.
  await page.getByRole('button', { name: '去结算(2)' }).tap()
  await expect(page.getByText('选中商品支持的配送方式冲突，不允许提交')).toBeVisible()
  await page.unroute((url) => url.pathname.endsWith('list-by-ids'))
  // Playwright asks the route added last first, so this one decides from here on.
  await page.route('**/product/spu/list-by-ids*', noAnswer)
  await page.getByRole('button', { name: '去结算(2)' }).tap()
  // Delivery types that can't be learned do not block the order; only a known conflict does.
  await expect(pageOf(page, '/mallOrderConfirmPage')).toBeVisible()
})

test('the cart in a tab loads anew whenever it is shown', async ({ page }) => {
  // Hides the helper `count` within this test.
  let count = 0
  page.on('request', (request) => {
    if (request.url().endsWith('/trade/cart/list')) count++
  })
  await openApp(page, { preferences: ownUser(), replies: { '/app/activity/list': [] } })
  const tab = (name: string) => page.getByRole('navigation').getByRole('button', { name, exact: true })
  for (const loads of [1, 2]) {
    await tab('购物车').tap()
    await expect(page.getByText('共3件商品')).toBeVisible()
    await expect.poll(() => count).toBe(loads)
    await more(page, '笔记本').tap()
    await tab('首页').tap()
  }
  // Neither the changed count nor leaving the tab may load the list: two visits, two requests.
  expect(count).toBe(2)
})
