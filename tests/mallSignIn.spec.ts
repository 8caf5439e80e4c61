/*
 * Checks the daily sign-in: when it counts, what it adds on the pages beneath, and what a guest
 * sees. The tests change the replies while the app runs, by calling answer between two taps, and
 * one of them also moves the clock past midnight. A day may be added only after the server has
 * granted it.
 */
import { loginPage, pageOf } from './locators.ts'
import { answer, openAddress, openApp, ownUser } from './openApp.ts'
import { noAnswer } from './replies.ts'
import { setTime } from './setTime.ts'
import { expect, type Page, type Route, test } from './test.ts'

const signIn = (page: Page) => page.getByRole('button', { name: '立即签到' })

test('a sign-in counts once it is granted, and shows on the pages beneath', async ({ page }) => {
  await openApp(page, {
    preferences: ownUser(),
    address: '/mallPointPage',
    replies: {
      '/member/sign/create': (route: Route) =>
        route.fulfill({ json: { code: 1, msg: '签到活动维护中，请稍后再来' } }),
    },
  })
  const points = pageOf(page, '/mallPointPage')
  await expect(points.getByText('2295', { exact: true })).toBeVisible()
  // Opened on top of the points page, which stays beneath and has to show the change later.
  await openAddress(page, '/mallSignInPage')
  await expect(page.getByText('已连续签到 3 天')).toBeVisible()
  await expect(page.getByText('第1天 +5积分')).toBeVisible()
  await signIn(page).tap()
  await expect(page.getByText('签到活动维护中，请稍后再来')).toBeVisible()
  await expect(signIn(page)).toBeVisible()
  await expect(page.getByText('已连续签到 3 天')).toBeVisible()

  await answer(page, '/member/sign/create', (route: Route) => route.continue())
  await signIn(page).tap()
  await expect(page.getByText('已连续签到 4 天')).toBeVisible()
  // The colon and two digits pick the records, whose time stands right before the points. An entry
  // such as 第1天 +5积分 doesn't match.
  await expect(page.getByRole('listitem').filter({ hasText: /:\d\d\+10积分/ })).toHaveCount(2)
  await page.getByRole('button', { name: '已签到' }).tap()
  await expect(page.getByText('今日已签到')).toBeVisible()
  await page.goBack()
  // 2295 + 10 = 2305.
  await expect(points.getByText('2305', { exact: true })).toBeVisible()
  await expect(points.getByText('连续签到第 4 天')).toBeVisible()
})

test('who has left the page open overnight can sign in, though nothing loads in the morning', async ({
  page,
}) => {
  // Set before the start, so that the page loads its state one minute before midnight, with
  // today's sign-in done.
  await setTime(page, '2037-01-31T23:59:00+08:00')
  await openApp(page, {
    preferences: ownUser(),
    address: '/mallSignInPage',
    replies: { '/member/sign/config': { hasSigned: true, totalDay: 3 }, '/member/sign/create': true },
  })
  await expect(page.getByRole('button', { name: '已签到' })).toBeVisible()
  // From here on the state can't be loaded again. The page has to notice the new day by the clock
  // alone and count 3 + 1 = 4 by itself.
  await answer(page, '/member/sign/config', noAnswer)
  await page.clock.setFixedTime('2037-02-01T00:00:01+08:00')
  await signIn(page).tap()
  await expect(page.getByText('签到成功')).toBeVisible()
  await expect(page.getByText('已连续签到 4 天')).toBeVisible()
})

test('0 days are not shown before the server has replied, and a guest is led to the login', async ({
  page,
}) => {
  await openApp(page, { address: '/mallSignInPage' })
  await expect(page.getByText('请先登录').first()).toBeVisible()
  // The space in the pattern matters: it finds a count such as 0 天, but not the label 第1天.
  await expect(page.getByText(/\d 天|暂无/)).toHaveCount(0)
  await page.getByText('点击登录').first().tap()
  await expect(loginPage(page)).toBeVisible()
})
