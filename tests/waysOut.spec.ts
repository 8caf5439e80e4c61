/*
 * Follows links that lead out of the app to shopping apps, mini programs and the clipboard.
 * openWaysOut opens a page of such links and returns a list that fills up as launches are logged
 * to the console, so tests poll it for a launch and compare it with an empty list where none may
 * happen. The last test opens its own page and changes the server's reply between two taps.
 */
import { expect, type Page, type Route, test } from '@playwright/test'
import { allowClipboard, copiedText } from './copiedText.ts'
import { openApp } from './openApp.ts'

/** The sandbox's page with a link of every type, for a user who has authorised nobody yet. */
async function openWaysOut(page: Page, id = 13) {
  const launched: string[] = []
  page.on('console', async (message) => {
    // A launch shows only as a console message, whose second argument holds the options. Apps are
    // recorded by their url, mini programs by their userName.
    if (!/AppLauncher.openUrl|WeChat.launchMiniProgram/.test(message.text())) return
    const options = await message.args()[1]?.jsonValue()
    launched.push(options?.url ?? options?.userName)
  })
  // The token contains the id of the test, so an authorisation given in one test does not count
  // for another.
  await openApp(page, {
    address: `/customDirPage?id=${id}`,
    preferences: { agree: 'true', accessToken: `demo-${test.info().testId}` },
    phone: { installed: ['com.tencent.mm', 'com.taobao.taobao'] },
  })
  return launched
}

test('the red packet of Pinduoduo opens once its authorisation page has closed', async ({ page }) => {
  const launched = await openWaysOut(page)
  await page.getByRole('button', { name: '拼多多红包' }).tap()
  await page.getByRole('button', { name: '前往拼多多授权' }).tap()
  await expect(page).toHaveURL(/webview/)
  await expect(page.getByRole('dialog')).toBeHidden()
  // While the authorisation page is open, nothing may start. The launch follows from going back.
  expect(launched).toEqual([])
  await page.goBack()
  await expect.poll(() => launched).toEqual(['gh_0123456789ab'])
})

test('who wants no rebate goes to a Taobao activity without an authorisation', async ({ page }) => {
  const launched = await openWaysOut(page)
  await page.getByRole('button', { name: '淘宝活动', exact: true }).tap()
  await page.getByRole('button', { name: '不要返利，直接购买' }).tap()
  await expect.poll(() => launched).toEqual(['taobao://s.click.taobao.com/activity-2024'])
  await expect(page.getByRole('dialog')).toBeHidden()
})

test('friends are told the word of an activity, which stays closed meanwhile', async ({ page }) => {
  const launched = await openWaysOut(page, 14)
  await expect(page.getByText('推广素材')).toBeVisible()
  await allowClipboard(page)
  await page.getByRole('button', { name: '复制文案' }).tap()
  await page.getByRole('button', { name: '不要返利，直接购买' }).tap()
  await expect(page.getByText('复制成功')).toBeVisible()
  // The text spans two lines: the title, then the word between its signs. Both anchors together
  // rule out anything before or after.
  expect(await copiedText(page)).toMatch(/^淘宝年货红包.*\n复制 8￥2024￥ .*就能领$/)
  expect(launched).toEqual([])
})

test('offers of Meituan and its activities open in its mini program', async ({ page }) => {
  const launched = await openWaysOut(page)
  await page.getByRole('button', { name: '美团外卖红包' }).tap()
  await expect.poll(() => launched).toEqual(['gh_23456789abcd'])
  await page.getByText('红烧牛肉面').first().tap()
  // The address is the same as before, so only the second entry proves that this tap launched
  // something too.
  await expect.poll(() => launched).toEqual(['gh_23456789abcd', 'gh_23456789abcd'])
})

test('the word for a red packet of Alipay is copied although the start has lost it', async ({ page }) => {
  let word = ''
  // The handler reads word on each request. The second tap can therefore succeed only if the page
  // asks the server again.
  const config = (route: Route) => route.fulfill({ json: { code: 0, data: { aliRed: word } } })
  await openApp(page, { address: '/aliRed', replies: { '/app/common': config } })
  const copy = page.getByRole('button', { name: '一键复制' })
  await expect(copy).toBeVisible()
  await allowClipboard(page)
  await copy.tap()
  await expect(page.getByRole('status', { name: '加载中' })).toHaveCount(0)
  // A message that has not come yet counts as hidden, so the end of loading is awaited first.
  await expect(page.getByText('复制成功')).toBeHidden()
  word = '718356942'
  await copy.tap()
  await expect(page.getByText('复制成功')).toBeVisible()
  expect(await copiedText(page)).toBe(word)
})
