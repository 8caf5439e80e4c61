/*
 * Holds the outside SDKs back behind two gates, consent and then configuration, and starts them at
 * most once while the module lives. WeChat, one-click login and the trade SDK are awaited in turn,
 * while push is started without a wait. The WeChat and trade steps catch their own errors, so a
 * failure there doesn't keep the later ones from running.
 */
import { when } from 'mobx'
import { initOneClickLogin } from '#/bridge/oneClickLogin.ts'
import { setupPush } from '#/bridge/push.ts'
import { taobaoTrade } from '#/bridge/taobaoTrade.ts'
import { forwardWeChatResponse, registerWeChat, weChat } from '#/bridge/weChat.ts'
import { appLog } from '#/net/appLog.ts'
import { appService } from '#/services/AppService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { isPrivacyAgreed } from '#/store/privacyConsent.ts'

let initialised = false

/**
 * Starts the SDKs of other companies, one after the other: never before the user has agreed, and not
 * before the configuration has brought their ids.
 */
export async function initOutsideSdks() {
  if (!(await isPrivacyAgreed())) return
  await when(() => appGlobals.hasConfig)
  // Checked after both waits and set with no `await` in between, so of two calls that waited side
  // by side only the first goes on.
  if (initialised) return
  initialised = true
  await initWeChat()
  await initOneClickLogin(appService.postClientLog)
  void setupPush()
  await initTradeSdk()
}

async function initWeChat() {
  const { weixinOpenAppId, weixinUniversalLinks } = appGlobals.config
  const param = `param appId ${weixinOpenAppId} universalLink ${weixinUniversalLinks}`
  try {
    appLog(`wx open ${param}`)
    const done = await registerWeChat(weixinOpenAppId, weixinUniversalLinks)
    appLog(`wx open ${param} init: ${done}`)
    void appService.postClientLog(`wx open: ${param} init: ${done}`)
    await weChat.addListener('response', forwardWeChatResponse)
  } catch (error) {
    appLog('微信初始化出错')
    appLog(error)
  }
}

async function initTradeSdk() {
  try {
    const { appName } = appGlobals.config.appInfo
    const answer = `alibc: ${JSON.stringify(await taobaoTrade.init({ appName, version: __APP_VERSION__ }))}`
    appLog(answer)
    void appService.postClientLog(answer)
  } catch (error) {
    appLog('初始化百川报错', error)
    void appService.postClientLog(`alibc: ${error}`)
  }
}
