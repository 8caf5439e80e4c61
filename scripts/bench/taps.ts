import type { Page } from '@playwright/test'
import { fullCart } from './goods.ts'
import { answerTimes, firstFrameAfterTap, settle } from './inPage.ts'
import { middle } from './middle.ts'

export async function openPage(page: Page) {
  const entry = page.getByText('淘宝', { exact: true }).first()
  await entry.waitFor()
  await settle(page)
  return firstFrameAfterTap(page, entry)
}

/** Out of a long list; the picture of the card stands above the title. */
export async function openGoods(page: Page) {
  const card = page.locator('[data-route="/customDirPage"] [data-list-items] [role="button"]').nth(1)
  await card.waitFor()
  await settle(page)
  return firstFrameAfterTap(page, card, '[data-route="/detail"] section p')
}

/** The middle one of several letters, while suggestions for the ones before arrive. */
export async function typeInSearchField(page: Page) {
  const search = page.locator('[data-route="/search"]')
  await search.getByText('热门榜').waitFor()
  return middle(
    await answerTimes(page, 'keydown', () =>
      search.getByRole('textbox').pressSequentially('baowenbei', { delay: 120 }),
    ),
  )
}

/** The middle one of several quick taps, while requests for the ones before are on their way. */
export async function addPieces(page: Page) {
  await page.addInitScript(() => localStorage.setItem('CapacitorStorage.accessToken', 'demo'))
  await page.route('**/trade/cart/list', (route) => route.fulfill({ json: fullCart }))
  await page.route('**/trade/cart/update-count', (route) => route.fulfill({ json: { code: 0 } }))
  await page.reload()
  const more = page.getByRole('button', { name: '增加' }).nth(1)
  await more.waitFor()
  await settle(page)
  // Looking for the button again before each tap would take the page longer than the answer.
  const { x = 0, y = 0 } = (await more.boundingBox()) ?? {}
  return tapQuickly(page, x + 9, y + 9)
}

/** What a tap takes that does nothing. */
export const tapOnNothing = (page: Page) => tapQuickly(page, 180, 400)

async function tapQuickly(page: Page, x: number, y: number) {
  const times = await answerTimes(page, 'click', async () => {
    for (let tap = 0; tap < 9; tap++) {
      await page.touchscreen.tap(x, y)
      await page.waitForTimeout(120)
    }
  })
  return middle(times)
}
