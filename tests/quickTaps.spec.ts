import { openPages, pageOf } from './locators.ts'
import { answer, openAddress, openApp, ownUser, reconnect } from './openApp.ts'
import { noAnswer } from './replies.ts'
import { comeToRest, drag, putFinger } from './swipe.ts'
import { expect, type Locator, type Page, test } from './test.ts'

const open = (page: Page, address: string) =>
  openApp(page, {
    address,
    tabs: 'real',
    taps: 'quick',
    preferences: ownUser(),
    replies: { '/app/activity/list': [] },
  })

/**
 * Taps slowly where something is, each time at the given second by the clock of the phone, however long the test takes.
 * The thumbs take turns, each at its own part of the width.
 */
async function startTapping(page: Page, target: Locator, thumbs: readonly number[] = [0.1]) {
  await comeToRest(page, target)
  const { x = 0, y = 0, width = 0 } = (await target.boundingBox()) ?? {}
  let taps = 0
  const phone = await page.context().newCDPSession(page)
  const start = Date.now() / 1000
  const tapAt = async (second: number) => {
    const thumb = thumbs[taps++ % thumbs.length] ?? 0
    const touchPoints = [{ x: x + thumb * width, y: y + 9 }]
    const touch = { touchPoints, timestamp: start + second }
    await phone.send('Input.dispatchTouchEvent', { type: 'touchStart', ...touch })
    const lifted = { touchPoints: [], timestamp: touch.timestamp + 0.2 }
    await phone.send('Input.dispatchTouchEvent', { type: 'touchEnd', ...lifted })
  }
  return { phone, tapAt }
}

/**
 * A double tap. Its second half comes when what the first has set going can be seen, and still moves where anything
 * moves.
 */
async function tapTwice(page: Page, target: Locator, canBeSeen: () => Promise<void>) {
  const { phone, tapAt } = await startTapping(page, target)
  await phone.send('Animation.enable')
  await phone.send('Animation.setPlaybackRate', { playbackRate: 0.05 })
  await tapAt(0)
  await canBeSeen()
  await tapAt(0.15)
  await phone.send('Animation.setPlaybackRate', { playbackRate: 1 })
}

for (const reducedMotion of ['no-preference', 'reduce'] as const) {
  test.describe(`with animations: ${reducedMotion}`, () => {
    test.use({ contextOptions: { reducedMotion } })

    test('the second of two quick taps does nothing on the page that the first has opened', async ({
      page,
    }) => {
      await open(page, '/settings')
      const opened = pageOf(page, '/personalPage')
      await tapTwice(page, page.getByRole('button', { name: '完善个人信息' }), () =>
        expect(opened.getByRole('button', { name: '头像' })).toBeInViewport({ ratio: 0.9 }),
      )
      await opened.getByRole('button', { name: '返回' }).tap()
      await expect(opened).toHaveCount(0)
    })

    test('nor does it close the dialog that the first has opened', async ({ page }) => {
      await open(page, '/listMini')
      const dialog = page.getByRole('dialog')
      await tapTwice(page, page.getByText('立即抢').first(), () => expect(dialog).toBeVisible())
      await dialog.getByRole('button', { name: '取消' }).tap()
      await expect(dialog).toHaveCount(0)
    })

    test('nor does it open anything on the page to which the first has led back', async ({ page }) => {
      await open(page, '/cityList')
      const list = pageOf(page, '/cityList')
      await tapTwice(page, list.getByRole('button', { name: '安阳' }), () =>
        expect(page.getByText(/^实时/).first()).toBeVisible(),
      )
      await expect(list).toHaveCount(0)
      await page.getByRole('navigation').getByRole('button', { name: '我的' }).tap()
    })
  })
}

test('on a page that has been there, each of two quick taps counts', async ({ page }) => {
  await open(page, '/mallGoodsDetailPage?id=100001')
  await page.getByRole('button', { name: '立即购买' }).tap()
  const more = page.getByRole('button', { name: '增加' })
  await tapTwice(page, more, () => expect(page.getByRole('status').filter({ hasText: /^2$/ })).toBeVisible())
  await expect(page.getByRole('status').filter({ hasText: /^3$/ })).toBeVisible()
})

test('of five taps on the arrow back, a quarter of a second apart, every other one counts', async ({
  page,
}) => {
  await open(page, '/settings')
  const pages = openPages(page)
  await expect(pages).toHaveCount(2)
  for (const [index, address] of ['/aboutUs', '/feedback', '/helpPage', '/personalPage'].entries()) {
    await openAddress(page, address)
    await expect(pages).toHaveCount(3 + index)
  }
  const { tapAt } = await startTapping(page, pages.last().getByRole('button', { name: '返回' }))
  for (const [tap, left] of [5, 5, 4, 4, 3].entries()) {
    await tapAt(tap / 4)
    await expect(pages).toHaveCount(left)
  }
})

for (const [address, way, bought] of [
  ['/pointsMallDetail?id=100005', ['立即兑换'], []],
  ['/createOrder?id=100003&price=1000&storeName=好物', ['提交订单'], ['/order/create']],
  ['/mallGoodsDetailPage?id=100001', ['立即购买'], []],
  ['/mallCartPage', ['全选', '去结算(3)', '提交订单'], ['/trade/order/create']],
] as const) {
  for (const thumbs of [[0.8], [0.2, 0.8]]) {
    test(`six quick taps with ${thumbs.length} thumbs on "${way.at(-1)}" of ${address} buy nothing unseen`, async ({
      page,
    }) => {
      const sent: string[] = []
      page.on('request', (request) => {
        const [path] = /(\/\w+)?\/order\/(create|submit)$/.exec(request.url().replace('/app-api', '')) ?? []
        if (path) sent.push(path)
      })
      await open(page, address)
      const buttons = way.map((name) => page.getByRole('button', { name }).last())
      for (const button of buttons.slice(0, -1)) await button.tap()
      const { tapAt } = await startTapping(page, buttons.at(-1) as Locator, thumbs)
      for (const tap of [5, 6, 7, 8, 9, 10]) {
        await tapAt(tap / 5)
        await comeToRest(page, page.locator('.navigator-layer').last())
      }
      expect(sent).toEqual(bought)
    })
  }
}

test('six quick taps on "减少" take no other goods out of the cart than those that they hit first', async ({
  page,
}) => {
  await open(page, '/mallCartPage')
  const less = page.getByRole('button', { name: '减少' })
  await expect(less).toHaveCount(3)
  const { tapAt } = await startTapping(page, less.first(), [0.5])
  for (const tap of [5, 6, 7, 8, 9, 10]) await tapAt(tap / 5)
  await expect(less).toHaveCount(2)
  await expect(page.getByRole('status').filter({ hasText: /^[23]$/ })).toHaveText(['2', '3'])
})

test('a tap right after quick flicks counts, though the list has dropped what lay under the finger', async ({
  page,
}) => {
  await page.addInitScript(() => {
    let touches = 0
    const setTime = (event: Event) => Object.defineProperty(event, 'timeStamp', { value: ++touches * 300 })
    addEventListener('pointerdown', setTime, true)
  })
  await open(page, '/listTb')
  const list = pageOf(page, '/listTb')
  const first = await list.getByText(/已售/).first().textContent()
  for (let flick = 0; flick < 4; flick++) await drag(page, [190, 700], [190, 100])
  await expect(list.getByText(first ?? '')).toHaveCount(0)
  await comeToRest(page, list.getByText(/已售/).last())
  await page.touchscreen.tap(190, 700)
  await expect(pageOf(page, '/detail')).toBeVisible()
})

test('a tap counts for the row on which the finger went down, also when the list has loaded anew', async ({
  page,
}) => {
  const list = (...ids: number[]) => ({
    list: ids.map((id) => ({ id, originalProductId: `tb-${id}`, category: 'tb', title: `收藏${id}` })),
  })
  await openApp(page, {
    preferences: ownUser(),
    address: '/collectPage',
    replies: { '/tk/product/relation/page': list(1) },
  })
  const row = page.getByText('收藏1')
  const goods = pageOf(page, '/detail')
  const tapWhileLoading = async (...ids: number[]) => {
    const { x = 0, y = 0 } = (await row.boundingBox()) ?? {}
    const finger = await putFinger(page, [x + 5, y + 5])
    await answer(page, '/tk/product/relation/page', list(...ids))
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
    await expect(page.getByText(/^收藏\d/)).toHaveText(ids.map((id) => `收藏${id}`))
    await finger.lift()
  }
  await tapWhileLoading(1, 2)
  await goods.getByRole('button', { name: '返回' }).tap()
  await expect(goods).toHaveCount(0)
  await tapWhileLoading(3, 1, 2)
  await row.tap()
  await expect(goods).toHaveCount(1)
})

for (const [address, missing] of [
  ['/cashIndex', '/trade/brokerage-user/get'],
  ['/cashPage', '/tk/user/bank/list'],
  ['/personalPage', '/tk/user/code'],
] as const) {
  test(`${address}: a finger on "点击重试" sets nothing else going when the network returns under it`, async ({
    page,
  }) => {
    await openApp(page, { preferences: ownUser(), address, replies: { [missing]: noAnswer } })
    const retry = page.getByText('点击重试').first()
    await comeToRest(page, retry)
    const { x = 0, y = 0 } = (await retry.boundingBox()) ?? {}
    const finger = await putFinger(page, [x + 5, y + 5])
    await page.unrouteAll()
    await reconnect(page)
    await expect(page.getByText('点击重试')).toHaveCount(0)
    const layers = await page.locator('.navigator-layer').count()
    const click = await page.evaluateHandle(() => ({
      done: new Promise<void>((resolve) => addEventListener('click', () => resolve(), true)),
    }))
    await finger.lift()
    await click.evaluate(({ done }) => done)
    await expect(page.locator('.navigator-layer')).toHaveCount(layers)
  })
}
