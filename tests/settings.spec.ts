import { pageOf } from './locators.ts'
import { answer, openApp, ownUser } from './openApp.ts'
import { noAnswer } from './replies.ts'
import { expect, type Route, test } from './test.ts'

/** The entries, each with its page and what that shows. */
const ofUser = {
  完善个人信息: ['/personalPage'],
  账户与安全: ['/authPage'],
  地址管理: ['/addressList'],
  吐槽我们: ['/feedback'],
}
const ofEveryone = {
  关于我们: ['/aboutUs'],
  隐私政策: ['/webview', 'Vantrel隐私政策'],
  个人信息收集清单: ['/webview', '个人信息收集清单'],
  个人信息共享清单: ['/webview', '个人信息共享清单'],
}

test('every entry of the settings opens its page', async ({ page }) => {
  await openApp(page, {
    preferences: ownUser(),
    address: '/settings',
  })
  const settings = pageOf(page, '/settings')
  for (const [entry, [route, title = '']] of Object.entries({ ...ofUser, ...ofEveryone })) {
    await settings.getByRole('button', { name: entry }).tap()
    const opened = pageOf(page, route)
    await expect(opened.getByText(title).first()).toBeVisible()
    await page.goBack()
    await expect(opened).toHaveCount(0)
  }
  const asked = page.waitForEvent('console', (message) => message.text().includes('app_notification'))
  await settings.getByRole('button', { name: '推送设置' }).tap()
  await asked
})

test('the entries of an account appear as soon as the server has named the user', async ({ page }) => {
  await openApp(page, { preferences: ownUser(), address: '/settings', replies: { '/tk/user/get': noAnswer } })
  const entries = pageOf(page, '/settings').locator('main').getByRole('button')
  await expect(entries).toHaveText(['推送设置', ...Object.keys(ofEveryone)])
  await answer(page, '/tk/user/get', (route: Route) => route.continue())
  await expect(entries.filter({ hasText: '账户与安全' })).toBeVisible()
})

test('who is not signed in finds no entries of an account', async ({ page }) => {
  await openApp(page, { address: '/settings' })
  const entries = pageOf(page, '/settings').locator('main').getByRole('button')
  await expect(entries).toHaveText(['推送设置', ...Object.keys(ofEveryone)])
})

test('who checks for a newer version reads that there is none, or may put it off', async ({ page }) => {
  let version: object = { androidVersion: '0.9.9' }
  await openApp(page, {
    address: '/aboutUs',
    replies: { '/app/version': (route: Route) => route.fulfill({ json: { code: 0, data: version } }) },
  })
  const check = page.getByRole('button', { name: '检查更新' })
  await check.tap()
  await expect(page.getByText('已是最新版本')).toBeVisible()
  version = { androidVersion: '99.0.0', forceUpdate: 1 }
  await check.tap()
  await page.getByRole('button', { name: '下次提醒' }).tap()
  await expect(page.getByRole('dialog')).toHaveCount(0)
})
