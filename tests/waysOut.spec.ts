import { expect, type Page, test } from '@playwright/test'
import { openApp } from './openApp.ts'

/** The sandbox's page with a link of every type, for a user who has authorised nobody yet. */
async function openWaysOut(page: Page) {
  const launched: string[] = []
  page.on('console', async (message) => {
    if (!/AppLauncher.openUrl|WeChat.launchMiniProgram/.test(message.text())) return
    const options = await message.args()[1]?.jsonValue()
    launched.push(options?.url ?? options?.userName)
  })
  await openApp(page, {
    address: '/customDirPage?id=13',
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

test('offers of Meituan and its activities open in its mini program', async ({ page }) => {
  const launched = await openWaysOut(page)
  await page.getByRole('button', { name: '美团外卖红包' }).tap()
  await expect.poll(() => launched).toEqual(['gh_23456789abcd'])
  const offer = page.getByRole('button', { name: /美团|起送|约返/ }).last()
  await offer.scrollIntoViewIfNeeded()
  await offer.tap()
  await expect.poll(() => launched).toEqual(['gh_23456789abcd', 'gh_23456789abcd'])
})
