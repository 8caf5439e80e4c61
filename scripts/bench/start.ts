/*
 * Measures how the application starts: two times taken in the page, each less the same constant,
 * and the size of the scripts and styles requested before it is drawn.
 */
import { gzipSync } from 'node:zlib'
import type { Page } from '@playwright/test'
import { drawnAfter, filledAfter, shownAfter } from './inPage.ts'

const ring = 1000

export async function shownWithoutRing(page: Page) {
  return (await shownAfter(page)) - ring
}

export async function filledWithoutRing(page: Page) {
  return (await filledAfter(page)) - ring
}

/** Kilobytes of scripts and styles without which there are no tabs, compressed as in the installed package. */
export async function loadedCode(page: Page) {
  const drawn = await drawnAfter(page)
  const files = await page.evaluate((end) => {
    const loaded = performance.getEntriesByType('resource').filter((file) => file.startTime < end)
    return loaded.map((file) => file.name).filter((name) => /\.(js|css)$/.test(name))
  }, drawn)
  // Node fetches each file again and compresses it here, so the size doesn't depend on how the
  // server packed it.
  const sizes = files.map(async (file) => gzipSync(await (await fetch(file)).arrayBuffer()).length)
  return (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0) / 1000
}
