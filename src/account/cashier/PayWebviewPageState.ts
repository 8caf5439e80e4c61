import type { PaymentEvent } from '#/actions/payment/paymentStage.ts'
import { pause } from '#/lib/timers.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { keepTrying } from '#/net/keepTrying.ts'
import { payApi } from '#/services/account/PayApi.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { WebPage } from '#/ui/web/WebPage.ts'
import { paymentEnd } from './paymentEnd.ts'

export class PayWebviewPageState {
  readonly page: WebPage
  #end: PaymentEvent | undefined
  readonly #args: ArgumentsOf<'/payWebview'>
  readonly #closed: AbortSignal
  readonly #close: (event?: PaymentEvent) => void

  constructor(args: ArgumentsOf<'/payWebview'>, closed: AbortSignal, close: (event?: PaymentEvent) => void) {
    this.#args = args
    this.#closed = closed
    this.#close = close
    // When the page opens in the phone's browser instead, the result of the payment stays unknown.
    this.page = new WebPage(args.url, closed, () => close('returned'))
  }

  start() {
    const { url, refresh: canPull = true } = this.#args
    const trusted = URL.parse(url)?.origin
    void this.page.open({ canPull, trusted, visited: (address) => this.visit(address) })
  }

  /** Closes the page with the result of the payment, also when the user leaves before it closes by itself. */
  leave() {
    this.#close(this.#end)
  }

  /** The server may learn of the payment only from this report, so it is retried even after the page has closed. */
  private report(address: string) {
    const send = () => payApi.submitRechargeResult(this.#args.orderId, address)
    return keepTrying(send, AbortSignal.timeout(120_000)).catch(() => {})
  }

  private async visit(address: string) {
    if (this.#end) return
    this.#end = paymentEnd(address, appGlobals.payConfig)
    if (!this.#end) return
    void this.report(address)
    if (await pause(this.#closed, 2000)) this.leave()
  }
}
