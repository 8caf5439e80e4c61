import { expect, test } from '@playwright/test'
import { openApp } from './openApp.ts'

test('an address with a page name opens that page on top of the index page', async ({ page }) => {
  await openApp(page, { address: '/listTb' })
  await expect(page.getByText('/listTb')).toBeVisible()
  await page.goBack()
  await expect(page.getByText('/listTb')).toBeHidden()
  await expect(page.getByText('首页')).toBeVisible()
})
