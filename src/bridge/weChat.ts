import { appLog } from '#/net/appLog.ts'
import { outsideApps } from './outsideApps.ts'
import { payInBrowser } from './payInBrowser.ts'
import { phonePlugin, pretendedPhone, reportFromPhone } from './phonePlugin.ts'

/** What WeChat reports when the user comes back from it. An error code of 0 is success. */
export interface WeChatResponse {
  type: 'auth' | 'pay' | 'share'
  errCode: number
  errStr?: string
  /** Of an authorisation: the code for the server and the state that the request had. */
  code?: string
  state?: string
}

/** What WeChat has to know of a payment; the server has signed it. */
export interface WeChatPayment {
  appId: string
  partnerId: string
  prepayId: string
  packageValue: string
  nonceStr: string
  timeStamp: number
  sign: string
}

/** A chat or the user's moments. */
type Scene = 'session' | 'timeline'

/** Whether WeChat has taken a request; what becomes of it is reported later. */
type Sent = Promise<{ value: boolean }>

interface WeChatPlugin {
  registerApp(options: { appId: string; universalLink: string }): Sent
  isInstalled(): Promise<{ value: boolean }>
  sendAuth(options: { scope: 'snsapi_userinfo'; state: string }): Sent
  pay(options: WeChatPayment): Sent
  shareText(options: { text: string; scene: Scene }): Sent
  /** The picture is a Base64 text. */
  sharePicture(options: { picture: string; scene: Scene }): Sent
  shareMiniProgram(options: {
    userName: string
    path: string
    webPageUrl: string
    miniProgramType: 0
    title: string
    description: string
    withShareTicket: false
    /** The picture of the card, a Base64 text. */
    thumbData: string
    scene: Scene
  }): Sent
  launchMiniProgram(options: { userName: string; path: string; miniProgramType: 0 }): Sent
  openCustomerService(options: { corpId: string; url: string }): Sent
  openBusinessView(options: { businessType: string; query: string }): Sent
  addListener(
    event: 'response',
    listener: (response: WeChatResponse) => void,
  ): Promise<{ remove(): Promise<void> }>
}

const sent = () => ({ value: true })

export const weChat = phonePlugin<WeChatPlugin>('WeChat', {
  registerApp: sent,
  isInstalled: () => ({ value: pretendedPhone().installed.includes(outsideApps.weChat.packageName) }),
  sendAuth({ state }) {
    reportFromPhone('WeChat.response', { type: 'auth', errCode: 0, code: 'browser', state })
    return sent()
  },
  pay({ prepayId }) {
    void payInBrowser(prepayId).then(({ weChat }) => {
      for (const errCode of weChat) reportFromPhone('WeChat.response', { type: 'pay', errCode })
    })
    return sent()
  },
  shareText: sent,
  sharePicture: sent,
  shareMiniProgram: sent,
  launchMiniProgram: sent,
  openCustomerService: sent,
  openBusinessView: sent,
})

const responses = new EventTarget()

/** Passes on what pages wait for: authorisations and payments. */
export function forwardWeChatResponse(response: WeChatResponse) {
  if (response.type !== 'share') responses.dispatchEvent(new CustomEvent('response', { detail: response }))
}

/** Calls `handle` with each response of WeChat until the page closes. */
export function onWeChatResponse(closed: AbortSignal, handle: (response: WeChatResponse) => void) {
  const listener = (event: Event) => handle((event as CustomEvent<WeChatResponse>).detail)
  responses.addEventListener('response', listener, { signal: closed })
}

export async function registerWeChat(appId: string, universalLink: string): Promise<boolean> {
  return (await weChat.registerApp({ appId, universalLink })).value
}

export async function isWeChatInstalled(): Promise<boolean> {
  try {
    return (await weChat.isInstalled()).value
  } catch (error) {
    appLog('isWeChatInstalled', error)
    return false
  }
}

let newestPayment: WeChatPayment | undefined

/** The payment that WeChat was asked for last. */
export const newestWeChatPayment = () => newestPayment

/** Returns whether WeChat has opened; what the user does there is reported later. */
export async function wechatPay(payment: WeChatPayment): Promise<boolean> {
  newestPayment = payment
  try {
    return (await weChat.pay(payment)).value
  } catch (error) {
    appLog('wechatPay', error)
    return false
  }
}

/** Opens a page of a mini program, which is named by its account id. */
export function launchWeChatMiniProgram(userName: string, path: string) {
  return weChat.launchMiniProgram({ userName, path, miniProgramType: 0 })
}

/** Has the user confirm in WeChat that they take a payment of the operator. Returns whether WeChat opened. */
export async function openMerchantTransfer(query: string): Promise<boolean> {
  const request = weChat.openBusinessView({ businessType: 'requestMerchantTransfer', query })
  const { value: isOpened } = await request.catch(() => ({ value: false }))
  appLog(`wx:openBusinessView ${isOpened}`)
  return isOpened
}
