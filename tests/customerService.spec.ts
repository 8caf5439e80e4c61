/*
 * Drives the customer service chat in a real browser while the test plays both server and agent.
 * Most tests start with `openChat`, which returns a `service` object that the routes read on each
 * request, so a test changes the server's behaviour midway by assigning `send`, adding to
 * `messages` or clearing `isOpen`. What is in `messages` reaches the page when it asks for the
 * list; what goes through `push` reaches it over the socket alone. Tests about polling and
 * reconnecting install a fake clock before the chat opens and then move time by hand.
 */
import { loginPage, pageOf } from './locators.ts'
import { answer, openApp, ownUser } from './openApp.ts'
import { logInFrom, openAsGuest } from './ownNumber.ts'
import { noAnswer, refuse, refuseToken } from './replies.ts'
import { expect, type Page, type Route, test, type WebSocketRoute } from './test.ts'

/**
 * Spaces the messages: id 2 has a createTime of start + 120,000 ms, so the order of ids is also
 * the order in time.
 */
const minute = 60_000
const start = Date.parse('2026-03-08T10:00:00+08:00')

/** A message as the server has it; the minute in which it was said is its id. */
const said = (id: number, text: string, senderType = 2) => ({
  id,
  createTime: start + id * minute,
  senderType,
  contentType: 1,
  content: JSON.stringify({ text }),
})

/** A chat whose server and agent the test plays. Older messages come once `older` has. */
async function openChat(page: Page, count: number, older = Promise.resolve()) {
  // Shared by the route handlers and the test. The handlers look its fields up at each call, which
  // is why replacing `service.send` after the page has opened still takes effect.
  const service = {
    messages: Array.from({ length: count }, (_, id) => said(id, `第${id}条`, 1 + (id % 2))),
    connections: [] as WebSocketRoute[],
    isOpen: true,
    send: (route: Route) => route.fulfill({ json: { code: 0 } }),
    // Goes over the newest connection and leaves `messages` alone. A message that a later list
    // must contain as well has to be added there separately. The message is JSON inside JSON, so
    // it is encoded twice.
    push(message: object) {
      const frame = { type: 'kefu_message_type', content: JSON.stringify(message) }
      this.connections.at(-1)?.send(JSON.stringify(frame))
    },
  }
  // Has to be registered before `openApp` loads the page, or the first socket would already be on
  // its way to a real server.
  await page.routeWebSocket(/\/infra\/ws/, (connection) => {
    // A refused connection is closed before it is recorded, so `connections` holds just those that
    // were accepted.
    if (!service.isOpen) return void connection.close()
    service.connections.push(connection)
    connection.onMessage((frame) => frame === 'ping' && connection.send('pong'))
  })
  await openApp(page, {
    preferences: ownUser(),
    address: '/kefuChatPage',
    replies: {
      '/promotion/kefu-message/list': async (route: Route) => {
        // Without `createTime` the limit is Infinity and the newest messages are found. With it,
        // the message at that very time is left out, so neighbouring pages do not overlap.
        const before = Number(new URL(route.request().url()).searchParams.get('createTime') ?? Infinity)
        // Holds back older pages only; the first list is answered at once.
        if (before < Infinity) await older
        const found = service.messages.filter(({ createTime }) => createTime < before)
        // Twenty at a time, newest first. Of 70 messages the first reply has ids 69 down to 50,
        // and a request with the time of id 50 gets 49 down to 30.
        return route.fulfill({ json: { code: 0, data: found.slice(-20).reverse() } })
      },
      '/promotion/kefu-message/send': (route: Route) => service.send(route),
    },
  })
  // Without this wait a `push` right after opening could find no connection and be dropped
  // silently by `?.`.
  await expect.poll(() => service.connections.length).toBe(1)
  return service
}

async function write(page: Page, text: string) {
  // `fill` waits until the field is enabled, so a message written during a reconnection goes in
  // after it.
  await page.getByPlaceholder('输入消息...').fill(text)
  await page.getByPlaceholder('输入消息...').press('Enter')
}

test('a talk with pictures, goods and orders goes on through a lost connection, and nothing shows twice', async ({
  page,
}) => {
  await openApp(page, {
    preferences: ownUser(),
    address: '/kefuChatPage',
  })
  const chat = page.getByRole('log')
  const seesMessage = (text: string) => expect(chat.getByText(text)).toBeInViewport({ timeout: 15_000 })
  const choose = async (tool: string) => {
    await page.getByRole('button', { name: '更多' }).tap()
    await page.getByRole('button', { name: tool }).tap()
  }
  await expect(chat.getByText('看到了，谢谢')).toBeVisible()
  // The wait begins before the tap that opens the chooser, because an event that fires earlier
  // would be missed. The same order is kept wherever an event is awaited.
  const chooser = page.waitForEvent('filechooser')
  await choose('图片')
  await (await chooser).setFiles('public/assets/images/logo.svg')
  await seesMessage('图片收到了')
  await choose('发送订单')
  await page.getByRole('button', { name: '订单号' }).first().tap()
  await choose('发送商品')
  await page.getByRole('dialog', { name: '我的浏览' }).getByRole('button', { name: '¥' }).first().tap()
  await seesMessage('有现货')
  await write(page, '我断线了，谢谢')
  await expect(page.getByText('会话重连中...')).toBeVisible()
  await expect(page.getByPlaceholder('输入消息...')).toBeDisabled()
  await seesMessage('不客气，祝您购物愉快')
  await expect(page.getByText('会话重连中...')).toBeHidden()
  await expect(chat.getByRole('img', { name: '图片' })).toHaveCount(1)
  // A message that came over the socket and again with a list after the reconnection would be
  // counted twice here.
  for (const text of ['图片收到了', '订单: ', '帮您查到了', '¥', '有现货', '我断线了', '祝您购物愉快']) {
    await expect(chat.getByText(text)).toHaveCount(1)
  }
})

test('nothing moves what the user reads further up', async ({ page }) => {
  // Lets the test decide when the older page arrives: after the scrolling is done and the place of
  // the message has been measured.
  const older = Promise.withResolvers<void>()
  const service = await openChat(page, 70, older.promise)
  await expect(page.getByText('第69条')).toBeInViewport()
  const list = pageOf(page, '/kefuChatPage').locator('[data-scroller]')
  // The scroller counts from its lower end, with 0 at the newest message and negative values above
  // it. The full negative height is clamped to the topmost position.
  await list.evaluate((scroller) => scroller.scrollTo({ top: -scroller.scrollHeight }))
  await expect(page.getByText('回到底部')).toBeVisible()
  // The oldest message of the first page, 70 - 20 = 50, so the whole second page is inserted
  // directly above it.
  const read = page.getByText('第50条')
  const place = await read.boundingBox()
  older.resolve()
  // Message 30 is the oldest of the second page. It lies above the visible part, so being attached
  // is all that can be asked of it.
  await expect(page.getByText('第30条')).toBeAttached()
  expect(await read.boundingBox()).toEqual(place)
  service.push(said(70, '请问还在吗'))
  const newMessage = page.getByText('有新消息')
  await expect(newMessage).toBeVisible()
  expect(await read.boundingBox()).toEqual(place)
  await expect(page.getByText('请问还在吗')).not.toBeInViewport()
  await newMessage.tap()
  await expect(page.getByText('请问还在吗')).toBeInViewport()
  await expect(newMessage).toBeHidden()
  // The list stands at its end again, so this message comes into view without the notice and
  // without a tap.
  service.push(said(71, '那我先忙别的'))
  await expect(page.getByText('那我先忙别的')).toBeInViewport()
})

test('a tap reaches what it was meant for, whatever is said under the finger', async ({ page }) => {
  const service = await openChat(page, 40)
  service.push({ ...said(40, ''), contentType: 10, content: '{"spuId":1,"title":"陶瓷杯"}' })
  const card = page.getByRole('button', { name: '陶瓷杯' })
  await expect(card).toBeInViewport()
  const { x = 0, y = 0 } = (await card.boundingBox()) ?? {}
  // A plain `tap` would put the finger down and lift it in one go. Separate touch events leave
  // room for messages to arrive in between.
  const finger = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchEnd', touchPoints: { x: number; y: number }[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints })
  await touch('touchStart', [{ x: x + 20, y: y + 20 }])
  // These three move the card up, away from the finger, which is lifted at the old coordinates.
  // The goods page must open all the same.
  for (const id of [41, 42, 43]) service.push(said(id, `另外${id}`))
  await expect(page.getByText('另外43')).toBeAttached()
  await touch('touchEnd', [])
  await expect(page).toHaveURL(/#\/mallGoodsDetailPage/)
  await page.goBack()
  await expect(page.getByText('另外43')).toBeInViewport()
})

test('what could not be sent can be sent again', async ({ page }) => {
  const service = await openChat(page, 2)
  const sent: unknown[] = []
  service.send = noAnswer
  await write(page, '有人吗')
  await expect(page.getByText('消息发送失败，点击红色图标重试')).toBeVisible()
  // Replaced before the retry, so `sent` records just what the second attempt sends.
  service.send = (route) => {
    sent.push(route.request().postDataJSON())
    return route.fulfill({ json: { code: 0 } })
  }
  await page.getByRole('button', { name: '重新发送' }).tap()
  await expect(page.getByRole('button', { name: '重新发送' })).toBeHidden()
  await expect(page.getByRole('img', { name: '发送中' })).toBeHidden()
  await expect(page.getByText('有人吗')).toHaveCount(1)
  expect(sent).toEqual([{ contentType: 1, content: '{"text":"有人吗"}' }])
})

test('who is no longer logged in is led to the login by the message, and by a picture', async ({ page }) => {
  const service = await openChat(page, 2)
  // The refusals are set once the chat is open, so the page starts as that of a logged-in user and
  // learns of the lost login from the replies.
  service.send = refuseToken
  await answer(page, '/infra/file/upload', refuseToken)
  await answer(page, '/tk/user/get', refuseToken)
  const login = loginPage(page)
  await write(page, '有人吗')
  await expect(login).toBeVisible()
  await page.goBack()
  await expect(login).toBeHidden()
  await page.getByRole('button', { name: '更多' }).tap()
  const chooser = page.waitForEvent('filechooser')
  await page.getByRole('button', { name: '图片' }).tap()
  await (await chooser).setFiles('public/assets/images/logo.svg')
  await expect(login).toBeVisible()
})

test('a guest is asked to log in, and has a connection then', async ({ page }) => {
  await openAsGuest(page, '/kefuChatPage')
  await expect(page.getByText('联系客服')).toBeVisible()
  const isConnected = page.waitForEvent('websocket')
  await logInFrom(page, page.getByText('点击登录'))
  await isConnected
  await expect(page.getByText('暂无消息')).toBeVisible()
})

for (const way of ['the next list', 'a tap on the red icon']) {
  test(`a message whose reply was lost is sent once, as ${way} shows`, async ({ page }) => {
    await page.clock.install()
    const service = await openChat(page, 2)
    await expect(page.getByText('第1条')).toBeVisible()
    // The server keeps the message but its reply is lost: the page sees a failure although the
    // message exists.
    service.send = (route) => {
      service.messages.push(said(service.messages.length, '有人吗', 1))
      return route.abort()
    }
    // Refuses one list request, so that the failed mark is not cleared by a list that already has
    // the message. Later requests pass this route by.
    await page.route('**/kefu-message/list*', refuse('系统繁忙'), { times: 1 })
    const refusal = page.waitForResponse('**/kefu-message/list*')
    await write(page, '有人吗')
    await expect(page.getByText('消息发送失败，点击红色图标重试')).toBeVisible()
    // The refusal must be used up before time moves on, or the next list would be the refused one.
    await refusal
    const retry = page.getByRole('button', { name: '重新发送' })
    if (way === 'the next list') await page.clock.fastForward(10_000)
    else await retry.tap()
    await expect(retry).toBeHidden()
    await expect(page.getByRole('img', { name: '发送中' })).toBeHidden()
    await expect(page.getByText('有人吗')).toHaveCount(1)
    // Two from the start and one sent. A retry that sent again would run the handler above a
    // second time and make it four.
    expect(service.messages).toHaveLength(3)
  })
}

test('who comes back to the chat finds what was said meanwhile', async ({ page }) => {
  const service = await openChat(page, 2)
  // Kept in the list and pushed as well, both with id 2, so the count of one at the end shows that
  // the two copies are merged.
  service.messages.push({ ...said(2, ''), contentType: 10, content: '{"spuId":1,"title":"雨伞"}' })
  service.push(service.messages[2] ?? {})
  await page.getByRole('button', { name: '雨伞' }).tap()
  await expect(pageOf(page, '/mallGoodsDetailPage')).toBeVisible()
  // Added to the server's list without a push, so the chat can show it only by asking for the list
  // again.
  service.messages.push(said(3, '这把伞有现货'))
  await page.goBack()
  await expect(page.getByText('这把伞有现货')).toBeInViewport()
  await expect(page.getByRole('button', { name: '雨伞' })).toHaveCount(1)
})

test('who is writing when the connection breaks goes on writing afterwards', async ({ page }) => {
  const service = await openChat(page, 0)
  const field = page.getByPlaceholder('输入消息...')
  await field.pressSequentially('有人')
  await service.connections[0]?.close()
  // Seen disabled first, so that the enabled state checked next is the one after the reconnection.
  // A disabled field loses the focus, and the page has to give it back.
  await expect(field).toBeDisabled()
  await expect(field).toBeEnabled()
  await expect(field).toBeFocused()
  // Types into whatever has the focus instead of the field by name, so the text would go astray if
  // the focus were lost.
  await page.keyboard.type('吗')
  await expect(field).toHaveValue('有人吗')
})

test('after the last attempt the talk goes on without a connection, and a tap connects again', async ({
  page,
}) => {
  await page.clock.install()
  const service = await openChat(page, 2)
  // Cleared before the connection is closed, so that each new attempt is turned away.
  service.isOpen = false
  service.push(said(1, '第1条'))
  await service.connections[0]?.close()
  await expect(page.getByText('正在重新连接...')).toBeVisible()
  await expect(page.getByPlaceholder('输入消息...')).toBeDisabled()
  const retry = page.getByText('点击重试')
  // Moves the page's time on by 3 s per round until the offer to retry appears. The test thus does
  // not depend on the number of attempts or the pauses between them.
  await expect(async () => {
    await page.clock.runFor(3000)
    await expect(retry).toBeVisible({ timeout: 100 })
  }).toPass({ intervals: [10] })
  await write(page, '听得到吗')
  await expect(page.getByRole('img', { name: '发送中' })).toBeHidden()
  // The default `send` accepts a message without storing it, so the user's own message is added by
  // hand along with the answer. With no socket, both can arrive only by the list.
  service.messages.push(said(2, '听得到吗', 1), said(3, '听得到，请讲'))
  await page.clock.runFor(10_000)
  await expect(page.getByText('听得到，请讲')).toBeInViewport()
  await retry.tap()
  await expect(retry).toBeHidden()
  await expect(page.getByPlaceholder('输入消息...')).toBeEnabled()
  // Opened after the tap: the field is usable while the new attempt is still under way, and the
  // next 3 s bring the connection.
  service.isOpen = true
  await page.clock.runFor(3000)
  await expect(page.getByText('正在重新连接...')).toBeHidden()
})
