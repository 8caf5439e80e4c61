import { openOutside } from '#/bridge/appLauncher.ts'
import { pause } from '#/lib/timers.ts'
import { WebPage } from './WebPage.ts'

export class AlipayWebviewPageState {
  readonly page: WebPage
  readonly #closed: AbortSignal
  readonly #close: () => void

  constructor(closed: AbortSignal, url: string, close: () => void) {
    this.page = new WebPage(url, closed, close)
    this.#closed = closed
    this.#close = close
  }

  start() {
    void this.page.open({
      navigation: (target) => {
        if (/^alipays?:\/\//.test(target)) void this.goOnInAlipay(target)
        else void this.page.view?.load(target)
      },
    })
  }

  private async goOnInAlipay(link: string) {
    // Not awaited, so the wait before closing starts at once, whatever the launch results in.
    void openOutside(link)
    if (await pause(this.#closed, 1000)) this.#close()
  }
}
