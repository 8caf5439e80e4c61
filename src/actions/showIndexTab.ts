import { popUntil } from '#/navigator/stack.ts'
import { appGlobals } from '#/store/appGlobals.ts'

/** Leads back to the index page, to its home tab unless another one is named. */
export function showIndexTab(index = 0) {
  popUntil(() => false)
  appGlobals.tabSwitchHook?.(index)
}
