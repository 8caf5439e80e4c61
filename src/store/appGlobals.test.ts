/*
 * Checks `showsRebates` on the shared `appGlobals`, which each case fills with its own mode, login
 * state and user.
 */
import { afterEach, expect, test } from 'vitest'
import { parseAppConfig } from './appConfig.ts'
import { appGlobals } from './appGlobals.ts'
import type { CurrentUser } from './currentUser.ts'

// The store is one object for all cases, so values left by one would otherwise reach the next.
afterEach(() => {
  appGlobals.config = parseAppConfig({})
  appGlobals.currentUser = undefined
  appGlobals.loggedIn = false
})

test.each([
  { settleMode: 0, loggedIn: false, isAgent: false, shown: true },
  { settleMode: 1, loggedIn: false, isAgent: false, shown: false },
  { settleMode: 1, loggedIn: true, isAgent: false, shown: false },
  { settleMode: 1, loggedIn: true, isAgent: true, shown: true },
  { settleMode: 1, loggedIn: false, isAgent: true, shown: false },
])('rebates are for those whom the operator chose: %o', ({ settleMode, loggedIn, isAgent, shown }) => {
  appGlobals.config = parseAppConfig({ settleMode })
  appGlobals.loggedIn = loggedIn
  // The getter reads nothing but `isAgent` from the user, so the cast can leave out the other
  // fields.
  appGlobals.currentUser = { isAgent } as CurrentUser
  expect(appGlobals.showsRebates).toBe(shown)
})
