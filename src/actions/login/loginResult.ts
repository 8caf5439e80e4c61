import { setupPush } from '#/bridge/push.ts'
import { isIndexRoute, popRoute, popUntil, pushNamedRoute } from '#/navigator/stack.ts'
import type { Reply } from '#/net/http.ts'
import { appService } from '#/services/AppService.ts'
import type { LoginData } from '#/services/account/AuthService.ts'
import { saveSession, userService } from '#/services/account/UserService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { showToast } from '#/ui/showToast.tsx'

/** Where the user goes after a login. */
const returns = {
  stay: () => {},
  back: () => popRoute(),
  toIndex: () => popUntil(isIndexRoute),
}

type ReturnMode = keyof typeof returns

/** Every way to log in ends here, with what the server has answered. */
export async function handleLoginResult(reply: Reply<LoginData> | null, returnMode: ReturnMode = 'toIndex') {
  if (reply?.code !== 0 || !reply.data) return showToast(reply?.msg ?? '')
  await saveSession(reply.data.accessToken, reply.data.expiresTime)
  const inviter = (await userService.fetchInviteInfo())?.spreadUid ?? 0
  if (appGlobals.config.skipCode === 0 && inviter === 0) void pushNamedRoute('/loginCode', { ...reply.data })
  else afterLogin(returnMode)
}

/** The pages that show user data load it again, and the phone hears the new user's messages. */
export function afterLogin(returnMode: ReturnMode = 'toIndex') {
  void setupPush()
  void appService.fetchPointAlias()
  userRefreshNotifier.set(true)
  returns[returnMode]()
}
