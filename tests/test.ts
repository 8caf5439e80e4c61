import { test as base } from '@playwright/test'

export * from '@playwright/test'

export const test = base.extend({
  page: async ({ page }, use) => {
    const goBack = page.goBack.bind(page)
    page.goBack = async (options) => {
      await page.waitForFunction(historyHasFollowed)
      return goBack(options)
    }
    await use(page)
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
