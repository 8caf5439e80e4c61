import { openApp, ownUser } from './openApp.ts'
import { comeToRest } from './swipe.ts'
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
 * A double tap: 150 milliseconds by the clock of the phone, however long the test takes. Its second half comes when
 * what the first has set going can be seen, and still moves where anything moves.
 */
async function tapTwice(page: Page, target: Locator, canBeSeen: () => Promise<void>) {
  await comeToRest(page, target)
  const { x = 0, y = 0 } = (await target.boundingBox()) ?? {}
  const touchPoints = [{ x: x + 20, y: y + 9 }]
  const phone = await page.context().newCDPSession(page)
  const tapAt = async (timestamp: number) => {
    await phone.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints, timestamp })
    await phone.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp })
  }
  await phone.send('Animation.enable')
  await phone.send('Animation.setPlaybackRate', { playbackRate: 0.05 })
  const start = Date.now() / 1000
  await tapAt(start)
  await canBeSeen()
  await tapAt(start + 0.15)
  await phone.send('Animation.setPlaybackRate', { playbackRate: 1 })
}

for (const reducedMotion of ['no-preference', 'reduce'] as const) {
  test.describe(`with animations: ${reducedMotion}`, () => {
    test.use({ contextOptions: { reducedMotion } })

    test('the second of two quick taps does nothing on the page that the first has opened', async ({
      page,
    }) => {
      await open(page, '/settings')
      const opened = page.locator('[data-route="/personalPage"]')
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
      const list = page.locator('[data-route="/cityList"]')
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
