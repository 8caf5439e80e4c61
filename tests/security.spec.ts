import { loginPage, openPages, topPage } from './locators.ts'
import { answer, openApp, ownUser, reconnect, restart } from './openApp.ts'
import { heldReply, loseReply, noAnswer, refuse, refuseToken } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'
import { codeSentTo, newMobile, watchPuzzles } from './watchPuzzles.ts'
import { askWeChat, returnFromWeChat } from './weChatLogin.ts'

async function openSecurity(page: Page) {
  await openApp(page, {
    preferences: ownUser(),
    address: '/authPage',
  })
  await expect(row(page, '微信授权')).toContainText('未授权')
}

const row = (page: Page, name: string) => page.getByRole('button', { name })

for (const { app, path, taken, authorise } of [
  {
    app: '微信',
    path: '/member/social-user/bindAuth',
    taken: '该微信已被授权，请使用其他微信账号',
    authorise: async (page: Page, tap: () => Promise<void>) =>
      returnFromWeChat(page, crypto.randomUUID(), await askWeChat(page, tap)),
  },
  {
    app: '支付宝',
    path: '/tk/user/alipay/binding',
    taken: '授权失败',
    authorise: (_page: Page, tap: () => Promise<void>) => tap(),
  },
]) {
  test(`${app} is bound only when the server agrees`, async ({ page }) => {
    await openSecurity(page)
    const entry = row(page, `${app}授权`)
    for (const [reply, message] of [
      [noAnswer, '网络异常'],
      [refuse('授权失败，原因是：code'), taken],
    ] as const) {
      await answer(page, path, reply)
      await authorise(page, () => entry.tap())
      await expect(page.getByText(message, { exact: true })).toBeVisible()
      await expect(entry).toContainText('未授权')
    }
    await page.unrouteAll()
    await authorise(page, () => entry.tap())
    await expect(page.getByText('授权成功')).toBeVisible()
    await expect(entry).toContainText('已授权')
    await entry.tap()
    await expect(page.getByText(`${app}已授权`, { exact: true })).toBeVisible()
  })
}

test('a status from before the account was bound comes too late', async ({ page }) => {
  await openSecurity(page)
  const entry = row(page, '微信授权')
  const bind = async () =>
    returnFromWeChat(page, crypto.randomUUID(), await askWeChat(page, () => entry.tap()))
  const unbound = heldReply((route) => route.fulfill({ json: { code: 0, data: null } }))
  await answer(page, '/member/social-user/get', unbound.reply)
  await answer(page, '/member/social-user/bindAuth', refuse())
  await bind()
  await expect(page.getByText('该微信已被授权')).toBeVisible()
  await page.route('**/member/social-user/*', (route) => route.continue())
  const statusHasCome = () => page.waitForResponse('**/member/social-user/get?*')
  const isBound = statusHasCome()
  await bind()
  await isBound
  await expect(entry).toContainText('已授权')
  const isUnbound = statusHasCome()
  unbound.release()
  await (await isUnbound).finished()
  await expect(entry).toContainText('已授权')
})

test('an account whose state cannot be read is not taken for unbound', async ({ page }) => {
  await openApp(page, {
    preferences: ownUser(),
    address: '/authPage',
    replies: { '/member/social-user/get': noAnswer },
  })
  await expect(row(page, '支付宝授权')).toContainText('未授权')
  await expect(row(page, '微信授权')).toContainText('点击重试')
  await row(page, '微信授权').tap()
  await expect(page.getByText('网络异常')).toBeVisible()
  await page.unrouteAll()
  await row(page, '微信授权').tap()
  await expect(row(page, '微信授权')).toContainText('未授权')
})

test('a user whom the server has not named yet is not taken for a guest; what is missing comes by itself', async ({
  page,
}) => {
  await page.clock.install()
  await openApp(page, { preferences: ownUser(), address: '/authPage', replies: { '/tk/user/get': noAnswer } })
  await expect(row(page, '微信授权')).toContainText('未授权')
  await expect(row(page, '支付宝授权')).toContainText('点击重试')
  await page.unrouteAll()
  await page.clock.runFor(20_000)
  await expect(row(page, '支付宝授权')).toContainText('未授权')
})

for (const address of ['/authPage', '/personalPage']) {
  test(`what could not be read on ${address} comes by itself when the network returns`, async ({ page }) => {
    await openApp(page, {
      preferences: ownUser(),
      address,
      replies: { '/member/social-user/get': noAnswer, '/tk/user/code': noAnswer },
    })
    await expect(page.getByText('点击重试')).toBeVisible()
    await page.unrouteAll()
    await reconnect(page)
    await expect(page.getByText('点击重试')).toHaveCount(0)
    await expect(page.getByText(/^未(授权|绑定)$/).first()).toBeVisible()
  })
}

for (const address of ['/authPage', '/personalPage']) {
  test(`who finds on ${address} that the session is over can log in there`, async ({ page }) => {
    await openApp(page, { preferences: { agree: 'true', accessToken: 'over' }, address })
    await page.getByText('点击登录').tap()
    await expect(loginPage(page)).toBeVisible()
  })
}

async function deleteAccount(page: Page) {
  await row(page, '账户注销').tap()
  for (const choice of ['取消', '确定']) {
    await page.getByRole('button', { name: '确认注销' }).tap()
    await page.getByRole('button', { name: choice }).tap()
  }
  await expect(page.getByText('注销成功')).toBeVisible()
}

const ways = {
  'logged out': (page: Page) => page.getByRole('button', { name: '退出登录' }).tap(),
  'deleted the account': deleteAccount,
  'deleted the account, though the reply got lost': async (page: Page) => {
    await answer(page, '/tk/user/delete', async (route: Route) => {
      await answer(page, '/tk/user/get', refuseToken)
      await loseReply(route)
    })
    await deleteAccount(page)
  },
}

for (const [way, leave] of Object.entries(ways)) {
  test(`nothing stays behind of a user who has ${way}`, async ({ page }) => {
    await openSecurity(page)
    const aliasRemoved = page.waitForEvent('console', (message) =>
      message.text().includes('Push.deleteAlias'),
    )
    await leave(page)
    await aliasRemoved
    await expect(openPages(page)).toHaveCount(1)
    await expect(openPages(page)).toHaveAttribute('data-route', '/index')
    const kept = await page.evaluate(() => Object.keys(localStorage))
    expect(kept.filter((key) => /token|expires/i.test(key))).toEqual([])
  })
}

test('a new phone number proves itself with a code and is still there after a restart', async ({ page }) => {
  await openSecurity(page)
  await row(page, '手机号').tap()
  const layPiece = await watchPuzzles(page)
  const next = page.getByRole('button', { name: '下一步' })
  const mobile = newMobile()
  await page.getByRole('textbox').fill(mobile.slice(0, -1))
  await next.tap()
  await expect(page.getByText('手机号不正确')).toBeVisible()
  await page.getByRole('textbox').fill(mobile)
  await next.tap()
  await layPiece()
  const code = page.getByRole('textbox', { name: '验证码' })
  await expect(code).toBeFocused()
  await code.fill(await codeSentTo(page, mobile))
  await expect(page.getByText('修改成功')).toBeVisible()
  await expect(topPage(page)).toHaveAttribute('data-route', '/authPage')
  await expect(row(page, '手机号')).toContainText(`137****${mobile.slice(-4)}`)
  await restart(page)
  await expect(row(page, '手机号')).toContainText(`137****${mobile.slice(-4)}`)
})
