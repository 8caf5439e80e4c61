import type { Page } from '@playwright/test'
import { countFrames, settle } from './inPage.ts'

const goods = '[data-route="/customDirPage"]'

export async function framesOfPhotos(page: Page) {
  await loadWithPhotos(page)
  return scroll(page)
}

/** Goods have photos. The sandbox draws them instead, which takes the browser much longer to paint. */
export async function loadWithPhotos(page: Page) {
  const photo = await takePhoto(page)
  await page.route('**/pictures/goods/*', (route) =>
    route.fulfill({ contentType: 'image/jpeg', body: photo }),
  )
  await page.reload()
}

/** A drawing of the sandbox in the size in which servers send photos, with as much grain as these have. */
async function takePhoto(page: Page) {
  await page.setContent(`
    <svg>
      <filter id="grain">
        <feTurbulence type="fractalNoise" baseFrequency="0.2" numOctaves="3" />
        <feComposite in2="SourceGraphic" operator="arithmetic" k1="0.5" k3="0.75" />
      </filter>
    </svg>
    <img src="/pictures/goods/dress-2.svg" width="800" style="filter: url(#grain)" />
  `)
  return page.locator('img').screenshot({ type: 'jpeg', quality: 80 })
}

export async function countCards(page: Page) {
  await scroll(page)
  return page.locator(`${goods} [data-list-items] [role="button"]`).count()
}

async function scroll(page: Page) {
  await page.locator(goods).getByText('已售').first().waitFor()
  await settle(page)
  return countFrames(page)
}
