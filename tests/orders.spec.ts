import { expect, type Page, type Route, test } from '@playwright/test'
import { openApp, type Start } from './openApp.ts'

const order = (orderId: string, details: object = {}) => ({
  ...{ orderId, title: `订单${orderId}`, img: '', platform: 'tb', createTime: 1_772_935_200 },
  ...{ payPrice: 59.9, fee: 1.5, remain: 'ok', bind: 0, ...details },
})

const levels = [{ title: '自购' }, { title: '粉丝', level: 1 }]
const platforms = ['tb', 'jd', 'pdd'].map((platform) => ({
  platform,
  title: `平台${platform}`,
  hasHb: false,
}))

const replies = { '/tk/order/tab/first': levels, '/tk/order/tab/second': platforms }

/** Opens the order centre; each list is asked for by its query. */
async function openOrders(page: Page, list: unknown, start: Start = {}) {
  await openApp(page, {
    preferences: { agree: 'true', accessToken: 'token' },
    address: '/orderList',
    ...start,
    replies: { ...replies, '/tk/order/list': list, ...start.replies },
  })
}

const queryOf = (route: Route) => Object.fromEntries(new URL(route.request().url()).searchParams)
const tab = (page: Page, name: string) => page.getByRole('tab', { name })
const send = (route: Route, data: unknown) => route.fulfill({ json: { code: 0, msg: '', data } })

/** One order, named after what was asked for. */
const namedAfterQuery = (route: Route) => {
  const { level, platform } = queryOf(route)
  return send(route, { list: [order('1234567890123', { title: `${platform} ${level}` })], total: 1 })
}

test('shows the orders of each platform and level; those of others keep their secrets', async ({ page }) => {
  const asked: object[] = []
  const list = (route: Route) => {
    asked.push(queryOf(route))
    return namedAfterQuery(route)
  }
  await openOrders(page, list, { address: '/orderList?platform=pdd' })
  await expect(page.getByText('pdd 0')).toBeVisible()
  await expect(page.getByText('订单号 1234567890123')).toBeVisible()
  await tab(page, '粉丝').tap()
  await expect(page.getByText('订单号 1234567******')).toBeVisible()
  await expect(page.getByText('tb 1')).toHaveCount(0)
  await tab(page, '平台jd').tap()
  await expect(tab(page, '平台jd')).toHaveAttribute('aria-selected', 'true')
  const query = { page: '0', size: '10', hbRecordId: '' }
  expect(asked).toEqual([
    { ...query, platform: 'pdd', level: '0', sort: 'order_create_time,desc' },
    { ...query, platform: 'tb', level: '1', sort: 'tk_create_time,desc' },
    { ...query, platform: 'jd', level: '1', sort: 'order_time,desc' },
  ])
})

for (const [choice, shown] of [
  ['平台jd', 'jd 0'],
  ['粉丝', '订单号 1234567******'],
] as const) {
  test(`a reply from before the choice of "${choice}" changes nothing`, async ({ page }) => {
    const late = Promise.withResolvers<void>()
    const list = async (route: Route) => {
      const { platform, level } = queryOf(route)
      if (platform === 'tb' && level === '0') await late.promise
      return namedAfterQuery(route)
    }
    await openOrders(page, list)
    await tab(page, choice).tap()
    await expect(page.getByText(shown)).toBeVisible()
    const hasCome = page.waitForResponse(/platform=tb/)
    late.resolve()
    await (await hasCome).finished()
    await expect(page.getByText(shown)).toBeVisible()
    await expect(page.getByText('tb 0')).toHaveCount(0)
  })
}

test('a failure of the platforms or levels is none of "暂无平台数据", and goes with a tap', async ({
  page,
}) => {
  let fails = true
  const fail = (data: unknown) => (route: Route) => (fails ? route.abort() : send(route, data))
  await openOrders(page, namedAfterQuery, {
    replies: { '/tk/order/tab/first': fail(levels), '/tk/order/tab/second': fail([]) },
  })
  const retry = page.getByText('点击重试')
  await expect(retry).toBeVisible()
  fails = false
  await retry.tap()
  await expect(page.getByText('暂无平台数据')).toBeVisible()
})
