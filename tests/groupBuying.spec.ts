/*
 * Takes group buying through a real browser, both as whole purchases and as groups whose state the
 * test dictates in its replies. `open` starts the application with a user, `buy` carries a choice
 * from the sheet to the payment, and `record` makes up the server's answer about one group. The
 * tests about time share one scale: the clock is set to `soon(0)` before the page opens, the group
 * ends at `soon(60)`, and `runOut` moves there.
 */
import { button, pageOf, topPage } from './locators.ts'
import { answer, openAddress, openApp, ownUser } from './openApp.ts'
import { heldReply, noAnswer } from './replies.ts'
import { setTime } from './setTime.ts'
import { expect, type Page, type Route, test } from './test.ts'

const sheet = (page: Page) => page.getByRole('dialog')
/**
 * A detail page opened over another leaves the earlier one in the document, so there can be two
 * matches; the last is the one on top.
 */
const group = (page: Page) => pageOf(page, '/mallGrouponDetailPage').last()

const open = (page: Page, address: string, replies = {}) =>
  openApp(page, {
    preferences: ownUser(),
    address,
    replies,
  })

/** Two people buy these together, and nobody of the sandbox joins them. */
const milk = 1_000_143

/** Takes what is chosen, from the order to the money, and comes back to where it began. */
async function buy(page: Page, label: string) {
  // Listens before the tap, since the request may be over by the time the tap returns.
  const settled = page.waitForRequest('**/trade/order/settlement')
  await sheet(page).getByRole('button', { name: label }).tap()
  const order = (await settled).postDataJSON()
  await button(page, '提交订单').tap()
  await button(page, '立即支付').tap()
  await expect(page.getByRole('heading', { name: '支付成功' })).toBeVisible()
  return order
}

test('a group is opened, joined from a second account and complete', async ({ page, browser }) => {
  await open(page, `/mallGrouponDetailPage?activityId=${milk}`)
  await button(page, '立即开团').tap()
  const opened = await buy(page, '立即开团')
  expect(opened).toMatchObject({ combinationActivityId: milk })
  expect(opened).not.toHaveProperty('combinationHeadId')
  await button(page, '我的拼团').tap()
  const record = page.getByRole('article').first()
  await expect(record).toContainText('进行中')
  // The purchase has just created the group, so its id can only be read from the page. Without the
  // label this gives NaN, and the friend would open no real group.
  const id = Number((await record.getAttribute('aria-label'))?.replace('拼团编号：', ''))
  await button(page, '邀请拼团').tap()
  await expect(group(page)).toContainText('还差1人拼团成功')

  // A context of its own shares no storage with the first page, which keeps the two users apart.
  // The test made it and so closes it.
  const friend = await (await browser.newContext()).newPage()
  await open(friend, `/mallGrouponDetailPage?id=${id}`)
  await button(friend, '立即参团').tap()
  const joined = await buy(friend, '立即参团')
  expect(joined).toMatchObject({ combinationActivityId: milk, combinationHeadId: id })
  await friend.goBack()
  await expect(group(friend)).toContainText('恭喜您~拼团成功')
  await friend.context().close()
})

/**
 * Milliseconds, counted from noon in China: `soon(60)` is 12:01:00 there, whatever the zone of the
 * machine.
 */
const soon = (seconds: number) => Date.parse('2026-03-08T12:00:00+08:00') + seconds * 1000

/** The minute of a group is over. No later than that: the requests that the page then makes would time out. */
async function runOut(page: Page) {
  // Jumps to the end of the group and then lets time flow on from there. The clock has to be under
  // the test's control already and not be past 12:01.
  await page.clock.pauseAt(soon(60))
  await page.clock.resume()
}

/** One group as the server sends it. */
const record = (head: object, orderId = 0) => ({
  headRecord: { id: 88, activityId: milk, status: 0, userSize: 3, userCount: 1, ...head },
  memberRecords: [],
  orderId,
})

for (const [who, orderId, instead, text] of [
  ['others open their own', 0, '我要开团', '该团已解散'],
  ['members see their order', 9, '查看订单', '拼团超时，已自动退款'],
] as const) {
  test(`a group that runs out of time can't be joined any longer: ${who}`, async ({ page }) => {
    await setTime(page, soon(0))
    await open(page, '/mallGrouponDetailPage?id=88', {
      '/promotion/combination-record/get-detail': record({ expireTime: '2026-03-08 12:01:00' }, orderId),
    })
    await expect(group(page)).toContainText('还差2人拼团成功')
    await runOut(page)
    await expect(group(page)).toContainText('拼团已结束，请关注下次活动')
    await expect(button(page, '立即参团')).toHaveCount(0)
    await expect(button(page, '邀请好友来拼团')).toHaveCount(0)
    await expect(button(page, instead)).toBeVisible()

    // The new status is read by a page that opens afresh, hence the second address. The reply
    // belongs to the path and not to an id, so it serves 89 although it says 88.
    await answer(page, '/promotion/combination-record/get-detail', record({ status: 2 }, orderId))
    await openAddress(page, '/mallGrouponDetailPage?id=89')
    await expect(group(page)).toContainText(text)
  })
}

test('whoever has waited in vain for others sees so on the group, and on the list beneath it', async ({
  page,
}) => {
  // Both replies read this when a request arrives, not when they are set up, so the later change
  // to 2 holds for every request after it.
  let status = 0
  const reply = (data: () => object) => (route: Route) => route.fulfill({ json: { code: 0, data: data() } })
  await setTime(page, soon(0))
  await open(page, '/mallMyGrouponPage', {
    '/promotion/combination-record/page': reply(() => ({ list: [{ id: 88, status, orderId: 9 }], total: 1 })),
    '/promotion/combination-record/get-detail': reply(() => record({ status, expireTime: soon(60) }, 9)),
  })
  await button(page, '邀请拼团').tap()
  await expect(group(page)).toContainText('还差2人拼团成功')
  await runOut(page)
  await expect(group(page)).toContainText('拼团已结束，请关注下次活动')
  // The server needs a moment to pay the money back.
  status = 2
  // Nothing is tapped or opened in between: the page has to ask again by itself to learn of the
  // refund.
  await expect(group(page)).toContainText('拼团超时，已自动退款')
  await page.goBack()
  await expect(page.getByRole('article')).toContainText('拼团失败')
})

test('a group that runs out while its goods are on their way opens no sheet', async ({ page }) => {
  const goods = heldReply((route) => route.fallback())
  await setTime(page, soon(0))
  await open(page, '/mallGrouponDetailPage?id=88', {
    '/promotion/combination-record/get-detail': record({ expireTime: soon(60) }),
    '/product/spu/get-detail': goods.reply,
  })
  const asked = page.waitForRequest('**/product/spu/get-detail*')
  await button(page, '立即参团').tap()
  await asked
  await runOut(page)
  await expect(button(page, '我要开团')).toBeVisible()
  goods.release()
  // Waits until the goods have been dealt with. Without it, a count of zero sheets would hold
  // before the late reply had a chance to open one.
  await expect(page.getByLabel('加载中')).toHaveCount(0)
  await expect(sheet(page)).toHaveCount(0)
})

test('a member invites friends to the activity of the group', async ({ page }) => {
  await openApp(page, {
    phone: { installed: ['com.tencent.mm'] },
    replies: { '/promotion/combination-record/get-detail': record({ spuName: '牛奶' }, 9) },
    address: '/mallGrouponDetailPage?id=88',
  })
  const shared = page.waitForEvent('console', (call) => call.text().includes('shareMiniProgram'))
  await button(page, '邀请好友来拼团').tap()
  // The path names the activity, 1000143, and not group 88. The comma ends the number, so a longer
  // id with the same beginning doesn't match.
  expect((await shared).text()).toContain(`path: /pages/goods/groupon?id=${milk},`)
})

test('a sheet opened to join a group never opens another one when that has run out', async ({ page }) => {
  await setTime(page, soon(0))
  // Group 1 lacks one member and ends after a minute; group 2 is full with 2 of 2 and lasts an
  // hour, so running out concerns only the first.
  await open(page, `/mallGrouponDetailPage?activityId=${milk}`, {
    '/promotion/combination-record/get-head-list': [
      { id: 1, nickname: '小满', userSize: 2, userCount: 1, expireTime: soon(60) },
      { id: 2, nickname: '周周', userSize: 2, userCount: 2, expireTime: soon(3600) },
    ],
  })
  await expect(button(page, '已满员')).toBeDisabled()
  await button(page, '去参团').tap()
  await expect(sheet(page).getByRole('button', { name: '立即参团' })).toBeEnabled()
  await runOut(page)
  await expect(sheet(page).getByRole('button', { name: '拼团已结束' })).toBeDisabled()
  await sheet(page).getByRole('button', { name: '关闭' }).tap()
  await expect(button(page, '去参团')).toBeDisabled()
  await button(page, '立即开团').tap()
  await expect(sheet(page).getByRole('button', { name: '立即开团' })).toBeEnabled()
})

test('with nothing left for groups the usual way to buy stays', async ({ page }) => {
  await open(page, `/mallGrouponDetailPage?activityId=${milk}`, {
    '/promotion/combination-activity/get-detail': {
      id: milk,
      spuId: 100_014,
      status: 0,
      userSize: 2,
      products: [{ skuId: 10_001_400, combinationPrice: 990, stock: 0 }],
    },
  })
  await expect(button(page, '已售罄')).toBeDisabled()
  await page.getByRole('button', { name: '原价购买' }).tap()
  await expect(button(page, '加入购物车').last()).toBeVisible()
})

test('a guest logs in before the order', async ({ page }) => {
  await openApp(page, { address: `/mallGrouponDetailPage?activityId=${milk}` })
  await button(page, '立即开团').tap()
  await sheet(page).getByRole('button', { name: '立即开团' }).tap()
  await expect(topPage(page)).toHaveAttribute('data-route', /^\/login/)
})

test('what does not load holds up nothing else, and nothing is called over for it', async ({ page }) => {
  await open(page, `/mallGrouponDetailPage?activityId=${milk}`, {
    '/promotion/combination-record/get-head-list': noAnswer,
    '/product/comment/page': noAnswer,
  })
  await expect(button(page, '立即开团')).toBeEnabled()
  await expect(group(page)).toContainText('网络异常')
  // Comes after the error is seen, because before that the text would be missing anyway. A list
  // that failed must not pass for an empty one.
  await expect(group(page)).not.toContainText('暂无')
  await answer(page, '/promotion/combination-activity/get-detail', noAnswer)
  await openAddress(page, '/mallGrouponDetailPage?activityId=1000023')
  await expect(group(page)).toContainText('网络异常')
  await page.unrouteAll()
  await group(page).getByText('点击重试').tap()
  await expect(button(page, '立即开团').last()).toBeEnabled()
  await answer(page, '/promotion/combination-activity/get-detail', null)
  await openAddress(page, '/mallGrouponDetailPage?activityId=1000043')
  await expect(page.getByText('活动不存在或已结束')).toBeVisible()
})

test("the user's groups stand under their status, each with its next step", async ({ page }) => {
  const text = { spuName: '茶杯', combinationPrice: 990 }
  const asked: (string | null)[] = []
  await open(page, '/mallMyGrouponPage', {
    '/promotion/combination-record/page': (route: Route) => {
      // Null while the first tab asks, as the parameter is absent then, and the filter lets both
      // groups through. For '1' neither 0 nor 2 fits, which leaves the list empty.
      const status = new URL(route.request().url()).searchParams.get('status')
      asked.push(status)
      const list = [
        { ...text, id: 5, status: 0, orderId: 3 },
        { ...text, id: 6, status: 2 },
      ].filter((one) => !status || one.status === Number(status))
      return route.fulfill({ json: { code: 0, data: { list, total: list.length } } })
    },
  })
  // An array demands exactly these articles in this order. The price of 990 reads ¥9.90, and the
  // `$` shuts out further buttons: the group without an order offers its details alone.
  await expect(page.getByRole('article')).toHaveText([
    /编号：5进行中.*¥9\.902人团订单详情邀请拼团$/,
    /编号：6拼团失败.*团拼团详情$/,
  ])
  await page.getByRole('tab', { name: '拼团成功' }).tap()
  await expect(page.getByText('暂无拼团记录')).toBeVisible()
  expect(asked).toEqual([null, '1'])
})

test('the list of activities leads to each', async ({ page }) => {
  await open(page, '/mallCombinationListPage')
  await expect(page.getByText('1286人参与')).toBeVisible()
  await page.getByText('去拼团').first().tap()
  await expect(group(page)).toContainText('单买价：¥')
})
