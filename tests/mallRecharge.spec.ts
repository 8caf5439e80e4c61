/*
 * Tests topping up the wallet, from choosing a package or typing an amount to the balance on the
 * pages beneath. openRecharge starts on the recharge page with replies of the test's choice, while
 * the full payment starts at the wallet so that two pages lie beneath it. The small helpers
 * amount, offer and submit work the form. Refusals, lost connections and an ended session come
 * from handlers for single paths.
 */
import { loginPage, pageOf, tapBack, toast } from './locators.ts'
import { answer, openApp, ownUser } from './openApp.ts'
import { expect, type Page, type Route, test } from './test.ts'

const creation = '/pay/wallet-recharge/create'

const amount = (page: Page) => page.getByLabel('自定义金额')
const offer = (page: Page, name: string) => page.getByRole('radio', { name })
const submit = (page: Page) => page.getByRole('button', { name: '确认充值' }).tap()

function openRecharge(page: Page, replies: Record<string, unknown> = {}) {
  return openApp(page, { preferences: ownUser(), address: '/mallRechargePage', replies })
}

for (const channel of ['微信支付', '支付宝支付', '模拟支付']) {
  test(`${channel}: the money is in the wallet, and the pages beneath show it`, async ({ page }) => {
    const preferences = ownUser()
    await openApp(page, { preferences, address: '/mallWalletPage' })
    await page.getByText('余额(元)').tap()
    await expect(page.getByText('当前余额（元）')).toBeVisible()
    // With force, Playwright skips its checks whether the input itself is visible and can be hit.
    await offer(page, '100.00').check({ force: true })
    await submit(page)
    // A recharge can't be paid from the balance that it is meant to fill.
    await expect(page.getByRole('radio', { name: '余额支付' })).toHaveCount(0)
    await page.getByRole('radio', { name: channel }).tap()
    await page.getByRole('button', { name: '立即支付' }).tap()
    await expect(page.getByRole('heading', { name: '支付成功' })).toBeVisible()
    await page.getByRole('button', { name: '查看订单' }).tap()
    await expect(page.getByText('（赠送¥10.00）').first()).toBeVisible()
    await expect(page.getByText(channel, { exact: true })).toBeVisible()
    // In the order of going back. 1286.50 + 100.00 paid + 10.00 on top = 1396.50, and both pages
    // were opened before the payment.
    for (const route of ['/mallRechargePage', '/mallWalletPage']) {
      await tapBack(page)
      await expect(pageOf(page, route).getByText('¥1396.50')).toBeVisible()
    }
  })
}

test('what was chosen last counts: a package, or an amount of whole yuan', async ({ page }) => {
  const asked: unknown[] = []
  await openRecharge(page, {
    [creation]: (route: Route) => {
      // Each body is kept and the request refused, so the form stays open for the next choice.
      asked.push(route.request().postDataJSON())
      return route.fulfill({ json: { code: 1, msg: '充值通道维护中' } })
    },
  })
  await submit(page)
  await expect(page.getByText('请选择或输入充值金额')).toBeVisible()
  await offer(page, '200.00').check({ force: true })
  // 50.5 is no whole amount, so the package of 200.00 still counts and is sent. 50 is valid and
  // takes its place. That explains the first two of the three requests expected below.
  for (const typed of ['50.5', '50']) {
    await amount(page).fill(typed)
    await submit(page)
    // Waits until the loading is over before the form is used again.
    await expect(page.getByLabel('加载中')).toHaveCount(0)
  }
  await expect(offer(page, '200.00')).not.toBeChecked()
  await offer(page, '100.00').check({ force: true })
  // The typed text stays in the field, yet the package chosen after it is what gets sent.
  await expect(amount(page)).toHaveValue('50')
  await submit(page)
  await expect
    .poll(() => asked)
    .toEqual([{ payPrice: 20_000, packageId: 3 }, { payPrice: 5000 }, { payPrice: 10_000, packageId: 2 }])
})

// Without a msg the page uses a text of its own. An undefined reply stands for an aborted request,
// and a success with null data leaves nothing to pay, so no cashier opens.
for (const [name, reply, message] of [
  ['is refused', { json: { code: 1, msg: '充值通道维护中' } }, '充值通道维护中'],
  ['is refused without a word', { json: { code: 1, data: null } }, '充值失败'],
  ['gets no reply', undefined, '网络异常'],
  ['needs no payment', { json: { code: 0, data: null } }, '充值成功'],
] as const) {
  test(`a recharge that ${name}: ${message}`, async ({ page }) => {
    await openRecharge(page, {
      [creation]: (route: Route) => (reply ? route.fulfill(reply) : route.abort()),
    })
    await amount(page).fill('30')
    await submit(page)
    await expect(toast(page)).toHaveText(message)
    await expect(amount(page)).toHaveValue('30')
    await expect(pageOf(page, '/mallCashierPage')).toHaveCount(0)
  })
}

test('without packages and balance an amount can still be typed, and they come later', async ({ page }) => {
  let isOnline = false
  // Both paths share this handler, so one tap on the retry brings back the balance and the
  // packages.
  const reply = (route: Route) => (isOnline ? route.fallback() : route.abort())
  await openRecharge(page, {
    '/pay/wallet/get': reply,
    '/pay/wallet-recharge-package/list': reply,
  })
  // An unknown balance shows as dashes and not as 0.
  await expect(page.getByText('¥--')).toBeVisible()
  await amount(page).fill('30')
  await submit(page)
  await expect(page.getByText('选择支付方式')).toBeVisible()
  await tapBack(page)
  isOnline = true
  await page.getByText('点击重试').tap()
  await expect(offer(page, '50.00')).toBeVisible()
  await expect(page.getByText('¥1286.50')).toBeVisible()
})

test('whose session has ended meanwhile is led to the login', async ({ page }) => {
  // The HTTP status is 200; only the code in the body says that the login is gone.
  const unknown = { json: { code: 401, msg: '账号未登录' } }
  await openRecharge(page, { [creation]: (route: Route) => route.fulfill(unknown) })
  // The balance must have loaded first, so that the session ends while the page is in use.
  await expect(page.getByText('¥1286.50')).toBeVisible()
  await answer(page, '/tk/user/get', (route: Route) => route.fulfill(unknown))
  await amount(page).fill('30')
  await submit(page)
  await expect(loginPage(page)).toBeVisible()
})
