/*
 * Covers the pages of a leader's team: its figures, its members and the changes of experience.
 * Replies are replaced by path, and where the order or the failure of a reply matters, a handler
 * decides by the query of the request. The test about a withdrawal replaces none, and so compares
 * with the amount that it has read beforehand.
 */
import { pageOf, tapBack } from './locators.ts'
import { answer, openApp, ownUser } from './openApp.ts'
import { noAnswer } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'

const summaryPath = '/trade/leader/get-my-team-summary'
const membersPath = '/trade/leader/get-team-member-page'
const experiencePath = '/trade/leader/get-experience-record-page'

async function openLeaderPage(page: Page, address: string, replies: Record<string, unknown>) {
  await openApp(page, { preferences: ownUser(), address, replies })
}

const queryOf = (route: Route) => new URL(route.request().url()).searchParams
/**
 * A handler fulfils the route itself, so it has to put the envelope with code 0 around the data.
 */
const send = (route: Route, data: unknown) => route.fulfill({ json: { code: 0, data } })

test('the figures of a team lead to its members and its commission; without a reply there are none', async ({
  page,
}) => {
  await openLeaderPage(page, '/leaderTeamSummary', { [summaryPath]: noAnswer, [membersPath]: noAnswer })
  const again = pageOf(page, '/leaderTeamSummary').getByText('点击重试')
  await expect(again).toBeVisible()
  // A missing reply must not look like a team that has earned nothing, so zeros may appear only
  // once a reply is there.
  await expect(page.getByText('¥0.00')).toHaveCount(0)
  // Two figures have a value, one is null and the others are left out. Null and missing both count
  // as zero, and 12345 cents become ¥123.45.
  await answer(page, summaryPath, { directMemberCount: 3, availableBrokerage: 12345, totalWithdrawn: null })
  await again.tap()
  for (const figures of [
    '成员统计 3 直接成员 0 团队总人数',
    '佣金概况 ¥123.45 可用佣金 ¥0.00 冻结佣金 ¥0.00 累计收入 ¥0.00 累计提现',
    '团长信息 0% 团队佣金比例 无 团长等级',
  ]) {
    // The first word of each string is the title that finds the section. All the words, the title
    // included, are then looked for inside it. The exact match keeps 0 from matching ¥0.00, and
    // first() is needed because ¥0.00 stands three times in the card of the commission.
    const card = page.locator('section', { hasText: figures.split(' ')[0] })
    for (const text of figures.split(' '))
      await expect(card.getByText(text, { exact: true }).first()).toBeVisible()
  }
  await page.getByRole('button', { name: '佣金概况' }).tap()
  await expect(page.getByRole('heading', { name: '资金管理' })).toBeVisible()
  await tapBack(page)
  // Waiting starts before the tap, or a request sent at once would be missed.
  const asked = page.waitForRequest((request) => request.url().includes(membersPath))
  await page.getByRole('button', { name: '查看团队成员' }).tap()
  expect(new URL((await asked).url()).searchParams.get('level')).toBe('1')
})

test('after a withdrawal the figures of the team are new', async ({ page }) => {
  await openLeaderPage(page, '/leaderTeamSummary', {})
  // A locator is looked up anew at each use, so this one still serves after two further pages have
  // been opened and left.
  const available = page.getByRole('button', { name: '佣金概况' }).getByRole('definition').first()
  const before = await available.textContent()
  await page.getByRole('button', { name: '佣金概况' }).tap()
  await page.getByRole('button', { name: '立即提现' }).tap()
  await page.getByRole('textbox', { name: '提现金额' }).fill('20')
  await page.getByRole('button', { name: '提现', exact: true }).tap()
  await expect(page.getByText('已转入钱包余额')).toBeVisible()
  await tapBack(page)
  await tapBack(page)
  // slice(1) takes off the ¥ sign: a start of ¥100.00 has to become ¥80.00. The summary was open
  // underneath all the while, so it has to renew its figures on return.
  await expect(available).toHaveText(`¥${(Number(before?.slice(1)) - 20).toFixed(2)}`)
})

test('the whole team is asked for without a level, and the late reply to another level is dropped', async ({
  page,
}) => {
  // Holds back the replies to requests with a level until the test releases them, so that the one
  // for 直推用户 is sure to come after the one for the whole team.
  const late = Promise.withResolvers<void>()
  await openLeaderPage(page, '/leaderTeamMember?level=1', {
    [membersPath]: async (route: Route) => {
      const query = queryOf(route)
      if (query.has('level')) await late.promise
      // The name tells which request brought the card. The one without a level gets a phone
      // number, which the page masks as 138****5678.
      await send(route, { list: [{ nickname: query.has('level') ? '直推的' : '13812345678' }], total: 1 })
    },
  })
  const direct = page.getByRole('button', { name: '直推用户' })
  await expect(direct).toHaveAttribute('aria-pressed', 'true')
  const isLate = page.waitForResponse((response) => response.url().includes('level=1'))
  await page.getByRole('button', { name: '团队用户' }).tap()
  await expect(page.getByRole('article')).toHaveText(/138\*{4}5678/)
  late.resolve()
  // Only when the body has arrived does the same check, made a second time, tell anything about
  // the late reply.
  await (await isLate).finished()
  await expect(page.getByRole('article')).toHaveText(/138\*{4}5678/)
  await direct.tap()
  await expect(page.getByRole('article')).toHaveText(/直推的/)
})

test('changes of experience come in pages of 20; one that failed is asked for again', async ({ page }) => {
  const asked: string[] = []
  // Experience falls by 5 from row to row, so a page begins with 5, 0 and -5: a gain, no change
  // and a loss.
  const records = (from: number, count: number) =>
    Array.from({ length: count }, (_, index) => ({ title: `第${from + index}次`, experience: 5 - index * 5 }))
  await openLeaderPage(page, '/leaderExperience', {
    [experiencePath]: (route: Route) => {
      const number = queryOf(route).get('pageNo') ?? ''
      asked.push(number)
      // The number has just been pushed, so the first request for page 2 counts 1 and fails. The
      // second counts 2 and gets records 21 to 40.
      if (number === '2' && asked.filter((other) => other === '2').length === 1) return noAnswer(route)
      return send(route, { list: number === '1' ? records(1, 20) : records(21, 20), total: 40 })
    },
  })
  await expect(page.getByRole('article').nth(0)).toHaveText('第1次+5累计 0')
  await expect(page.getByRole('article').nth(1)).toHaveText('第2次+0累计 0')
  await expect(page.getByRole('article').nth(2)).toHaveText('第3次-5累计 0')
  const failure = page.getByText('网络异常 点击重试')
  await page.getByRole('article').last().scrollIntoViewIfNeeded()
  // The wheel turns what lies under the mouse, so the mouse has to stand over the list first.
  await page.mouse.move(180, 500)
  await page.mouse.wheel(0, 3000)
  await failure.tap()
  await expect(page.getByText('第21次')).toBeAttached()
  await page.mouse.wheel(0, 9000)
  await expect(page.getByText('我是有底线的')).toBeVisible()
  // The retry repeats page 2 alone, and with 40 of 40 records there no page 3 is asked for.
  expect(asked).toEqual(['1', '2', '2'])
})

test('experience that does not load is not missing', async ({ page }) => {
  await openLeaderPage(page, '/leaderExperience', { [experiencePath]: noAnswer })
  await expect(page.getByText('网络异常')).toBeVisible()
  await expect(page.getByText('暂无经验值记录')).toHaveCount(0)
  await answer(page, experiencePath, { list: [], total: 0 })
  await page.getByText('点击重试').tap()
  await expect(page.getByText('暂无经验值记录')).toBeVisible()
})
