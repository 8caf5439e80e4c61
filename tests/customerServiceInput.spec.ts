/*
 * Tests what the user puts into the chat: text, emoji, pictures, orders and goods, and how
 * keyboard and panels share the space below the field. `openChat` starts with an empty list and
 * returns an array to which the send route adds each message as it goes out. The tests compare
 * what the page shows with the exact contents of that array. Extra replies given to `openChat`
 * stand in for the uploads, orders and goods that a test needs.
 */
import { pageOf } from './locators.ts'
import { openApp, ownUser } from './openApp.ts'
import { expect, type Page, type Route, test } from './test.ts'

interface Said {
  contentType: number
  content: string
}

/** Opens an empty chat. Returns what is said in it, as it goes out. */
async function openChat(page: Page, replies: Record<string, unknown> = {}) {
  // Returned while still empty and filled later by the route, so a test that holds it sees each
  // new message.
  const said: [contentType: number, content: unknown][] = []
  await openApp(page, {
    preferences: ownUser(),
    address: '/kefuChatPage',
    replies: {
      '/promotion/kefu-message/list': [],
      '/promotion/kefu-message/send': (route: Route) => {
        const { contentType, content } = route.request().postDataJSON() as Said
        // The content travels as a JSON string and is parsed here, so that the expectations do not
        // depend on the order of its keys.
        said.push([contentType, JSON.parse(content)])
        return route.fulfill({ json: { code: 0 } })
      },
      ...replies,
    },
  })
  await expect(page.getByText('暂无消息')).toBeVisible()
  return said
}

const field = (page: Page) => page.getByPlaceholder('输入消息...')
/**
 * The name must match exactly, because 发送 is also the beginning of 发送订单 and 发送商品.
 */
const tapButton = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).first().tap()

test('emoji are taken, deleted and sent whole', async ({ page }) => {
  const said = await openChat(page)
  // The thumb with its skin tone is two code points and four UTF-16 units, and the heart below is
  // followed by a variation selector. One tap on delete must take each of them whole.
  await field(page).fill('好的👍🏽')
  await tapButton(page, '表情')
  for (const emoji of ['❤️', '😄']) await tapButton(page, emoji)
  await expect(field(page)).toHaveValue('好的👍🏽❤️😄')
  for (const left of ['好的👍🏽❤️', '好的👍🏽', '好的']) {
    await tapButton(page, '删除')
    await expect(field(page)).toHaveValue(left)
  }
  // Puts the caret after the first character. The second emoji has to follow the first, which
  // holds only if the caret moves on after each insertion.
  await field(page).evaluate((input: HTMLTextAreaElement) => input.setSelectionRange(1, 1))
  for (const emoji of ['😄', '😎']) await tapButton(page, emoji)
  await tapButton(page, '发送')
  await expect(page.getByText('好😄😎的')).toBeVisible()
  await expect(field(page)).toHaveValue('')
  // Emoji go out as bracketed names, although the field and the chat show the pictures.
  expect(said).toEqual([[1, { text: '好[笑掉牙][冷酷]的' }]])
})

/** Notes each place in which the field stands from now on. */
const watchPlaces = (page: Page) =>
  field(page).evaluateHandle((input) => {
    // Holds each distinct upper edge once, so a size of 1 means that the field was seen in a
    // single place.
    const places = new Set<number>()
    // Goes on while the test holds the clock.
    const inNextFrame = requestAnimationFrame.bind(window)
    // Looks once per frame, so a jump that is undone a moment later is noted too. An assertion at
    // the end would miss it.
    const look = () => {
      places.add(input.getBoundingClientRect().top)
      inNextFrame(look)
    }
    look()
    return places
  })

test('keyboard, emoji and tools take turns, and the field stays where it is', async ({ page }) => {
  await openChat(page)
  // The test browser has no on-screen keyboard, so a lower window plays its part: 812 - 310 = 502
  // px remain.
  const keyboard = (height: number) => page.setViewportSize({ width: 375, height: 812 - height })
  await field(page).tap()
  await keyboard(310)
  await expect(field(page)).toBeInViewport({ ratio: 1 })
  // Starts when the keyboard is up, because the field's first move above it is expected and must
  // not count.
  const places = await watchPlaces(page)
  await tapButton(page, '表情')
  await expect(field(page)).not.toBeFocused()
  await keyboard(0)
  await tapButton(page, '更多')
  await expect(page.getByText('发送订单')).toBeInViewport()
  // The keyboard comes 300 ms after the tap, however long the browser takes.
  await page.clock.install()
  // The moment to pause at must lie ahead of the page's clock, hence the extra second.
  await page.clock.pauseAt(Date.now() + 1000)
  await field(page).tap()
  await page.clock.runFor(300)
  await keyboard(310)
  await page.clock.resume()
  await expect(page.getByText('发送订单')).toHaveCount(0)
  await tapButton(page, '更多')
  await keyboard(0)
  await expect(page.getByText('发送订单')).toBeInViewport()
  // Covers the changes from keyboard to emoji, to tools, back to the keyboard and to tools again.
  expect(await places.evaluate((seen) => seen.size)).toBe(1)
  // The back key closes just the panel, since the field is still there afterwards.
  await page.goBack()
  await expect(page.getByText('发送订单')).toHaveCount(0)
  await expect(field(page)).toBeInViewport({ ratio: 1 })
})

test('the Enter that picks a Chinese word sends nothing', async ({ page }) => {
  const said = await openChat(page)
  await field(page).focus()
  const keys = await page.context().newCDPSession(page)
  await keys.send('Input.imeSetComposition', { text: 'nihao', selectionStart: 5, selectionEnd: 5 })
  // Key code 229 is what browsers report for a key that the input method handles itself. The key
  // is named Enter, yet it must not send.
  await keys.send('Input.dispatchKeyEvent', { type: 'rawKeyDown', key: 'Enter', windowsVirtualKeyCode: 229 })
  await keys.send('Input.insertText', { text: '你好' })
  await expect(field(page)).toHaveValue('你好')
  expect(said).toEqual([])
  await field(page).press('Enter')
  await expect(field(page)).toHaveValue('')
  // Exactly one message also proves that the earlier Enter sent nothing belatedly.
  await expect.poll(() => said).toEqual([[1, { text: '你好' }]])
})

test('a picture that could not be sent to the server can be chosen again', async ({ page }) => {
  // Taken in turn, one for each upload: an error, a success without an address, and a success with
  // one. The first two must both count as failures.
  const answers = [
    { code: 500, msg: '' },
    { code: 0, data: '' },
    { code: 0, data: '/pictures/goods/cup.svg' },
  ]
  const said = await openChat(page, {
    '/infra/file/upload': (route: Route) => route.fulfill({ json: answers.shift() }),
  })
  await tapButton(page, '更多')
  let choices = 0
  page.on('filechooser', () => choices++)
  for (const left of [2, 1, 0]) {
    const chooser = page.waitForEvent('filechooser')
    // Two quick clicks must open one chooser; with three rounds `choices` therefore ends at 3 and
    // not at 6.
    await page.getByRole('button', { name: '图片' }).dblclick()
    await (await chooser).setFiles('public/assets/images/logo.svg')
    await expect.poll(() => answers.length).toBe(left)
    if (left === 0) break
    await expect(page.getByText('上传失败')).toBeVisible()
    // The notice has to be gone before the next round, or that round could take the old one for
    // its own.
    await expect(page.getByText('上传失败')).toBeHidden()
  }
  await expect(page.getByRole('img', { name: '图片' })).toBeVisible()
  expect(said).toEqual([[2, { picUrl: '/pictures/goods/cup.svg' }]])
  expect(choices).toBe(3)
  await expect(page.getByText('发送商品')).toHaveCount(0)
})

/**
 * An order of status 30 with one kind of goods, which `more` overrides. `payPrice` is in fen: 250
 * goes out as 2.50.
 */
const order = (id: number, more: object) => ({
  id,
  no: `A${id}`,
  productCount: 2,
  payPrice: 250,
  status: 30,
  items: [{ id: 1, spuName: `第${id}单的茶`, picUrl: '' }],
  ...more,
})

test('orders are offered as they stand, and the chosen one is sent once', async ({ page }) => {
  // The first request fails, so the sheet has to offer a retry before it can list anything.
  let isOnline = false
  const orders = [
    order(1, { status: 40 }),
    order(2, { commentStatus: true }),
    order(3, { commentStatus: false }),
    order(4, { status: 20 }),
    order(5, { status: 15, items: [] }),
    order(6, { status: 0 }),
  ]
  const said = await openChat(page, {
    '/trade/order/page': (route: Route) => {
      if (!isOnline) return route.abort()
      // Five to a page: page 1 starts at index 0 and page 2 at index 5. The sixth order therefore
      // shows up only if the sheet asks for a second page.
      const first = (Number(new URL(route.request().url()).searchParams.get('pageNo')) - 1) * 5
      return route.fulfill({ json: { code: 0, data: { list: orders.slice(first, first + 5) } } })
    },
  })
  await tapButton(page, '更多')
  await tapButton(page, '发送订单')
  const sheet = page.getByRole('dialog', { name: '我的订单' })
  const retry = sheet.getByText('点击重试')
  await retry.waitFor()
  isOnline = true
  await retry.tap()
  const rows = sheet.getByRole('button', { name: '订单号' })
  // Checks number and order of the rows too. Status 30 is told apart by `commentStatus`; the
  // anchored pattern for A5 demands that an unknown status and an empty list of items add no text
  // at all.
  await expect(rows).toHaveText([/已取消/, /已完成/, /待评价/, /待收货/, /^订单号: A5$/, /待付款/])
  // Both clicks happen in one go inside the page, before it can react to the first by closing the
  // sheet.
  await rows.first().evaluate((row: HTMLElement) => {
    row.click()
    row.click()
  })
  await expect(sheet).toHaveCount(0)
  await expect(page.getByText('订单: A1')).toBeVisible()
  // `itemCount` is the length of `items`, here 1, while `productCount` is taken from the order,
  // here 2.
  expect(said).toEqual([
    [
      11,
      {
        orderId: 1,
        id: 1,
        orderNo: 'A1',
        no: 'A1',
        status: 40,
        statusText: '已取消',
        productCount: 2,
        productTitle: '第1单的茶',
        title: '第1单的茶',
        itemCount: 1,
        payPrice: '2.50',
      },
    ],
  ])
})

test('goods that the user has looked at can be sent', async ({ page }) => {
  const goods = { id: 9, spuId: 7, spuName: '保温杯', picUrl: '/pictures/goods/cup.svg' }
  const said = await openChat(page, { '/product/browse-history/page': { list: [goods], total: 1 } })
  await tapButton(page, '更多')
  await tapButton(page, '发送商品')
  await page.getByRole('dialog', { name: '我的浏览' }).getByText('保温杯').tap()
  // Looks within the chat page, because the dialog shows the same name while it closes.
  await expect(pageOf(page, '/kefuChatPage').getByText('保温杯')).toBeVisible()
  const { spuId, spuName: title, picUrl } = goods
  // The goods go out with their `spuId` 7 and not with the id 9 of the history entry. They have no
  // price here, which becomes 0.00.
  expect(said).toEqual([[10, { spuId, title, picUrl, price: '0.00', name: title, imageUrl: picUrl }]])
})
