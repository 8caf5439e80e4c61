import { makeAutoObservable } from 'mobx'
import { newestWeChatPayment, type WeChatPayment } from '#/bridge/weChat.ts'
import { showToast } from '#/ui/showToast.tsx'
import { isUnderWay, nextStage, type PaymentEvent, type PaymentStage } from './paymentStage.ts'

/** How a try to pay has ended. */
export interface PaymentOutcome {
  /** Without one the result is still to come, as from WeChat. */
  event?: PaymentEvent
  /** Shown to the user. */
  message?: string
}

/** Finds out how a payment has ended when the user is back from another app without a result. `ended` cancels it. */
type Ask = (ended: AbortSignal) => Promise<PaymentEvent | undefined>

/** The payment of a page. Results come from apps and the server; the first that settles it calls `settle`, once. */
export class FollowedPayment {
  stage: PaymentStage = 'opened'
  #asking = new AbortController()
  #tries = 0
  /** What this page has asked WeChat for last. */
  #inWeChat: WeChatPayment | undefined
  readonly #ask: Ask
  readonly #closed: AbortSignal
  readonly #settle: (isPaid: boolean) => void

  constructor(ask: Ask, closed: AbortSignal, settle: (isPaid: boolean) => void) {
    this.#ask = ask
    this.#closed = closed
    this.#settle = settle
    makeAutoObservable(this)
  }

  get isUnderWay(): boolean {
    return isUnderWay(this.stage)
  }

  /** Whether a report of WeChat is about this payment. All pages hear it, and it tells of the last payment. */
  isInWeChat(): boolean {
    return this.#inWeChat !== undefined && this.#inWeChat === newestWeChatPayment()
  }

  /** Starts a try with `pay`. Once another try has begun, the result of this one counts only if it is 'paid'. */
  async handOver(pay: () => Promise<PaymentOutcome>) {
    this.handleEvent('handedOver')
    const turn = ++this.#tries
    const { event, message } = await pay()
    if (!event) this.#inWeChat = newestWeChatPayment()
    if (event && (event === 'paid' || turn === this.#tries)) this.handleEvent(event, message)
  }

  /** Shows `message` only if the event changes the stage. */
  handleEvent(event: PaymentEvent, message = '') {
    if (this.#closed.aborted) return
    const before = this.stage
    this.stage = nextStage(before, event)
    if (event === 'returned' && this.stage === 'checking') return void this.askForState()
    if (this.stage === before) return
    this.#asking.abort()
    showToast(message)
    if (this.stage !== 'opened' && !this.isUnderWay) this.#settle(this.stage === 'paid')
  }

  /** Each time the user comes back, a new check replaces the one that is running. */
  private async askForState() {
    this.#asking.abort()
    this.#asking = new AbortController()
    const ended = AbortSignal.any([this.#closed, this.#asking.signal])
    const event = await this.#ask(ended)
    if (event && !ended.aborted) this.handleEvent(event)
  }
}
