import { test as base } from '@playwright/test'

export * from '@playwright/test'

/** All tests of a worker share one page. The runner clears it in between, but for what the phone has allowed. */
export const test = base.extend({
  context: async ({ context }, use) => {
    await context.clearPermissions()
    await context.setGeolocation(null)
    await use(context)
  },
})
