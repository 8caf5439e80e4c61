/*
 * Drives the assistant's talk through slow, cut, refused and repeated answers, and through logins
 * and logouts that come in between. Most tests open the page with `openAssistant`, which makes the
 * conversation list empty once, while those that need an earlier conversation use `openApp`
 * directly. Held replies fix the moment at which a response arrives, and an installed clock
 * replaces real waiting. Request listeners gather what was sent, because a question asked twice
 * may look right on the screen. A wait for a request or response is set up before the action that
 * causes it, or it could be missed.
 */
import { ask, field, openAssistant, stream, talk } from './assistant.ts'
import { loginPage, openPages, pageOf, tapBack, topPage } from './locators.ts'
import { answer, openAddress, openApp, ownUser } from './openApp.ts'
import { heldReply, noAnswer, refuseToken } from './replies.ts'
import { expect, type Page, type Route, test } from './test.ts'
import { logInWithWeChat } from './weChatLogin.ts'

const paths = {
  create: '/ai/app/chat/conversation/create',
  kept: '/ai/app/chat/message/list',
  ask: '/ai/app/chat/message/send-stream',
  preference: '/ai/app/preference',
}

const retry = (page: Page) => talk(page).getByRole('button', { name: '点击重试' })

test('an answer grows while it arrives, with its end in sight until the user scrolls up', async ({
  page,
}) => {
  // The low window lets the talk outgrow its list, so that following the end and scrolling up make
  // a difference.
  await page.setViewportSize({ width: 375, height: 480 })
  await openAssistant(page)
  await ask(page, '买东西怎么帮我省钱？')
  await expect(talk(page)).toContainText('正在思考中...')
  await expect(talk(page)).toContainText('省钱小窍门')
  // This holds only between the first and the last part of the answer, so it has to come directly
  // after the first part is seen.
  await expect(talk(page)).not.toContainText('再下手')
  await expect(talk(page).locator('[aria-busy=false]')).toContainText('到了心里价再下手。')
  await ask(page, '怎么省')
  await expect(talk(page).getByText('省钱小窍门').last()).toBeInViewport()
  await talk(page).evaluate((list) => list.scrollTo(0, 0))
  // `scrollTop` is read once, without retries. The answer must have ended by then, or a later part
  // could still move the list unnoticed.
  await expect(talk(page).locator('[aria-busy=true]')).toHaveCount(0)
  expect(await talk(page).evaluate((list) => list.scrollTop)).toBe(0)
})

test('a first word after a quarter of a minute still arrives, unless the server is out of reach', async ({
  page,
}) => {
  // The clock is installed before the page opens, so the timers of the application run on it and
  // `fastForward` can reach them.
  await page.clock.install()
  const { release, reply } = heldReply((route) => route.fulfill(stream('想好了：', '买吧')))
  await openAssistant(page, { replies: { [paths.ask]: reply } })
  await ask(page, '值得买吗')
  // During the silence the application asks for the preference. Its reply shows that the server is
  // in reach, and the question goes on waiting beyond 15 seconds.
  const preference = page.waitForResponse((response) => response.url().includes(paths.preference))
  await page.clock.fastForward(15_000)
  await preference
  release()
  await expect(talk(page)).toContainText('想好了：买吧')

  await page.unrouteAll()
  for (const path of [paths.preference, paths.kept]) await page.route(`**${path}*`, noAnswer)
  // A handler that does nothing leaves the request pending, unlike `noAnswer` on the other two
  // paths. The failure must therefore come from the application's own check within 10 seconds, not
  // from the stream.
  await page.route(`**${paths.ask}`, () => {})
  await ask(page, '还有呢')
  await expect(talk(page)).toContainText('正在思考中...')
  await page.clock.fastForward(10_000)
  await expect(retry(page)).toContainText('没有收到回答')
})

test('an answer that is cut in the middle stays, and asking again finds what the server has kept', async ({
  page,
}) => {
  await openAssistant(page)
  const questions: string[] = []
  page.on('request', (request) => request.url().includes(paths.ask) && questions.push(request.url()))
  await ask(page, '断线了怎么省')
  await expect(retry(page)).toContainText('回答中断了')
  await expect(talk(page)).toContainText('省钱小窍门')
  await expect(talk(page)).not.toContainText('再下手')
  // The first retry fails to load the kept messages and the second succeeds. Neither may send the
  // question again, which is why `questions` ends with a single entry.
  await page.route(`**${paths.kept}*`, noAnswer, { times: 1 })
  const search = page.waitForEvent('requestfailed')
  await retry(page).tap()
  // The second tap has to wait for this failure, or both taps could fall into the same attempt.
  await search
  await retry(page).tap()
  await expect(talk(page)).toContainText('再下手')
  await expect(retry(page)).toHaveCount(0)
  expect(questions).toHaveLength(1)
})

test('an answer during which the application was closed is waited for, also by a phone whose clock is fast', async ({
  page,
}) => {
  // The page runs two minutes ahead of the test, whose own clock gives `createTime`. A message
  // written just now thus looks 120 seconds old to the page, longer than the 60 seconds after
  // which the wait is given up below. The page must still wait for it.
  await page.clock.install({ time: Date.now() + 120_000 })
  const questions: string[] = []
  page.on('request', (request) => request.url().includes(paths.ask) && questions.push(request.url()))
  const createTime = Date.now()
  // `kept` holds this same object and is turned into JSON anew for each request, so changing
  // `written.content` later changes what the server seems to have stored.
  const written = { id: 2, role: 'ASSISTANT', content: '', createTime }
  const kept = { code: 0, data: [{ id: 1, role: 'USER', content: '伞', createTime }, written] }
  await openApp(page, {
    preferences: ownUser(),
    address: '/aiAssistantPage',
    replies: { [paths.kept]: (route: Route) => route.fulfill({ json: kept }) },
  })
  await expect(talk(page)).toHaveText('伞正在思考中...')
  written.content = '有三款'
  // Three seconds are enough for the application to load the messages again by itself.
  await page.clock.fastForward(3000)
  await expect(talk(page)).toContainText('有三款')
  await expect(talk(page)).not.toContainText('正在思考中...')

  // With the content empty again, the reload starts a new wait, and this one runs out. Even then
  // nothing is sent: the question is already with the server.
  written.content = ''
  await page.reload()
  await expect(talk(page)).toHaveText('伞正在思考中...')
  await page.clock.fastForward(60_000)
  await expect(retry(page)).toContainText('没有收到回答')
  expect(questions).toHaveLength(0)
})

test('what the server has refused or lost says so and is asked again', async ({ page }) => {
  // Each attempt uses up one entry. The first fails at the creation and never reaches this list;
  // the second gets code 500, the third no answer and the fourth the stream. That makes three
  // failures and three taps on retry.
  const answers = [
    (route: Route) => route.fulfill({ json: { code: 500, msg: '今天问得太多了', data: null } }),
    noAnswer,
    (route: Route) => route.fulfill(stream('来了')),
  ]
  const creations = [noAnswer]
  await openAssistant(page, {
    replies: {
      [paths.ask]: (route: Route) => answers.shift()?.(route),
      // Once the single failure is used up, creations fall back to the usual reply.
      [paths.create]: (route: Route) => (creations.shift() ?? ((other) => other.fallback()))(route),
    },
  })
  await ask(page, '在吗')
  for (const failure of ['创建对话失败', '今天问得太多了', '没有收到回答']) {
    await expect(retry(page)).toContainText(failure)
    await expect(talk(page)).not.toContainText('正在思考中...')
    await retry(page).tap()
  }
  // The whole text is compared, so a repeated question or a failure left standing would show.
  await expect(talk(page)).toHaveText('在吗来了')
})

test('two questions at once stay in one conversation, each with its answer, and are there the next time', async ({
  page,
}) => {
  await openAssistant(page)
  const creations: string[] = []
  page.on('request', (request) => request.url().includes(paths.create) && creations.push(request.url()))
  await ask(page, '我有什么优惠券')
  // `ask` returns when the field is empty, not when the answer is there, so this second question
  // can overtake the creation of the conversation. Both must share one creation.
  await page.getByRole('button', { name: '每日签到' }).tap()
  const whole =
    /我有什么优惠券.*张优惠券可用，下单时会自动抵扣。.*今天签到了吗今天还没有签到，现在去就能领积分。/
  await expect(talk(page)).toHaveText(whole)
  expect(creations).toHaveLength(1)
  await page.reload()
  // After the reload the talk can only come from what the server has kept, in the same order as
  // before.
  await expect(talk(page)).toHaveText(whole)
})

test('two quick taps on a question ask it once', async ({ page }) => {
  await openAssistant(page)
  await page.getByRole('button', { name: '优惠券' }).dblclick()
  await expect(talk(page)).toContainText('我的优惠券')
  await expect(talk(page).getByText('我有什么优惠券')).toHaveCount(1)
})

test('the last conversation comes by itself after it could not be loaded', async ({ page }) => {
  await page.clock.install()
  // The list fails once, and the handler then expires, so the later attempt can reach the usual
  // reply.
  await page.route('**/conversation/list?*', noAnswer, { times: 1 })
  await openApp(page, { preferences: ownUser(), address: '/aiAssistantPage' })
  const greeting = page.getByText('你的省钱管家')
  await expect(greeting).toBeVisible()
  const { release, reply } = heldReply((route) => route.fallback())
  await page.route('**/conversation/list?*', reply)
  const request = page.waitForRequest('**/conversation/list?*')
  await page.clock.fastForward(10_000)
  await request
  // The new request is under way but held, and the greeting must not give way before the
  // conversation is there.
  await expect(greeting).toBeVisible()
  release()
  await expect(talk(page)).toContainText('保温杯')
})

test('an answer goes on while its page is closed', async ({ page }) => {
  await openAssistant(page)
  await ask(page, '怎么省')
  await expect(talk(page)).toContainText('省钱小窍门')
  // The page closes after the first part of the answer; the last part has to be found when it is
  // opened again.
  await page.getByRole('button', { name: '返回' }).tap()
  await expect(talk(page)).toHaveCount(0)
  await openAddress(page, '/aiAssistantPage')
  await expect(talk(page)).toContainText('再下手')
})

const items = [
  { text: 'AI', url: '/aiAssistantPage' },
  { text: '热榜', url: '/listTop' },
]
const template = { property: { tabBar: { style: { tabStyle: '7' }, items } }, home: { page: {} } }
/**
 * `openAssistant` spreads its argument last, so the empty address replaces `/aiAssistantPage` and
 * the application starts on its tabs, the first of which is the assistant.
 */
const assistantInTab = { address: '', replies: { '/promotion/diy-template/used': template } }

test('the tab and a page above it show the same talk, and a tab keeps it in its place', async ({ page }) => {
  await openAssistant(page, assistantInTab)
  await ask(page, '你好')
  await field(page).fill('还有')
  const tabs = page.getByRole('navigation')
  await tabs.getByRole('button', { name: '热榜' }).tap()
  await tabs.getByRole('button', { name: 'AI' }).tap()
  await expect(field(page)).toHaveValue('还有')
  await openAddress(page, '/aiAssistantPage')
  // With the page lying over the tab there can be two logs and two fields. Looking inside `above`
  // keeps the locators unambiguous until that page is closed.
  const above = pageOf(page, '/aiAssistantPage')
  await expect(above.getByRole('log')).toHaveText(/^你好您好，我在呢/)
  // Nothing is typed here: the text sent is the draft `还有` from the tab, which shows that the
  // field is shared as well as the talk.
  await above.getByRole('button', { name: '发送' }).tap()
  await expect(above.getByRole('log')).toContainText('没有找到和“还有”有关的商品')
  await above.getByRole('button', { name: '返回' }).tap()
  await expect(above).toHaveCount(0)
  await expect(talk(page)).toHaveText(/^你好您好，我在呢.*还有没有找到/)
})

test('a guest finds the question in the field after the login', async ({ page }) => {
  // These preferences replace those of `ownUser()` entirely, which leaves a guest who has agreed
  // to the privacy policy.
  await openAssistant(page, { ...assistantInTab, preferences: { agree: 'true' } })
  await answer(page, paths.preference, { butlerName: '阿福' })
  await field(page).fill('要便宜的')
  // A tapped question goes on a line above the draft. The second one replaces the first instead of
  // joining it: after `降价提醒` the field holds `降价提醒\n要便宜的`, without `一键价保`.
  for (const question of ['一键价保', '降价提醒']) {
    await page.getByRole('button', { name: question }).tap()
    await expect(loginPage(page)).toBeVisible()
    await page.goBack()
    await expect(field(page)).toHaveValue(`${question}\n要便宜的`)
  }
  await field(page).fill('蓝牙耳机')
  await field(page).press('Enter')
  await logInWithWeChat(page)
  // The name comes from the preference, so seeing it proves that the user's data has arrived. Only
  // then does an empty talk show that the question was not sent by itself.
  await expect(page.getByText('我是阿福，')).toBeVisible()
  await expect(field(page)).toHaveValue('蓝牙耳机')
  await expect(talk(page)).toHaveCount(0)
})

test('a question handed over waits until the user is known, and joins their last conversation', async ({
  page,
}) => {
  const { release, reply } = heldReply((route) => route.fallback())
  const user = page.waitForRequest('**/tk/user/get')
  await openApp(page, {
    preferences: ownUser(),
    address: '/aiAssistantPage?initialMessage=你好',
    replies: { '/tk/user/get': reply },
  })
  await user
  await expect(page.getByText('你的省钱管家')).toBeVisible()
  release()
  // The earlier conversation has to stand before the new question. Had the question been sent
  // before the user was known, it would have started a talk of its own.
  await expect(talk(page)).toHaveText(/保温杯.*你好您好，我在呢/)
})

// The third value is the `useContext` expected in the request: true when the preference says
// `memoryEnabled`, false when it could not be loaded. A failed load must release the question too,
// not keep it waiting.
for (const [outcome, ending, useContext] of [
  ['has come', (route: Route) => route.fulfill({ json: { code: 0, data: { memoryEnabled: true } } }), true],
  ['could not be loaded', noAnswer, false],
] as const) {
  test(`a question handed over waits until what the user wants of the assistant ${outcome}`, async ({
    page,
  }) => {
    const { release, reply } = heldReply(ending)
    const questions: unknown[] = []
    page.on(
      'request',
      (request) => request.url().includes(paths.ask) && questions.push(request.postDataJSON()),
    )
    await openApp(page, {
      preferences: ownUser(),
      address: '/aiAssistantPage?initialMessage=你好',
      replies: { [paths.preference]: reply },
    })
    // The question already shows while the preference is held, although it has not been sent yet.
    await expect(talk(page)).toHaveText(/保温杯.*你好正在思考中/)
    release()
    await expect(talk(page)).toContainText('您好，我在呢')
    // The list must match as a whole, so a question sent early with another `useContext` would
    // fail here as a second entry.
    expect(questions).toEqual([expect.objectContaining({ content: '你好', useContext })])
  })
}

test('a question that finds the session ended is in the field after the login', async ({ page }) => {
  await openAssistant(page)
  const refusal = { code: 401, msg: '账号未登录', data: null }
  // The refusal stands in the body, under a response status of 200, so the application has to read
  // `code` to notice the end of the session.
  await page.route('**/app-api/**', (route) => route.fulfill({ json: refusal }))
  await field(page).fill('蓝牙耳机')
  await field(page).press('Enter')
  await expect(page.getByRole('button', { name: '微信登录' })).toBeVisible()
  await page.goBack()
  await expect(field(page)).toHaveValue('蓝牙耳机')
  await expect(talk(page)).toHaveCount(0)

  // Somebody else may come instead.
  await page.unrouteAll()
  await field(page).press('Enter')
  await logInWithWeChat(page)
  await expect(pageOf(page, '/aiAssistantPage')).toHaveCount(0)
  await openAddress(page, '/aiAssistantPage')
  await expect(page.getByText('你的省钱管家')).toBeVisible()
  await expect(field(page)).toHaveValue('')
})

test('a question still waits for its answer when a tap finds the session ended: it is in the field, too', async ({
  page,
}) => {
  const { release, reply } = heldReply(refuseToken)
  await openAssistant(page, { replies: { [paths.create]: reply } })
  const creation = page.waitForRequest(`**${paths.create}`)
  await ask(page, '蓝牙耳机')
  // The creation must be on its way before the tap, so that it is refused only after the login has
  // been opened by something else.
  await creation
  await page.getByRole('button', { name: '偏好设置' }).tap()
  await answer(page, '/tk/user/get', refuseToken)
  // Reading the preference still works, as the page with the switch needs it; only saving is
  // refused.
  await answer(page, paths.preference, (route: Route) =>
    route.request().method() === 'PUT' ? refuseToken(route) : route.fallback(),
  )
  await page.getByRole('switch').tap()
  await expect(loginPage(page)).toBeVisible()
  // The held creation is now refused as well, while the login is already open. One step back
  // closes the login and the next leaves the preferences.
  release()
  await page.goBack()
  await tapBack(page)
  await expect(field(page)).toHaveValue('蓝牙耳机')
  await expect(talk(page)).toHaveCount(0)
})

// The empty value leaves the assistant on top, where the login must open. With `/search` above it,
// the question returns to the field without a login.
for (const pageAbove of ['', '/search']) {
  test(`a question that waits for the position is in the field, too, when the session ends${pageAbove && ', and no login lies over another page'}`, async ({
    page,
  }) => {
    await openAssistant(page)
    await ask(page, '附近的美食')
    await expect(talk(page).getByRole('button', { name: '开启定位' })).toBeVisible()
    await field(page).fill('要辣的')
    if (pageAbove) await openAddress(page, pageAbove)
    // The page on top decides whether a login opens, so it has to be settled before the session
    // ends.
    await expect(topPage(page)).toHaveAttribute('data-route', pageAbove || '/aiAssistantPage')
    await answer(page, '/tk/user/get', refuseToken)
    await answer(page, paths.preference, refuseToken)
    const sessionEnd = page.waitForResponse(/tk\/user\/get/)
    // The event makes the application ask for the user again, as it does on return from the
    // background, and the refusal ends the session.
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
    await sessionEnd
    if (!pageAbove) await expect(loginPage(page)).toBeVisible()
    // This closes the login in one case and the search page in the other; both lead back to the
    // assistant.
    await page.goBack()
    await expect(field(page)).toHaveValue('附近的美食\n要辣的')
    await expect(loginPage(page)).toHaveCount(0)
  })
}

test('a question that was left behind opens no login over another page when the session ends', async ({
  page,
}) => {
  await openAssistant(page)
  await ask(page, '附近的美食')
  await expect(talk(page).getByRole('button', { name: '开启定位' })).toBeVisible()
  await page.goBack()
  await expect(pageOf(page, '/aiAssistantPage')).toHaveCount(0)
  await answer(page, '/tk/user/get', refuseToken)
  // The cart is what discovers the end of the session here. The question still waits for a
  // position, but its page is closed, so no login may cover the cart.
  await answer(page, '/trade/cart/list', refuseToken)
  await openAddress(page, '/mallCartPage')
  await expect(page.getByText('购物车空空如也')).toBeVisible()
  await openAddress(page, '/aiAssistantPage')
  await expect(field(page)).toHaveValue('附近的美食')
  await expect(loginPage(page)).toHaveCount(0)
})

test('nothing of a user stays after they have logged out, nor a question without an answer', async ({
  page,
}) => {
  await openAssistant(page)
  await ask(page, '怎么省')
  await expect(talk(page)).toContainText('省钱小窍门')
  // This leaves three things to clear: a finished answer, a question still waiting and, below, a
  // draft.
  await ask(page, '慢慢想')
  await expect(talk(page)).toContainText('正在思考中...')
  await field(page).fill('还有')
  await openAddress(page, '/authPage')
  await page.getByRole('button', { name: '退出登录' }).tap()
  await expect(talk(page)).toHaveCount(0)
  await openAddress(page, '/aiAssistantPage')
  await expect(page.getByText('你的省钱管家')).toBeVisible()
  await expect(field(page)).toHaveValue('')
  await expect(openPages(page)).toHaveCount(2)
})

test('the key that picks a Chinese word does not send, and the keyboard leaves the field in sight', async ({
  page,
}) => {
  await openAssistant(page)
  await field(page).fill('bao wen bei')
  // The event is built by hand because a pressed key would not carry `isComposing`, the mark of an
  // Enter that only confirms a word.
  await field(page).dispatchEvent('keydown', { key: 'Enter', isComposing: true })
  await expect(field(page)).toHaveValue('bao wen bei')
  await ask(page, '保温杯')
  const last = talk(page).getByRole('button').last()
  await expect(last).toBeInViewport()
  // The lower window stands for an open keyboard. The end of the talk was in sight before, so it
  // has to be in sight after the list has shrunk, too.
  await page.setViewportSize({ width: 375, height: 420 })
  await expect(field(page)).toBeInViewport({ ratio: 1 })
  await expect(last).toBeInViewport()
})

test('what lies near is asked with the position, or without it when the user keeps that', async ({
  page,
  context,
}) => {
  const bodies: unknown[] = []
  await openAssistant(page, {
    replies: {
      [paths.ask]: (route: Route) => {
        bodies.push(route.request().postDataJSON())
        return route.fulfill(stream('去吃面吧'))
      },
    },
  })
  await ask(page, '附近的美食')
  // Two quick taps must not send the question twice; `bodies` would then have a third entry.
  await talk(page).getByRole('button', { name: '开启定位' }).dblclick()
  await page.getByRole('button', { name: '否' }).tap()
  await expect(talk(page)).toContainText('未获取到定位信息')
  await expect(talk(page)).toContainText('去吃面吧')
  await context.grantPermissions(['geolocation'])
  await context.setGeolocation({ latitude: 22.5, longitude: 114 })
  // With the permission given, no button is tapped this time: the position goes along with the
  // question directly.
  await ask(page, '附近的酒店')
  await expect(talk(page).getByText('去吃面吧')).toHaveCount(2)
  const question = { conversationId: expect.any(Number), useContext: false }
  // The first body must have no coordinates at all, as `toEqual` would not accept null in their
  // place.
  expect(bodies).toEqual([
    { ...question, content: '附近的美食' },
    { ...question, content: '附近的酒店', latitude: 22.5, longitude: 114 },
  ])
})

test('what was being loaded before a question does not have it asked twice', async ({ page }) => {
  await openAssistant(page)
  await ask(page, '怎么省')
  await expect(talk(page)).toContainText('再下手')
  const questions: string[] = []
  page.on('request', (request) => request.url().includes(paths.ask) && questions.push(request.url()))
  // This reply is empty and belongs to a load begun before the question. If the retry took it as
  // proof that the server does not know the question, it would ask again and `questions` would
  // hold two.
  const { release, reply } = heldReply((route) => route.fulfill({ json: { code: 0, data: [] } }))
  await page.route(`**${paths.kept}*`, reply, { times: 1 })
  const load = page.waitForRequest(`**${paths.kept}*`)
  // The event makes the application load the messages again. The handler serves one request only,
  // so the load caused by the retry gets the usual reply.
  await page.evaluate(() => dispatchEvent(new Event('online')))
  await load
  await ask(page, '断线了怎么省')
  await expect(retry(page)).toContainText('回答中断了')
  await retry(page).tap()
  release()
  await expect(retry(page)).toHaveCount(0)
  await expect(talk(page)).not.toContainText('正在思考中...')
  expect(questions).toHaveLength(1)
})
