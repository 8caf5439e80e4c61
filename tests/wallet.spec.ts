/*
 * Tests the wallet, its recharge log and the points page: amounts, filters by day and direction,
 * paging and failed requests. Route handlers either echo the query as the title of a record, so
 * that the list itself shows what was asked, or keep count of the requests. Tests about a day set
 * the time before the app opens. Variables next to the handlers switch between holding back,
 * failing and answering while the page stays open.
 */
import { pageOf } from './locators.ts'
import { openApp, ownUser } from './openApp.ts'
import { setTime } from './setTime.ts'
import { expect, type Page, type Route, test } from './test.ts'

const now = '2026-03-20T15:00:00+08:00'

const list = (page: Page) => page.locator('[role=tabpanel]:not([inert])')
/**
 * The 年 in front keeps months apart: 2月1日 would also be found in 12月1日, but 年2月1日 is not.
 */
const day = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`年${name}`) })

/** Answers each request with a record named after its query. */
function echo(route: Route, more = {}) {
  const query = new URL(route.request().url()).searchParams
  // Keys that are missing from the query drop out, and the rest keep this order. Income for
  // February on page 1 gives 1,2026-02-01 00:00:00,2026-02-28 23:59:59,1.
  const title = ['type', 'addStatus', 'createTime[0]', 'createTime[1]', 'pageNo'].flatMap(
    (key) => query.get(key) ?? [],
  )
  return route.fulfill({ json: { code: 0, data: { list: [{ title: title.join(), ...more }], total: 1 } } })
}

test('a month is chosen, both directions have their own tab, and a late reply of another choice changes nothing', async ({
  page,
}) => {
  await setTime(page, now)
  const late: (() => Promise<void>)[] = []
  let holdsBack = false
  let incomeOfMonth = 9900
  await openApp(page, {
    preferences: ownUser(),
    address: '/mallWalletPage',
    replies: {
      '/pay/wallet-transaction/page': (route: Route) => {
        if (!holdsBack) return echo(route, { price: -1250 })
        // The request stays open until the test calls the stored function, which answers it with
        // its own query.
        late.push(() => echo(route))
      },
      '/pay/wallet-transaction/get-summary': (route: Route) => {
        // Only the range that contains this date has an income, sent as a string: 9900 is shown as
        // ¥99.00. Other ranges get the number 0, shown as ¥0.00.
        const isMonth = route.request().url().includes('2026-02-01')
        return route.fulfill({
          json: { code: 0, data: { totalIncome: isMonth ? String(incomeOfMonth) : 0, totalExpense: 5 } },
        })
      },
    },
  })
  await expect(list(page).getByText('2026-03-20 00:00:00,2026-03-20 23:59:59,1')).toBeVisible()
  await expect(list(page).getByText('-12.50')).toBeVisible()
  await expect(page.getByText('总收入 ¥0.00')).toBeVisible()

  holdsBack = true
  await page.getByRole('tab', { name: '收入' }).tap()
  // The request has to be caught before holdsBack is reset, or it would be answered at once and
  // there would be no late reply.
  await expect.poll(() => late.length).toBe(1)
  holdsBack = false
  await page.getByRole('button', { name: '03-20' }).tap()
  await page.getByRole('button', { name: '上个月' }).tap()
  await day(page, '2月1日').tap()
  await day(page, '2月28日').tap()
  await page.getByText('确定').tap()
  await expect(page.getByRole('button', { name: '02-01 ~ 02-28' })).toBeVisible()
  await expect(list(page).getByText('1,2026-02-01 00:00:00,2026-02-28 23:59:59,1')).toBeVisible()
  await expect(page.getByText('总收入 ¥99.00')).toBeVisible()
  // Now the reply for 20 March comes in, long after February was chosen. The last check of the
  // test makes sure that no record of that day appears.
  await late[0]?.()
  // Confirming the same range again must not clear the total.
  await page.getByRole('button', { name: '02-01 ~ 02-28' }).tap()
  await page.getByText('确定').tap()
  await expect(page.getByText('确定')).toHaveCount(0)
  await expect(page.getByText('总收入 ¥99.00')).toBeVisible()
  // The new income can only show if the change of tab asks for the summary again: 12300 becomes
  // ¥123.00.
  incomeOfMonth = 12_300
  await page.getByRole('tab', { name: '支出' }).tap()
  await expect(list(page).getByText(/^2,2026-02-01/)).toBeVisible()
  await expect(page.getByText('总收入 ¥123.00')).toBeVisible()
  await expect(page.getByText(/2026-03-20 00/)).toHaveCount(0)
})

// Both zones look at 23:30 in China, which is 15:30 UTC. In Los Angeles (UTC-7) it is 08:30 on the
// 22nd, a day that starts at 15:00 in China. In Auckland (UTC+13) it is already 04:30 on the 23rd,
// a day that started at 19:00 in China.
for (const [timezoneId, start, end] of [
  ['America/Los_Angeles', '2026-03-22 15:00:00', '2026-03-23 14:59:59'],
  ['Pacific/Auckland', '2026-03-22 19:00:00', '2026-03-23 18:59:59'],
] as const) {
  test.describe(`in ${timezoneId}`, () => {
    // The setting holds for the enclosing describe block, so each zone needs a block of its own.
    test.use({ timezoneId })

    test("the records are those of the user's own day, which the server is told in China's time", async ({
      page,
    }) => {
      await setTime(page, '2026-03-22T23:30:00+08:00')
      await openApp(page, {
        preferences: ownUser(),
        address: '/mallWalletPage',
        replies: { '/pay/wallet-transaction/page': echo },
      })
      await expect(list(page).getByText(`${start},${end},1`)).toBeVisible()
    })
  })
}

test('the wallet shows what its records add up to, and hides it on a tap', async ({ page }) => {
  await openApp(page, { preferences: ownUser(), address: '/mallWalletPage' })
  await expect(page.getByText('¥1286.50')).toBeVisible()
  await page.getByRole('button', { name: '隐藏金额', exact: true }).tap()
  await expect(page.getByText('¥1286.50')).toHaveCount(0)
  await expect(page.getByText('*****')).toHaveCount(2)
  await page.getByRole('button', { name: '显示金额', exact: true }).tap()
  await page.getByText('充值记录').tap()
  await expect(page.getByText('¥100.00').first()).toBeVisible()
  await expect(page.getByText('（赠送¥10.00）').first()).toBeVisible()
})

test('nothing is shown as 0 or empty before the server has replied', async ({ page }) => {
  let isOnline = false
  // The flag is read on each request. Once it is set, fallback hands the request on to the
  // handlers registered earlier or to the network.
  const reply = (route: Route) => (isOnline ? route.fallback() : route.abort())
  await openApp(page, {
    preferences: ownUser(),
    address: '/mallWalletPage',
    replies: {
      '/pay/wallet/get': reply,
      '/pay/wallet-transaction/page': reply,
      '/pay/wallet-transaction/get-summary': reply,
    },
  })
  await expect(list(page).getByText('网络异常')).toBeVisible()
  const wallet = pageOf(page, '/mallWalletPage')
  // The search is limited to the wallet page, so texts of other open pages cannot disturb it.
  await expect(wallet.getByText(/0\.00|暂无/)).toHaveCount(0)
  isOnline = true
  // One tap in the list has to bring back the balance too, although that comes from another
  // request.
  await list(page).getByText('点击重试').tap()
  await expect(page.getByText('¥1286.50')).toBeVisible()
})

test('whoever comes back from a recharge finds their place in the records, loaded once', async ({ page }) => {
  const asked: number[] = []
  await openApp(page, {
    preferences: ownUser(),
    address: '/mallWalletPage',
    replies: {
      '/pay/wallet-recharge/create': null,
      '/pay/wallet-transaction/page': (route: Route) => {
        const pageNo = Number(new URL(route.request().url()).searchParams.get('pageNo'))
        asked.push(pageNo)
        const records = Array.from({ length: 10 }, (_, index) => ({ title: `第${pageNo}页-${index}` }))
        return route.fulfill({ json: { code: 0, data: { list: records, total: 20 } } })
      },
    },
  })
  await list(page).getByText('第1页-9').scrollIntoViewIfNeeded()
  await list(page).getByText('第2页-9').scrollIntoViewIfNeeded()
  // The array is emptied in place because the handler keeps pushing to it. Only requests from the
  // recharge on are compared.
  asked.length = 0
  await page.getByText('充值', { exact: true }).first().tap()
  await page.getByPlaceholder('自定义金额').fill('30')
  await page.getByRole('button', { name: '确认充值' }).tap()
  await expect(page.getByText('充值成功')).toBeVisible()
  // Both pages that were loaded before are asked for again, in order and once each, so the record
  // on page 2 still exists to return to.
  await expect.poll(() => asked).toEqual([1, 2])
  await page.goBack()
  await expect(list(page).getByText('第2页-9')).toBeInViewport()
})

test('recharges go on after a full page, which may be the last, and after one that failed', async ({
  page,
}) => {
  let asked = 0
  const full = Array.from({ length: 10 }, (_, index) => ({
    payPrice: '1000',
    payOrderChannelOrderNo: `N${index}`,
  }))
  await openApp(page, {
    preferences: ownUser(),
    address: '/mallRechargeLogPage',
    replies: {
      '/pay/wallet-recharge/page': (route: Route) => {
        asked++
        const pageNo = new URL(route.request().url()).searchParams.get('pageNo')
        // The second request, for page 2, fails. The tap on the message makes the third, which
        // must ask for page 2 again and not skip it.
        if (asked === 2) return route.fulfill({ json: { code: 500, msg: '系统繁忙' } })
        // The replies carry no total, so a page of ten has to be taken as a sign that more may
        // follow. A payTime of 0 counts as a real time: the start of 1970, which is 08:00 in
        // China.
        const last = [{ payPrice: 5, refundStatus: 10, payTime: 0 }]
        return route.fulfill({ json: { code: 0, data: { list: pageNo === '1' ? full : last } } })
      },
    },
  })
  await expect(page.getByText('¥10.00').first()).toBeVisible()
  const scroller = pageOf(page, '/mallRechargeLogPage').locator('[data-scroller]')
  const scrollDown = () => scroller.evaluate((list) => list.scrollTo(0, list.scrollHeight))
  await scrollDown()
  await page.getByText('系统繁忙 点击重试').tap()
  await expect(page.getByText('已退款')).toBeVisible()
  await expect(page.getByText('1970-01-01 08:00:00')).toBeVisible()
})

test('points are shown with their sign and the reason, each day anew', async ({ page }) => {
  await setTime(page, now)
  await openApp(page, {
    preferences: ownUser(),
    address: '/mallPointPage',
    replies: {
      '/member/point/record/page': (route: Route) => echo(route, { point: 30, description: '签到' }),
    },
  })
  await expect(page.getByText('2295')).toBeVisible()
  await expect(list(page).getByText('+30')).toBeVisible()
  await page.getByRole('tab', { name: '支出' }).tap()
  // The leading false is the addStatus of the query, which stands for the direction on this page,
  // where the wallet sends type.
  await expect(list(page).getByText(/^false,2026-03-20/)).toBeVisible()
  await page.clock.setFixedTime('2026-03-21T09:00:00+08:00')
  // The tab stays as chosen while the day moves on. The new date reaches the query without a tap.
  await expect(list(page).getByText(/^false,2026-03-21/)).toBeVisible()
})
