import {
  buildOneClickLoginUi,
  type OneClickAnswer,
  oneClickLogin,
  openLoginPage,
} from '#/bridge/oneClickLogin.ts'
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
    // Whatever comes next, also a failure message, shows on the page where the login began.
    await handleLoginResult(() => authService.submitOneClickLogin(token).finally(closePage), 'toItsBeginning')
    return
  }
  await closePage()
  // A button of the carrier's page leads to the other logins, but that page may never have opened.
  await openLoginPage()
}
