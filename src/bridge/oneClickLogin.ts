import type { PluginListenerHandle } from '@capacitor/core'
import { navigatorContext, pushNamedRoute } from '#/navigator/stack.ts'
import { appLog } from '#/net/appLog.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { oneClickLoginUi } from './oneClickLoginUi.ts'
import { phonePlugin } from './phonePlugin.ts'
import { isWeChatInstalled } from './weChat.ts'

/** 2000 is success; the login page reports 1000 with a token when the user has agreed. */
export interface OneClickAnswer {
  code: number
  message?: string
  innerCode?: number
  innerDesc?: string
  /** Logs the user in: it goes to the server only, never into a log. */
  token?: string
}

interface OneClickEvents {
  loginResult: OneClickAnswer
  buttonTapped: { id: string }
  agreementTapped: { url: string; name: string }
  pageAction: { type: number; code: number; message: string }
}

interface OneClickLoginPlugin {
  init(options: { appId: string }): Promise<OneClickAnswer>
  getPhoneInfo(): Promise<OneClickAnswer>
  setDebugMode(options: { debug: boolean }): Promise<void>
  getOperatorType(): Promise<{ value: string }>
  getOperatorInfo(): Promise<{ value: string }>
  setAuthThemeConfig(options: ReturnType<typeof oneClickLoginUi>): Promise<void>
  /** Resolves once the page is in sight. */
  openLoginAuth(): Promise<void>
  showLoading(options: { visible: boolean }): Promise<void>
  closeLoginAuth(): Promise<void>
  addListener<Event extends keyof OneClickEvents>(
    event: Event,
    listener: (detail: OneClickEvents[Event]) => void,
  ): Promise<PluginListenerHandle>
}

const done = () => {}

/** A browser has no SIM card, so the other ways to log in are offered. */
export const oneClickLogin = phonePlugin<OneClickLoginPlugin>('OneClickLogin', {
  init: () => ({ code: 1023, message: 'no SIM card' }),
  getPhoneInfo: () => ({ code: 1023, message: 'no SIM card' }),
  setDebugMode: done,
  getOperatorType: () => ({ value: '' }),
  getOperatorInfo: () => ({ value: '' }),
  setAuthThemeConfig: done,
  openLoginAuth: done,
  showLoading: done,
  closeLoginAuth: done,
})

/** Whether the login with the phone's own number can be offered. */
export let oneClickLoginReady = false

/** Prepares the login and fetches the number ahead. `report` takes how it went to the operator's log. */
export async function initOneClickLogin(report: (text: string) => void): Promise<boolean> {
  let ready = false
  try {
    const { token, ...answer } = await oneClickLogin.init({ appId: appGlobals.config.shanyanAndoridAppId })
    report(`shanyan: ${JSON.stringify(answer)}`)
    ready = answer.code === 2000 && (await oneClickLogin.getPhoneInfo()).code === 2000
  } catch (error) {
    report(`shanyan init error: ${error}`)
  }
  void noteOperator()
  oneClickLoginReady = ready
  return ready
}

async function noteOperator() {
  try {
    await oneClickLogin.setDebugMode({ debug: false })
    appLog('getOperatorType===', (await oneClickLogin.getOperatorType()).value)
    appLog('getOperatorInfo===', (await oneClickLogin.getOperatorInfo()).value)
  } catch (error) {
    appLog('oneClickLogin', error)
  }
}

let listening: Promise<unknown> | undefined

/** Lays out the login page anew each time it opens, since its texts may have come meanwhile. */
export async function buildOneClickLoginUi() {
  listening ??= Promise.all([
    oneClickLogin.addListener('buttonTapped', ({ id }) => void onOneClickLoginButtonTap(id)),
    oneClickLogin.addListener('agreementTapped', (tapped) => appLog('setPrivacyOnClickListener===', tapped)),
    oneClickLogin.addListener('pageAction', (action) => appLog('setActionListener', action)),
  ])
  await listening
  await oneClickLogin.setAuthThemeConfig(oneClickLoginUi(appGlobals.config.appInfo))
}

async function onOneClickLoginButtonTap(id: string) {
  appLog('oneClickLogin', id)
  if (id === 'otherLogin') await openLoginPage()
}

/** Users with WeChat choose how to log in; all others give their phone number. One such page is enough. */
export async function openLoginPage() {
  const name = (await isWeChatInstalled()) ? '/login' : '/loginSecond'
  if (!navigatorContext.top?.name?.startsWith('/login')) void pushNamedRoute(name)
}
