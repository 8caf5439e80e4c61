import type { Page } from '@playwright/test'
import { countLateFrames } from './inPage.ts'

const goods = '[data-route="/customDirPage"]'

export async function lateFramesOfPhotos(page: Page) {
  await loadWithPhotos(page)
  return scroll(page)
}

/** Goods have photos. The sandbox draws them instead, which takes the browser much longer to paint. */
export async function loadWithPhotos(page: Page) {
  const address = page.url()
  await page.goto(new URL('/pictures/goods/dress-2.svg', address).href)
  const photo = await page.screenshot({ type: 'jpeg' })
  await page.route('**/pictures/goods/*', (route) =>
    route.fulfill({ contentType: 'image/jpeg', body: photo }),
  )
  await page.goto(address)
}

export async function countCards(page: Page) {
  await scroll(page)
  return page.locator(`${goods} [data-list-items] [role="button"]`).count()
}

async function scroll(page: Page) {
  await page.locator(goods).getByText('已售').first().waitFor()
  return countLateFrames(page)
}
