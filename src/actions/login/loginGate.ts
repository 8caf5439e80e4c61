import { oneClickLoginReady, openLoginPage } from '#/bridge/oneClickLogin.ts'
import type { RouteName } from '#/navigator/routes.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { userService } from '#/services/account/UserService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { getAccessToken } from '#/store/session.ts'
import { askServer } from '#/ui/askServer.ts'

/** Lets a logged-in user through. Anyone else logs in first and then repeats what they wanted to do. */
export async function ensureLoggedIn(onLoggedIn?: () => unknown) {
  // The start may have lost the answer to who the user is; only a refused session leads to the login.
  if (!appGlobals.loggedIn && (await getAccessToken())) {
    const isKnown = await askServer(userService.loadCurrentUser)
    if (!isKnown) return
  }
  if (appGlobals.loggedIn) await onLoggedIn?.()
  else await openLoginOnce()
}

let opening: Promise<void> | undefined

/** It may take a moment until the login is in sight: a second tap meanwhile opens no other one. */
function openLoginOnce() {
  opening ??= openLogin().finally(() => {
    opening = undefined
  })
  return opening
}

async function openLogin() {
  if (oneClickLoginReady) await loginWithOneClick().catch(openLoginPage)
  else await openLoginPage()
}

async function loginWithOneClick() {
  const { startOneClickLogin } = await import('./startOneClickLogin.ts')
  await startOneClickLogin()
}

export function pushRouteRequiringLogin<Name extends RouteName>(
  ...page: Parameters<typeof pushNamedRoute<Name>>
) {
  return ensureLoggedIn(() => void pushNamedRoute(...page))
}
