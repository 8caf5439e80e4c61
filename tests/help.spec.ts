/*
 * Checks the help pages: finding and unfolding answers, drawings that arrive without moving the
 * page, and a video that recovers from a failed load. The last two control the network themselves,
 * by holding image requests back or by refusing the video until a flag is turned.
 */
import { layoutShifts } from './layoutShifts.ts'
import { pageOf } from './locators.ts'
import { openAddress, openApp } from './openApp.ts'
import { heldReply } from './replies.ts'
import { expect, test } from './test.ts'

test('the help centre finds a topic and unfolds its answers, each by itself', async ({ page }) => {
  await openApp(page, { address: '/helpPage' })
  const topics = page.getByRole('button', { name: /个问题$/ })
  await expect(topics).toHaveCount(7)
  const search = page.getByRole('textbox', { name: '搜索常见问题...' })
  await search.fill('热门')
  await expect(topics).toHaveText(['热门问题10个问题'])
  await topics.tap()

  await expect(page.getByRole('listitem').filter({ has: page.locator('[aria-expanded]') })).toHaveCount(10)
  const cart = page.getByText('重新通过Vantrel领券')
  const service = page.getByText('即可联系微信客服')
  await page.getByRole('button', { name: '一次买多个商品怎么做' }).tap()
  await expect(cart).toBeInViewport()
  await expect(service).not.toBeInViewport()
  await page.getByRole('button', { name: '怎么联系客服' }).tap()
  await expect(service).toBeInViewport()
  // The first answer is still there after the second has opened, so unfolding one must not close
  // another.
  await expect(cart).toBeInViewport()

  await page.goBack()
  await page.getByRole('button', { name: '清空' }).tap()
  await expect(topics).toHaveCount(7)
})

for (const address of ['/helpFanliPage', '/userTaskHbHelpPage', '/orderRetrieval', '/taoRedPage']) {
  test(`nothing moves when the drawings of ${address} arrive`, async ({ page }) => {
    await openApp(page, { address: '/helpPage' })
    await expect(page.getByRole('button', { name: /个问题$/ }).first()).toBeVisible()
    const { release, reply } = heldReply((route) => route.continue())
    // Set only once the help centre shows, so the start of the application isn't held up. From
    // here on every drawing waits for `release`.
    await page.route('**/assets/images/**', reply)
    await openAddress(page, address)
    const drawings = pageOf(page, address).locator('img')
    await expect(drawings.first()).toBeAttached()
    release()
    // An image has a natural width above 0 only after its data has arrived. Measuring the shifts
    // earlier would miss those caused by drawings still on their way.
    await expect
      .poll(() => drawings.evaluateAll((all: HTMLImageElement[]) => all.every((img) => img.naturalWidth > 0)))
      .toBe(true)
    expect(await layoutShifts(page)).toBeLessThan(0.01)
  })
}

test('the tutorial leads to a video, which can be tried again', async ({ page }) => {
  let isThere = false
  // Reads the flag at each request, so the same handler refuses the first load and lets the retry
  // through.
  await page.route('**/help/video/viphelp.mp4', (route) => (isThere ? route.continue() : route.abort()))
  await openApp(page, { address: '/helpFanliPage' })
  await page.getByRole('button', { name: '唯品会领券帮助' }).tap()
  await expect(page.getByText('视频加载失败')).toBeVisible()
  isThere = true
  await page.getByText('点击重试').tap()
  const isPlaying = () => page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime > 0)
  await expect.poll(isPlaying).toBe(true)
})
