import { resetToRoute } from '#/navigator/stack.ts'
import { clearSession } from '#/services/account/UserService.ts'
import { appGlobals } from '#/store/appGlobals.ts'

/** Ends the session, also after the account has been deleted, and begins anew at the index page. */
export function logOut() {
  void clearSession()
  resetToRoute('/index')
  appGlobals.formerUser = undefined
}
