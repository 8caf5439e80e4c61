/*
 * Follows a promoter's commission from the overview to the wallet and the withdrawal form. Amounts
 * are held in fen and shown in yuan, so the tests read the user's balance first and work out the
 * later figures with `toYuan`. Replaced replies stage refusals, lost replies and a cut network,
 * while `bodiesSentTo` collects what was really sent. Together they check that money moves once,
 * that open pages show what is left, and that a request of unknown outcome is not repeated
 * unnoticed.
 */
import { pageOf, spentBefore, tapBack, toast } from './locators.ts'
import { answer, askAs, openApp, ownUser, reconnect, type User } from './openApp.ts'
import { loseReply, noAnswer, refuse } from './replies.ts'
import { setTime } from './setTime.ts'
import { drag } from './swipe.ts'
import { expect, type Page, type Route, test } from './test.ts'

const centre = (page: Page) => pageOf(page, '/mallBrokerageIndexPage')
const wallet = (page: Page) => pageOf(page, '/mallBrokerageWalletPage')
const form = (page: Page) => pageOf(page, '/mallBrokerageWithdrawPage')
/**
 * Two decimals are always written, so 990 fen becomes '9.90' and 1999 becomes '19.99'.
 */
const toYuan = (fen: number) => (fen / 100).toFixed(2)

/** The bodies of the requests to a path from now on. */
function bodiesSentTo(page: Page, path: string) {
  // The array is returned at once and grows as requests go out. Call this before the action in
  // question and read the array after it.
  const sent: object[] = []
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().endsWith(path)) sent.push(request.postDataJSON())
  })
  return sent
}

/** What can be withdrawn, in fen; the pages count up to it. */
async function balanceOf(page: Page, user: User): Promise<number> {
  return (await askAs(page, user, '/trade/brokerage-user/get')).brokeragePrice
}

test('a promoter sees what they earn, unless the figures are hidden, and the latest entries', async ({
  page,
}) => {
  await openApp(page, {
    preferences: ownUser(),
    address: '/mallBrokerageIndexPage',
    replies: {
      '/trade/brokerage-user/get-summary': { brokeragePrice: 123456, yesterdayPrice: '1250' },
      '/trade/brokerage-record/page': {
        list: [{ title: '订单奖励', price: 150, createTime: Date.parse('2025-01-01T10:00:00+08:00') }],
      },
    },
  })
  // The pattern accepts an amount or a row of asterisks, so the same locator finds the figures
  // before and after they are hidden.
  const figures = centre(page).getByRole('button', { name: /^(\d+\.\d\d|\*+)$/ })
  // 123456 fen gives 1234.56, the text '1250' is read as a number and gives 12.50, and the figure
  // missing from the reply counts as 0.00.
  await expect(figures).toHaveText(['1234.56', '12.50', '0.00'])
  await expect(centre(page).getByRole('listitem')).toHaveText('订单奖励1.50 元2025-01-01')
  await page.getByRole('button', { name: '隐藏金额' }).tap()
  await expect(figures).toHaveText(['***', '***', '***'])
  await page.getByRole('button', { name: '显示金额' }).tap()
  await expect(figures).toHaveText(['1234.56', '12.50', '0.00'])
})

test('who may not promote anything sees a message, and nothing else is asked for', async ({ page }) => {
  const asked: string[] = []
  // Registered before the app opens, so that requests made while loading are recorded too.
  page.on('request', (request) => asked.push(new URL(request.url()).pathname))
  await openApp(page, {
    preferences: ownUser(),
    address: '/mallBrokerageIndexPage',
    replies: { '/trade/brokerage-user/get': { brokerageEnabled: false, nickname: '南风' } },
  })
  await expect(page.getByText('抱歉！您没有分销权限')).toBeVisible()
  await page.getByRole('button', { name: '知道了' }).tap()
  await expect(centre(page)).toHaveCount(0)
  expect(asked.filter((path) => /get-summary|brokerage-record/.test(path))).toEqual([])
})

test('figures and entries that cannot be loaded are neither 0 nor missing', async ({ page }) => {
  const paths = ['/trade/brokerage-user/get-summary', '/trade/brokerage-record/page']
  await openApp(page, {
    preferences: ownUser(),
    address: '/mallBrokerageIndexPage',
    replies: Object.fromEntries(paths.map((path) => [path, noAnswer])),
  })
  // One retry button for each of the three figures and one for the entries. A failed figure must
  // not pass for an amount of 0.00.
  await expect(centre(page).getByRole('button', { name: '点击重试' })).toHaveCount(4)
  await expect(centre(page).getByText('0.00')).toHaveCount(0)
  // Only the summary recovers. 990 fen then shows as 9.90 after a tap on a single retry button.
  await answer(page, '/trade/brokerage-user/get-summary', { brokeragePrice: 990 })
  await centre(page).getByRole('button', { name: '点击重试' }).first().tap()
  await expect(centre(page).getByText('9.90')).toBeVisible()
})

async function transfer(page: Page, amount: string) {
  await page.getByRole('button', { name: '转余额' }).tap()
  const field = page.getByRole('textbox', { name: '请输入金额' })
  // The field has to start empty each time, even after a rejected or cancelled attempt.
  await expect(field).toHaveValue('')
  await field.fill(amount)
  await page.getByRole('button', { name: '确定' }).tap()
}

const confirm = (page: Page) => page.getByRole('button', { name: '确认', exact: true }).tap()

test('commission moves to the balance once, and every page shows what is left', async ({ page }) => {
  const sent = bodiesSentTo(page, '/tk/user/withdraw/create')
  const user = ownUser()
  await openApp(page, { preferences: user, address: '/mallBrokerageIndexPage' })
  // Read before the transfer, because the later figures are worked out from this one.
  const balance = await balanceOf(page, user)
  await page.getByRole('button', { name: '查看明细' }).tap()
  await expect(wallet(page).getByText(toYuan(balance))).toHaveCount(2)
  await transfer(page, 'abc')
  await expect(toast(page)).toHaveText('请输入正确的金额')
  await transfer(page, '19.99')
  // The cancelled attempt must send nothing; together with the rejected 'abc' it is covered by the
  // comparison of `sent` below, which allows one request.
  await page.getByRole('button', { name: '取消' }).tap()
  await transfer(page, '19.99')
  await confirm(page)
  await expect(toast(page)).toHaveText('已转入钱包余额')
  // 19.99 yuan must arrive as exactly 1999 fen. In floating point 19.99 * 100 is slightly less
  // than 1999, so cutting off the decimals would lose a fen.
  expect(sent).toEqual([{ type: 1, price: 1999, bankId: null }])
  await expect(wallet(page).getByRole('tab', { name: '提现' })).toHaveAttribute('aria-selected', 'true')
  await expect(wallet(page).getByText('-¥19.99')).toBeVisible()
  await expect(wallet(page).getByText(toYuan(balance - 1999))).toHaveCount(2)
  await tapBack(page)
  // The overview was opened before the transfer, so its figure has to be brought up to date as
  // well.
  await expect(centre(page).getByText(toYuan(balance - 1999))).toBeVisible()
})

test('what is left after a transfer shows once the network is back', async ({ page }) => {
  // Read on each request for the user's figures, so that the network can be cut and restored in
  // the middle of the test.
  let isCutOff = false
  const user = ownUser()
  await openApp(page, {
    preferences: user,
    address: '/mallBrokerageIndexPage',
    replies: {
      '/trade/brokerage-user/get': (route: Route) => (isCutOff ? route.abort() : route.fallback()),
      '/tk/user/withdraw/create': async (route: Route) => {
        // The transfer is really carried out first. The cut comes before the page gets its reply,
        // so any reload of the balance that follows the success already fails.
        const response = await route.fetch()
        isCutOff = true
        await route.fulfill({ response })
      },
    },
  })
  const balance = await balanceOf(page, user)
  await page.getByRole('button', { name: '查看明细' }).tap()
  await transfer(page, '19.99')
  await confirm(page)
  await expect(toast(page)).toHaveText('已转入钱包余额')
  await tapBack(page)
  // Without a connection the old balance stays on view, although the transfer has gone through.
  await expect(centre(page).getByText(toYuan(balance))).toBeVisible()
  // Must be lifted before `reconnect`, or the renewed request would be aborted again.
  isCutOff = false
  await reconnect(page)
  await expect(centre(page).getByText(toYuan(balance - 1999))).toBeVisible()
})

test('a transfer without a reply is not made twice', async ({ page }) => {
  const creation = '/tk/user/withdraw/create'
  const sent = bodiesSentTo(page, creation)
  const user = ownUser()
  await openApp(page, {
    preferences: user,
    address: '/mallBrokerageWalletPage',
    replies: { [creation]: loseReply },
  })
  const balance = await balanceOf(page, user)
  await expect(wallet(page).getByText(toYuan(balance))).toHaveCount(2)
  await transfer(page, '20')
  await confirm(page)
  await expect(toast(page)).toHaveText('网络异常')
  // The page reported a network error, yet the balance is 2000 fen lower: the transfer took place
  // and only its reply was lost.
  await expect(wallet(page).getByText(toYuan(balance - 2000))).toHaveCount(2)
  await transfer(page, '20')
  await confirm(page)
  // The second attempt for the same amount stops at this notice, and the number of requests stays
  // at one.
  await expect(spentBefore(page)).toBeVisible()
  expect(sent).toHaveLength(1)
})

test('the records are those of the present day, until the user chooses others', async ({ page }) => {
  // The clock is set before the page opens because the first range of dates is taken from the
  // present day.
  await setTime(page, '2025-05-20T10:00:00+08:00')
  const asked: string[][] = []
  page.on('request', (request) => {
    const url = new URL(request.url())
    if (!url.pathname.endsWith('/trade/brokerage-withdraw/page')) return
    // Keeps the start and end of the range for each request for withdrawals; a missing bound is
    // noted as empty text.
    asked.push(['createTime[0]', 'createTime[1]'].map((key) => url.searchParams.get(key) ?? ''))
  })
  await openApp(page, { preferences: ownUser(), address: '/mallBrokerageWalletPage?type=2' })
  const day = (name: string) => page.getByRole('gridcell', { name })
  await expect(page.getByRole('button', { name: '2025-05-20' })).toBeVisible()
  // The day changes while the page is open. Nothing has been chosen yet, so the range moves on to
  // 2025-05-21 by itself.
  await page.clock.setFixedTime('2025-05-21T08:00:00+08:00')
  await page.getByRole('button', { name: '2025-05-21' }).tap()
  // The present day is selected when the calendar opens, so its background serves as the measure
  // for a selected day, with no colour written into the test.
  const mark = await day('5月21日').evaluate((cell) => getComputedStyle(cell).backgroundColor)
  // The first tap sets the start of the range and the second its end; '确定' then applies it.
  await day('5月3日').tap()
  await expect(day('5月3日')).toHaveCSS('background-color', mark)
  await day('5月12日').tap()
  await page.getByRole('button', { name: '确定' }).tap()
  const chosen = page.getByRole('button', { name: '2025-05-03 ~ 2025-05-12' })
  await expect(chosen).toBeVisible()
  // The day changes once more and two seconds of timers are run, but a range the user has chosen
  // must not follow the date.
  await page.clock.setFixedTime('2025-05-22T08:00:00+08:00')
  await page.clock.runFor(2000)
  await expect(chosen).toBeVisible()
  // The list is compared as a whole, so a request for 2025-05-22 would fail the test. Each range
  // runs from the first second of its first day to the last second of its last.
  await expect
    .poll(() => asked)
    .toEqual([
      ['2025-05-20 00:00:00', '2025-05-20 23:59:59'],
      ['2025-05-21 00:00:00', '2025-05-21 23:59:59'],
      ['2025-05-03 00:00:00', '2025-05-12 23:59:59'],
    ])
})

test('a pull shows the newest records without waiting for the later pages', async ({ page }) => {
  const asked: number[] = []
  let batch = '旧'
  await openApp(page, {
    preferences: ownUser(),
    address: '/mallBrokerageWalletPage',
    replies: {
      '/trade/brokerage-record/page': async (route: Route) => {
        const number = Number(new URL(route.request().url()).searchParams.get('pageNo'))
        asked.push(number)
        // Once the batch is new, later pages are left without any reply. A refresh that waited for
        // them would never show the new records.
        if (batch === '新' && number > 1) return
        // Ten entries a page and a total of 30 make three pages.
        const list = Array.from({ length: 10 }, () => ({ title: `${batch}佣金`, price: 100 }))
        await route.fulfill({ json: { code: 0, data: { list, total: 30 } } })
      },
    },
  })
  const scroller = wallet(page).locator('[data-scroller]')
  // Each page that arrives makes the list longer, so scrolling to the end is repeated until page 3
  // has been asked for.
  await expect(async () => {
    await scroller.evaluate((list) => list.scrollTo(0, list.scrollHeight))
    expect(asked).toContain(3)
  }).toPass()
  // The list goes back to the top first, so that the downward drag acts as a pull to refresh
  // instead of scrolling.
  await scroller.evaluate((list) => list.scrollTo(0, 0))
  batch = '新'
  await drag(page, [180, 450], [180, 750])
  await expect(wallet(page).getByText('新佣金').first()).toBeVisible()
})

const submit = (page: Page) => page.getByRole('button', { name: '确认提现' })
const amount = (page: Page) => page.getByRole('textbox', { name: '提现金额' })

async function chooseMethod(page: Page, name: string) {
  await page.getByRole('button', { name: /^提现至/ }).tap()
  await page.getByRole('radio', { name, exact: true }).tap()
}

async function chooseBank(page: Page) {
  await page.getByRole('button', { name: /^提现银行/ }).tap()
  await page.getByRole('radio', { name: '招商银行' }).tap()
}

async function uploadCode(page: Page) {
  // The wait for the file chooser begins before the tap that opens it, otherwise the event could
  // be missed.
  const chooser = page.waitForEvent('filechooser')
  const upload = page.getByRole('button', { name: '上传收款码' })
  await upload.tap()
  await (await chooser).setFiles('public/assets/images/logo.svg')
  // The upload button goes away once a picture is chosen. This does not mean that the upload has
  // finished, and the last test relies on that.
  await expect(upload).toHaveCount(0)
}

const enter = (page: Page, name: string, text: string) => page.getByRole('textbox', { name }).fill(text)

/**
 * Each entry gives the label of a method, the steps that fill in its fields, and the body expected
 * besides the price. For the bank transfer the chosen bank is sent as the number 5, and the
 * address, which is never filled in, goes out empty.
 */
const methods: [name: string, fill: (page: Page) => Promise<void>, body: object][] = [
  ['钱包余额', async () => {}, { type: 1 }],
  [
    '银行卡转账',
    async (page) => {
      await enter(page, '提现账号', '6222020200112233')
      await enter(page, '收款真名', '王明')
      await chooseBank(page)
    },
    { type: 2, userAccount: '6222020200112233', userName: '王明', bankName: 5, bankAddress: '' },
  ],
  ['微信收款码', uploadCode, { type: 3, qrCodeUrl: expect.stringMatching(/./) }],
  ['支付宝收款码', uploadCode, { type: 4, qrCodeUrl: expect.stringMatching(/./) }],
  ['微信零钱', (page) => enter(page, '收款真名', '王明'), { type: 5, userName: '王明' }],
  [
    '支付宝余额',
    async (page) => {
      await enter(page, '提现账号', 'wang@example.com')
      await enter(page, '收款真名', '王明')
    },
    { type: 6, userAccount: 'wang@example.com', userName: '王明' },
  ],
]

for (const [name, fill, body] of methods) {
  test(`${name}: a withdrawal goes out once, with what that way needs`, async ({ page }) => {
    const sent = bodiesSentTo(page, '/trade/brokerage-withdraw/create')
    const user = ownUser()
    await openApp(page, {
      preferences: user,
      address: '/mallBrokerageWithdrawPage',
    })
    const balance = await balanceOf(page, user)
    await expect(form(page).getByText(toYuan(balance))).toBeVisible()
    // The third decimal is dropped, not rounded: 12.345 yuan is sent as 1234 fen, where rounding
    // up would give 1235.
    await amount(page).fill('12.345')
    await chooseMethod(page, name)
    await fill(page)
    // Two quick clicks stand for an impatient user; `sent` must still hold one request.
    await submit(page).dblclick()
    await expect(page.getByText('您的提现申请已成功提交')).toBeVisible()
    expect(sent).toEqual([{ price: 1234, ...body }])
    // The form is still there after going back, but it is emptied and shows the balance less 1234
    // fen.
    await page.goBack()
    await expect(amount(page)).toHaveValue('')
    await expect(form(page).getByText(toYuan(balance - 1234))).toBeVisible()
    await expect(form(page).getByText('¥12.34')).toBeVisible()
  })
}

test('a refusal says why and leaves the form; a withdrawal without a reply is not made twice', async ({
  page,
}) => {
  const creation = '/trade/brokerage-withdraw/create'
  const sent = bodiesSentTo(page, creation)
  const user = ownUser()
  await openApp(page, {
    preferences: user,
    address: '/mallBrokerageWithdrawPage',
    replies: { [creation]: refuse() },
  })
  const balance = await balanceOf(page, user)
  await expect(form(page).getByText(toYuan(balance))).toBeVisible()
  // One fen more than the balance is stopped on the page. It sends nothing, which is why the final
  // count is two and not three.
  await amount(page).fill(toYuan(balance + 1))
  await submit(page).tap()
  await expect(toast(page)).toHaveText('超出可提现金额')
  await amount(page).fill('10')
  await chooseMethod(page, '钱包余额')
  await submit(page).tap()
  await expect(toast(page)).toHaveText('提现申请失败')
  // After a clear refusal the amount stays, so the form can be submitted again as it is.
  await expect(amount(page)).toHaveValue('10')
  // Replaces the refusal: the next request takes effect but its reply is lost, as the balance
  // lowered by 1000 fen shows.
  await answer(page, creation, loseReply)
  await submit(page).tap()
  await expect(toast(page)).toHaveText('网络异常')
  await expect(form(page).getByText(toYuan(balance - 1000))).toBeVisible()
  // The third submission of this amount is held up by the notice. The two requests counted are the
  // refused one and the one without a reply.
  await submit(page).tap()
  await expect(spentBefore(page)).toBeVisible()
  expect(sent).toHaveLength(2)
})

test('a withdrawal waits for its picture, which belongs to one method only', async ({ page }) => {
  // The resolver is kept outside the promise so that the test decides when the upload may
  // continue.
  const { promise: arrival, resolve: arrive } = Promise.withResolvers<void>()
  await openApp(page, {
    preferences: ownUser(),
    address: '/mallBrokerageWithdrawPage',
    replies: {
      '/infra/file/upload': async (route: Route) => {
        await arrival
        await route.fallback()
      },
    },
  })
  await amount(page).fill('10')
  await chooseMethod(page, '微信收款码')
  await uploadCode(page)
  // A picture has been chosen but is not uploaded yet, so there is nothing to send with the
  // withdrawal.
  await expect(submit(page)).toBeDisabled()
  // The method changes while the picture for the first one is still on its way.
  await chooseMethod(page, '支付宝收款码')
  const uploaded = page.waitForResponse(/file\/upload/)
  arrive()
  await uploaded
  // The upload is complete by now, but it belongs to the first method, so the second one still
  // asks for a picture of its own.
  await submit(page).tap()
  await expect(toast(page)).toHaveText('请上传收款码')
})
