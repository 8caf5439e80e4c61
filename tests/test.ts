import { test as base } from '@playwright/test'

export * from '@playwright/test'

/** All tests of a worker share one page. The runner clears it in between, but for what the phone has allowed. */
export const test = base.extend({
  context: async ({ context }, use) => {
    await context.clearPermissions()
    await context.setGeolocation(null)
    await use(context)
  },
  page: async ({ page }, use) => {
    const goBack = page.goBack.bind(page)
    page.goBack = async (options) => {
      await page.waitForFunction(historyHasFollowed)
      return goBack(options)
    }
    await use(page)
    page.goBack = goBack
  },
})

/**
 * Runs in the page: the history has an entry for each open page and dialog. While one closes, the browser is on its
 * way back anyway, and another step in the same moment gets lost.
 */
export function historyHasFollowed() {
  const open = document.querySelectorAll('.navigator-layer:not([data-leaving])').length
  return typeof history.state !== 'number' || history.state === open
}
