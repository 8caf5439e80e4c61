/*
 * These tests let the server refuse the user's token and check what a new login brings back.
 * `loseSession` piles up pages, lets the token fail on the top one and stops at the login.
 * `logInAgain` then hands out the token of the same user, for whom pages and typed text must
 * return, while a plain `logInWithWeChat` stands for somebody else, who must find none of them.
 * Refusals last until `unrouteAll`, so it comes before every login that is meant to succeed.
 */
import { field, talk } from './assistant.ts'
import { openPages, pageOf } from './locators.ts'
import { answer, openAddress, openApp, ownUser, restart, type User } from './openApp.ts'
import { noAnswer, refuseToken } from './replies.ts'
import { expect, type Page, test } from './test.ts'
import { logInWithWeChat } from './weChatLogin.ts'

const tabBar = { style: { tabStyle: '7' }, items: [{ text: '地址', url: '/mallAddressListPage' }] }
const address = (page: Page) => page.getByText('林建国')

/** The session ends at the cashier, above the assistant, a search and a tab with addresses, and the login opens. */
async function loseSession(page: Page) {
  // Returned at the end, so that a test can log in again with the very same token.
  const preferences = ownUser()
  await openApp(page, {
    preferences,
    address: '/search',
    tabs: 'real',
    replies: { '/promotion/diy-template/used': { property: { tabBar }, home: { page: {} } } },
  })
  await expect(page.getByText('搜索历史')).toBeVisible()
  // Attached, not visible: the tab has loaded its addresses underneath the search page.
  await expect(address(page)).toBeAttached()
  await openAddress(page, '/aiAssistantPage')
  await field(page).fill('蓝牙耳机')
  // Refused only now, when the pages below have loaded with a session that still held, so the
  // cashier is the one to meet its end.
  await answer(page, '/tk/user/bank/list', refuseToken)
  await answer(page, '/tk/user/get', refuseToken)
  await openAddress(page, '/cashierPage?rechargeId=all-2&platform=tb&price=9900')
  await page.getByRole('button', { name: '请先登录，点击登录' }).tap()
  await expect(pageOf(page, '/login')).toBeVisible()
  // Without this the new session would be refused like the old one.
  await page.unrouteAll()
  return preferences
}

async function logInAgain(page: Page, { accessToken }: User) {
  // The old token in the reply is what makes this the same user; the last test leaves this answer
  // out and gets another one.
  await answer(page, '/member/auth/social-login', { accessToken, expiresTime: 1, mobile: '13800138000' })
  await logInWithWeChat(page)
}

test('whoever logs in again after their session has ended finds all as it was', async ({ page }) => {
  const user = await loseSession(page)
  // Only the first request for the user is lost. The pages must survive that as well.
  await page.route('**/tk/user/get', noAnswer, { times: 1 })
  await logInAgain(page, user)
  await expect(pageOf(page, '/cashierPage').getByRole('button', { name: '换卡支付' })).toBeVisible()
  // Each step back uncovers the next page of the pile: assistant, search, then the tab.
  await page.goBack()
  await expect(field(page)).toHaveValue('蓝牙耳机')
  await page.goBack()
  await expect(page.getByText('搜索历史')).toBeVisible()
  await page.goBack()
  await expect(address(page)).toBeVisible()
})

test('a session that ends while the application is closed costs its user no question', async ({ page }) => {
  const preferences = ownUser()
  await openApp(page, { preferences, address: '/aiAssistantPage' })
  await expect(talk(page)).toContainText('保温杯')
  // Set before the restart, so the application already starts with a token that no longer holds.
  await answer(page, '/tk/user/get', refuseToken)
  await restart(page)
  await field(page).fill('蓝牙耳机')
  await field(page).press('Enter')
  await expect(pageOf(page, '/login')).toBeVisible()
  await page.unrouteAll()
  await logInAgain(page, preferences)
  await expect(talk(page)).toContainText('保温杯')
  // The question was not sent, so it waits in the field instead of being lost.
  await expect(field(page)).toHaveValue('蓝牙耳机')
})

test('how a payment has gone is unknown without a login, and is looked up after it', async ({ page }) => {
  const preferences = ownUser()
  const result = pageOf(page, '/mallPayResultPage')
  await openApp(page, {
    preferences,
    address: '/mallCashierPage?payOrderId=508',
    phone: { payment: 'unanswered' },
  })
  const pay = page.getByRole('button', { name: '立即支付' })
  await expect(pay).toBeEnabled()
  // The payment gave no answer, so its outcome can only come from this request, which is refused
  // for now.
  await answer(page, '/pay/order/get', refuseToken)
  await answer(page, '/tk/user/get', refuseToken)
  await pay.tap()
  await expect(pageOf(page, '/login')).toBeVisible()
  await page.goBack()
  // A refused request tells nothing about the payment and must not be shown as a failed one.
  await expect(result).not.toContainText('支付失败')
  await result.getByRole('button', { name: '点击登录' }).tap()
  await expect(pageOf(page, '/login')).toBeVisible()
  await page.unrouteAll()
  // Comes after `unrouteAll`, which would have removed this answer, too.
  await answer(page, '/pay/order/get', { status: 10, price: 1999 })
  await logInAgain(page, preferences)
  await expect(result).toContainText('支付成功')
})

test('whoever logs in after the session of somebody else finds nothing of theirs', async ({ page }) => {
  await loseSession(page)
  await logInWithWeChat(page)
  // Cashier, assistant and search of the first user are closed; what is left is the tab, now with
  // the empty list of the new user.
  await expect(openPages(page)).toHaveCount(1)
  await expect(page.getByText('暂无收货地址')).toBeVisible()
  await expect(address(page)).toHaveCount(0)
  await openAddress(page, '/aiAssistantPage')
  await expect(field(page)).toHaveValue('')
})
