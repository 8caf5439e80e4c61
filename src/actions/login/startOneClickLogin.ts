import {
  buildOneClickLoginUi,
  type OneClickAnswer,
  oneClickLogin,
  openLoginPage,
} from '#/bridge/oneClickLogin.ts'
import { navigatorContext } from '#/navigator/stack.ts'
import { authService } from '#/services/account/AuthService.ts'
import { handleLoginResult } from './loginResult.ts'

let listening: Promise<unknown> | undefined

/** Opens the carrier's page, on which one tap logs in with the phone's own number. */
export async function startOneClickLogin() {
  await buildOneClickLoginUi()
  listening ??= oneClickLogin.addListener('loginResult', onOneClickLoginResult)
  await listening
  await oneClickLogin.openLoginAuth()
}

const agreed = 1000
const pageStays = 1011

async function onOneClickLoginResult({ code, token }: OneClickAnswer) {
  await oneClickLogin.showLoading({ visible: code !== pageStays })
  if (code === pageStays) return
  const closePage = () => oneClickLogin.closeLoginAuth()
  if (code === agreed && token) {
    // What follows, also the word that it failed, shows on the page where the login began.
    await handleLoginResult(() => authService.submitOneClickLogin(token).finally(closePage), 'toItsBeginning')
    return
  }
  await closePage()
  // The way to the other logins is a button of that page, which may not even have come.
  if (!navigatorContext.top?.name?.startsWith('/login')) await openLoginPage()
}
