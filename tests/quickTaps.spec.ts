import { expect, type Locator, type Page, test } from '@playwright/test'
import { openApp, ownUser } from './openApp.ts'
import { comeToRest } from './swipe.ts'

test.use({ contextOptions: { reducedMotion: 'no-preference' } })

const open = (page: Page, address: string) =>
  openApp(page, {
    address,
    preferences: ownUser(),
    replies: { '/app/activity/list': [] },
  })

/** A double tap. Its second half comes while what the first has set going still moves. */
async function tapTwice(page: Page, target: Locator, moves: () => Promise<void>) {
  await comeToRest(page, target)
  const { x = 0, y = 0 } = (await target.boundingBox()) ?? {}
  const animations = await page.context().newCDPSession(page)
  await animations.send('Animation.enable')
  await animations.send('Animation.setPlaybackRate', { playbackRate: 0.05 })
  await page.mouse.click(x + 20, y + 9)
  await moves()
  await page.mouse.down({ clickCount: 2 })
  await page.mouse.up({ clickCount: 2 })
  await animations.send('Animation.setPlaybackRate', { playbackRate: 1 })
}

const leftEdge = async (layer: Locator) => (await layer.boundingBox())?.x

test('the second of two quick taps does nothing on the page that the first has opened', async ({ page }) => {
  await open(page, '/settings')
  const opened = page.locator('[data-route="/personalPage"]')
  await tapTwice(page, page.getByRole('button', { name: '完善个人信息' }), () =>
    expect.poll(() => leftEdge(opened)).toBeLessThan(10),
  )
  await expect.poll(() => leftEdge(opened)).toBe(0)
  await expect(page.getByRole('dialog')).toHaveCount(0)
})

test('nor does it close the dialog that the first has opened', async ({ page }) => {
  await open(page, '/listMini')
  const dialog = page.getByRole('dialog')
  await tapTwice(page, page.getByText('立即抢').first(), () => expect(dialog).toBeVisible())
  await expect(dialog).toHaveCSS('scale', 'none')
  await dialog.getByRole('button', { name: '取消' }).tap()
  await expect(dialog).toHaveCount(0)
})

test('nor does it open anything on the page to which the first has led back', async ({ page }) => {
  await open(page, '/cityList')
  const list = page.locator('[data-route="/cityList"]')
  await tapTwice(page, list.getByRole('button', { name: '重庆' }).first(), () =>
    expect.poll(() => leftEdge(list)).toBeGreaterThan(200),
  )
  await expect(list).toHaveCount(0)
  await expect(page).toHaveURL(/index$/)
})
