import { setupPush } from '#/bridge/push.ts'
import {
  closeWithAllAbove,
  isIndexRoute,
  navigatorContext,
  popUntil,
  pushNamedRoute,
  resetToRoute,
} from '#/navigator/stack.ts'
import { appService } from '#/services/AppService.ts'
import { asLogin, type LoginData } from '#/services/account/AuthService.ts'
import { saveSession, userService } from '#/services/account/UserService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { askServer } from '#/ui/askServer.ts'

/** Where the user goes after a login. */
const returns = {
  toItsBeginning() {
    const loginPage = navigatorContext.open.find(({ name }) => name?.startsWith('/login'))
    if (loginPage) closeWithAllAbove(loginPage)
  },
  toIndex: () => popUntil(isIndexRoute),
}

type ReturnMode = keyof typeof returns

/** Every way to log in ends here: `login` is its request to the server. */
export async function handleLoginResult(login: () => Promise<LoginData>, returnMode: ReturnMode = 'toIndex') {
  const lacksInviter = await askServer(
    async () => {
      const { accessToken, expiresTime } = await login()
      await asLogin(saveSession(accessToken, expiresTime))
      return mustNameInviter()
    },
    { refusal: '登录失败' },
  )
  if (lacksInviter === undefined) return
  if (lacksInviter) await pushNamedRoute('/loginCode')
  afterLogin(returnMode)
}

/** Only when the server has said that there is no inviter. */
async function mustNameInviter() {
  if (appGlobals.config.skipCode !== 0) return false
  const invite = await userService.fetchInviteInfo().catch(() => undefined)
  return invite?.spreadUid === 0
}

/**
 * Reloads the pages that show user data, and registers the phone for the user's push messages. When a session had
 * expired, its user returns to the pages as they were; for anybody else all begins anew.
 */
function afterLogin(returnMode: ReturnMode) {
  void setupPush()
  appService.fetchPointAlias().catch(() => {})
  userRefreshNotifier.notify()
  const { formerUser, currentUser } = appGlobals
  appGlobals.formerUser = undefined
  if (formerUser === undefined) returns[returnMode]()
  else if (formerUser === currentUser?.id) returns.toItsBeginning()
  else resetToRoute('/index')
}
