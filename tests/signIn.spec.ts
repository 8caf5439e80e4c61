import { answer, openApp, ownUser } from './openApp.ts'
import { noAnswer, refuse } from './replies.ts'
import { setTime } from './setTime.ts'
import { expect, type Page, type Route, test } from './test.ts'

const chinaTime = (text: string) => Date.parse(`${text}+08:00`)
const records = (...days: string[]) => ({
  list: days.map((day) => ({ createTime: chinaTime(`${day}T08:00:00`), point: 5 })),
})

const signIn = (page: Page) => page.getByRole('button', { name: '立即签到' })
const day = (page: Page, name: string) => page.getByRole('button', { name })

const paths = {
  records: '/member/sign-in/record/page',
  summary: '/member/sign-in/record/get-summary',
  create: '/member/sign-in/record/create',
}

async function openSignIn(page: Page, replies: Record<string, unknown> = {}, streak = '1') {
  await setTime(page, '2037-03-06T20:00:00+08:00')
  await openApp(page, {
    preferences: ownUser(),
    address: '/signInPage',
    replies: {
      [paths.records]: records('2037-03-05', '2037-03-03', '2037-02-27'),
      [paths.summary]: { continuousDay: 1 },
      ...replies,
    },
  })
  await expect(page.getByText(`连续签到第${streak}天`)).toBeVisible()
}

test('the calendar marks the days of this month until today', async ({ page }) => {
  await openSignIn(page)
  for (const name of ['3月3日', '3月5日']) await expect(day(page, name)).toHaveAccessibleName(/，已签到$/)
  for (const name of ['3月2日', '3月4日']) await expect(day(page, name)).toHaveAccessibleName(/，未签到$/)
  await expect(day(page, '3月6日')).toHaveAccessibleName(/，已选择，未签到$/)
  await expect(day(page, '3月7日')).toHaveAccessibleName(/星期六$/)

  await day(page, '3月6日').focus()
  for (const key of ['ArrowUp', 'ArrowLeft']) await page.keyboard.press(key)
  await expect(day(page, '2月26日')).toBeFocused()
  await expect(day(page, '2月27日')).toHaveAccessibleName(/星期五$/)
  await expect(page.getByRole('heading', { name: '2037年3月' })).toBeVisible()
  await expect(page.getByText('2037年2月', { exact: true })).toBeVisible()
  await page.keyboard.press('Enter')
  await expect(page.getByRole('heading', { name: '2037年2月' })).toBeVisible()
  await expect(page.getByText('2037年2月', { exact: true })).toHaveCount(1)
})

test('a sign-in counts when it is granted, and only for its day', async ({ page }) => {
  await openSignIn(page, {
    [paths.create]: refuse('系统繁忙'),
  })
  await signIn(page).tap()
  await expect(page.getByText('系统繁忙')).toBeVisible()
  await expect(signIn(page)).toBeEnabled()

  // What follows can't be loaded: what is known stays.
  for (const path of [paths.records, paths.summary]) await answer(page, path, noAnswer)
  await answer(page, paths.create, (route: Route) =>
    route.fulfill({ json: { code: 0, msg: '签到成功', data: { point: 5 } } }),
  )
  await signIn(page).tap()
  await expect(page.getByText('签到成功')).toBeVisible()
  await expect(signIn(page)).toBeDisabled()
  await expect(page.getByText('连续签到第2天')).toBeVisible()
  await expect(day(page, '3月6日')).toHaveAccessibleName(/，已签到$/)

  await answer(page, paths.records, records('2037-03-06', '2037-03-05', '2037-03-03'))
  await answer(page, paths.summary, { continuousDay: 2 })
  const reload = page.waitForResponse((reply) => reply.url().includes(paths.records))
  await page.clock.setFixedTime('2037-04-01T07:00:00+08:00')
  await reload
  await expect(signIn(page)).toBeEnabled()
  await expect(day(page, '4月1日')).toHaveAccessibleName(/，已选择，未签到$/)
})

test('who has signed in today, by the clocks of the server, can do so again tomorrow', async ({ page }) => {
  await openSignIn(page, { [paths.summary]: { continuousDay: 1, todaySignIn: true } })
  await expect(signIn(page)).toBeDisabled()
  await answer(page, paths.summary, { continuousDay: 1 })
  await page.clock.setFixedTime('2037-03-07T00:00:01+08:00')
  await expect(signIn(page)).toBeEnabled()
})

test('the streak shows although the records can not be loaded', async ({ page }) => {
  await openSignIn(page, { [paths.records]: noAnswer }, '1')
  await expect(page.getByText('网络异常')).toBeVisible()
})

test('a granted sign-in counts although the streak can not be loaded', async ({ page }) => {
  await openSignIn(page, { [paths.summary]: noAnswer, [paths.create]: { point: 5 } }, '--')
  await expect(day(page, '3月5日')).toHaveAccessibleName(/，已签到$/)
  await signIn(page).tap()
  await expect(signIn(page)).toBeDisabled()
})
