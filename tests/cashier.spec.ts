/*
 * Takes the cashier page through its ways to pay, with the phone's answers and the server's
 * replies set per test. openCashier opens the page, records its requests from the first one on and
 * installs the page's clock; answerHowItWent moves that clock, so it has to come later. What a
 * test learns comes from three places: the page itself, the recorded bodies, where one request to
 * /pay/channel stands for one payment begun, and the user's level, which tells whether money has
 * counted. Several tests change the phone's or the server's answers halfway, and there the order
 * of the steps is what is tested.
 */
import { noteLaunches } from './launches.ts'
import { button, pageOf, spentBefore, tapBack, toast } from './locators.ts'
import { answer, askAs, openAddress, openApp, ownUser, type Start } from './openApp.ts'
import { heldReply, loseReply, noAnswer, refuse } from './replies.ts'
import { setTime } from './setTime.ts'
import { expect, type Page, type Route, test } from './test.ts'
import { codeSentTo } from './watchPuzzles.ts'

const cashier = (page: Page) => pageOf(page, '/cashierPage')
const pay = (page: Page) => page.getByRole('button', { name: '确认支付' })
const channel = (page: Page, name: string) => page.getByRole('radio', { name })
/**
 * Looked up anew at each use, so the same helper also finds the frame of a second payment after
 * the first one was closed.
 */
const bankPage = (page: Page) => page.frameLocator('iframe')

/**
 * Encoded, because the whole JSON text travels as the one parameter "user" of the address. Its uid
 * comes back in the request for the contract and in the body of the payment.
 */
const friend = encodeURIComponent(JSON.stringify({ uid: 10_001, showName: '小满' }))
/**
 * The price is in hundredths of a yuan: 9900 is shown as ￥99.00, or as ￥89.00 where the coupon
 * counts.
 */
const cashierAddress = '/cashierPage?rechargeId=tb-2&platform=tb&price=9900'

/** A package of 99 yuan, for a user who has signed the contract. */
async function openCashier(page: Page, { replies, phone }: Start = {}, args = '') {
  // Kept in a variable, because the app starts with these preferences and askAs needs the same
  // ones to ask about the same user.
  const preferences = ownUser()
  const asked: { path: string; body: unknown }[] = []
  // Has to listen before openApp, or the requests of the first load would be lost. The prefix is
  // cut off so that tests can use the same short paths here as in their replies.
  page.on('request', (request) => {
    const path = new URL(request.url()).pathname.replace('/app-api', '')
    // Anything but a POST is kept with null as its body, which bodiesOf gives back as null, since
    // JSON.parse('null') is null.
    asked.push({ path, body: request.method() === 'POST' ? request.postData() : null })
  })
  // The signed contract stands before the test's own replies in the spread, so a test that names
  // /user/card replaces it.
  await openApp(page, {
    preferences,
    address: cashierAddress + args,
    replies: { '/user/card': { contractPath: 'contract.pdf' }, ...replies },
    phone,
  })
  await expect(pay(page)).toBeVisible()
  // Installed once the pay button is in sight. From here on runFor can move the page's timers on
  // by seconds without a real wait.
  await page.clock.install()
  const user = () => askAs(page, preferences, '/tk/user/get')
  return {
    // Reads the list afresh at each call, oldest request first, so it can be polled. A request
    // counts as soon as it is sent, even if no reply ever comes.
    bodiesOf: (path: string) =>
      asked.filter((one) => one.path === path).map(({ body }) => JSON.parse(String(body))),
    // Asks again at each call, so that expect.poll can wait for the level to go from 1 to 2.
    grade: async () => (await user()).level,
    mobile: async (): Promise<string> => (await user()).mobile,
  }
}

/** The user as the server describes them until their money has arrived. */
const unpaid = { id: 1, level: 1 }

/** Some seconds after the payment the user is asked how it went. */
async function answerHowItWent(page: Page, answer: '完成支付' | '取消支付') {
  // Each round moves the clock by three seconds and then looks for only 50 ms, so a round that
  // comes too early costs little and the next one moves time further. The tap stays outside the
  // loop and happens once.
  await expect(async () => {
    await page.clock.runFor(3000)
    await expect(button(page, answer)).toBeVisible({ timeout: 50 })
  }).toPass()
  await button(page, answer).tap()
}

async function payWith(page: Page, name: string) {
  // The choice has to come first, because the one pay button uses whichever way is checked at the
  // tap.
  await channel(page, name).tap()
  await pay(page).tap()
}

// Each name yields five tests: one paid, two with a clear failure and two in which the phone gives
// no timely result.
for (const name of ['支付宝支付', '微信支付']) {
  test(`${name}: who has paid has the membership, and leaves the cashier`, async ({ page }) => {
    const server = await openCashier(page)
    await payWith(page, name)
    await expect(toast(page)).toHaveText('支付成功')
    await expect(cashier(page)).toHaveCount(0)
    await expect.poll(server.grade).toBe(2)
  })

  for (const [payment, message] of [
    ['refused', '支付失败'],
    ['cancelled', '用户取消支付了'],
  ] as const) {
    test(`${name}, ${payment}: "${message}", and the user can try again`, async ({ page }) => {
      const server = await openCashier(page, { phone: { payment } })
      await payWith(page, name)
      await expect(toast(page)).toHaveText(message)
      // Takes away the setting that made the payment fail, so the second tap goes through. The
      // level is read before that tap, to show that the failed try has brought nothing.
      await page.evaluate(() => Object.assign(window, { phone: {} }))
      expect(await server.grade()).toBe(1)
      await pay(page).tap()
      await expect(cashier(page)).toHaveCount(0)
    })
  }

  for (const payment of ['unanswered', 'late'] as const) {
    test(`${name}, ${payment}: the user tells how it went, as long as the server knows of no money`, async ({
      page,
    }) => {
      // Holds the level at 1 for the whole test, so the page can't learn of any money from the
      // server and has to rely on the user's word.
      await openCashier(page, { phone: { payment }, replies: { '/tk/user/get': unpaid } })
      await payWith(page, name)
      await answerHowItWent(page, '取消支付')
      // The first answer must free the button for another payment. The second answer then closes
      // the cashier, although the server still reports level 1.
      await pay(page).tap()
      await expect(button(page, '支付中...')).toBeDisabled()
      await answerHowItWent(page, '完成支付')
      await expect(cashier(page)).toHaveCount(0)
    })
  }
}

test('WeChat says that the money has gone while the user is asked for it', async ({ page }) => {
  await openCashier(page, { phone: { payment: 'unanswered' } })
  await payWith(page, '微信支付')
  await expect(button(page, '取消支付')).toBeVisible()
  // Sent by hand, as the phone is set to leave the payment unanswered. The question is in sight by
  // then, so this shows that a late message of success takes it away and ends the payment.
  await page.evaluate(() =>
    dispatchEvent(new CustomEvent('WeChat.response', { detail: { type: 'pay', errCode: 0 } })),
  )
  await expect(button(page, '取消支付')).toHaveCount(0)
  await expect(cashier(page)).toHaveCount(0)
  await expect(pageOf(page, '/index')).toBeVisible()
})

test('money that WeChat has taken for something else pays for no membership', async ({ page }) => {
  await openCashier(page)
  // The same message as in the test above, but sent before a payment has begun. It must not be
  // kept and taken for the result of the one that starts next.
  await page.evaluate(() =>
    dispatchEvent(new CustomEvent('WeChat.response', { detail: { type: 'pay', errCode: 0 } })),
  )
  await payWith(page, '微信支付')
  await expect(button(page, '支付中...')).toBeVisible()
})

test('what WeChat reports of a payment on another page pays for no membership', async ({ page }) => {
  // The call to WeChat itself succeeds but no result follows, so this cashier is still waiting
  // when the other page pays.
  await openCashier(page, { phone: { answers: { 'WeChat.pay': { value: true } } } })
  await payWith(page, '微信支付')
  await expect(button(page, '支付中...')).toBeVisible()
  // Emptied before the second cashier opens, so that its payment does get a result.
  await page.evaluate(() => Object.assign(window, { phone: {} }))
  await openAddress(page, '/mallCashierPage?payOrderId=508')
  // The first cashier is still in the document below the new page, so two radios have this name,
  // and the later one belongs to the page on top.
  await channel(page, '微信支付').last().tap()
  await button(page, '立即支付').tap()
  await expect(pageOf(page, '/mallPayResultPage').getByText('支付成功')).toBeVisible()
  await tapBack(page)
  // Had the first cashier taken the other page's result for its own, it would have closed by now.
  await expect(cashier(page)).toBeVisible()
})

test('a try that is called off too late leaves the next one under way', async ({ page }) => {
  await openCashier(page)
  await page.evaluate(() => {
    const tries: ((answer: object) => void)[] = []
    const answers = {
      // A getter, so that each payment that reads it gets a promise of its own. The resolvers pile
      // up in the order of the tries, and the test can settle them one by one.
      get 'Alipay.pay'() {
        return new Promise((resolve) => tries.push(resolve))
      },
    }
    // Only the reference to answers is copied, so the getter isn't run here and tries stays empty
    // until the first payment. It is put on window because callOff runs in a later evaluate.
    Object.assign(window, { phone: { answers }, tries })
  })
  // Settles the try at the given index, counted from 0, with the status that the cashier reports
  // as 用户取消支付了.
  const callOff = (turn: number) =>
    page.evaluate((at) => Object(window).tries[at]({ resultStatus: '6001' }), turn)
  await pay(page).tap()
  await expect(button(page, '支付中...')).toBeVisible()
  // Tells the page that the user is back from the other app while try 0 is still open, which leads
  // to the question.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
  await answerHowItWent(page, '取消支付')
  await pay(page).tap()
  await expect(button(page, '支付中...')).toBeVisible()
  // Try 0 ends only after try 1 has begun, so its answer must change nothing. The same answer for
  // try 1 then does free the button and show the message.
  await callOff(0)
  await expect(button(page, '支付中...')).toBeVisible()
  await callOff(1)
  await expect(toast(page)).toHaveText('用户取消支付了')
  await expect(pay(page)).toBeEnabled()
})

/**
 * The reply that accepts a payment. With {} as data it succeeds and yet gives the page nothing to
 * open, which the tests of payments that can't begin rely on.
 */
const started = (data: object) => ({ json: { success: true, data } })

// The number in opened is how many launches outside the app are expected: one for the alipays
// link, none for the web page, which is shown in a frame.
for (const { name, payInfo, opened } of [
  { name: 'a link of the app', payInfo: 'alipays://platformapi/startapp?id=1', opened: 1 },
  { name: 'a web page', payInfo: 'https://openapi.alipay.com/gateway.do?id=1', opened: 0 },
]) {
  test(`Alipay through ${name}: the user tells how it went`, async ({ page }) => {
    // Answered here, so the frame has a text to look for without a real request to Alipay.
    await page.route('https://openapi.alipay.com/**', (route) =>
      route.fulfill({ contentType: 'text/html', body: 'Alipay' }),
    )
    await openCashier(page, {
      replies: { '/pay/channel': (route: Route) => route.fulfill(started({ payInfo })) },
    })
    const launches = noteLaunches(page)
    await pay(page).tap()
    if (!opened) {
      await expect(bankPage(page).getByText('Alipay')).toBeVisible()
      // Back from the message with the code, the user still pays.
      await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
      // Five seconds pass with the frame still open, and no question may come. Only after goBack
      // does answerHowItWent find it.
      await page.clock.runFor(5000)
      await expect(button(page, '完成支付')).toHaveCount(0)
      await page.goBack()
    }
    await answerHowItWent(page, '完成支付')
    await expect(cashier(page)).toHaveCount(0)
    expect(launches).toHaveLength(opened)
  })
}

// An empty list means a phone without the app, where the payment stops before the server is asked.
// With undefined the phone keeps its usual settings, and the payment fails on the empty data in
// the reply.
for (const { name, installed, message } of [
  { name: '支付宝支付', installed: [], message: '请安装支付宝，再继续尝试' },
  { name: '支付宝支付', installed: undefined, message: '支付失败' },
  { name: '微信支付', installed: undefined, message: '支付失败' },
  { name: '银行卡快捷支付', installed: undefined, message: '支付失败' },
  { name: '尾号5678', installed: undefined, message: '支付失败' },
]) {
  test(`${name} that can't begin: "${message}"`, async ({ page }) => {
    const replies = { '/pay/channel': (route: Route) => route.fulfill(started({})) }
    // An empty array is truthy, so the first row does pass { installed: [] }, while the other rows
    // pass undefined.
    const server = await openCashier(page, { replies, phone: installed && { installed } })
    await payWith(page, name)
    await expect(toast(page)).toHaveText(message)
    await expect(pay(page)).toBeEnabled()
    // Relies on the same rule: [] expects 0 requests, undefined expects 1.
    expect(server.bodiesOf('/pay/channel')).toHaveLength(installed ? 0 : 1)
  })
}

test("on the bank's page: the result closes it and the cashier, and is reported until a reply comes", async ({
  page,
}) => {
  // The report of the result gets no reply at first. The success message, the closing and the new
  // level must not wait for it.
  const server = await openCashier(page, { replies: { '/recharge/result': noAnswer } })
  await payWith(page, '银行卡快捷支付')
  await bankPage(page).getByText('确认付款').tap()
  await expect(toast(page)).toHaveText('支付成功')
  await expect(cashier(page)).toHaveCount(0)
  await expect.poll(server.grade).toBe(2)
  // From now on the report is answered, so the next attempt can be the last. The poll below waits
  // for that second request.
  await answer(page, '/recharge/result', null)
  await expect.poll(() => server.bodiesOf('/recharge/result').length).toBe(2)
  // Both bodies must be equal: the repeated report names the same order and the same address as
  // the one that was lost.
  const [lost, report] = server.bodiesOf('/recharge/result')
  expect(report.result).toMatch(new RegExp(`/bank/paid/${report.orderId}$`))
  expect(report).toEqual(lost)
})

test("on the bank's page: a failure is reported, and the cashier stays, as it does for who goes back", async ({
  page,
}) => {
  const server = await openCashier(page)
  await payWith(page, '银行卡快捷支付')
  await bankPage(page).getByText('余额不足').tap()
  await expect(toast(page)).toHaveText('支付失败')
  await expect(page.locator('iframe')).toHaveCount(0)
  expect(server.bodiesOf('/recharge/result')[0].result).toContain('/bank/failed/')
  // A second payment after the failure, this time left without a result. Both ways out have to
  // free the button and leave the level at 1.
  await pay(page).tap()
  await bankPage(page).getByText('确认付款').waitFor()
  await page.goBack()
  await expect(page.locator('iframe')).toHaveCount(0)
  await expect(pay(page)).toBeEnabled()
  expect(await server.grade()).toBe(1)
})

test("who leaves the bank's page right after they have paid has paid", async ({ page }) => {
  await openCashier(page)
  await payWith(page, '银行卡快捷支付')
  await bankPage(page).getByText('确认付款').tap()
  // Waits for the bank's own message, so that the payment is done before the user goes back. Going
  // back earlier would be the case of someone who hasn't paid.
  await bankPage(page).getByText('付款成功').waitFor()
  await page.goBack()
  await expect(cashier(page)).toHaveCount(0)
})

test("without addresses for the result, the bank's page stays open", async ({ page }) => {
  const server = await openCashier(page, { replies: { '/app/pay/config': { bank: 1, yeePaySuccUrl: '' } } })
  await payWith(page, '银行卡快捷支付')
  await bankPage(page).getByText('确认付款').tap()
  await bankPage(page).getByText('付款成功').waitFor()
  // Leaves time for a late closing or a late report to show up before the two checks below.
  await page.clock.runFor(5000)
  await expect(bankPage(page).getByText('付款成功')).toBeVisible()
  expect(server.bodiesOf('/recharge/result')).toEqual([])
})

test("where the bank's page opens in the phone's browser, the user tells how it went", async ({ page }) => {
  await openCashier(page)
  await page.evaluate(() => {
    const answers = {
      // Throws as soon as it is read, as on a phone that can't open a page inside the app. The
      // bank's address then has to turn up among the launches.
      get 'PageWebView.open'() {
        throw new Error('not implemented')
      },
    }
    Object.assign(window, { phone: { answers } })
  })
  const launches = noteLaunches(page)
  await payWith(page, '银行卡快捷支付')
  await answerHowItWent(page, '完成支付')
  await expect(cashier(page)).toHaveCount(0)
  expect(launches[0]?.url).toContain('/bank/pay/')
})

test('from a card: only the right code pays, and no log knows code or card', async ({ page }) => {
  const logged: string[] = []
  // Set before the app opens, so that what is logged while it loads is searched as well.
  page.on('console', (message) => logged.push(message.text()))
  const server = await openCashier(page)
  await payWith(page, '尾号5678')
  const mobile = await server.mobile()
  // Of eleven digits the first three and the last four remain, and the four at index 3 to 6 become
  // stars.
  const masked = `${mobile.slice(0, 3)}****${mobile.slice(7)}`
  await expect(page.getByText(`已向您${masked}的手机号发送验证码`)).toBeVisible()
  // The payment is begun before a code is typed; the code only confirms it. The uid is null for
  // one's own membership, where a payment for a friend carries their uid.
  expect(server.bodiesOf('/pay/channel')).toMatchObject([{ payType: 4, bankId: 1, uid: null }])
  const code = page.getByRole('textbox', { name: '验证码' })
  // Fetched once and typed again in each round, so a failed confirmation must not use the code up.
  const right = await codeSentTo(page, mobile)

  const confirm = '/app-api/pay/confirm'
  for (const [reply, message] of [
    [{ success: true, data: { confirm: false } }, '支付失败，余额不足'],
    [{ success: false, msg: '验证码不正确' }, '验证码不正确'],
    [undefined, '网络异常'],
  ] as const) {
    // A route added later is tried first, so this one hides the usual reply until unroute takes it
    // away. Without a reply in the row the request is aborted, as if the network had failed.
    await page.route(`**${confirm}`, (route) => (reply ? route.fulfill({ json: reply }) : route.abort()))
    await code.pressSequentially(right)
    await expect(toast(page)).toHaveText(message)
    // The field has to be empty again, or the digits of the next round would be added to the old
    // ones.
    await expect(code).toHaveValue('')
    await page.unroute(`**${confirm}`)
  }
  // Three failed confirmations have brought no money. With the usual reply back in place, the same
  // code now pays.
  expect(await server.grade()).toBe(1)
  await code.pressSequentially(right)
  await expect(cashier(page)).toHaveCount(0)
  await expect.poll(server.grade).toBe(2)
  // Checked at the very end, so that the lines logged during the failures and the success are both
  // covered.
  expect(logged.filter((line) => line.includes(right) || line.includes('6217000010012345678'))).toEqual([])
})

test('from a card: who corrects the code before the answer goes on typing after it', async ({ page }) => {
  // Holds the refusal back until release is called, which leaves time to go on typing.
  const { release, reply } = heldReply(refuse('验证码不正确'))
  await openCashier(page, { replies: { '/pay/confirm': reply } })
  await payWith(page, '尾号5678')
  const code = page.getByRole('textbox', { name: '验证码' })
  // The first six digits, 123456, are sent as the code, and 65 is typed while the reply is held.
  // The refusal may remove only what was sent, so 65 stays.
  await code.pressSequentially('12345665')
  release()
  await expect(toast(page)).toHaveText('验证码不正确')
  await expect(code).toHaveValue('65')
})

test('from a card: who gives up after a lost reply tells how it went', async ({ page }) => {
  await openCashier(page, { replies: { '/pay/confirm': noAnswer } })
  await payWith(page, '尾号5678')
  await page.getByRole('textbox', { name: '验证码' }).fill('123456')
  await expect(toast(page)).toHaveText('网络异常')
  await button(page, '关闭').tap()
  // Closing the sheet doesn't free the button here. The code was sent and its reply lost, so the
  // payment may have gone through, and the user is asked first.
  await expect(button(page, '支付中...')).toBeDisabled()
  await answerHowItWent(page, '完成支付')
  await expect(cashier(page)).toHaveCount(0)
})

test('from a card: what is paid although the reply is lost is found out, and not paid again', async ({
  page,
}) => {
  const server = await openCashier(page, { replies: { '/pay/confirm': loseReply } })
  await payWith(page, '尾号5678')
  const code = page.getByRole('textbox', { name: '验证码' })
  await expect(code).toBeVisible()
  await code.fill(await codeSentTo(page, await server.mobile()))
  await expect(toast(page)).toHaveText('网络异常')
  await button(page, '关闭').tap()
  // Nobody answers a question in this test: time is moved on until the cashier finds the payment
  // out and closes by itself.
  await expect(async () => {
    await page.clock.runFor(3000)
    await expect(cashier(page)).toHaveCount(0, { timeout: 50 })
  }).toPass()
})

test('who has paid without knowing it does not pay again', async ({ page }) => {
  const server = await openCashier(page, {
    phone: { payment: 'unanswered' },
    replies: { '/tk/user/get': unpaid },
  })
  await payWith(page, '支付宝支付')
  await answerHowItWent(page, '取消支付')
  // The money arrives after the user has said that they cancelled. The next tap must notice the
  // higher level and end in success, with the number of payments still at 1.
  await answer(page, '/tk/user/get', { ...unpaid, level: 2 })
  await pay(page).tap()
  await expect(toast(page)).toHaveText('支付成功')
  await expect(cashier(page)).toHaveCount(0)
  expect(server.bodiesOf('/pay/channel')).toHaveLength(1)
})

test('nor from a cashier that is opened later, unless they want to', async ({ page }) => {
  const server = await openCashier(page, {
    phone: { payment: 'unanswered' },
    replies: { '/tk/user/get': unpaid },
  })
  await payWith(page, '支付宝支付')
  await answerHowItWent(page, '取消支付')
  await page.goBack()
  await expect(cashier(page)).toHaveCount(0)
  // The level rises between the two cashiers. The later one doesn't close with a success, as in
  // the test above, but asks before it takes more money.
  await answer(page, '/tk/user/get', { ...unpaid, level: 2 })
  await openAddress(page, cashierAddress)
  await payWith(page, '支付宝支付')
  await button(spentBefore(page), '取消').tap()
  await expect(spentBefore(page)).toHaveCount(0)
  await expect(pay(page)).toBeEnabled()
  // Saying no is not remembered: the next tap asks again. Only 继续 leads to the second request.
  await pay(page).tap()
  await expect(spentBefore(page)).toBeVisible()
  expect(server.bodiesOf('/pay/channel')).toHaveLength(1)
  await button(spentBefore(page), '继续').tap()
  await expect.poll(() => server.bodiesOf('/pay/channel')).toHaveLength(2)
})

/** Begins to pay at the bank, and goes back from there before the end. */
async function leaveBankPage(page: Page) {
  await payWith(page, '银行卡快捷支付')
  // The bank's button shows that the payment has really begun, so callers can count it as the
  // first request to /pay/channel.
  await bankPage(page).getByText('确认付款').waitFor()
  await page.goBack()
  await expect(page.locator('iframe')).toHaveCount(0)
}

// With 1 only the bank's frame is left. With 2 the cashier is closed and opened again as well, so
// the open payment has to be remembered beyond the page.
for (const [name, pagesLeft] of [
  ["the bank's page", 1],
  ['the whole cashier', 2],
] as const) {
  test(`who has left ${name} before a result is asked, since their money may need a while to arrive`, async ({
    page,
  }) => {
    const server = await openCashier(page, { replies: { '/tk/user/get': unpaid } })
    await leaveBankPage(page)
    if (pagesLeft === 2) {
      await page.goBack()
      await expect(cashier(page)).toHaveCount(0)
      await openAddress(page, cashierAddress)
    }
    await payWith(page, '银行卡快捷支付')
    await expect(spentBefore(page)).toBeVisible()
    expect(server.bodiesOf('/pay/channel')).toHaveLength(1)
    await button(spentBefore(page), '继续').tap()
    await expect.poll(() => server.bodiesOf('/pay/channel')).toHaveLength(2)
  })
}

test('money that arrives after the question, and after a payment that was called off, is not paid again', async ({
  page,
}) => {
  const phone = { payment: 'cancelled' } as const
  const server = await openCashier(page, { phone, replies: { '/tk/user/get': unpaid } })
  await leaveBankPage(page)
  await payWith(page, '支付宝支付')
  await button(spentBefore(page), '继续').tap()
  await expect(toast(page)).toHaveText('用户取消支付了')
  // Two payments have been begun by now, one left at the bank and one cancelled. The cancelled one
  // must not stop the look for the first one's money, so the third tap begins nothing and the
  // count stays at 2.
  await answer(page, '/tk/user/get', { ...unpaid, level: 2 })
  await pay(page).tap()
  await expect(toast(page)).toHaveText('支付成功')
  expect(server.bodiesOf('/pay/channel')).toHaveLength(2)
})

test('money that arrives while the user thinks about the question is not paid again', async ({ page }) => {
  const server = await openCashier(page, { replies: { '/tk/user/get': unpaid } })
  await leaveBankPage(page)
  await payWith(page, '银行卡快捷支付')
  await expect(spentBefore(page)).toBeVisible()
  // The level changes while the question is open, so 继续 has to look at it once more before paying.
  // The count stays at 1.
  await answer(page, '/tk/user/get', { ...unpaid, level: 2 })
  await button(spentBefore(page), '继续').tap()
  await expect(toast(page)).toHaveText('支付成功')
  expect(server.bodiesOf('/pay/channel')).toHaveLength(1)
})

test('who has agreed to pay for a friend again, and cancels, is not asked at each further try', async ({
  page,
}) => {
  const server = await openCashier(page, { phone: { payment: 'cancelled' } }, `&user=${friend}`)
  await leaveBankPage(page)
  await payWith(page, '支付宝支付')
  await button(spentBefore(page), '继续').tap()
  await expect(toast(page)).toHaveText('用户取消支付了')
  // The third payment has to begin without another tap on 继续: one at the bank, one cancelled after
  // the question, and this one.
  await pay(page).tap()
  await expect.poll(() => server.bodiesOf('/pay/channel')).toHaveLength(3)
})

test('a payment of which nothing has come after an hour is not asked about, nor after one that was called off', async ({
  page,
}) => {
  await setTime(page, Date.now())
  const phone = { payment: 'cancelled' } as const
  const server = await openCashier(page, { phone, replies: { '/tk/user/get': unpaid } })
  await leaveBankPage(page)
  await page.goBack()
  await expect(cashier(page)).toHaveCount(0)
  // Jumps 61 minutes, just over the hour. Unlike runFor, fastForward fires a due timer at most
  // once, however often it would have run.
  await page.clock.fastForward('01:01:00')
  // The payment left at the bank is the first, so the rounds bring the count to 2 and 3. The
  // second round also shows that the cancelled payment of the first raises no question.
  for (const payments of [2, 3]) {
    await openAddress(page, cashierAddress)
    await payWith(page, '支付宝支付')
    await expect.poll(() => server.bodiesOf('/pay/channel')).toHaveLength(payments)
    await expect(toast(page)).toHaveText('用户取消支付了')
    await page.goBack()
    await expect(cashier(page)).toHaveCount(0)
  }
})

test('who has cancelled pays again, also when their membership has run out meanwhile', async ({ page }) => {
  const server = await openCashier(page, {
    phone: { payment: 'cancelled' },
    replies: { '/tk/user/get': { id: 1, level: 3, levelExpire: '2026-09-01 10:00:00' } },
  })
  await payWith(page, '支付宝支付')
  await expect(toast(page)).toHaveText('用户取消支付了')
  // The level falls from 3 to 1. Such a change must not be taken for money that has arrived, or
  // the second payment would never begin.
  await answer(page, '/tk/user/get', unpaid)
  await pay(page).tap()
  await expect.poll(() => server.bodiesOf('/pay/channel')).toHaveLength(2)
})

test('a cancelled payment does not hide an earlier one that may have arrived', async ({ page }) => {
  const server = await openCashier(page, {
    phone: { payment: 'unanswered' },
    replies: { '/tk/user/get': unpaid },
  })
  await payWith(page, '支付宝支付')
  await answerHowItWent(page, '取消支付')
  // The first payment stays open, while the second one ends with a clear cancellation. Only the
  // second is settled by that.
  await page.evaluate(() => Object.assign(window, { phone: { payment: 'cancelled' } }))
  await pay(page).tap()
  await expect(toast(page)).toHaveText('用户取消支付了')
  await page.goBack()
  await expect(cashier(page)).toHaveCount(0)

  await openAddress(page, cashierAddress)
  // While the level can't be learned, a tap ends with the network error and begins no payment.
  await answer(page, '/user/level/grade', noAnswer)
  await pay(page).tap()
  await expect(toast(page)).toHaveText('网络异常')
  await page.unroute((url) => url.pathname.endsWith('/user/level/grade'))
  await answer(page, '/user/level/grade', (route: Route) => route.continue())
  await answer(page, '/tk/user/get', { ...unpaid, level: 2 })
  await pay(page).tap()
  await expect(spentBefore(page)).toBeVisible()
  // Neither the tap that failed nor the one that led to the question has added a third payment.
  expect(server.bodiesOf('/pay/channel')).toHaveLength(2)
})

const closeSheet = (page: Page) => button(page, '关闭').tap()

// Each row ends a first payment in its own way while one request, named by unknown, fails. Where
// isCertain is set no money can have gone and the next tap pays at once; elsewhere it first raises
// the question. Rows that don't name a request get /user/level/grade.
for (const { name, way, payment, end, isCertain, args, unknown = '/user/level/grade' } of [
  { name: 'cancelled in Alipay', way: '支付宝支付', payment: 'cancelled', isCertain: true },
  { name: 'cancelled in WeChat', way: '微信支付', payment: 'cancelled', isCertain: true },
  { name: 'the sheet closed without a code', way: '尾号5678', end: closeSheet, isCertain: true },
  {
    name: 'a code that the server has refused',
    way: '尾号5678',
    // A refusal is an answer, so this end is certain, unlike a confirmation whose reply was lost.
    async end(page: Page) {
      await answer(page, '/pay/confirm', refuse('验证码不正确'))
      await page.getByRole('textbox', { name: '验证码' }).fill('123456')
      await expect(toast(page)).toHaveText('验证码不正确')
      await closeSheet(page)
    },
    isCertain: true,
  },
  { name: "the user's own word", way: '支付宝支付', payment: 'unanswered' },
  { name: "the user's own word", way: '微信支付', payment: 'unanswered', unknown: '/tk/user/get' },
  {
    name: 'an unanswered payment for a friend',
    way: '支付宝支付',
    payment: 'unanswered',
    args: `&user=${friend}`,
  },
  {
    name: "the bank's page left without a result",
    way: '银行卡快捷支付',
    async end(page: Page) {
      await bankPage(page).getByText('确认付款').waitFor()
      await page.goBack()
    },
  },
] as {
  name: string
  way: string
  /**
   * Set for the payments that go through an app on the phone. The rows for the card and the bank's
   * page leave it out and bring their own end.
   */
  payment?: 'cancelled' | 'unanswered'
  end?: (page: Page) => Promise<void>
  isCertain?: true
  args?: string
  unknown?: string
}[]) {
  test(`${way} while ${unknown} fails: after ${name} the next payment is ${isCertain ? 'not stopped' : 'stopped once'}`, async ({
    page,
  }) => {
    const server = await openCashier(page, { phone: { payment } }, args)
    // The app must have stored who its user is before requests begin to fail.
    await page.waitForFunction(() => localStorage.getItem('CapacitorStorage.userId'))
    // Set only after the cashier has opened, so the page loads with its usual replies and the
    // failure falls on the payment alone.
    await answer(page, unknown, noAnswer)
    await payWith(page, way)
    if (payment === 'cancelled') await expect(toast(page)).toHaveText('用户取消支付了')
    if (payment === 'unanswered') await answerHowItWent(page, '取消支付')
    await end?.(page)
    // The first payment must be over before the second tap, whichever of the three steps above has
    // ended it.
    await expect(pay(page)).toBeEnabled()
    await pay(page).tap()
    if (!isCertain) {
      await expect(spentBefore(page)).toBeVisible()
      expect(server.bodiesOf('/pay/channel')).toHaveLength(1)
      await button(spentBefore(page), '继续').tap()
    }
    // Both kinds of row end at two payments. The uncertain ones get there only through 继续, after a
    // check that the count was still 1.
    await expect.poll(() => server.bodiesOf('/pay/channel')).toHaveLength(2)
  })
}

test('who has no card is led to where they add one; cards that have not come are asked for again', async ({
  page,
}) => {
  let cards: object[] | undefined
  // Reads the variable at each request, so setting cards changes the next reply. As long as it is
  // undefined the request is aborted, which brings up the line to retry.
  const list = (route: Route) => (cards ? route.fulfill({ json: { code: 0, data: cards } }) : route.abort())
  await openCashier(page, { replies: { '/tk/user/bank/list': list } })
  cards = []
  await page.getByText('网络异常，点击重试').tap()
  await expect(page.getByText('点击重试')).toHaveCount(0)
  await channel(page, '银行卡绑卡支付').tap()
  await expect(page.getByText('输入卡号添加')).toBeVisible()
  // Cards 1 and 2 are both marked as the default, and the cashier is expected to show 尾号2. Card 3
  // is not, so it can only come into sight by the user's choice.
  cards = [1, 2, 3].map((id) => ({
    id,
    bankName: '招商银行',
    bankNo: `尾号${id}`,
    isDefault: id < 3 ? 1 : 0,
  }))
  // Going back has to make the cashier ask for its cards again, as the list was empty when it was
  // left.
  await page.goBack()
  await expect(cashier(page).getByText('尾号2')).toBeVisible()
  await page.getByText('换卡支付').tap()
  await page.getByRole('listitem').filter({ hasText: '尾号3' }).tap()
  await expect(cashier(page).getByText('尾号3')).toBeVisible()
  await expect(pay(page)).toBeEnabled()
})

test('the card that was in sight at the tap pays, though another is the default by then', async ({
  page,
}) => {
  const cards = (first: number) =>
    [1, 2].map((id) => ({ id, bankName: '招商银行', bankNo: `尾号${id}`, isDefault: id === first ? 1 : 0 }))
  // Held so that the payment stops between the tap and its request to /pay/channel. The default
  // card can then change in that gap.
  const mayJoin = heldReply((route) => route.fulfill({ json: { success: true } }))
  const replies = { '/tk/user/bank/list': cards(1), '/pay/bind': mayJoin.reply }
  const server = await openCashier(page, { replies })
  const newer = heldReply((route) => route.fulfill({ json: { code: 0, data: cards(2) } }))
  // Replaced only now, so that the cashier has opened with card 1 as its default.
  await answer(page, '/tk/user/bank/list', newer.reply)
  // The way to the page for a new card and back makes the cashier ask for the list again, and that
  // reply is held.
  await page.getByText('换卡支付').tap()
  await button(page, '添加新的银行卡').tap()
  await page.goBack()
  await payWith(page, '尾号1')
  // The order matters: the tap is made with 尾号1 in sight, then the newer list puts 尾号2 there, and
  // only then may the payment go on. It must still carry bankId 1.
  newer.release()
  await expect(cashier(page).getByText('尾号2')).toBeVisible()
  mayJoin.release()
  await expect.poll(() => server.bodiesOf('/pay/channel')).toMatchObject([{ bankId: 1 }])
})

// The ten yuan come off only if the flag belongs to the chosen way: ac gives 89.00 with 支付宝支付,
// while wc leaves that way at 99.00. The third row gives 银行卡快捷支付 precedence over WeChat, with bc
// taking the price to 89.00.
for (const { config, chosen, amount } of [
  { config: { ac: 1 }, chosen: '支付宝支付', amount: '89.00' },
  { config: { wc: 1, wechat: 1 }, chosen: '支付宝支付', amount: '99.00' },
  { config: { alipay: 0, wechat: 1, bank: 1, bc: 1 }, chosen: '银行卡快捷支付', amount: '89.00' },
  { config: { alipay: 0, wechat: 1, ac: 1, bc: 1 }, chosen: '微信支付', amount: '99.00' },
  { config: { alipay: 0, bankBind: 1 }, chosen: '尾号5678', amount: '99.00' },
]) {
  test(`${JSON.stringify(config)}: ${chosen}, ${amount} yuan`, async ({ page }) => {
    await openCashier(page, { replies: { '/app/pay/config': config } })
    await expect(channel(page, chosen)).toBeChecked()
    await expect(page.getByText(`￥${amount}`).last()).toBeVisible()
  })
}

test('the coupon counts where the operator lets it count by now', async ({ page }) => {
  await openCashier(page, { replies: { '/app/pay/config': { ac: 1 } } })
  await expect(page.getByText('￥89.00').last()).toBeVisible()
  // Takes the address as the page has it now, without the leading #, so the cashier is opened
  // again with whatever it holds. The new amount must follow the changed setting all the same.
  const address = new URL(page.url()).hash.slice(1)
  await page.goBack()
  await answer(page, '/app/pay/config', { ac: 0 })
  await openAddress(page, address)
  await expect(page.getByText('￥99.00').last()).toBeVisible()
})

test('the amount follows the way to pay', async ({ page }) => {
  // Spread over the 30 days in valid, 89 yuan give 2.97 a day and 99 yuan give 3.30, so the coupon
  // shows in the daily price too.
  await openCashier(page, {}, '&rechargeType=1&valid=30')
  await expect(page.getByText('折合2.97元/天')).toBeVisible()
  await channel(page, '微信支付').tap()
  await expect(page.getByText('折合3.30元/天')).toBeVisible()
})

test('two taps at once begin one payment', async ({ page }) => {
  const server = await openCashier(page)
  // Both clicks happen within one call in the page. Two taps from the test would leave time
  // between them for the first to take effect.
  await pay(page).evaluate((element: HTMLElement) => {
    element.click()
    element.click()
  })
  await expect(cashier(page)).toHaveCount(0)
  expect(server.bodiesOf('/pay/channel')).toHaveLength(1)
})

test('for another user: their contract counts, and the membership is theirs', async ({ page }) => {
  let contractPath = ''
  // Reads contractPath at each request, so the assignment further down decides what the second tap
  // finds.
  const card = (route: Route) => route.fulfill({ json: { code: 0, data: { contractPath } } })
  const server = await openCashier(page, { replies: { '/user/card': card } }, `&user=${friend}`)
  await expect(page.getByText('用户小满开通淘店，有效期1年')).toBeVisible()
  // Waiting starts before the tap and is awaited after it, or the request could be over before
  // anyone listens. The uid in the pattern is the friend's.
  const asked = page.waitForRequest(/user\/card\?uid=10001$/)
  await pay(page).tap()
  await asked
  await expect(toast(page)).toHaveText('用户小满未实名认证')
  contractPath = 'contract.pdf'
  await pay(page).tap()
  await expect(cashier(page)).toHaveCount(0)
  // Two taps but one payment, as the first tap stopped at the contract. The uid is the friend's,
  // and the payer's own level stays at 1.
  expect(server.bodiesOf('/pay/channel')).toMatchObject([{ uid: 10_001, type: 0, from: 'app' }])
  expect(await server.grade()).toBe(1)
})

// Each row spoils one of the requests on the way to a payment: the contract, the leave to join, or
// the payment itself.
for (const { name, path, reply, message } of [
  {
    name: 'a missing contract',
    path: '/user/card',
    reply: { data: {} },
    message: '需要实名认证签署合同后方可加盟',
  },
  { name: 'a contract that is not known', path: '/user/card', reply: undefined, message: '网络异常' },
  {
    name: 'a user who may not join',
    path: '/pay/bind',
    reply: { success: false },
    message: '暂无法加盟，请联系客服处理',
  },
  {
    name: 'a refused payment',
    path: '/pay/channel',
    reply: { success: false, msg: '该套餐已下架' },
    message: '该套餐已下架',
  },
  { name: 'a payment without a reply', path: '/pay/channel', reply: undefined, message: '网络异常' },
]) {
  test(`${name}: "${message}", and nothing is paid`, async ({ page }) => {
    // Hides the imported answer within this test. A reply gets code 0 unless its row says
    // otherwise, and a row without one has its request aborted.
    const answer = (route: Route) => (reply ? route.fulfill({ json: { code: 0, ...reply } }) : route.abort())
    const server = await openCashier(page, { replies: { [path]: answer } })
    await pay(page).tap()
    await expect(page.getByText(message)).toBeVisible()
    expect(await server.grade()).toBe(1)
  })
}
