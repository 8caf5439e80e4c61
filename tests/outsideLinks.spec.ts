/*
 * Follows links that leave the app for other apps and mini programs. `openLinkTypes` opens a page
 * of such links and returns the list of launches, which goes on growing while the test runs. The
 * tests check both what is launched and that nothing is launched too early, and the last two
 * concern words that are copied instead.
 */
import { allowClipboard, copiedText } from './copiedText.ts'
import { noteLaunches } from './launches.ts'
import { answer, openApp, ownUser } from './openApp.ts'
import { refuse } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'

/** The sandbox's page with a link of every type, for a user who has authorised nobody yet. */
async function openLinkTypes(page: Page, id = 13) {
  // Listening starts before the app opens, so that a launch at the start would be noted as well.
  const launches = noteLaunches(page)
  await openApp(page, {
    address: `/customDirPage?id=${id}`,
    preferences: ownUser(),
    phone: { installed: ['com.tencent.mm', 'com.taobao.taobao'] },
  })
  return launches
}

test('the red packet of Pinduoduo opens once its authorisation page has closed', async ({ page }) => {
  const launches = await openLinkTypes(page)
  await page.getByRole('button', { name: '拼多多红包' }).tap()
  await page.getByRole('button', { name: '前往拼多多授权' }).tap()
  await expect(page).toHaveURL(/webview/)
  await expect(page.getByRole('dialog')).toBeHidden()
  // Nothing may be launched while the authorisation page is open; going back from it is what sets
  // off the launch.
  expect(launches).toEqual([])
  await page.goBack()
  await expect.poll(() => launches).toMatchObject([{ userName: 'gh_0123456789ab' }])
})

test('who wants no rebate goes to a Taobao activity without an authorisation', async ({ page }) => {
  const launches = await openLinkTypes(page)
  const buyDirectly = page.getByRole('button', { name: '不要返利，直接购买' })
  await answer(page, '/ku/tao/activity/word', refuse('活动太火爆'))
  await page.getByRole('button', { name: '淘宝活动', exact: true }).tap()
  await buyDirectly.tap()
  await expect(page.getByText('活动太火爆')).toBeVisible()
  // Takes the refusal away again. The dialog has stayed open, so the same button can be tapped a
  // second time.
  await page.unrouteAll()
  await buyDirectly.tap()
  await expect.poll(() => launches).toEqual([{ url: 'taobao://s.click.taobao.com/activity-2024' }])
  await expect(page.getByRole('dialog')).toBeHidden()
})

test('the word of an activity is copied for friends, without opening it', async ({ page }) => {
  const launches = await openLinkTypes(page, 14)
  await expect(page.getByText('推广素材')).toBeVisible()
  await allowClipboard(page)
  await page.getByRole('button', { name: '复制文案' }).tap()
  await page.getByRole('button', { name: '不要返利，直接购买' }).tap()
  await expect(page.getByText('复制成功')).toBeVisible()
  // The dot matches no line break, so the text must have exactly two lines, with the word on the
  // second.
  expect(await copiedText(page)).toMatch(/^淘宝年货红包.*\n复制 8￥2024￥ .*就能领$/)
  expect(launches).toEqual([])
})

test('offers of Meituan and its activities open in its mini program', async ({ page }) => {
  const meituan = { userName: 'gh_23456789abcd' }
  const launches = await openLinkTypes(page)
  await page.getByRole('button', { name: '美团外卖红包' }).tap()
  await expect.poll(() => launches).toMatchObject([meituan])
  await page.getByText('红烧牛肉面').first().tap()
  // The lengths of the lists are compared too: the second offer must add one launch and no more.
  await expect.poll(() => launches).toMatchObject([meituan, meituan])
})

test('the word for a red packet of Alipay is copied although the start has lost it', async ({ page }) => {
  let word = ''
  // Reads `word` at each request. The page has already started when it is set, so the second tap
  // has to ask the server again to find it.
  const config = (route: Route) => route.fulfill({ json: { code: 0, data: { aliRed: word } } })
  await openApp(page, { address: '/aliRed', replies: { '/app/common': config } })
  const copy = page.getByRole('button', { name: '一键复制' })
  await expect(copy).toBeVisible()
  await allowClipboard(page)
  await copy.tap()
  await expect(page.getByText('该活动没有口令')).toBeVisible()
  word = '718356942'
  await copy.tap()
  await expect(page.getByText('复制成功')).toBeVisible()
  expect(await copiedText(page)).toBe(word)
})
