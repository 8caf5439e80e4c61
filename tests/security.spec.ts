import { expect, type Page, type Route, test } from '@playwright/test'
import { answer, openApp } from './openApp.ts'

async function openSecurity(page: Page, user: string) {
  await openApp(page, {
    preferences: { agree: 'true', accessToken: `demo-${user}` },
    address: '/authPage',
  })
  await expect(row(page, '微信授权')).toContainText('未授权')
}

const row = (page: Page, name: string) => page.getByRole('button', { name })

const refuse = (route: Route) => route.fulfill({ json: { code: 1, msg: '授权失败，原因是：code' } })
const loseReply = (route: Route) => route.abort()

for (const { app, path, taken } of [
  { app: '微信', path: '/member/social-user/bindAuth', taken: '该微信已被授权，请使用其他微信账号' },
  { app: '支付宝', path: '/tk/user/alipay/binding', taken: '授权失败' },
]) {
  test(`${app} is bound only when the server agrees`, async ({ page }) => {
    await openSecurity(page, path.replaceAll('/', ''))
    const entry = row(page, `${app}授权`)
    for (const [reply, told] of [
      [loseReply, '网络异常'],
      [refuse, taken],
    ] as const) {
      await answer(page, path, reply)
      await entry.tap()
      await expect(page.getByText(told, { exact: true })).toBeVisible()
      await expect(entry).toContainText('未授权')
    }
    await page.unrouteAll()
    await entry.tap()
    await expect(page.getByText('授权成功')).toBeVisible()
    await expect(entry).toContainText('已授权')
    await entry.tap()
    await expect(page.getByText(`${app}已授权`, { exact: true })).toBeVisible()
  })
}

test('an account whose state cannot be read is not taken for unbound', async ({ page }) => {
  await openApp(page, {
    preferences: { agree: 'true', accessToken: 'demo-unknown' },
    address: '/authPage',
    replies: { '/member/social-user/get': loseReply },
  })
  await expect(row(page, '支付宝授权')).toContainText('未授权')
  await expect(row(page, '微信授权')).toContainText('点击重试')
  await row(page, '微信授权').tap()
  await expect(page.getByText('网络异常')).toBeVisible()
  await page.unrouteAll()
  await row(page, '微信授权').tap()
  await expect(row(page, '微信授权')).toContainText('未授权')
})

test('a deleted account leaves nothing behind', async ({ page }) => {
  await openSecurity(page, 'leaver')
  const aliasRemoved = page.waitForEvent('console', (message) => message.text().includes('Push.deleteAlias'))
  await row(page, '账户注销').tap()
  await page.getByRole('button', { name: '确认注销' }).tap()
  await page.getByRole('button', { name: '取消' }).tap()
  await page.getByRole('button', { name: '确认注销' }).tap()
  await page.getByRole('button', { name: '确定' }).tap()
  await expect(page.getByText('注销成功')).toBeVisible()
  await aliasRemoved
  await expect(page.locator('.navigator-page')).toHaveCount(1)
  await expect(page.locator('[data-route="/index"]')).toBeVisible()
  const kept = () =>
    page.evaluate(() => Object.keys(localStorage).filter((key) => /token|expires/i.test(key)))
  expect(await kept()).toEqual([])
})
