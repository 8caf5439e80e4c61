import { openApp } from './openApp.ts'
import { expect, type Locator, type Page, type Route } from './test.ts'

/** A page of a shelf whose goods are numbered. */
export function shelfPage(name: string, total: number, page: number, perPage = 10) {
  const first = (page - 1) * perPage
  const list = Array.from({ length: Math.max(Math.min(perPage, total - first), 0) }, (_, place) => ({
    platform: 'tb',
    goodsId: `${name}-${first + place + 1}`,
    title: `${name}第${first + place + 1}件`,
    endPrice: 9.9,
  }))
  return { json: { code: 0, msg: '', data: { list, total } } }
}

export const numberIn = (route: Route, key: string) =>
  Number(new URL(route.request().url()).searchParams.get(key))

export const scrollToEnd = (page: Page) =>
  page
    .getByRole('tabpanel')
    .locator('visible=true')
    .first()
    .locator('[data-scroller]')
    .evaluate((scroller) => scroller.scrollTo(0, scroller.scrollHeight))

/** Scrolls on to the end, as further pages arrive, until something there can be seen. */
export const scrollUntilSeen = (page: Page, target: Locator) =>
  expect(async () => {
    await scrollToEnd(page)
    await expect(target).toBeInViewport({ timeout: 500 })
  }).toPass()

export function openList(
  page: Page,
  address: string,
  replies: Record<string, unknown>,
  preferences?: Record<string, string>,
) {
  return openApp(page, { address, replies, preferences })
}
