import { buildOneClickLoginUi, type OneClickAnswer, oneClickLogin } from '#/bridge/oneClickLogin.ts'
import { authService } from '#/services/account/AuthService.ts'
import { askServer } from '#/ui/askServer.ts'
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
  const login = code === agreed && token && (await askServer(() => authService.submitOneClickLogin(token)))
  await oneClickLogin.closeLoginAuth()
  if (login) await handleLoginResult(login, 'stay')
}
