import type { CDPSession, Page } from '@playwright/test'

/** Pages with lists, timers, pictures and listeners. */
const addresses = ['/listTb', '/detail?goodsId=tb-100001', '/search', '/customDirPage?id=12', '/aboutUs']

/** Megabytes that stay after each of them has been opened and closed fifty times. */
export async function heapGrowth(page: Page) {
  const session = await page.context().newCDPSession(page)
  // Unlike a time, the memory is the same on a fast processor.
  await session.send('Emulation.setCPUThrottlingRate', { rate: 1 })
  await page.emulateMedia({ reducedMotion: 'reduce' })
  await page.locator('[data-route="/index"]').getByText('淘宝', { exact: true }).first().waitFor()
  await openAndClose(page, 5)
  const before = await heapSize(session)
  await openAndClose(page, 50)
  return ((await heapSize(session)) - before) / 1e6
}

async function openAndClose(page: Page, times: number) {
  for (let time = 0; time < times; time++) {
    for (const address of addresses) {
      const opened = page.locator(`[data-route="${address.split('?')[0]}"] main`)
      await page.evaluate((hash) => location.assign(hash), `#${address}`)
      await opened.waitFor()
      await page.goBack()
      await opened.waitFor({ state: 'detached' })
    }
  }
}

async function heapSize(session: CDPSession) {
  await session.send('HeapProfiler.collectGarbage')
  const { usedSize, embedderHeapUsedSize } = await session.send('Runtime.getHeapUsage')
  return usedSize + embedderHeapUsedSize
}
