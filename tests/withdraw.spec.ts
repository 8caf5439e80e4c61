/*
 * Drives the withdrawal form in a browser and compares what it tells the user with the requests
 * that leave it. openWithdrawal opens the app with prepared replies, goes on to the form and hands
 * back the list of creation requests, which keeps growing while the test runs, and the balance
 * read from the form. The tests then choose a payout, tap and check both sides. The form takes and
 * shows yuan, while the requests and that balance are in fen.
 */
import { button, spentBefore, tapBack, toast, topPage } from './locators.ts'
import { answer, openAddress, openApp, ownUser, reconnect, restart } from './openApp.ts'
import { loseReply, noAnswer, refuse } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'
import { codeSentTo } from './watchPuzzles.ts'

const creation = '/tk/user/withdraw/create'
const known = {
  '/user/card': { contractPath: '/contract.pdf' },
  '/member/social-user/get': { openid: 'wx' },
}

/** What the server knows of the user besides: their legal name and Alipay account. */
async function openWithdrawal(page: Page, user: object, replies: Record<string, unknown> = {}) {
  // Filled by the listener below, which is set before the app opens and notes a request when it
  // leaves. One whose reply gets lost is therefore in the list too.
  const sent: object[] = []
  page.on('request', (request) => {
    if (request.url().endsWith(creation)) sent.push(request.postDataJSON())
  })
  await openApp(page, {
    preferences: ownUser(),
    address: '/cashIndex',
    replies: {
      ...known,
      '/tk/user/get': async (route: Route) => {
        const response = await route.fetch()
        const { data } = await response.json()
        await route.fulfill({ json: { code: 0, data: { ...data, ...user } } })
      },
      ...replies,
    },
  })
  await page.getByRole('button', { name: '立即提现' }).tap()
  // The balance is read once, without waiting. From a field that is still empty it would come out
  // as 0, since Number('') is 0.
  await expect(amount(page)).toHaveValue(/\d/)
  return { sent, balance: toFen(await amount(page).inputValue()) }
}

/**
 * Rounded because 19.99 * 100 gives 1998.9999999999998, not 1999.
 */
const toFen = (yuan: string) => Math.round(Number(yuan) * 100)
const toYuan = (fen: number) => (fen / 100).toFixed(2)
const amount = (page: Page) => page.getByRole('textbox', { name: '提现金额' })
const payout = (page: Page, name: string) => page.getByRole('radio', { name })
/** Not in the middle of the row: there the card may lie. */
const choose = (page: Page, name: string) => payout(page, name).tap({ position: { x: 20, y: 20 } })
/**
 * Exact, since the name would otherwise match 立即提现 as well.
 */
const withdraw = (page: Page) => page.getByRole('button', { name: '提现', exact: true })

const complete = { realName: '王明', aliProfile: 'alipay' }

for (const [name, type, message] of [
  ['转入钱包余额', 1, '已转入钱包余额'],
  ['银行卡到账', 2, '提现成功'],
  ['支付宝到账', 6, '提现成功'],
  ['微信到账', 5, '提现成功'],
] as const) {
  test(`${name}: the money goes out once, and the pages beneath show what is left`, async ({ page }) => {
    const { sent, balance } = await openWithdrawal(page, complete)
    await expect(payout(page, '转入钱包余额')).toBeChecked()
    await choose(page, name)
    await amount(page).fill('19.99')
    await withdraw(page).dblclick()
    await expect(toast(page)).toHaveText(message)
    await expect(amount(page)).toHaveValue('0')
    await expect(withdraw(page)).toBeDisabled()
    // The whole list is compared, so a request from the second of the two taps would fail here.
    // bankId 1 goes along with each of the four payouts, not just with the bank card.
    expect(sent).toEqual([{ type, price: 1999, bankId: 1 }])
    await tapBack(page)
    await expect(page.getByText(toYuan(balance - 1999))).toBeVisible()
    await expect(page.getByText('¥19.99')).toBeVisible()
  })
}

for (const name of ['转入钱包余额', '支付宝到账', '微信到账']) {
  test(`${name}: who is known withdraws while the server does not tell who they are`, async ({ page }) => {
    const { sent } = await openWithdrawal(page, complete)
    // The form has opened with the user's data by now, so what fails from here on is asking for it
    // again. The amount stays as prefilled.
    await answer(page, '/tk/user/get', noAnswer)
    await choose(page, name)
    await withdraw(page).tap()
    await expect(amount(page)).toHaveValue('0')
    expect(sent).toHaveLength(1)
  })
}

test('a withdrawal without a reply is not made twice', async ({ page }) => {
  const { sent, balance } = await openWithdrawal(page, complete, { [creation]: loseReply })
  await amount(page).fill('100')
  await withdraw(page).tap()
  await expect(toast(page)).toHaveText('网络异常')
  await withdraw(page).tap()
  await expect(spentBefore(page)).toContainText(`${toYuan(balance - 10_000)}元`)
  await expect(page.getByRole('status', { name: '加载中' })).toHaveCount(0)
  await button(spentBefore(page), '取消').tap()
  await expect(spentBefore(page)).toHaveCount(0)
  expect(sent).toHaveLength(1)
  // One fen more than is left: with 500.00 at first, 400.00 remain and the field gets 400.01.
  await amount(page).fill(toYuan(balance - 9999))
  await expect(withdraw(page)).toBeDisabled()
})

test('a page that opens over the question asks the server as ever', async ({ page }) => {
  await openWithdrawal(page, complete, { [creation]: loseReply })
  await amount(page).fill('10')
  await withdraw(page).tap()
  await expect(toast(page)).toHaveText('网络异常')
  await withdraw(page).tap()
  await expect(spentBefore(page)).toBeVisible()
  await openAddress(page, '/mallAddressListPage')
  await page.getByRole('button', { name: '删除' }).first().tap()
  await page.getByText('确定', { exact: true }).tap()
  await expect(page.getByRole('button', { name: '删除' })).toHaveCount(2)
})

test('nor is it made twice from a page that was opened anew', async ({ page }) => {
  const { sent, balance } = await openWithdrawal(page, complete, { [creation]: loseReply })
  await amount(page).fill('100')
  await withdraw(page).tap()
  await expect(toast(page)).toHaveText('网络异常')
  await tapBack(page)
  await page.getByRole('button', { name: '立即提现' }).tap()
  // The form shows the lowered balance, yet the same amount leads to the question again: the
  // unanswered withdrawal has to be remembered for longer than the form is open.
  await expect(amount(page)).toHaveValue(toYuan(balance - 10_000))
  await amount(page).fill('100')
  await withdraw(page).tap()
  await expect(spentBefore(page)).toBeVisible()
  expect(sent).toHaveLength(1)
})

test('nor is it made twice after a restart', async ({ page }) => {
  const { sent, balance } = await openWithdrawal(page, complete, { [creation]: loseReply })
  await amount(page).fill('100')
  await withdraw(page).tap()
  await expect(toast(page)).toHaveText('网络异常')
  await restart(page)
  await expect(amount(page)).toHaveValue(toYuan(balance - 10_000))
  await amount(page).fill('100')
  await withdraw(page).tap()
  await expect(spentBefore(page)).toBeVisible()
  expect(sent).toHaveLength(1)
  // From here on creation succeeds, with null as its data. Only the tap on 继续 lets the second
  // request out.
  await answer(page, creation, null)
  await button(spentBefore(page), '继续').tap()
  await expect(toast(page)).toHaveText('已转入钱包余额')
  expect(sent).toHaveLength(2)
})

test('a card that is not bound for withdrawals is bound with the right code, then the money goes out', async ({
  page,
}) => {
  const { sent, balance } = await openWithdrawal(page, complete)
  await choose(page, '银行卡到账')
  await page.getByRole('button', { name: '中国建设银行' }).tap()
  await page.getByRole('button', { name: '中国工商银行' }).tap()
  // Waiting starts before the tap, or the request could be missed. Its body holds the phone number
  // by which the code is found.
  const binding = page.waitForRequest(/bank\/bind$/)
  await withdraw(page).tap()
  const code = page.getByRole('textbox', { name: '验证码' })
  await expect(code).toBeFocused()
  const right = await codeSentTo(page, (await binding).postDataJSON().phone)
  // Wrong whatever the right code is. Filling it in is enough to hand it in: no button is tapped
  // afterwards.
  await code.fill(right === '000000' ? '000001' : '000000')
  await expect(toast(page)).toHaveText('验证码不正确')
  expect(sent).toHaveLength(1)

  // The balance grows by 1000 fen while the code is awaited, and the event below makes the page
  // notice. The withdrawal under way must keep its amount: with 50000 at first the field turns to
  // 510.00, but both requests carry 50000.
  await answer(page, '/trade/brokerage-user/get', { brokeragePrice: balance + 1000 })
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await expect(amount(page)).toHaveValue(toYuan(balance + 1000))
  await code.fill(right)
  await expect(toast(page)).toHaveText('提现成功')
  expect(sent).toEqual(Array(2).fill({ type: 2, price: balance, bankId: 2 }))
})

// Each row takes one thing away: the card, the Alipay account, the openid or the legal name. Its
// replies win over those in known. Inside the loop, answer is the label of a button and hides the
// imported function.
for (const [name, user, replies, asked, answer, route] of [
  [
    '银行卡到账',
    complete,
    { '/user/card': null },
    '需要实名认证并且绑定银行卡后方可提现',
    '去认证',
    '/shopAuthPage',
  ],
  ['支付宝到账', { realName: '王明' }, {}, '请【支付宝授权】和【实名】后再申请提现', '去授权', '/authPage'],
  [
    '微信到账',
    complete,
    { '/member/social-user/get': {} },
    '请【微信授权】和【实名】后再申请提现',
    '去授权',
    '/authPage',
  ],
  ['微信到账', {}, {}, '请【实名】后再申请提现', '去实名', '/authPage'],
] as const) {
  test(`${name}: "${asked}" leads to what is missing, and no money goes out`, async ({ page }) => {
    const { sent } = await openWithdrawal(page, user, replies)
    await choose(page, name)
    await withdraw(page).tap()
    await expect(page.getByText(asked)).toBeVisible()
    await page.getByRole('button', { name: answer }).tap()
    await expect(topPage(page)).toHaveAttribute('data-route', route)
    expect(sent).toEqual([])
  })
}

// With null for '/user/card' the server says that there is no card, which leads to 去认证. Without a
// reply nothing is known, so the page may only blame the network.
test('what cannot be asked is not taken for missing', async ({ page }) => {
  const { sent } = await openWithdrawal(page, complete, {
    '/user/card': noAnswer,
  })
  await choose(page, '银行卡到账')
  await withdraw(page).tap()
  await expect(toast(page)).toHaveText('网络异常')
  expect(sent).toEqual([])
})

test('cards that the network has kept away come with it', async ({ page }) => {
  let isCutOff = true
  await openWithdrawal(page, complete, {
    '/tk/user/bank/list': (route: Route) => (isCutOff ? route.abort() : route.fallback()),
  })
  await expect(page.getByRole('button', { name: '点击重试' })).toBeVisible()
  isCutOff = false
  await reconnect(page)
  await expect(page.getByRole('button', { name: '中国建设银行' })).toBeVisible()
})

test('no money goes to a card that the user has not seen', async ({ page }) => {
  let isCutOff = true
  const { sent } = await openWithdrawal(page, complete, {
    '/tk/user/bank/list': (route: Route) => (isCutOff ? route.abort() : route.fallback()),
  })
  await expect(page.getByRole('button', { name: '点击重试' })).toBeVisible()
  await choose(page, '银行卡到账')
  // The list can be loaded again, but the page is not told, so it is the tap that brings the
  // cards. It must stop there, as they appear only now; the second tap pays.
  isCutOff = false
  await withdraw(page).tap()
  await expect(page.getByRole('button', { name: '中国建设银行' })).toBeVisible()
  await expect(toast(page)).toHaveText('请确认银行卡后再提现')
  expect(sent).toEqual([])
  await withdraw(page).tap()
  await expect(toast(page)).toHaveText('提现成功')
})

test('a refusal says why, and a WeChat that does not open is no success', async ({ page }) => {
  const { balance } = await openWithdrawal(page, complete, {
    [creation]: refuse('今日提现次数已用完'),
  })
  await choose(page, '微信到账')
  await withdraw(page).tap()
  await expect(toast(page)).toHaveText('今日提现次数已用完')
  // Unlike after a lost reply, the full balance stays, and the next tap sends its request without
  // a question in between.
  await expect(amount(page)).toHaveValue(toYuan(balance))
  await answer(page, creation, { query: 'package=1' })
  await page.evaluate(() =>
    Object.assign(window, { phone: { answers: { 'WeChat.openBusinessView': { value: false } } } }),
  )
  await withdraw(page).tap()
  await expect(toast(page)).toHaveText('未能打开微信确认收款，请联系客服处理')
  // The withdrawal was created and only WeChat did not open, so the field goes to 0 as after a
  // success.
  await expect(amount(page)).toHaveValue('0')
})
