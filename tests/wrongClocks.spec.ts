/*
 * Checks that countdowns do not follow the phone's clock. The clock of the page is set wrong or
 * jumps ahead while the server's runs on as usual, and the tests look at the time left and at the
 * buttons that depend on it.
 */
import { button } from './locators.ts'
import { answer, openAddress, openApp, ownUser, reconnect } from './openApp.ts'
import { noAnswer } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'

const minute = 60_000

/** Signs up for a free meal, which has to be ordered within half an hour. */
async function winMeal(page: Page) {
  await button(page, '抢单').first().tap()
  await button(page, '立即抢单').tap()
  await page.getByRole('textbox', { name: '请填写手机号' }).fill('13800138000')
  await button(page, '确认报名').tap()
}

// The lead is in milliseconds, 180 * 60_000 = 10_800_000 for the first, and below zero for a slow
// clock. Both exceed the two hours and the half hour counted down below, so an uncorrected
// countdown would show it.
for (const [name, lead] of [
  ['three hours fast', 180 * minute],
  ['two days slow', -2880 * minute],
] as const) {
  test(`on a phone whose clock is ${name} there is as much time as on any other`, async ({ page }) => {
    await page.clock.install({ time: Date.now() + lead })
    await openApp(page, { preferences: ownUser(), address: '/mallRechargePage' })
    await page.getByPlaceholder('自定义金额').fill('30')
    await button(page, '确认充值').tap()
    await expect(page.getByText(/^剩余支付时间 0(1:59|2:00):\d\d$/)).toBeVisible()
    await expect(button(page, '立即支付')).toBeEnabled()

    await openAddress(page, '/baodanListPage')
    await winMeal(page)
    await expect(page.getByRole('timer')).toHaveText(/^00:(29|30):\d\d$/)
    await expect(button(page, '第二步：快捷进店下单')).toBeEnabled()
  })
}

test('a clock that is put forward ends no free meal: only a reply of the server does', async ({ page }) => {
  const signups = '/baodan/record/list'
  const order = button(page, '第二步：快捷进店下单')
  const halfAnHourLeft = /^00:(29|30):\d\d$/
  await page.clock.install()
  await openApp(page, { preferences: ownUser(), address: '/baodanListPage' })
  await winMeal(page)
  await expect(order).toBeEnabled()
  await answer(page, signups, noAnswer)
  const unanswered = page.waitForEvent('requestfailed', (request) => request.url().includes(signups))
  // One minute more than the half hour, so a countdown by the phone alone would be over. The
  // failed request is awaited so that the button is checked after it.
  await page.clock.fastForward(31 * minute)
  await unanswered
  await expect(order).toBeEnabled()
  await answer(page, signups, (route: Route) => route.continue())
  await reconnect(page)
  // For the server hardly any time has passed, so about thirty minutes are left again.
  await expect(page.getByRole('timer')).toHaveText(halfAnHourLeft)
  await expect(order).toBeEnabled()

  await openAddress(page, '/baodanTaskPage')
  const meal = page.getByRole('article').first()
  await expect(meal.getByRole('timer')).toHaveText(halfAnHourLeft)
  await page.clock.fastForward(31 * minute)
  await expect(meal.getByRole('timer')).toHaveText(halfAnHourLeft)
  await expect(button(meal, '前往下单')).toBeEnabled()
})
