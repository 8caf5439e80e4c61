import { expect, type Route, test } from '@playwright/test'
import { openApp } from './openApp.ts'

test('from the home page to a category, its goods and back', async ({ page }) => {
  await openApp(page, { replies: { '/app/activity/popup': null } })
  await page.getByRole('button', { name: '商城分类' }).tap()
  await page.getByRole('button', { name: '食品' }).tap()
  await page.getByRole('button', { name: '坚果' }).tap()
  const list = page.locator('[data-route^="/mallGoodsListPage"]')
  await list.getByText('坚果').first().tap()
  await expect(page.locator('[data-route^="/mallGoodsDetailPage"]').getByText('加入购物车')).toBeVisible()
  await page.goBack()
  await page.goBack()
  await expect(page.getByRole('button', { name: '食品' })).toHaveAttribute('aria-current', 'true')
})

test('categories that did not come can be asked for again, and none are told as none', async ({ page }) => {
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
