/*
 * Checks in a browser that goods leave the favourites and the browsing history when the user
 * removes them, and that list and total agree afterwards. Each test starts the app at an address
 * through open, remembers goods by the text that rows gives, taps, and then waits for the new
 * state. A test that needs a special reply hands over data or a route handler under the path of
 * the request. The expected totals are fixed numbers, so they hold only for the data that is
 * served now.
 */
import { button, pageOf } from './locators.ts'
import { openApp, ownUser, restart, type Start } from './openApp.ts'
import { refuse } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'

const open = (page: Page, address: string, replies?: Start['replies']) =>
  openApp(page, { preferences: ownUser(), address, replies })

/** The goods themselves, not what stands beside them. */
const rows = (page: Page) => page.locator('[data-list-items] button').filter({ hasText: '¥' })

test('a favourite goes when the user confirms and the server agrees', async ({ page }) => {
  // The delete handler reads this at each request, so one route can first refuse and later let the
  // request through.
  let refuses = true
  await open(page, '/mallFavoriteListPage', {
    '/product/favorite/delete': (route: Route) => (refuses ? refuse('操作太频繁')(route) : route.continue()),
  })
  // Read before anything goes: a locator is resolved anew at each use, so first() alone would
  // point at the next goods after the removal.
  const name = (await rows(page).first().textContent()) ?? ''
  const first = rows(page).filter({ hasText: name })
  await expect(page.getByText('共 17 件商品')).toBeVisible()
  const heart = page.getByRole('button', { name: '取消收藏' }).first()
  await heart.tap()
  // Searched within the dialog because 取消 is also the beginning of 取消收藏, and a role's name matches
  // by substring.
  await page.getByRole('dialog').getByRole('button', { name: '取消' }).tap()
  await heart.tap()
  await button(page, '确定').tap()
  await expect(page.getByText('操作太频繁')).toBeVisible()
  await expect(first).toBeVisible()
  refuses = false
  await heart.tap()
  await button(page, '确定').tap()
  await expect(first).toHaveCount(0)
  await expect(page.getByText('共 16 件商品')).toBeVisible()
})

test('several are chosen and removed together, and the list goes on without a gap', async ({ page }) => {
  const asked: number[][] = []
  page.on('request', (request) => {
    if (request.url().endsWith('/browse-history/delete')) asked.push(request.postDataJSON().ids)
  })
  await open(page, '/mallHistoryListPage')
  await button(page, '编辑').tap()
  await expect(page.getByText('选择要删除的记录')).toBeVisible()
  await expect(button(page, '删除足迹')).toBeDisabled()
  const [first, second] = [rows(page).first(), rows(page).nth(1)]
  // With two goods gone, the one at index 2 must move up to index 0, so its text is needed
  // beforehand.
  const third = await rows(page).nth(2).textContent()
  await first.tap()
  await second.tap()
  await expect(button(page, '全选')).toHaveAttribute('aria-pressed', 'false')
  await button(page, '删除足迹').tap()
  await expect(page.getByText('共 35 件商品')).toBeVisible()
  await expect(rows(page).first()).toHaveText(third ?? '')
  // One request carries both ids; a request for each would give [[100], [99]].
  expect(asked).toEqual([[100, 99]])
  await expect(page.getByText('浏览记录')).toBeVisible()

  await button(page, '编辑').tap()
  await button(page, '清空').tap()
  await button(page, '确定').tap()
  await expect(page.getByText('暂无浏览记录')).toBeVisible()
  await expect(button(page, '编辑')).toHaveCount(0)
})

test('"全选" follows what is chosen one by one', async ({ page }) => {
  await open(page, '/mallFavoriteListPage', {
    '/product/favorite/page': {
      list: [1, 2, 3].map((spuId) => ({ spuId, spuName: `商品${spuId}` })),
      total: 3,
    },
  })
  await button(page, '编辑').tap()
  const all = button(page, '全选')
  // Of 3 goods all are chosen, one is taken out and put back. The state has to follow the count,
  // without another tap on 全选.
  await all.tap()
  await expect(all).toHaveAttribute('aria-pressed', 'true')
  await rows(page).nth(1).tap()
  await expect(all).toHaveAttribute('aria-pressed', 'false')
  await rows(page).nth(1).tap()
  await expect(all).toHaveAttribute('aria-pressed', 'true')
  // Leaving the edit mode drops the choice: all three were chosen, yet nothing can be removed on
  // return.
  await button(page, '取消').tap()
  await button(page, '编辑').tap()
  await expect(button(page, '取消收藏')).toBeDisabled()
})

test('what became of goods while the user looked at them shows in the list they came from', async ({
  page,
}) => {
  const goods = pageOf(page, '/mallGoodsDetailPage')
  await open(page, '/mallFavoriteListPage')
  const name = (await rows(page).nth(1).textContent()) ?? ''
  await rows(page).nth(1).tap()
  // The tap waits until the heart is pressed, so it can't come before the page shows the goods as
  // a favourite.
  await goods.getByRole('button', { name: '收藏' }).and(page.locator('[aria-pressed=true]')).tap()
  await expect(goods.getByRole('button', { name: '收藏' })).toHaveAttribute('aria-pressed', 'false')
  await page.goBack()
  await expect(rows(page).filter({ hasText: name })).toHaveCount(0)
  await expect(page.getByText('共 16 件商品')).toBeVisible()
})

test('goods that were looked at again can still be deleted from the history', async ({ page }) => {
  await open(page, '/mallHistoryListPage')
  const name = (await rows(page).nth(1).textContent()) ?? ''
  // Found by name, since the goods may change their place once they were looked at again.
  const seen = rows(page).filter({ hasText: name })
  await seen.tap()
  await expect(pageOf(page, '/mallGoodsDetailPage').getByText('加入购物车')).toBeVisible()
  // Waiting starts before the step back, or a quick response would be missed. Editing then begins
  // on the list that was loaded again.
  const again = page.waitForResponse('**/browse-history/page?*')
  await page.goBack()
  await again
  await button(page, '编辑').tap()
  await seen.tap()
  await button(page, '删除足迹').tap()
  await expect(page.getByText('共 36 件商品')).toBeVisible()
  await restart(page)
  await expect(page.getByText('共 36 件商品')).toBeVisible()
  await expect(seen).toHaveCount(0)
})

test('goods of a server that numbers with nineteen digits are removed and opened by their number', async ({
  page,
}) => {
  // The numbers exceed 9007199254740991, up to which JavaScript keeps integers exact. The reply is
  // therefore written as text: a number literal would already have lost its last digits.
  const entry = '{"id":1798765432109876541,"spuId":1798765432109876543,"spuName":"茶","price":990}'
  const sent: string[] = []
  await open(page, '/mallFavoriteListPage', {
    '/product/favorite/page': (route: Route) =>
      route.fulfill({
        contentType: 'application/json',
        body: `{"code":0,"data":{"list":[${entry}],"total":1}}`,
      }),
    '/product/favorite/delete': (route: Route) => {
      // Taken as text, because parsing the body as JSON would round the number. The refusal keeps
      // the goods in the list, so that they can be opened next.
      sent.push(route.request().postData() ?? '')
      return refuse()(route)
    },
  })
  await page.getByRole('button', { name: '取消收藏' }).tap()
  await button(page, '确定').tap()
  await expect.poll(() => sent).toEqual([expect.stringContaining('1798765432109876543')])
  const asked = page.waitForRequest(/spu\/get-detail/)
  await rows(page).tap()
  expect((await asked).url()).toContain('id=1798765432109876543')
})
