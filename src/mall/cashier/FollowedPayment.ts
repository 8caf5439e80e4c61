import { makeAutoObservable } from 'mobx'
import { askForPayment } from '#/actions/payment/askForPayment.ts'
import { isUnderWay, nextStage, type PaymentNews, type PaymentStage } from '#/actions/payment/paymentStage.ts'
import { pause } from '#/navigator/usePageState.ts'
import { showToast } from '#/ui/showToast.tsx'

/** Brings nothing as long as the server waits for the money. */
type Ask = () => Promise<PaymentNews | undefined>

/** A payment that a page follows to its end, and leaves then: with whatever settles it first, and only once. */
export class FollowedPayment {
  stage: PaymentStage = 'opened'
  private asking = new AbortController()
  private readonly ask: Ask
  private readonly closed: AbortSignal
  private readonly leave: (isPaid: boolean) => void

  constructor(ask: Ask, closed: AbortSignal, leave: (isPaid: boolean) => void) {
    this.ask = ask
    this.closed = closed
    this.leave = leave
    makeAutoObservable<this, 'asking' | 'ask' | 'closed' | 'leave'>(this, {
      ...{ asking: false, ask: false, closed: false, leave: false },
    })
  }

  get isUnderWay(): boolean {
    return isUnderWay(this.stage)
  }

  /** What news tell the user counts only with them: those that change nothing are silent. */
  hear(news: PaymentNews, told = '') {
    if (this.closed.aborted) return
    const before = this.stage
    this.stage = nextStage(before, news)
    if (news === 'returned' && this.stage === 'askedFor') return void this.askForState()
    if (this.stage === before) return
    this.asking.abort()
    showToast(told)
    if (this.stage !== 'opened' && !this.isUnderWay) this.leave(this.stage === 'paid')
  }

  /** Who comes back again has it asked for from the beginning. */
  private async askForState() {
    this.asking.abort()
    this.asking = new AbortController()
    const ended = AbortSignal.any([this.closed, this.asking.signal])
    // The money needs a moment to arrive.
    if (!(await pause(ended, 2000))) return
    const news = await askForPayment(this.ask, ended)
    if (news) this.hear(news)
  }
}
