import { lookBeforeTapping, tapAtLeisure } from './openApp.ts'
import { galleryPort } from './ports.ts'
import type { Page } from './test.ts'

/** Opens a group of shared views, such as `styles`. */
export async function openGallery(page: Page, group: string) {
  await page.addInitScript(lookBeforeTapping)
  await page.addInitScript(tapAtLeisure)
  await page.goto(`http://localhost:${galleryPort}/gallery.html#${group}`)
}
