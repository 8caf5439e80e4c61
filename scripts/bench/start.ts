import type { Page } from '@playwright/test'
import { shownAfter } from './inPage.ts'

const ring = 1000

export async function shownWithoutRing(page: Page) {
  return (await shownAfter(page)) - ring
}

/** Kilobytes of scripts and styles. */
export async function loadedCode(page: Page) {
  await shownAfter(page)
  return page.evaluate(() => {
    const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[]
    const shown = Number(document.documentElement.dataset.shown)
    const code = files.filter((file) => file.startTime < shown && /\.(js|css)$/.test(file.name))
    return code.reduce((sum, file) => sum + file.encodedBodySize, 0) / 1000
  })
}
