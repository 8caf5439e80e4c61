/*
 * Drives the mall's category page in a browser: entered from the home page, opened by address,
 * recovering from a lost request and living in a tab. The tests begin with openApp, whose replies
 * are keyed by request path and hold either plain data or a route handler. A handler reads the
 * test's own variables at the moment a request arrives, so a test changes the server's behaviour
 * by changing a variable before its next tap.
 */
import { pageOf } from './locators.ts'
import { openApp } from './openApp.ts'
import { expect, type Route, test } from './test.ts'

test('from the home page to a category, its goods and back', async ({ page }) => {
  await openApp(page, { replies: { '/app/activity/list': [] } })
  await page.getByRole('button', { name: '商城分类' }).tap()
  await page.getByRole('button', { name: '食品' }).tap()
  await page.getByRole('button', { name: '坚果' }).tap()
  const list = pageOf(page, '/mallGoodsListPage')
  await list.getByText('坚果').first().tap()
  await expect(pageOf(page, '/mallGoodsDetailPage').getByText('加入购物车')).toBeVisible()
  // The first step back leaves the detail page, the second the goods list. The category page then
  // has to show 食品 as current still, so the choice must survive both visits.
  await page.goBack()
  await page.goBack()
  await expect(page.getByRole('button', { name: '食品' })).toHaveAttribute('aria-current', 'true')
})

test('a category that the page opens with is in sight in a long list', async ({ page }) => {
  // The ids run from 0 to 39 and are repeated in the names, so categoryId=30 has to bring 第30类
  // into sight. A ratio of 1 asks for the whole button, not just an edge of it.
  const categories = Array.from({ length: 40 }, (_, id) => ({ id, parentId: 0, name: `第${id}类` }))
  await openApp(page, {
    address: '/mallCategoryPage?categoryId=30',
    replies: { '/product/category/list': categories },
  })
  await expect(page.getByRole('button', { name: '第30类' })).toBeInViewport({ ratio: 1 })
})

test('categories that did not come can be asked for again, and an empty list says that there are none', async ({
  page,
}) => {
  // The handler looks at this on every request. It has to be switched before the retry is tapped,
  // or the second request would be aborted as well.
  let isLost = true
  await openApp(page, {
    address: '/mallCategoryPage',
    replies: {
      '/product/category/list': (route: Route) =>
        isLost ? route.abort() : route.fulfill({ json: { code: 0, data: [] } }),
    },
  })
  await expect(page.getByText('网络异常')).toBeVisible()
  isLost = false
  await page.getByText('点击重试').tap()
  await expect(page.getByText('暂无分类')).toBeVisible()
})

test('categories in a tab load once each time they come into sight', async ({ page }) => {
  let count = 0
  // Listening starts before the app opens, so that no early request for the categories escapes the
  // count.
  page.on('request', (request) => {
    if (request.url().endsWith('/product/category/list')) count++
  })
  const items = [
    { text: '首页', url: '/customHomePage' },
    { text: '分类', url: '/mallCategoryPage' },
  ]
  const template = { property: { tabBar: { style: { tabStyle: '7' }, items } }, home: { components: [] } }
  await openApp(page, { replies: { '/app/activity/list': [], '/promotion/diy-template/used': template } })
  const tab = (name: string) =>
    page.getByRole('button', { name, exact: true }).or(page.getByRole('tab', { name }))
  await tab('分类').first().tap()
  await page.getByRole('button', { name: '数码' }).tap()
  await expect(page.getByText('充电宝')).toBeVisible()
  expect(count).toBe(1)
  await tab('首页').first().tap()
  await tab('分类').first().tap()
  await expect(page.getByText('充电宝')).toBeVisible()
  // 充电宝 may still be on the page from the first visit, so seeing it does not prove a second load.
  // The count is polled until that request has gone out.
  await expect.poll(() => count).toBe(2)
})
