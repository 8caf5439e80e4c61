/*
 * Checks the cards that come with the assistant's answers: what they show, where a tap leads and
 * which new question it asks. Some tests use the sandbox's replies to known questions, while
 * others put a `stream` of their own in place of the answer to control the data behind a card.
 * Taps go through `answerButton`, which searches the whole talk and takes the newest match. The
 * last test feeds malformed data and watches for uncaught errors as well as for raw code in the
 * text.
 */
import { ask, openAssistant, stream, talk } from './assistant.ts'
import { noteLaunches } from './launches.ts'
import { button, topPage } from './locators.ts'
import { noAnswer } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'

const answers = '/ai/app/chat/message/send-stream'

/**
 * Earlier answers stay in the talk and may have buttons of the same name, so the last match is the
 * one that belongs to the newest answer.
 */
const answerButton = (page: Page, name: string | RegExp) => talk(page).getByRole('button', { name }).last()

/**
 * Each inner list becomes one test, whose questions follow each other in a single talk. The
 * patterns leave out the names and amounts that come with the data.
 */
const questions: [question: string, tapped: string | RegExp, address: string][][] = [
  [
    ['我有什么优惠券', /我的优惠券/, '/mallCouponListPage'],
    ['今天签到了吗', /今日签到/, '/signInPage'],
    ['我的余额', /我的钱包/, '/mallWalletPage'],
    ['我的佣金账户', /分销佣金/, '/feePage'],
    ['查看我的返利订单', /平台数/, '/orderList'],
    ['查看我的最近订单', /总金额/, '/mallOrderListPage'],
    ['有什么任务可以做', /今日任务/, '/userTaskPage'],
  ],
  [
    ['有霸王餐吗', /店/, '/baodanDetailPage'],
    ['降价提醒', /监控 ¥/, '/priceAlertPage'],
    ['购物车返现', /x1/, '/mallGoodsDetailPage'],
    ['我的收藏', /】.*¥.*20\d\d-/, '/mallGoodsDetailPage'],
    ['我的售后', /退款 ¥/, '/mallAfterSaleDetailPage'],
    ['佣金明细', /实付 ¥/, '/moneyList'],
    ['霸王餐记录', /报名: /, '/baodanTaskPage'],
  ],
]

for (const [index, cards] of questions.entries()) {
  test(`each question brings its card, which opens a page with a way back, ${index + 1}`, async ({
    page,
  }) => {
    test.slow()
    await openAssistant(page)
    for (const [question, tapped, address] of cards) {
      // The first question finds the assistant already on top. Each later one starts on the page
      // that the card before it opened, and has to leave that first.
      if (!page.url().endsWith('#/aiAssistantPage')) await page.goBack()
      await ask(page, question)
      await answerButton(page, tapped).tap()
      // The pattern has no end, so an address followed by a query matches as well.
      await expect(page).toHaveURL(new RegExp(`#${address}`))
      await expect(button(topPage(page), '返回')).toBeAttached()
    }
  })
}

test('offers for rides open in their mini program, and a platform is asked for its offers', async ({
  page,
}) => {
  const launches = noteLaunches(page)
  await openAssistant(page)
  await ask(page, '有什么打车优惠活动')
  await answerButton(page, '打车活动').tap()
  // The list must have exactly one entry, so a tap that launched the mini program twice would
  // fail. Polling is needed because the launch may be noted after the tap has returned.
  await expect.poll(() => launches).toMatchObject([{ path: expect.stringContaining('activity=') }])
  await ask(page, '有哪些平台')
  await answerButton(page, '淘宝').tap()
  await expect(talk(page)).toContainText('淘宝有什么优惠')
  await expect(talk(page)).toContainText('淘宝今天这几款最划算')
})

test('a free meal opens with the first of its activities that has places', async ({ page }) => {
  // The first activity has no places left and is passed over. Its 900 would show as 9, while the
  // 1200 of the second shows as 12.
  const planActivityInfoList = [
    { poiEventId: '1', inventory: 0, userMaxCommission: 900 },
    { poiEventId: '2', inventory: 3, userMaxCommission: 1200 },
  ]
  const meals = { cardType: 'baodan', data: [{ name: '川渝小馆', planActivityInfoList }] }
  const answer = stream('看看', { toolData: meals })
  await openAssistant(page, { replies: { [answers]: (route: Route) => route.fulfill(answer) } })
  await ask(page, '有霸王餐吗')
  await answerButton(page, '川渝小馆').tap()
  await expect(topPage(page).getByText('最高返12', { exact: true })).toBeVisible()
})

test('a sheet has the whole list, and is still there after one of it was opened', async ({ page }) => {
  await openAssistant(page)
  await ask(page, '购物车返现')
  await answerButton(page, '查看更多（共 4 条）').tap()
  const sheet = page.getByRole('dialog', { name: '购物车' })
  const rows = sheet.getByRole('button', { name: /¥/ })
  await expect(rows).toHaveCount(4)
  await rows.last().tap()
  await expect(page).toHaveURL(/#\/mallGoodsDetailPage/)
  await page.goBack()
  await expect(rows).toHaveCount(4)
  await sheet.getByRole('button', { name: '关闭' }).tap()
  await expect(sheet).toHaveCount(0)
})

const goods = { goodsId: 'tb-100001', platform: 'tb', title: '豆腐猫砂', endPrice: 43.95 }

test('goods open where they are sold, also when nobody knows whether the user has authorised', async ({
  page,
}) => {
  await openAssistant(page, {
    replies: {
      [answers]: (route: Route) => route.fulfill(stream('看看', { productData: [goods] })),
      '/tk/user/tbchannel/authed': noAnswer,
    },
  })
  await ask(page, '猫砂')
  // Each row breaks one step of opening the goods: no details, a refused link, and a success
  // without a link in it. The order matters little, but the last two give the same message.
  for (const [path, reply, message] of [
    ['**/tao/goods/detail*', { code: 1, msg: '', data: null }, '商品已下架'],
    ['**/tao/goods/word*', { code: 1, msg: '不能推广', data: null }, '跳转失败，请重试'],
    ['**/tao/goods/word*', { code: 0, msg: '', data: {} }, '跳转失败，请重试'],
  ] as const) {
    await page.route(path, (route) => route.fulfill({ json: reply }))
    await answerButton(page, /豆腐猫砂/).tap()
    await expect(page.getByText(message)).toBeVisible()
    // Without this wait, the message left from the second row could satisfy the check of the
    // third.
    await expect(page.getByText(message)).toBeHidden()
    await page.unroute(path)
  }
  // All the faked failures are removed by now, except that the authorisation is still unknown.
  // That alone must not stop the goods from opening.
  await answerButton(page, /豆腐猫砂/).tap()
  await expect(page).toHaveURL(/#\/webview/)
})

test('more than four goods show in a sheet, and a tap asks for others', async ({ page }) => {
  await openAssistant(page)
  await ask(page, '帮我找蓝牙耳机')
  const cards = talk(page).getByRole('button', { name: /.约返/ })
  await expect(cards).toHaveCount(4)
  await answerButton(page, '展开更多商品').tap()
  await expect(
    page.getByRole('dialog', { name: '全部商品' }).getByRole('button', { name: /.约返/ }),
  ).toHaveCount(6)
  // Going back closes the sheet and not the assistant, whose cards are needed next.
  await page.goBack()
  await answerButton(page, '找相似商品').tap()
  await expect(talk(page)).toContainText('帮我找一些和「蓝牙耳机」类似但不同款的商品')
  await expect(talk(page)).toContainText('为您比较了淘宝、京东和拼多多的蓝牙耳机')
})

test('prices are compared also for what was searched for by a whole title', async ({ page }) => {
  await openAssistant(page)
  await ask(page, '帮我搜索「豆腐猫砂除臭 4升 家庭装」')
  await answerButton(page, '跨平台比价').tap()
  // One match belongs to the answer to the search, the other to the comparison asked for by the
  // tap.
  await expect(talk(page).getByText('为您比较了淘宝、京东和拼多多的')).toHaveCount(2)
})

test('broken results neither break an answer nor show as code', async ({ page }) => {
  const faults: string[] = []
  page.on('pageerror', ({ message }) => faults.push(message))
  // `constructor` is a name that plain objects inherit, so a careless lookup by card type would
  // find something there; `unknown` finds nothing.
  const kinds = 'account aftersale baodan cart constructor coupon price_alert ride task unknown'.split(' ')
  const blocks = kinds.map((cardType) => {
    const data = [null, 'x', { picUrl: {}, name: [], status: {}, planActivityInfoList: 1, priceStatus: [] }]
    return `\`\`\`json\n${JSON.stringify({ cardType, data, total: {}, balance: [], statusCount: 'x' })}\n\`\`\``
  })
  // The last block is spread over two events and breaks off after a comma, so it is never valid
  // JSON. The text behind its closing fence must still be shown.
  const answer = stream('看看这些：', ...blocks, '```json\n{"cardType": "coupon", ', '\n```\n就这些。', {
    toolData: { cardType: 'order', data: { list: 1 } },
  })
  await openAssistant(page, { replies: { [answers]: (route: Route) => route.fulfill(answer) } })
  await ask(page, '怎么了')
  await expect(talk(page)).toContainText('就这些。')
  await expect(talk(page)).toContainText('暂无自营订单')
  // Braces, quotes and backticks would come from a block shown as text, and `object` from a value
  // turned into a string unread.
  await expect(talk(page)).not.toContainText(/[{}"`]|object/)
  expect(faults).toEqual([])
})
