/*
 * These tests cover the list of favourites: deleting a row, opening its goods, giving a favourite
 * up elsewhere and coming as a guest. `openFavourites` serves two made-up goods and leaves the
 * reply to a deletion to the test, which can refuse it or lose it. `swipeAway` only uncovers the
 * button of a row; nothing is asked of the server before 删除 is tapped.
 */
import { pageOf } from './locators.ts'
import { answer, openApp, ownUser } from './openApp.ts'
import { logInFrom, openAsGuest } from './ownNumber.ts'
import { noAnswer } from './replies.ts'
import { swipe } from './swipe.ts'
import { expect, type Page, type Route, test } from './test.ts'

/**
 * A deletion names the goods by `originalProductId` and `category`, not by `id`: the first one is
 * sent as `goodsId=tb-1&platform=tb`.
 */
const goods = (id: number) => ({
  id,
  originalProductId: `tb-${id}`,
  category: id === 1 ? 'tb' : 'idleFish',
  title: `收藏${id}`,
  startPrice: id === 1 ? '0' : '99',
  endPrice: 59.9,
  createTime: Date.parse('2026-03-08T10:00:00+08:00'),
})

async function openFavourites(page: Page, onDelete: (route: Route) => Promise<void>) {
  await openApp(page, {
    preferences: { agree: 'true', accessToken: 'token' },
    address: '/collectPage',
    replies: {
      '/tk/product/relation/page': { list: [goods(1), goods(2)], total: 2 },
      '/tk/product/relation/delete': onDelete,
    },
  })
  await expect(page.getByText('收藏2')).toBeVisible()
}

const swipeAway = (page: Page, title: string) => swipe(page, page.getByText(title), -160)

test('a favourite leaves the list only when the server agrees', async ({ page }) => {
  let refuses = true
  const asked: string[] = []
  await openFavourites(page, (route) => {
    asked.push(new URL(route.request().url()).search)
    return route.fulfill({ json: refuses ? { code: 1, msg: '操作太频繁' } : { code: 0 } })
  })
  await expect(page.getByText('2026/3/8')).toHaveCount(2)
  await expect(page.getByText('收藏2').getByRole('presentation')).toHaveAttribute('src', /idleFish/)
  await swipeAway(page, '收藏1')
  // Every row has a button of its own, swiped or not, so `first` picks the one of 收藏1.
  await page.getByRole('button', { name: '删除' }).first().tap()
  await expect(page.getByText('操作太频繁')).toBeVisible()
  // The row may not vanish ahead of the reply, since the server has refused.
  await expect(page.getByText('收藏1')).toBeVisible()
  refuses = false
  await swipeAway(page, '收藏1')
  await page.getByRole('button', { name: '删除' }).first().tap()
  await expect(page.getByText('收藏1')).toHaveCount(0)
  await expect(page.getByText('收藏2')).toBeVisible()
  // Both attempts, the refused and the accepted one, must send the same query.
  expect(asked).toEqual(Array(2).fill('?goodsId=tb-1&platform=tb&type=collect'))
})

test('a favourite whose deletion got no reply is looked up', async ({ page }) => {
  await openFavourites(page, async (route) => {
    // The list changes before the request is broken off, as if the server had deleted the
    // favourite and only its reply were lost. A look at the list after the failure then finds one
    // item.
    await answer(page, '/tk/product/relation/page', { list: [goods(2)], total: 1 })
    await route.abort()
  })
  await swipeAway(page, '收藏1')
  await page.getByRole('button', { name: '删除' }).first().tap()
  await expect(page.getByText('收藏1')).toHaveCount(0)
  await expect(page.getByText('收藏2')).toBeVisible()
})

test('a tap on a row that is open closes it, the next one opens the goods', async ({ page }) => {
  await openFavourites(page, noAnswer)
  await swipeAway(page, '收藏1')
  const action = page.getByRole('button', { name: '删除' }).first()
  await expect(action).toBeInViewport({ ratio: 0.9 })
  // This tap must only close the row. If it opened the goods as well, the next tap would not find
  // the list.
  await page.getByText('收藏1').tap({ position: { x: 120, y: 5 } })
  await expect(action).not.toBeInViewport()
  await page.getByText('收藏1').tap()
  await expect(pageOf(page, '/detail')).toBeVisible()
})

test('a favourite that was given up on the page of its goods is gone from the list', async ({ page }) => {
  await openApp(page, { preferences: ownUser(), address: '/collectPage' })
  // The price sign tells rows of goods from the other buttons of the page.
  const rows = pageOf(page, '/collectPage').getByRole('button').filter({ hasText: '￥' })
  // Kept to recognise the row later, as its position will then belong to another one.
  const text = (await rows.nth(1).textContent()) ?? ''
  await rows.nth(1).tap()
  const heart = page.getByRole('button', { name: '收藏', exact: true })
  // Demands that the heart is already pressed, so the tap can only give the favourite up and not
  // add it.
  await heart.and(page.locator('[aria-pressed=true]')).tap()
  await expect(heart).toHaveAttribute('aria-pressed', 'false')
  await page.goBack()
  await expect(rows.filter({ hasText: text })).toHaveCount(0)
  // Some other row must still be there; otherwise a list that failed to load would pass the check
  // above.
  await expect(rows.first()).toBeVisible()
})

test('a guest is led to the login, and the list comes by itself afterwards', async ({ page }) => {
  await openAsGuest(page, '/collectPage')
  await logInFrom(page, page.getByText('点击登录'))
  await expect(page.getByText('暂无数据')).toBeVisible()
})
