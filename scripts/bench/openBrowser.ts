import { chromium, type Page } from '@playwright/test'
import { requireChromium } from '../chromium.ts'
import { goodsPage, manyGoods } from './goods.ts'
import { filledAfter, noteWhenShown } from './inPage.ts'
import { takePhotos } from './photos.ts'

/** Measures an open page. */
export type Measurement = (page: Page) => Promise<number>

/** A slow phone whose user has been here before. No activity pops up over the page. */
export async function openBrowser(application: string) {
  const template = await (await fetch(`${application}app-api/promotion/diy-template/used`)).json()
  const preferences = { agree: 'true', mainTemplate: JSON.stringify(template.data) }
  const browser = await chromium.launch({ executablePath: requireChromium() })
  const sendPhotos = await takePhotos(browser, application)

  /** Each run has a browser of its own, which has nothing of the application yet. */
  async function run(address: string, measure: Measurement, slowed = 4): Promise<number> {
    const context = await browser.newContext({
      viewport: { width: 375, height: 812 },
      isMobile: true,
      hasTouch: true,
    })
    const page = await context.newPage()
    await page.addInitScript((entries) => {
      for (const [key, value] of Object.entries(entries)) {
        localStorage.setItem(`CapacitorStorage.${key}`, value)
      }
    }, preferences)
    await page.addInitScript(noteWhenShown)
    await sendPhotos(page)
    await page.route('**/app-api/app/activity/list', (route) =>
      route.fulfill({ json: { code: 0, data: [] } }),
    )
    await page.route('**/app-api/promotion/diy-page/get?id=12*', (route) =>
      route.fulfill({ json: goodsPage }),
    )
    // The home page has as many as ever.
    if (address.includes('#')) {
      await page.route('**/app-api/tao/goods/list*', (route) => route.fulfill({ json: manyGoods }))
    }
    await (await context.newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: slowed })
    await page.goto(address)
    const result = await measure(page)
    await context.close()
    return result
  }

  // The photos of the home page are taken before anything is measured.
  await run(application, filledAfter, 1)
  return { run, close: () => browser.close() }
}
