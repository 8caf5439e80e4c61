import { navigatorContext } from '#/navigator/stack.ts'
import { isLoginMissing } from '#/net/RequestFailure.ts'
import { checkSession } from '#/services/account/UserService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { getAccessToken } from '#/store/session.ts'

/**
 * For a tap that the server has refused for a missing login: opens the login, once it is certain that the session has
 * ended, unless the user has left the page by then. Returns whether it has ended; if not, the caller shows the failure.
 */
export async function leadToLogin(failure: unknown): Promise<boolean> {
  if (!isLoginMissing(failure)) return false
  const page = navigatorContext.passing.at(-1)
  await checkSession().catch(() => {})
  if (await getAccessToken()) return false
  if (!page?.leaving) void appGlobals.loginGate?.(() => {})
  return true
}
