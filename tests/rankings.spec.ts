/*
 * Checks a ranking page against made-up replies: how goods divide between podium and list, how
 * paging ends, and that a category keeps its place. openRanking serves the goods and returns a
 * live log of the pages asked for, so a test reads it after scrolling. dragUpTo brings rows far
 * down into view.
 */
import { numberIn, openList, shelfPage } from './shelf.ts'
import { comeToRest, drag } from './swipe.ts'
import { expect, type Locator, type Page, type Route, test } from './test.ts'

/** A ranking of so many goods, whose replies have no total. */
async function openRanking(page: Page, count: number) {
  // Requests for rank 1 alone are logged, so the other category cannot disturb the expected order.
  const asked: number[] = []
  await openList(page, '/listJdRanking', {
    '/jd/rank/cate': [
      { title: '全部', rankId: 1 },
      { title: '数码', rankId: 2 },
    ],
    '/jd/rank/list': (route: Route) => {
      const number = numberIn(route, 'pageId')
      const { json } = shelfPage(numberIn(route, 'rankId') === 1 ? '全部' : '数码', count, number, 20)
      if (numberIn(route, 'rankId') === 1) asked.push(number)
      // Without a total, the page has to notice the end from the lists: 45 goods at 20 a page come
      // as 20, 20 and 5.
      return route.fulfill({ json: { ...json, data: { list: json.data.list } } })
    },
  })
  return asked
}

/** The podium scrolls away before the list does. */
async function dragUpTo(page: Page, target: Locator) {
  // The short timeout makes a miss lead quickly to the next drag.
  await expect(async () => {
    await drag(page, [180, 750], [180, 200])
    await expect(target).toBeInViewport({ timeout: 300 })
  }).toPass()
  await comeToRest(page, target)
}

const panel = (page: Page) => page.getByRole('tabpanel').first()

test('three goods stand on the podium, the others follow by their place to the end', async ({ page }) => {
  const asked = await openRanking(page, 45)
  await expect(page.getByRole('button', { name: '2 ¥9.9 全部第2件' })).toBeInViewport()
  await expect(panel(page).getByRole('button').first()).toContainText('4全部第4件')
  await dragUpTo(page, page.getByText('没有更多了'))
  await expect(page.getByText('45全部第45件')).toBeInViewport({ ratio: 1 })
  expect(asked).toEqual([1, 2, 3])
})

test('two goods stand as rows, three on a podium over an empty list', async ({ page }) => {
  await openRanking(page, 2)
  await expect(panel(page).getByRole('button')).toHaveText([/^1全部第1件/, /^2全部第2件/])
  // Leaving the app unloads it, so the second ranking starts from nothing.
  await page.goto('about:blank')
  await openRanking(page, 3)
  await expect(page.getByRole('button', { name: '3 ¥9.9 全部第3件' })).toBeInViewport()
  await expect(page.getByText('暂无榜单数据')).toBeVisible()
})

test('a category comes back at its place', async ({ page }) => {
  await openRanking(page, 20)
  await expect(page.getByText('全部第4件')).toBeVisible()
  const last = page.getByText('全部第20件')
  await dragUpTo(page, last)
  await page.getByRole('tab', { name: '数码' }).tap()
  await expect(page.getByText('数码第4件')).toBeInViewport()
  await page.getByRole('tab', { name: '全部' }).tap()
  await expect(last).toBeInViewport()
})
