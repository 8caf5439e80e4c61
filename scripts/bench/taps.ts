import type { Page } from '@playwright/test'
import { firstFrameAfterTap, typeLetters } from './inPage.ts'
import { loadWithPhotos } from './scrolling.ts'

/** What goes on after the start is none of the tap's business. */
const settle = (page: Page) => page.waitForTimeout(3000)

export async function openPage(page: Page) {
  const entry = page.getByText('淘宝', { exact: true }).first()
  await entry.waitFor()
  await settle(page)
  return firstFrameAfterTap(page, entry)
}

/** Out of a long list; the picture of the card stands above the title. */
export async function openGoods(page: Page) {
  await loadWithPhotos(page)
  const card = page.locator('[data-route="/customDirPage"] [data-list-items] [role="button"]').nth(1)
  await card.waitFor()
  await settle(page)
  return firstFrameAfterTap(page, card, '[data-route="/detail"] section p')
}

/** The middle one of several letters, while suggestions for the ones before arrive. */
export async function typeInSearchField(page: Page) {
  const search = page.locator('[data-route="/search"]')
  await search.getByText('热门榜').waitFor()
  const letters = await typeLetters(page, search.getByRole('textbox'), 'baowenbei')
  return letters.sort((a, b) => a - b)[Math.floor(letters.length / 2)] ?? 0
}
