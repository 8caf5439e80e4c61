/*
 * Checks that content keeps clear of the bars a phone lays over its screen. openBehindBars
 * imitates such a phone by setting the inset properties in the browser, then opens the app as a
 * logged-in user. The tests measure boxes against the same two heights.
 */
import { pageOf } from './locators.ts'
import { openApp, ownUser } from './openApp.ts'
import { comeToRest, drag } from './swipe.ts'
import { expect, type Page, test } from './test.ts'

const statusBar = 44
const systemBar = 34

/** Opens a page on a phone whose screen reaches behind its status bar and its system's bar. */
async function openBehindBars(page: Page, address: string) {
  // The script has to be registered before the app opens, since it runs on the loads that follow.
  // The heights go in as an argument because the function runs in the browser, where this module's
  // constants do not exist.
  await page.addInitScript(
    ([top, bottom]) =>
      addEventListener('DOMContentLoaded', () => {
        const { style } = document.documentElement
        style.setProperty('--safe-area-inset-top', `${top}px`)
        style.setProperty('--safe-area-inset-bottom', `${bottom}px`)
      }),
    [statusBar, systemBar],
  )
  await openApp(page, { preferences: ownUser(), address })
}

const longPages = { '/feePage': '霸王餐', '/articlePage?id=1': '￥188.95' }

for (const [address, lastText] of Object.entries(longPages)) {
  test(`${address} scrolls until its end is clear of the system's bar`, async ({ page }) => {
    await page.setViewportSize({ width: 320, height: 480 })
    await openBehindBars(page, address)
    const last = pageOf(page, address.split('?')[0]).getByText(lastText)
    await expect(last).toBeAttached()
    await page.mouse.move(160, 300)
    await page.mouse.wheel(0, 9999)
    await expect(last).toBeInViewport()
    // A box measured while the page still glides would be out of date.
    await comeToRest(page, last)
    const { y = 0, height = 0 } = (await last.boundingBox()) ?? {}
    // The text must end above 480 − 34 = 446 pixels; being in the viewport alone would allow it
    // behind the bar.
    expect(y + height).toBeLessThan(480 - systemBar)
  })
}

test('suggestions that are folded away hide nothing of the search page', async ({ page }) => {
  await openBehindBars(page, '/search')
  const search = pageOf(page, '/search')
  await expect(search.getByText('猜你想搜')).toBeVisible()
  const folded = search.locator('[inert]')
  await expect(folded).toHaveCount(1)
  expect((await folded.boundingBox())?.height).toBe(0)
})

test('goods that are pulled down say below the status bar that they are refreshed', async ({ page }) => {
  await openBehindBars(page, '/detail?goodsId=tb-100002')
  await expect(page.getByText('收藏')).toBeVisible()
  await drag(page, [180, 200], [180, 500])
  const header = page.getByText('刷新成功')
  await expect(header).toBeVisible()
  expect((await header.boundingBox())?.y).toBeGreaterThan(statusBar)
})
