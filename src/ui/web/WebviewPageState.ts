/*
 * Opens one web page and carries out what happens when it wants to go elsewhere. With
 * `overrideUrl`, each target goes through `follow`, which asks `interceptWebNavigation` for a
 * decision and runs the step of that name. Without it, a failed load comes back through
 * `rescuePayment`, which hands payment links to their app. `#payment` joins two passes of one
 * address: the first loads it with a referer, the second lets it through.
 */
import { openOutside } from '#/bridge/appLauncher.ts'
import { launchAppOrWebView } from '#/bridge/openLink.ts'
import { isWebAddress } from '#/bridge/outsideApps.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { appLog } from '#/net/appLog.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { openWebViewPage } from '../page/openWebViewPage.tsx'
import { ensureWebLocationPermission } from './ensureWebLocationPermission.ts'
import { interceptWebNavigation, isPaymentAppLink, type Navigation } from './interceptWebNavigation.ts'
import { openSchemeLinkInApp, showMissingApp } from './openSchemeLinkInApp.ts'
import { WebPage } from './WebPage.ts'

interface WebviewOptions {
  url: string
  check: boolean
  /** Whether `interceptWebNavigation` decides about links; else the page follows all of them. */
  overrideUrl: boolean
}

export class WebviewPageState {
  readonly page: WebPage
  #payment = ''
  readonly #options: WebviewOptions

  constructor(closed: AbortSignal, close: () => void, options: WebviewOptions) {
    this.page = new WebPage(options.url, closed, close)
    this.#options = options
  }

  start() {
    void this.page.open({
      canPull: true,
      navigation: this.#options.overrideUrl ? (target) => this.follow(target) : undefined,
      failed: (address) => this.rescuePayment(address),
      position: async (site) => this.page.view?.answerPosition(site, await ensureWebLocationPermission()),
    })
  }

  private follow(target: string) {
    const { url: initial, check } = this.#options
    const { privacyUrl, userUrl, shareUrl, collectUrl } = appGlobals.config.appInfo
    const agreements = [privacyUrl, userUrl, shareUrl, collectUrl]
    const page = { initial, check, payment: this.#payment, privacyUrl, agreements }
    const navigation = interceptWebNavigation(target, page)
    // This stands before the step: `loadWithReferer` sets `#payment` to this very target, and
    // after it the first pass would be logged as the second.
    if (target === this.#payment) appLog('wxpay mweb放行加载, curUrl:', withoutQuery(target))
    void this.#steps[navigation](target)
  }

  /**
   * Field initialisers run before the constructor has set `page`, so the steps read it when they
   * are called.
   */
  readonly #steps: Record<Navigation, (target: string) => unknown> = {
    load: (target) => this.page.view?.load(target),
    stay: () => {},
    openPrivacyPage: (target) => openWebViewPage(target, '隐私政策'),
    openSite: (target) => openWebViewPage(target, new URL(target).host),
    openPage: (target) => pushNamedRoute('/webview', { url: target }),
    launchApp: (target) => this.launchApp(target),
    launchSchemeLink: openSchemeLinkInApp,
    loadWithReferer: (target) => {
      // Remembered before the load: should it come back through `follow`, it equals `payment` and
      // gets 'load', not another round with the referer.
      this.#payment = target
      appLog('wxpay mweb拦截, curUrl:', withoutQuery(target), 'referer:', withoutQuery(this.#options.url))
      return this.page.view?.load(target, { Referer: this.#options.url })
    },
    loadAndOpenStore: (target) => {
      void openOutside(target)
      return this.page.view?.load(target)
    },
  }

  /** Without the app the link loads in this page: a new page would have to open yet another for the next link. */
  private launchApp(target: string) {
    const callback = () => (isWebAddress(target) ? this.page.view?.load(target) : showMissingApp(target))
    return launchAppOrWebView(target, { callback })
  }

  /** A page that follows all links can't load those of the payment apps: they open in the app after all. */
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
