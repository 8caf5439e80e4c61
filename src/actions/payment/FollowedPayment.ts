import { makeAutoObservable } from 'mobx'
import { showToast } from '#/ui/showToast.tsx'
import { isUnderWay, nextStage, type PaymentNews, type PaymentStage } from './paymentStage.ts'

/** What has become of a payment, and what the user is told about it. */
export interface Outcome {
  /** Nothing: it is still to be heard. */
  news?: PaymentNews
  told?: string
}

/** Finds out what has become of a payment whose payer is back without an answer, unless `ended` aborts. */
type Ask = (ended: AbortSignal) => Promise<PaymentNews | undefined>

/** A payment that a page follows to its end, with whatever settles it first, and only once. */
export class FollowedPayment {
  stage: PaymentStage = 'opened'
  #asking = new AbortController()
  #tries = 0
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

  /** Has someone else take the money. Of an earlier try only the money counts, not that it was called off. */
  async handOver(pay: () => Promise<Outcome>) {
    this.hear('handedOver')
    const turn = ++this.#tries
    const { news, told } = await pay()
    if (news && (news === 'paid' || turn === this.#tries)) this.hear(news, told)
  }

  /** What news tell the user counts only with them: those that change nothing are silent. */
  hear(news: PaymentNews, told = '') {
    if (this.#closed.aborted) return
    const before = this.stage
    this.stage = nextStage(before, news)
    if (news === 'returned' && this.stage === 'askedFor') return void this.askForState()
    if (this.stage === before) return
    this.#asking.abort()
    showToast(told)
    if (this.stage !== 'opened' && !this.isUnderWay) this.#settle(this.stage === 'paid')
  }

  /** Who comes back again has it asked for from the beginning. */
  private async askForState() {
    this.#asking.abort()
    this.#asking = new AbortController()
    const ended = AbortSignal.any([this.#closed, this.#asking.signal])
    const news = await this.#ask(ended)
    if (news && !ended.aborted) this.hear(news)
  }
}
