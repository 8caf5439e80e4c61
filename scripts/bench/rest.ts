import type { Page } from '@playwright/test'

/** Per cent of its time that the page works while nobody touches it. What runs on costs battery. */
export async function busyAtRest(page: Page) {
  const session = await page.context().newCDPSession(page)
  await session.send('Performance.enable')
  const worked = async () => {
    const { metrics } = await session.send('Performance.getMetrics')
    return metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0
  }
  await page.locator('[data-route="/index"]').getByText('淘宝', { exact: true }).first().waitFor()
  await page.waitForTimeout(5000)
  const before = await worked()
  const seconds = 5
  await page.waitForTimeout(seconds * 1000)
  return (((await worked()) - before) / seconds) * 100
}
