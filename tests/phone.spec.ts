import { expect, test } from '@playwright/test'
import { openApp } from './openApp.ts'

test('a notification that is tapped opens the page it is about', async ({ page }) => {
  const listening = page.waitForEvent('console', (message) =>
    message.text().includes('Push.requestAuthority'),
  )
  await openApp(page)
  await listening
  await page.evaluate(() => {
    const detail = { aps: { alert: { body: '小明成为你的银星用户' } } }
    dispatchEvent(new CustomEvent('Push.notificationOpened', { detail }))
  })
  await expect(page.getByText('/fans')).toBeVisible()
})
