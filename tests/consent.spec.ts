/*
 * Checks the question about the terms that a new user meets, and the basic mode open to one who
 * refuses. The choice is kept in the preferences `agree` and `basicMode`, which decide what the
 * application shows at its start. Tests either begin with these set or reach them by taps, and
 * some start the application again to see that the choice lasts. Failed replies are exchanged
 * through `answer` while the application stays open.
 */
import { button, pageOf } from './locators.ts'
import { answer, openApp, restart } from './openApp.ts'
import { expect, type Page, test } from './test.ts'

/**
 * Recognised by a part of its text. `toBeHidden` also passes when the question is not in the page
 * at all.
 */
const question = (page: Page) => page.getByText('感谢您对[Vantrel]的信任')
const indexPage = (page: Page) => pageOf(page, '/index')
const basicHome = (page: Page) => pageOf(page, '/basicHome')

function preference(page: Page, key: string) {
  // The function runs in the browser and cannot see the variables of the test, so the key is
  // handed over as an argument. A preference that was never stored gives null.
  return page.evaluate((name) => localStorage.getItem(`CapacitorStorage.${name}`), key)
}

test('a user who agrees is asked once', async ({ page }) => {
  await openApp(page, { preferences: {} })
  await button(page, '同意').tap()
  await expect(indexPage(page)).toBeVisible()
  await restart(page)
  // The index page is awaited first, because the question would count as hidden on a page that is
  // still empty.
  await expect(indexPage(page)).toBeVisible()
  await expect(question(page)).toBeHidden()
})

test('a user who refuses may think again', async ({ page }) => {
  await openApp(page, { preferences: {} })
  await button(page, '不同意').tap()
  await expect(question(page)).toBeHidden()
  await button(page, '我再想想').tap()
  await expect(question(page)).toBeVisible()
  // Refusing stores nothing, so the question stays open for the next start.
  expect(await preference(page, 'agree')).toBeNull()
})

test('coming back from the basic mode page without choosing it asks again', async ({ page }) => {
  await openApp(page, { preferences: {} })
  await button(page, '不同意').tap()
  await page.getByRole('button', { name: '使用基本功能模式' }).tap()
  await expect(page.getByText('什么是基本功能模式')).toBeVisible()
  await page.goBack()
  await expect(question(page)).toBeVisible()
})

test('basic mode is switched on after a second question, and lasts', async ({ page }) => {
  // The application is opened at a list page, yet switching basic mode on must replace that
  // address with the basic home.
  await openApp(page, { preferences: {}, address: '/listTb' })
  await button(page, '不同意').tap()
  await page.getByRole('button', { name: '使用基本功能模式' }).tap()
  await page.getByRole('switch').tap()
  await button(page, '我再想想').tap()
  // Declining the second question has to turn the switch back, although the tap had already moved
  // it.
  await expect(page.getByRole('switch')).not.toBeChecked()
  await page.getByRole('switch').tap()
  await button(page, '开启').tap()
  await expect(basicHome(page)).toBeVisible()
  await expect(page).toHaveURL(/#\/basicHome$/)
  await page.reload()
  await expect(basicHome(page)).toBeVisible()
})

test('a user of basic mode who agrees gets the whole application in its place', async ({ page }) => {
  await openApp(page, { preferences: { basicMode: 'true' }, address: '/basicHome' })
  await page.getByText('约返').first().tap()
  await button(page, '立即体验').last().tap()
  await button(page, '同意').tap()
  await expect(indexPage(page)).toBeVisible()
  // The basic home must be gone and not merely covered, so that going back cannot lead to it.
  await expect(basicHome(page)).toHaveCount(0)
  expect(await preference(page, 'agree')).toBe('true')
  // Both preferences change together and are stored as text, so basic mode is switched off as
  // `'false'`, not removed.
  expect(await preference(page, 'basicMode')).toBe('false')
})

test('switching basic mode off leads back to the question', async ({ page }) => {
  await openApp(page, { preferences: { basicMode: 'true' } })
  await button(page, '设置').tap()
  await page.getByRole('switch').tap()
  await button(page, '关闭').last().tap()
  await expect(question(page)).toBeVisible()
  // With basic mode off and no agreement stored, nothing has been chosen, and the question
  // returns.
  expect(await preference(page, 'basicMode')).toBe('false')
})

test('goods categories that do not come can be asked for again', async ({ page }) => {
  await openApp(page, {
    preferences: { basicMode: 'true' },
    replies: { '/tao/cms/nine/cate': (route: { abort(): void }) => route.abort() },
  })
  await expect(page.getByText('网络异常')).toBeVisible()
  // Replaces the aborting handler while the application runs, so the retry gets a category.
  await answer(page, '/tao/cms/nine/cate', [{ id: 3, title: '零食' }])
  await page.getByText('点击重试').tap()
  await expect(page.getByRole('tab', { name: '零食' })).toBeVisible()
})

test('the agreements can be read although the configuration did not come at first', async ({ page }) => {
  await openApp(page, {
    preferences: {},
    replies: { '/app/common': (route: { abort(): void }) => route.abort() },
  })
  await expect(question(page)).toBeVisible()
  await page.getByRole('link', { name: '《用户服务协议》' }).tap()
  await expect(page.getByText('网络异常')).toBeVisible()
  // The configuration is exchanged twice without a restart. Each tap on the link must therefore
  // ask for it again instead of keeping a failed or earlier answer.
  await answer(page, '/app/common', { appInfo: { userUrl: '' } })
  await page.getByRole('link', { name: '《用户服务协议》' }).tap()
  await expect(page.getByText('暂无用户服务协议')).toBeVisible()
  await answer(page, '/app/common', { appInfo: { userUrl: '/agreements/user' } })
  await page.getByRole('link', { name: '《用户服务协议》' }).tap()
  await expect(pageOf(page, '/webview')).toBeVisible()
  await page.goBack()
  // Reading an agreement must leave the question as it was, still waiting to be answered.
  await button(page, '同意').tap()
  await expect(indexPage(page)).toBeVisible()
})

test('a second tap on an agreement leads nowhere else', async ({ page }) => {
  await openApp(page, { preferences: {} })
  // The clicks are dispatched straight to the link, without waiting until it can be reached, so
  // the second one arrives even when the new page already covers it.
  const link = page.getByText('《用户服务协议》')
  // The page that the first one opens is still coming in.
  for (let taps = 0; taps < 2; taps++) await link.dispatchEvent('click')
  // A single step back must suffice; a page opened twice would still cover the question.
  await page.getByRole('button', { name: '返回' }).tap()
  await expect(question(page)).toBeVisible()
})
