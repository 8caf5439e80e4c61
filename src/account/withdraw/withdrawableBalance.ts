import { reaction } from 'mobx'
import { isRefusal, RequestFailure } from '#/net/RequestFailure.ts'
import { earningsService } from '#/services/account/EarningsService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'

/** What there was before a withdrawal that the server has not answered: it may have been made all the same. */
let beforeUnanswered: number | undefined

// Another user has another balance.
reaction(
  () => appGlobals.userChanges,
  () => {
    beforeUnanswered = undefined
  },
)

/** What the user can withdraw, in fen. */
export const withdrawableBalance = {
  /** Nothing until it has come. */
  get fen(): number | undefined {
    return appGlobals.currentBrokerageUserRecord?.brokeragePrice
  },

  load: earningsService.refreshBrokerageUserRecord,

  /** Sends a withdrawal, if there is what the user reckons with. */
  async withdraw<Reply>(send: () => Promise<Reply>): Promise<Reply> {
    await this.confirm()
    return this.payOut(send)
  },

  /**
   * Fails when there is something else than the user reckons with. Asked before each withdrawal, so that none is
   * made twice, whatever pages have been opened and balances loaded since the last one.
   */
  async confirm() {
    const expected = beforeUnanswered ?? this.fen
    await this.load()
    beforeUnanswered = undefined
    if (expected === undefined || expected === this.fen) return
    userRefreshNotifier.notify()
    throw new RequestFailure('余额有变动，请确认后再提现')
  },

  /** Sends a withdrawal, and remembers it for as long as the server has not answered. Then all pages load anew. */
  async payOut<Reply>(send: () => Promise<Reply>): Promise<Reply> {
    beforeUnanswered = this.fen
    try {
      const reply = await send()
      beforeUnanswered = undefined
      return reply
    } catch (error) {
      if (isRefusal(error)) beforeUnanswered = undefined
      throw error
    } finally {
      userRefreshNotifier.notify()
    }
  },
}
