import { makeObservable, observable } from 'mobx'
import { openOutside } from '#/bridge/appLauncher.ts'
import { openPageWebView } from '#/bridge/pageWebView.ts'
import { pause } from '#/navigator/usePageState.ts'

export class AlipayWebviewPageState {
  /** How much of the page has arrived, from 0 to 1. */
  progress = 0
  readonly place: { current: HTMLDivElement | null } = { current: null }
  private readonly closed: AbortSignal
  private readonly url: string
  private readonly close: () => void

  constructor(closed: AbortSignal, url: string, close: () => void) {
    this.closed = closed
    this.url = url
    this.close = close
    makeObservable(this, { progress: observable })
  }

  start() {
    if (!this.place.current) return
    const webView = openPageWebView(this.place.current, this.url, {
      progress: (progress) => {
        this.progress = progress
      },
      navigation: (target) => {
        if (/^alipays?:\/\//.test(target)) void this.goOnInAlipay(target)
        else void webView.load(target)
      },
    })
    this.closed.addEventListener('abort', () => void webView.close())
  }

  private async goOnInAlipay(link: string) {
    void openOutside(link)
    if (await pause(this.closed, 1000)) this.close()
  }
}
