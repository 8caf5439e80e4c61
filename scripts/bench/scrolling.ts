import type { Page } from '@playwright/test'
import { countFrames, settle } from './inPage.ts'

const goods = '[data-route="/customDirPage"]'

export async function countCards(page: Page) {
  await scroll(page)
  return page.locator(`${goods} [data-list-items] [role="button"]`).count()
}

/** Scrolls a list of goods for three seconds and returns how many frames were drawn. */
export async function scroll(page: Page) {
  await page.locator(goods).getByText('已售').first().waitFor()
  await settle(page)
  return countFrames(page)
}
