/*
 * Covers the ways to log in, by a code sent to a number, by WeChat and by the phone's own number,
 * and what is left after logging out. openLogin reaches the login page as a stranger does,
 * askForCode goes on through consent and captcha to the field for the code, and signUp also fills
 * that in. What the application asks of the phone is read from the console, and what the phone
 * reports is dispatched as an event. From the login page a success closes everything above the
 * index page, which expectIndexPageAlone checks.
 */
import { button, openPages, pageOf } from './locators.ts'
import { answer, openAddress, openApp, ownUser } from './openApp.ts'
import { noAnswer, refuse, refuseToken } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'
import { codeSentTo, newMobile, watchPuzzles } from './watchPuzzles.ts'
import { askWeChat, logInWithWeChat, returnFromWeChat } from './weChatLogin.ts'

const numberField = (page: Page) => page.getByRole('textbox', { name: '请输入手机号' })
const codeField = (page: Page) => page.getByRole('textbox', { name: '验证码' })

/** What every stranger can tap and only users can open. */
const openMessages = (page: Page) => button(page, /^消息/).last().tap()

/**
 * A 0 demands the step: skipCode brings the question for an inviter, skipMobile the one for a
 * phone number. Left out, the login goes on without it.
 */
interface Start {
  installed?: string[]
  config?: { skipCode?: 0; skipMobile?: 0 }
  preferences?: Record<string, string>
  answers?: Record<string, unknown>
}

/** From a page above the index page. */
async function openLogin(page: Page, { installed = [], config = {}, answers = {}, preferences }: Start = {}) {
  // The preferences of the test are spread last, so they can also replace agree.
  await openApp(page, {
    phone: { installed, answers },
    preferences: { agree: 'true', ...preferences },
    replies: { '/app/common': config, '/app/activity/list': [] },
    address: '/customHomePage',
    tabs: 'real',
  })
  await button(pageOf(page, '/customHomePage'), '消息').tap()
}

/** Up to the field for the code. */
async function askForCode(page: Page, mobile: string) {
  // Has to begin before the tap that brings the puzzle.
  const layPiece = await watchPuzzles(page)
  await numberField(page).pressSequentially(mobile)
  await button(page, '获取验证码').tap()
  // The question comes because the box for the terms is not ticked. A test that ticks it first
  // must not expect this button.
  await button(page, '同意').tap()
  await layPiece()
  await expect(codeField(page)).toBeFocused()
}

/** With a code that was sent to a new number, which is answered. */
async function signUp(page: Page) {
  const mobile = newMobile()
  await askForCode(page, mobile)
  await codeField(page).fill(await codeSentTo(page, mobile))
  return mobile
}

function reportFromPhone(page: Page, event: string, detail: object) {
  // evaluate hands over a single argument, so name and detail travel as a pair. As a constant
  // tuple each keeps its own type. The listener finds the object under detail of the event.
  return page.evaluate(([type, init]) => dispatchEvent(new CustomEvent(type, init)), [
    event,
    { detail },
  ] as const)
}

async function expectIndexPageAlone(page: Page) {
  // Also waits until the pages that are being closed have left the document.
  await expect(openPages(page)).toHaveCount(1)
  await expect(pageOf(page, '/index')).toBeVisible()
}

test('a stranger signs up, names the inviter and opens what was closed to them', async ({ page }) => {
  await openLogin(page, { config: { skipCode: 0 }, preferences: { inviteCode: 'NF1280' } })
  const mobile = newMobile()
  await askForCode(page, mobile)
  // Puts a space before the last eight digits and one before the last four, so 13812345678 reads
  // 138 1234 5678.
  await expect(page.getByText(`已发送验证码至 ${mobile.replace(/(.{4})(.{4})$/, ' $1 $2')}`)).toBeVisible()
  await codeField(page).fill(await codeSentTo(page, mobile))
  await expect(page.getByRole('textbox', { name: '请输入邀请码或者邀请人手机号' })).toHaveValue('NF1280')
  await button(page, '提交').tap()
  await expectIndexPageAlone(page)
  await openMessages(page)
  await expect(pageOf(page, '/messageCenter')).toBeVisible()
})

test('a new user who goes back from the question for an inviter is logged in all the same', async ({
  page,
}) => {
  await openLogin(page, { config: { skipCode: 0 } })
  await signUp(page)
  await expect(pageOf(page, '/loginCode')).toBeVisible()
  // The user is already logged in when the question for an inviter appears, so the way back has to
  // lead to the index page and not to the login.
  await page.goBack()
  await expectIndexPageAlone(page)
})

test('a number can be pasted in any form and mended in the middle', async ({ page }) => {
  await openLogin(page)
  const field = numberField(page)
  await expect(field).toBeFocused()
  // Inserts the whole text at once, as pasting does, instead of key by key. The country code and
  // the hyphens go, and the 11 digits are grouped anew.
  await page.evaluate(() => document.execCommand('insertText', false, '+86 138-1234-5678'))
  await expect(field).toHaveValue('138 1234 5678')
  // Four steps to the left put the caret before 5678. Backspace has to reach over the space and
  // take the 4, and the digits behind it move up: 138 1235 678.
  for (let step = 0; step < 4; step++) await page.keyboard.press('ArrowLeft')
  await page.keyboard.press('Backspace')
  await expect(field).toHaveValue('138 1235 678')
  // The 9 has to land where the 4 was. A caret that had jumped to the end after the regrouping
  // would give 138 1235 6789.
  await page.keyboard.type('9')
  await expect(field).toHaveValue('138 1239 5678')
  // With 11 digits the field is full, and a further one must not push out any of them.
  await page.keyboard.type('0')
  await expect(field).toHaveValue('138 1239 5678')
})

test('a captcha that is missed brings a new one; one that is closed sends nothing', async ({ page }) => {
  await openLogin(page)
  const layPiece = await watchPuzzles(page)
  const mobile = newMobile()
  await numberField(page).fill(mobile)
  await page.getByText('我已阅读并同意').tap()
  await button(page, '获取验证码').tap()
  for (let attempt = 0; attempt < 2; attempt++) {
    // The offset makes the piece miss its gap. The prompt is awaited afterwards, since the next
    // round needs the new puzzle.
    await layPiece(-60)
    await expect(page.getByText('验证失败，请重试')).toBeVisible()
    await expect(page.getByText('向右滑动滑块完成验证')).toBeVisible()
  }
  await button(page, '关闭').tap()
  // Neither the two misses nor the closing may have sent a code to the number.
  expect(await codeSentTo(page, mobile)).toBeNull()
  await button(page, '获取验证码').tap()
  await layPiece()
  await expect(codeField(page)).toBeFocused()
})

/** With the code that otherwise says that nobody is logged in. */
const refuseLogin = (msg: string) => (route: Route) => route.fulfill({ json: { code: 401, msg } })

test('a login that fails says why, and the code can be written again', async ({ page }) => {
  await openLogin(page)
  const mobile = newMobile()
  await askForCode(page, mobile)
  const code = await codeSentTo(page, mobile)
  // The wrong code must not happen to be the right one: 1234 is typed unless that is the code that
  // was sent, and then 4321.
  await codeField(page).pressSequentially(code === '1234' ? '4321' : '1234')
  await expect(page.getByText('验证码不正确')).toBeVisible()
  await expect(codeField(page)).toBeFocused()
  // Empties the field and types all but the last digit. Each attempt below then needs one key to
  // send the login and one Backspace to get ready for the next.
  for (const _ of code) await page.keyboard.press('Backspace')
  await page.keyboard.type(code.slice(0, -1))

  // A refusal with a message shows that message, even when it speaks of the token, while the one
  // of refuseToken is replaced by a general text. In each case the user stays at the field.
  for (const [reply, message] of [
    [noAnswer, '网络异常'],
    [refuseLogin('该账号已停用'), '该账号已停用'],
    [refuseLogin('token 校验失败'), 'token 校验失败'],
    [refuseToken, '登录失败'],
  ] as const) {
    await answer(page, '/member/auth/sms-login', reply)
    await page.keyboard.type(code.slice(-1))
    await expect(page.getByText(message)).toBeVisible()
    await expect(codeField(page)).toBeFocused()
    await page.keyboard.press('Backspace')
  }

  // Here the login itself succeeds and only the question for the user is refused. That has to
  // count as a failed login too, with the reason shown.
  await answer(page, '/member/auth/sms-login', { accessToken: 'frozen', expiresTime: 3600 })
  await answer(page, '/tk/user/get', refuse('账号已冻结'))
  await page.keyboard.type(code.slice(-1))
  await expect(page.getByText('账号已冻结')).toBeVisible()
  await expect(codeField(page)).toBeFocused()
  await page.keyboard.press('Backspace')

  // Removes the replies that made the login fail. The same code still has to work, so the attempts
  // above must not have used it up.
  await page.unrouteAll()
  await page.keyboard.type(code.slice(-1))
  await expectIndexPageAlone(page)
})

const phoneWithWeChat = { installed: ['com.tencent.mm'] }

test('a user of WeChat is logged in at once, and only by the answer to their own request', async ({
  page,
}) => {
  await openLogin(page, phoneWithWeChat)
  // Collects the code of each login that the application sends, so the end of the test can show
  // that the wrong answers caused none.
  const codes: string[] = []
  page.on('request', (request) => {
    if (request.url().endsWith('/social-login')) codes.push(request.postDataJSON().code)
  })
  await button(page, '微信登录').tap()
  await button(page, '不同意').tap()
  const state = await askWeChat(page)
  // The first answer carries a state other than that of the request, the second the right state
  // but no code. Both must leave the login page open, and the request must still accept its proper
  // answer after them.
  await returnFromWeChat(page, 'stranger', 'vantrel_login')
  await returnFromWeChat(page, '', state)
  await expect(pageOf(page, '/login')).toBeVisible()
  const login = page.waitForRequest('**/member/auth/social-login')
  const code = crypto.randomUUID()
  await returnFromWeChat(page, code, state)
  // The state sent to the server is a fixed text, not the one that came back with the answer and
  // was compared with the request.
  expect((await login).postDataJSON()).toEqual({ type: 32, code, state: 'vantrel_login' })
  await expectIndexPageAlone(page)
  expect(codes).toEqual([code])
})

test('where a phone number is needed, one is bound to the WeChat account', async ({ page }) => {
  await openLogin(page, { ...phoneWithWeChat, config: { skipMobile: 0 } })
  // A random name makes this an account that has no number yet, so the login can not end without
  // one.
  const name = crypto.randomUUID()
  const mobile = newMobile()
  await logInWithWeChat(page, name)
  await askForCode(page, mobile)
  const login = page.waitForRequest('**/member/auth/sms-login')
  await codeField(page).fill(await codeSentTo(page, mobile))
  // The login by code carries the identity from WeChat along, which is what ties the number to
  // that account.
  expect((await login).postDataJSON()).toMatchObject({ mobile, openId: `wechat-${name}` })
  await expectIndexPageAlone(page)
})

test("the login with the phone's own number leaves the user where they are; others stand in for it", async ({
  page,
}) => {
  // Given to both calls, this answer makes the application open the phone's own login instead of
  // the page /login.
  const ready = { code: 2000 }
  // Awaited from before the start, since the message may come while the application is still
  // opening.
  const isPrepared = page.waitForEvent('console', (message) => message.text().includes('Push.setup'))
  await openApp(page, {
    phone: { answers: { 'OneClickLogin.init': ready, 'OneClickLogin.getPhoneInfo': ready } },
    replies: { '/app/activity/list': [] },
    address: '/customHomePage',
    tabs: 'real',
  })
  await isPrepared
  // Waits for the message on the console, because this login belongs to the phone and does not
  // appear as a page here. Results are reported only after it.
  const openCarrierPage = async () => {
    const isOpen = page.waitForEvent('console', (message) => message.text().includes('openLoginAuth'))
    await openMessages(page)
    await isOpen
  }
  await openCarrierPage()
  // This result leads to the ordinary login page instead. Going back from it must leave the
  // phone's own login open to another try.
  await reportFromPhone(page, 'OneClickLogin.loginResult', { code: 1003 })
  await expect(pageOf(page, '/login')).toBeVisible()
  await page.goBack()
  await openCarrierPage()
  // The phone delivers a token this time, but the server refuses it. The reason has to be shown,
  // and the next tap has to open the phone's login again.
  await answer(page, '/member/auth/shanyan-login', refuseLogin('该账号已停用'))
  await reportFromPhone(page, 'OneClickLogin.loginResult', { code: 1000, token: newMobile() })
  await expect(page.getByText('该账号已停用')).toBeVisible()
  await page.unrouteAll()
  await openCarrierPage()
  const isClosed = page.waitForEvent('console', (message) => message.text().includes('closeLoginAuth'))
  await reportFromPhone(page, 'OneClickLogin.loginResult', { code: 1000, token: newMobile() })
  // The tap on the messages waits until the phone's login is asked to close. Only then can it show
  // that the user is logged in.
  await isClosed
  await openMessages(page)
  await expect(pageOf(page, '/messageCenter')).toBeVisible()
  // Unlike a login from the login page, this one keeps the page on which it began, and keeps it
  // once.
  await expect(pageOf(page, '/customHomePage')).toHaveCount(1)
})

test('nothing of a user who has logged out comes back, and the next one finds their own', async ({
  page,
}) => {
  const reply = Promise.withResolvers<void>()
  const user = ownUser()
  await openApp(page, {
    phone: { installed: [] },
    preferences: user,
    address: '/authPage',
    replies: {
      '/app/activity/list': [],
      '/tk/user/get': async (route: Route) => {
        // Only the request with the token of the first user is held back. The next user has
        // another token, so their reply comes without delay.
        if (route.request().headers().authorization === `Bearer ${user.accessToken}`) await reply.promise
        await route.continue()
      },
    },
  })
  const isNameless = page.waitForEvent('console', (message) => message.text().includes('Push.deleteAlias'))
  await button(page, '退出登录').tap()
  // The logout has to have got this far before the old reply is released, otherwise the reply
  // would belong to somebody still logged in.
  await isNameless
  const lateReply = page.waitForResponse('**/tk/user/get')
  reply.resolve()
  // With the body complete, the late reply has had its chance to bring the old user back, and the
  // index page has to stand alone all the same.
  await (await lateReply).finished()
  await expectIndexPageAlone(page)

  await openMessages(page)
  // Signing up is possible only if the tap on the messages led to a login, so this also shows that
  // nobody was logged in any more.
  const mobile = await signUp(page)
  await expectIndexPageAlone(page)
  await openAddress(page, '/mePage')
  // The last four digits are those of the new number, so the page shows the second user and not
  // what was kept of the first.
  await expect(page.getByText(`137****${mobile.slice(-4)}`)).toBeVisible()
})
