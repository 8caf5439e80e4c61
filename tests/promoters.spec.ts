/*
 * Tests the promotion pages for goods, orders, rankings, promoters and the team against replies
 * made up in each test. Many of these replies repeat parts of the query as a name or an id, so the
 * text on the page tells which request it comes from. holdBack delays chosen replies past later
 * ones, to check that a late reply does not overwrite a newer choice. Other tests let a request
 * fail and check that the page offers another try instead of claiming that there is nothing.
 */
import { loginPage, pageOf, tapBack } from './locators.ts'
import { answer, openApp, ownUser } from './openApp.ts'
import { noAnswer } from './replies.ts'
import { setTime } from './setTime.ts'
import { expect, type Page, type Route, test } from './test.ts'

const recordPath = '/trade/brokerage-record/page'
const memberPath = '/trade/brokerage-user/child-summary-page'
const summaryPath = '/trade/brokerage-user/get-summary'
const rankingPath = '/trade/brokerage-user/rank-page-by-price'
const ownRankPath = '/trade/brokerage-user/get-rank-by-price'
const promoterPath = '/trade/brokerage-user/rank-page-by-user-count'

async function openPage(page: Page, address: string, replies: Record<string, unknown> = {}) {
  await openApp(page, { preferences: ownUser(), address, replies })
}

const send = (route: Route, data: unknown) => route.fulfill({ json: { code: 0, data } })
/**
 * A parameter that is not sent is undefined in the result; the tests use this to recognise a
 * request without a filter.
 */
const queryOf = (route: Route) => Object.fromEntries(new URL(route.request().url()).searchParams)
const rows = (page: Page) => page.getByRole('article')
const scrollDown = async (page: Page) => {
  // Wheel events go to whatever lies under the pointer, so it is first moved over the list.
  await page.mouse.move(180, 600)
  await page.mouse.wheel(0, 5000)
}

/** Holds back the replies to some requests until they are released. */
function holdBack(
  isHeld: (query: Record<string, string>) => boolean,
  dataFor: (query: Record<string, string>) => unknown,
) {
  // One gate serves every held request. Once it is open it stays open, so a matching request that
  // comes after the release is answered at once.
  const gate = Promise.withResolvers<void>()
  return {
    release: () => gate.resolve(),
    reply: async (route: Route) => {
      const query = queryOf(route)
      if (isHeld(query)) await gate.promise
      // The data is made after the wait. A dataFor that notes its queries therefore notes them in
      // the order of the answers, not of the requests.
      await send(route, dataFor(query))
    },
  }
}

test('goods show what they bring; those whose commission does not come show without it', async ({ page }) => {
  const asked: string[] = []
  const goods = (from: number, count: number) =>
    Array.from({ length: count }, (_, index) => ({
      id: from + index,
      name: `商品${from + index}`,
      price: 1999,
    }))
  await openPage(page, '/mallBrokerageGoodsPage', {
    '/product/spu/page': (route: Route) => {
      const { pageNo = '' } = queryOf(route)
      asked.push(pageNo)
      // Page 1 is asked for first, so two entries mean the first try for page 2. That one fails;
      // the retry makes three entries and gets its goods.
      if (pageNo === '2' && asked.length === 2) return noAnswer(route)
      return send(route, { list: pageNo === '1' ? goods(1, 10) : goods(11, 3) })
    },
    '/trade/brokerage-record/get-product-brokerage-price': (route: Route) =>
      queryOf(route).spuId === '2'
        ? noAnswer(route)
        : send(route, { brokerageMinPrice: 100, brokerageMaxPrice: 250 }),
  })
  // Names match by substring. The space at the end keeps "商品1" from also matching "商品10" to
  // "商品13".
  const card = (name: string) => page.getByRole('button', { name: `${name} ` })
  await expect(card('商品1')).toContainText('预计佣金：¥1.00 ~ ¥2.50')
  await expect(card('商品2')).toContainText('预计佣金：计算中')
  await scrollDown(page)
  await page.getByText('网络异常 点击重试').tap()
  await scrollDown(page)
  await expect(card('商品13')).toBeVisible()
  // Page 2 is asked for twice because of the failure, and no page 3 follows the three goods that
  // end the list.
  expect(asked).toEqual(['1', '2', '2'])

  await card('商品13').getByText('分享赚').tap()
  await expect(pageOf(page, '/sharePage')).toBeVisible()
  await tapBack(page)
  await card('商品13').getByText('商品13').tap()
  await expect(pageOf(page, '/mallGoodsDetailPage')).toBeVisible()
})

test('orders are chosen by their state; the late reply to another tab only counts them', async ({ page }) => {
  const asked: Record<string, string>[] = []
  // The tab for all orders sends no status, so its reply is the one held back. Its row gets status
  // 2 by default and would show as "单2".
  const { reply, release } = holdBack(
    ({ status }) => status === undefined,
    (query) => {
      asked.push(query)
      const { status = 2 } = query
      return { list: [{ bizId: `单${status}`, title: '奖励', price: 1999, status }], total: 7 }
    },
  )
  await openPage(page, '/mallBrokerageOrderPage', { [recordPath]: reply })
  const count = page.getByText('累计推广订单（单）').locator('..')
  await expect(count).toHaveText(/--$/)
  await page.getByRole('tab', { name: '待结算' }).tap()
  await expect(rows(page)).toHaveText('订单编号：单0待结算奖励¥19.99')
  release()
  await expect(count).toHaveText(/7$/)
  // Had the late reply been taken for the chosen tab, the row would now read "单2" instead of "单0".
  await expect(rows(page)).toHaveText('订单编号：单0待结算奖励¥19.99')
  await page.getByRole('tab', { name: '已结算' }).tap()
  await expect(rows(page)).toHaveText('订单编号：单1已结算奖励¥19.99')
  await page.getByRole('tab', { name: '全部' }).tap()
  await expect(rows(page)).toHaveText('订单编号：单2已取消奖励¥19.99')
  // The first request stands second here, since its query is noted only on release, after the one
  // with status 0 has been answered.
  expect(asked.map(({ bizType, status }) => [bizType, status])).toEqual([
    ['1', '0'],
    ['1', undefined],
    ['1', '1'],
    ['1', undefined],
  ])
})

test('orders that do not load are not missing', async ({ page }) => {
  await openPage(page, '/mallBrokerageOrderPage', { [recordPath]: noAnswer })
  await page.getByText('网络异常').waitFor()
  // A count of 0 is true at once on a page that is still loading, so the error has to be awaited
  // first.
  await expect(page.getByText('暂无分销订单')).toHaveCount(0)
  await answer(page, recordPath, { list: [], total: 0 })
  await page.getByText('点击重试').tap()
  await expect(page.getByText('暂无分销订单')).toBeVisible()
})

test.describe('far from China', () => {
  // In January this zone is 16 hours behind China. When Monday begins there, it is still Sunday,
  // 08:00, on this clock, so a week reckoned in local time would change too late.
  test.use({ timezoneId: 'America/Los_Angeles' })

  test('a ranking that was left open goes on to the next week when it begins in China', async ({ page }) => {
    await setTime(page, '2025-01-19T23:59:00+08:00')
    await openPage(page, '/mallBrokerageRankingPage', {
      [rankingPath]: (route: Route) => send(route, { list: [{ nickname: queryOf(route)['times[0]'] }] }),
    })
    await expect(page.getByText('2025-01-13 00:00:00')).toBeVisible()
    // Nothing is tapped or reloaded after the clock moves; the open page has to notice the new
    // week by itself.
    await page.clock.setFixedTime('2025-01-20T00:00:01+08:00')
    await expect(page.getByText('2025-01-20 00:00:00')).toBeVisible()
  })
})

test('late replies to another period change neither the ranking nor the own rank', async ({ page }) => {
  await setTime(page, '2025-01-15T12:00:00+08:00')
  // 2025-01-15 is a Wednesday, so its week starts on Monday the 13th, while the month starts on
  // the 1st. The start alone tells the two periods apart.
  const isWeek = (query: Record<string, string>) => query['times[0]'] === '2025-01-13 00:00:00'
  const nickname = (query: Record<string, string>) => `${query['times[0]']} - ${query['times[1]']}`
  const ranking = holdBack(isWeek, (query) => ({
    list: [{ nickname: nickname(query), brokeragePrice: 12345 }],
  }))
  const ownRank = holdBack(isWeek, (query) => (isWeek(query) ? 3 : 7))
  await openPage(page, '/mallBrokerageRankingPage', {
    [rankingPath]: ranking.reply,
    [ownRankPath]: ownRank.reply,
  })
  // Both waits are set up before the release, so neither reply can slip by. Only the requests for
  // the week have "01-13" in their address.
  const late = [rankingPath, ownRankPath].map((path) =>
    page.waitForResponse((response) => response.url().includes(path) && response.url().includes('01-13')),
  )
  await page.getByRole('button', { name: '月排行' }).tap()
  const month = page.getByText('2025-01-01 00:00:00 - 2025-01-31 23:59:59')
  await expect(month).toBeVisible()
  await expect(page.getByText('￥123.45')).toBeVisible()
  await expect(page.getByRole('img', { name: '第1名' })).toBeVisible()
  ranking.release()
  ownRank.release()
  // The checks below would prove nothing if they ran before the late replies had arrived in full.
  for (const response of late) await (await response).finished()
  await expect(month).toBeVisible()
  await expect(page.getByText('7 名')).toBeVisible()
  await page.getByRole('button', { name: '周排行' }).tap()
  // The gates are open by now, so the week is answered at once, with the rank 3 that was not
  // allowed to replace 7.
  await expect(page.getByText('3 名')).toBeVisible()
})

test('an own rank that does not load is not missing', async ({ page }) => {
  // The ranking is answered, though empty, so the one button for another try belongs to the own
  // rank.
  await openPage(page, '/mallBrokerageRankingPage', { [ownRankPath]: noAnswer, [rankingPath]: { list: [] } })
  const again = page.getByRole('button', { name: '点击重试' })
  await expect(again).toBeVisible()
  await expect(page.getByText('您目前暂无排名')).toHaveCount(0)
  // Null is a valid answer and means that the user has no rank, unlike a request that fails.
  await answer(page, ownRankPath, null)
  await again.tap()
  await expect(page.getByText('您目前暂无排名')).toBeVisible()
  await expect(page.getByText('暂无排行～')).toBeVisible()
})

test('three promoters stand on a podium, two in the list', async ({ page }) => {
  const promoters = ['13812345678', '乙', '丙', '丁'].map((nickname) => ({ nickname, brokerageUserCount: 5 }))
  await openPage(page, '/mallBrokeragePromoterPage', { [promoterPath]: { list: promoters } })
  // Place, name and count run together in the text: "1", "138****5678" and "5人" give
  // "1138****56785人". The fourth promoter is shown outside these items.
  await expect(page.getByRole('listitem')).toHaveText(['1138****56785人', '2乙5人', '3丙5人'])
  await expect(page.getByText('丁')).toBeVisible()
  await expect(page.getByText('138****5678')).toHaveCount(1)
  // Two promoters are too few for the podium, so no list items may remain.
  await answer(page, promoterPath, { list: promoters.slice(0, 2) })
  await page.getByRole('button', { name: '月排行' }).tap()
  await expect(page.getByText('乙')).toBeVisible()
  await expect(page.getByRole('listitem')).toHaveCount(0)
})

test('the team is searched and ordered on each level; late replies to another choice are dropped', async ({
  page,
}) => {
  // Parameters that are not sent become empty in the join: level 1 without search or order gives
  // "1///".
  const name = (query: Record<string, string>) =>
    [query.level, query.nickname, query['sortingField.field'], query['sortingField.order']].join('/')
  const asked: string[] = []
  const { reply, release } = holdBack(
    (query) => name(query) === '1/小明/price/desc',
    (query) => {
      asked.push(name(query))
      // A member without a nickname is shown by the phone number with its middle digits hidden.
      const unnamed = { id: 43, phone: '13912345678' }
      return { list: [{ id: 42, nickname: name(query), brokeragePrice: 12345 }, unnamed], total: 2 }
    },
  )
  await openPage(page, '/mallBrokerageTeamPage', {
    [summaryPath]: { firstBrokerageUserCount: 3, secondBrokerageUserCount: 5 },
    [memberPath]: reply,
  })
  const member = (shown: string) => page.getByRole('button', { name: shown })
  await expect(page.getByText('推广人数').locator('..')).toHaveText('推广人数8')
  await expect(page.getByRole('tab')).toHaveText(['一级(3)', '二级(5)'])
  await expect(member('1///')).toBeVisible()
  await expect(member('139****5678')).toBeVisible()
  // The spaces around the name must not reach the server, or the replies would not read "1/小明//".
  await page.getByLabel('点击搜索会员名称').fill(' 小明 ')
  await page.getByRole('button', { name: '搜索' }).tap()
  await expect(member('1/小明//')).toBeVisible()
  const late = page.waitForResponse((response) => response.url().includes('desc'))
  // The first tap orders by price descending, and that reply is held; the second turns to
  // ascending and is answered first. The descending reply then arrives last and must be dropped.
  await page.getByRole('button', { name: '金额' }).tap()
  await page.getByRole('button', { name: '金额' }).tap()
  await expect(member('1/小明/price/asc')).toBeVisible()
  release()
  await (await late).finished()
  await expect(member('1/小明/price/asc')).toBeVisible()
  await page.getByRole('tab', { name: '二级' }).tap()
  await expect(member('2/小明/price/asc')).toBeVisible()
  await page.getByRole('button', { name: '订单' }).tap()
  await member('2/小明/orderCount/desc').tap()
  const details = pageOf(page, '/mallBrokerageTeamMemberDetailPage')
  await expect(details.getByRole('article')).toContainText('¥123.45')
  // The member in the reply has no date of joining, so the details leave out that label.
  await expect(details.getByText('加入时间')).toHaveCount(0)
  // Six queries: the plain list, the search, price descending, price ascending, the second level,
  // and the order count.
  expect(asked).toHaveLength(6)
})

test('a guest is led to the login by whatever is missing', async ({ page }) => {
  // Unlike openPage, this passes no preferences, so nobody is logged in.
  await openApp(page, { address: '/mallBrokerageTeamPage' })
  await page.getByRole('button', { name: '请先登录 点击登录' }).first().tap()
  await expect(loginPage(page)).toBeVisible()
})

test('a team that does not load is not empty', async ({ page }) => {
  await openPage(page, '/mallBrokerageTeamPage', { [summaryPath]: noAnswer, [memberPath]: noAnswer })
  const again = page.getByRole('button', { name: '点击重试' })
  await expect(again).toHaveCount(2)
  await expect(page.getByRole('tab')).toHaveText(['一级(--)', '二级(--)'])
  // The count for the second level is left out on purpose: once the summary has loaded, a missing
  // count shows as 0, not as "--".
  await answer(page, summaryPath, { firstBrokerageUserCount: 0 })
  await answer(page, memberPath, { list: [], total: 0 })
  await again.last().tap()
  await again.first().tap()
  await expect(page.getByText('暂无推广人数')).toBeVisible()
  await expect(page.getByRole('tab')).toHaveText(['一级(0)', '二级(0)'])
})
