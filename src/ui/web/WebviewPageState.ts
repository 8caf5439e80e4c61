import { makeObservable, observable } from 'mobx'
import { openOutside } from '#/bridge/appLauncher.ts'
import { launchAppOrWebView } from '#/bridge/openLink.ts'
import { openPageWebView, type PageWebView } from '#/bridge/pageWebView.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { appLog } from '#/net/appLog.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { openWebViewPage } from '../page/openWebViewPage.tsx'
import { ensureWebLocationPermission } from './ensureWebLocationPermission.ts'
import {
  interceptWebNavigation,
  isPaymentAppLink,
  isWebAddress,
  type Navigation,
} from './interceptWebNavigation.ts'
import { openSchemeLinkInApp, tellMissingApp } from './openSchemeLinkInApp.ts'

interface WebviewOptions {
  url: string
  check: boolean
  /** Whether the rules for links apply; else the page goes wherever it wants. */
  overrideUrl: boolean
}

export class WebviewPageState {
  /** How much of the page has arrived, from 0 to 1. */
  progress = 0
  readonly place: { current: HTMLDivElement | null } = { current: null }
  private webView: PageWebView | undefined
  private payment = ''
  private readonly closed: AbortSignal
  private readonly options: WebviewOptions

  constructor(closed: AbortSignal, options: WebviewOptions) {
    this.closed = closed
    this.options = options
    makeObservable(this, { progress: observable })
  }

  start() {
    const { url, overrideUrl } = this.options
    if (!this.place.current) return
    const webView = openPageWebView(this.place.current, url, {
      progress: (progress) => {
        this.progress = progress
      },
      navigation: overrideUrl ? (target) => this.follow(target) : undefined,
      failed: (address) => this.rescuePayment(address),
      position: async (site) => webView.answerPosition(site, await ensureWebLocationPermission()),
    })
    this.webView = webView
    this.closed.addEventListener('abort', () => void webView.close())
  }

  /** Goes back in the web page's own history. Answers false on its first page. */
  async webViewGoBack(): Promise<boolean> {
    return (await this.webView?.goBack()) ?? false
  }

  private follow(target: string) {
    const { url: initial, check } = this.options
    const { privacyUrl } = appGlobals.config.appInfo
    const navigation = interceptWebNavigation(target, { initial, check, payment: this.payment, privacyUrl })
    if (target === this.payment) appLog('wxpay mweb放行加载, curUrl:', withoutQuery(target))
    void this.steps[navigation](target)
  }

  private readonly steps: Record<Navigation, (target: string) => unknown> = {
    load: (target) => this.webView?.load(target),
    stay: () => {},
    openPrivacyPage: (target) => openWebViewPage(target, '隐私政策'),
    openPage: (target) => pushNamedRoute('/webview', { url: target }),
    launchApp: (target) => this.launchApp(target),
    launchSchemeLink: openSchemeLinkInApp,
    loadWithReferer: (target) => {
      this.payment = target
      appLog('wxpay mweb拦截, curUrl:', withoutQuery(target), 'referer:', withoutQuery(this.options.url))
      return this.webView?.load(target, { Referer: this.options.url })
    },
    loadAndOpenStore: (target) => {
      void openOutside(target)
      return this.webView?.load(target)
    },
  }

  /** Without the app this page goes on itself, since a new one would only open the next in turn. */
  private launchApp(target: string) {
    const callback = () => (isWebAddress(target) ? this.webView?.load(target) : tellMissingApp(target))
    return launchAppOrWebView(target, { callback })
  }

  /** A page that goes wherever it wants ends up here with the links of the payment apps. */
  private rescuePayment(address: string) {
    if (!isPaymentAppLink(address)) return
    const app = address.startsWith('weixin') ? 'wxpay weixin' : 'alipay'
    appLog(`${app} scheme兜底唤起, failUrl:`, withoutQuery(address))
    void this.launchApp(address)
  }
}

/** The query names the payment, which no log may keep. */
function withoutQuery(address: string) {
  return address.split('?')[0]
}
