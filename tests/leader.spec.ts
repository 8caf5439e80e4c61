/*
 * Runs the page on which a user applies to become a leader against canned replies. openLeaderPage
 * opens /leader with defaults under which an application is possible, and a test overrides just
 * the replies it is about. When a reply has to change while the page is open, answer replaces it
 * first, and a retry, a pull, a return or the application itself then makes the page ask again.
 */
import { pageOf } from './locators.ts'
import { answer, openApp, ownUser } from './openApp.ts'
import { noAnswer } from './replies.ts'
import { pullDown } from './swipe.ts'
import { expect, type Page, type Route, test } from './test.ts'

const paths = {
  condition: '/trade/leader/get-apply-condition',
  info: '/trade/leader/get-my-info',
  lastApplication: '/trade/leader/get-my-apply',
  apply: '/trade/leader/apply',
  verification: '/trade/leader/realname-auth/get',
}

/**
 * The user in counts has exactly the 10 fans that are required, so one fan fewer is enough to
 * block the application. The second grade has neither name nor reward, and shows what the page
 * puts in their place. Amounts are in cents: 1250 appears as ¥12.50.
 */
const condition = {
  applyFanCount: 10,
  applyExperience: 100,
  grades: [{ name: '金牌', fanCount: 10, brokeragePercent: 8, upgradeRewardAmount: 1250 }, { orderCount: 0 }],
}
const counts = { currentFanCount: 10, currentOrderCount: 3, currentExperience: 120 }

/**
 * The replies of a test are spread last, so they win over the default for the same path.
 */
async function openLeaderPage(page: Page, replies: Record<string, unknown> = {}) {
  await openApp(page, {
    preferences: ownUser(),
    address: '/leader',
    replies: {
      [paths.condition]: condition,
      [paths.info]: counts,
      [paths.lastApplication]: null,
      ...replies,
    },
  })
}

const apply = (page: Page) => page.getByRole('button', { name: '申请团长' })

test('who lacks a fan sees it and cannot apply', async ({ page }) => {
  await openLeaderPage(page, { [paths.info]: { ...counts, currentFanCount: 9 } })
  await expect(apply(page)).toBeDisabled()
  await expect(page.getByText('合伙人', { exact: true })).toBeVisible()
  await expect(page.getByText('90%')).toBeVisible()
  // condition names no number of orders, so the page shows 0 as the need beside the 3 orders of
  // counts, and that alone blocks nobody.
  await expect(page.getByRole('button', { name: '订单数> 3/0' })).toBeVisible()
  await expect(page.getByRole('article')).toHaveText([
    '金牌团队佣金 8%粉丝数≥10升级奖励 ¥12.50',
    '未知等级订单数≥0',
  ])
  await page.getByRole('button', { name: '粉丝数> 9/10' }).tap()
  await expect(pageOf(page, '/fans')).toBeVisible()
})

test('an application is confirmed, refused with the reason of the server, and accepted once', async ({
  page,
}) => {
  const sent: unknown[] = []
  await openLeaderPage(page, {
    [paths.apply]: async (route: Route) => {
      // Noted before the branch, so the first request finds a length of 1 and is refused, while a
      // later one is accepted.
      sent.push(route.request().postDataJSON())
      if (sent.length === 1) return route.fulfill({ json: { code: 1, msg: '请先完成实名认证' } })
      // Has to come before the reply to the application: the page may ask for the last application
      // as soon as it hears of the success, and would otherwise still get null.
      await answer(page, paths.lastApplication, { status: 0 })
      await route.fulfill({ json: { code: 0 } })
    },
  })
  await apply(page).tap()
  await page.getByRole('button', { name: '取消' }).tap()
  await expect(page.getByText('确认提交团长申请？')).toHaveCount(0)
  expect(sent).toEqual([])

  await apply(page).tap()
  await page.getByRole('button', { name: '确认申请' }).tap()
  await expect(page.getByText('请先完成实名认证')).toBeVisible()
  await apply(page).tap()
  // Two quick taps must send one application. Together with the refused one that makes two entries
  // in sent, not three.
  await page.getByRole('button', { name: '确认申请' }).dblclick()
  await expect(page.getByText('申请提交成功，请等待审核')).toBeVisible()
  await expect(page.getByRole('button', { name: '审核中' })).toBeDisabled()
  expect(sent).toEqual([{}, {}])
})

test('who has to be verified first is led there, and applies once they are', async ({ page }) => {
  await openLeaderPage(page, {
    [paths.condition]: { ...condition, requireRealnameAuth: true },
    [paths.verification]: null,
  })
  await apply(page).tap()
  await page.getByRole('button', { name: '去认证' }).tap()
  await expect(pageOf(page, '/leaderRealnameAuth')).toBeVisible()
  // Changed while the page for the verification lies on top, so the leader page has to ask again
  // to learn of it.
  await answer(page, paths.verification, { id: 1, status: 1 })
  await page.goBack()
  await apply(page).tap()
  await expect(page.getByText('确认提交团长申请？')).toBeVisible()
})

test('a pull shows whether an application is still under review', async ({ page }) => {
  await openLeaderPage(page, { [paths.lastApplication]: { status: 0 } })
  await expect(page.getByRole('button', { name: '审核中' })).toBeVisible()
  // The last application still has status 0, yet the button for the team appears: isLeader
  // outweighs an application under review.
  await answer(page, paths.info, { ...counts, isLeader: true })
  await pullDown(page)
  await expect(page.getByRole('button', { name: '团队详情' })).toBeVisible()
})

// One reply at a time is withheld while the other two keep their defaults, so a single gap must be
// enough to hide both the button and the title.
for (const path of [paths.condition, paths.info, paths.lastApplication]) {
  test(`nobody can apply and nobody is called a partner while ${path} is not known`, async ({ page }) => {
    await openLeaderPage(page, { [path]: noAnswer })
    const retry = page.getByRole('button', { name: '点击重试' })
    await expect(retry).toBeVisible()
    await expect(apply(page)).toHaveCount(0)
    await expect(page.getByText('合伙人')).toHaveCount(0)
    // For the user's own figures the new reply makes them a leader, which brings 团队详情. For the
    // other two paths null is a valid answer, unlike no answer at all, and ends the retry.
    await answer(page, path, path === paths.info ? { isLeader: true, leaderGradeName: '金牌' } : null)
    await retry.tap()
    await expect(page.getByRole('button', { name: /申请团长|团队详情/ })).toBeEnabled()
  })
}

test('after an application nobody can apply again before it is known how it stands', async ({ page }) => {
  await openLeaderPage(page, {
    [paths.apply]: async (route: Route) => {
      // The application succeeds, but the question that follows it gets no reply. Falling back to
      // the null known from before would offer the button a second time.
      await answer(page, paths.lastApplication, noAnswer)
      await route.fulfill({ json: { code: 0 } })
    },
  })
  await apply(page).tap()
  await page.getByRole('button', { name: '确认申请' }).tap()
  await expect(page.getByRole('button', { name: '点击重试' })).toBeVisible()
  await expect(apply(page)).toHaveCount(0)
})

test('a leader sees what the next grade needs, and opens the team', async ({ page }) => {
  const next = { nextGradeName: '王牌', nextGradeFanCount: 20, nextGradeOrderCount: 3 }
  await openLeaderPage(page, {
    [paths.info]: { ...counts, isLeader: true, leaderGradeName: '金牌', ...next },
  })
  await expect(page.getByText('升级至 王牌')).toBeVisible()
  // 20 fans for the next grade less the 10 in counts leaves 10.
  await expect(page.getByText('粉丝数还需10')).toBeVisible()
  await page.getByRole('button', { name: '团队详情' }).tap()
  await expect(pageOf(page, '/leaderTeamSummary')).toBeVisible()
})
