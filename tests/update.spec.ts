/*
 * Checks how a newer version is offered: by choice, by force, with an address that cannot be
 * opened, and after it was put off. The offer comes from the reply to /app/version, which each
 * test sets either through openApp, so that it shows on start, or through announce, which asks for
 * it by hand. Downloads are recognised by the request for androidUrl, and the wait for it is set
 * up before the tap.
 */
import { pageOf } from './locators.ts'
import { answer, openAddress, openApp } from './openApp.ts'
import { openGallery } from './openGallery.ts'
import { pullDown } from './swipe.ts'
import { expect, type Page, test } from './test.ts'

const androidUrl = 'https://download.test/app.apk'

/**
 * The fields of version are spread last and win over the defaults. The default text holds a
 * backslash followed by an n, not a line break, and a full-width comma. The dialog has to split at
 * both, which gives three list items.
 */
async function announce(page: Page, version: object) {
  await answer(page, '/app/version', {
    androidVersion: '9.0.0',
    androidUrl,
    versionInfo: '价格提醒\\n更快的首页，修复问题',
    ...version,
  })
  await openGallery(page, 'update')
  await page.getByRole('button', { name: '检查更新' }).tap()
}

test('a newer version is offered with its changes and opens the download', async ({ page }) => {
  await announce(page, {})
  await expect(page.getByRole('listitem')).toHaveText(['价格提醒', '更快的首页', '修复问题'])
  await page.getByRole('button', { name: '下次提醒' }).tap()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await page.getByRole('button', { name: '检查更新' }).tap()
  // The wait is on the context, not on the page, so it also sees a request from another page that
  // the tap may open.
  const download = page.context().waitForEvent('request', (request) => request.url() === androidUrl)
  await page.getByRole('button', { name: '立即体验' }).tap()
  await download
  await expect(page.getByRole('dialog')).toHaveCount(0)
})

test('there is no way past a forced update', async ({ page }) => {
  await openApp(page, {
    replies: { '/app/version': { androidVersion: '9.0.0', androidUrl, forceUpdate: 1 } },
  })
  const dialog = page.getByRole('dialog').filter({ hasText: '升级到新版本' })
  await expect(dialog).toBeVisible()
  await expect(page.getByText('下次提醒')).toBeHidden()
  // Three ways past the dialog are tried: the back key, a tap in the corner, and another address.
  // The other page does get attached, but the dialog stays above it, even after the download has
  // begun.
  await page.goBack()
  await page.touchscreen.tap(5, 5)
  await openAddress(page, '/customDirPage?id=12')
  await expect(pageOf(page, '/customDirPage')).toBeAttached()
  const download = page.context().waitForEvent('request', (request) => request.url() === androidUrl)
  await page.getByRole('button', { name: '立即体验' }).tap()
  await download
  await expect(dialog).toBeVisible()
})

test('a forced update that cannot be downloaded says so and can be put off', async ({ page }) => {
  // The address is no URL, so the download fails. Although the update is forced, the dialog then
  // closes, since the user would otherwise be stuck.
  const version = { androidVersion: '9.0.0', androidUrl: '暂无', forceUpdate: 1 }
  await openApp(page, { replies: { '/app/activity/list': [], '/app/version': version } })
  await page.getByRole('button', { name: '立即体验' }).tap()
  await expect(page.getByText('打开失败，请重试')).toBeVisible()
  await expect(page.getByRole('dialog')).toHaveCount(0)
})

test('an update that was put off is not offered again by a pull, only when the user checks for one', async ({
  page,
}) => {
  const path = '/app/version'
  await openApp(page, {
    replies: { '/app/activity/list': [], [path]: { androidVersion: '9.0.0', androidUrl } },
  })
  await page.getByRole('button', { name: '下次提醒' }).tap()
  await expect(page.getByRole('dialog')).toHaveCount(0)
  // The home page may still be drawn anew under the finger.
  await expect(async () => {
    // The wait begins before the pull, so a quick reply is not missed. If no check arrives within
    // two seconds, toPass pulls again.
    const checked = page.waitForResponse((response) => response.url().includes(path), { timeout: 2000 })
    await Promise.all([checked, pullDown(page)])
  }).toPass()
  await openAddress(page, '/aboutUs')
  await page.getByRole('button', { name: '检查更新' }).tap()
  await expect(page.getByRole('dialog')).toHaveCount(1)
})
