import type { Page } from '@playwright/test'
import { drawnAfter, filledAfter, shownAfter } from './inPage.ts'

const ring = 1000

export async function shownWithoutRing(page: Page) {
  return (await shownAfter(page)) - ring
}

export async function filledWithoutRing(page: Page) {
  return (await filledAfter(page)) - ring
}

/** Kilobytes of scripts and styles without which there are no tabs. */
export async function loadedCode(page: Page) {
  const drawn = await drawnAfter(page)
  return page.evaluate((end) => {
    const files = performance.getEntriesByType('resource') as PerformanceResourceTiming[]
    const code = files.filter((file) => file.startTime < end && /\.(js|css)$/.test(file.name))
    return code.reduce((sum, file) => sum + file.encodedBodySize, 0) / 1000
  }, drawn)
}
