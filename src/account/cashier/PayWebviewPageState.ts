import type { PaymentEvent } from '#/actions/payment/paymentStage.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { pause } from '#/navigator/usePageState.ts'
import { keepTrying } from '#/net/keepTrying.ts'
import { payApi } from '#/services/account/PayApi.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { WebPage } from '#/ui/web/WebPage.ts'
import { paymentEnd } from './paymentEnd.ts'

export class PayWebviewPageState {
  readonly page: WebPage
  private end: PaymentEvent | undefined
  private readonly args: ArgumentsOf<'/payWebview'>
  private readonly closed: AbortSignal
  private readonly close: (event?: PaymentEvent) => void

  constructor(args: ArgumentsOf<'/payWebview'>, closed: AbortSignal, close: (event?: PaymentEvent) => void) {
    this.args = args
    this.closed = closed
    this.close = close
    // In the phone's browser nobody sees how the payment ends.
    this.page = new WebPage(args.url, closed, () => close('returned'))
  }

  start() {
    const { url, refresh: canPull = true } = this.args
    const trusted = URL.parse(url)?.origin
    void this.page.open({ canPull, trusted, visited: (address) => this.visit(address) })
  }

  /** Also who doesn't wait for the page to close takes along how the payment has ended. */
  leave() {
    this.close(this.end)
  }

  /** Without it the server may not know of the money, so it goes on when the page has closed. */
  private report(address: string) {
    const send = () => payApi.submitRechargeResult(this.args.orderId, address)
    return keepTrying(send, AbortSignal.timeout(120_000)).catch(() => {})
  }

  private async visit(address: string) {
    if (this.end) return
    this.end = paymentEnd(address, appGlobals.payConfig)
    if (!this.end) return
    void this.report(address)
    if (await pause(this.closed, 2000)) this.leave()
  }
}
