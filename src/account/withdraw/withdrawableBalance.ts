import { isRefusal } from '#/net/RequestFailure.ts'
import { earningsService } from '#/services/account/EarningsService.ts'
import { appGlobals } from '#/store/appGlobals.ts'

/** What there was before a withdrawal that the server has not answered: it may have been made all the same. */
let beforeUnanswered: number | undefined

/** What the user can withdraw, in fen. */
export const withdrawableBalance = {
  /** Nothing until it has come. */
  get fen(): number | undefined {
    return appGlobals.currentBrokerageUserRecord?.brokeragePrice
  },

  load: earningsService.refreshBrokerageUserRecord,

  /**
   * Whether there is something else than the user reckons with. Asked before each withdrawal, so that none is
   * made twice, whatever pages have been opened and balances loaded since the last one.
   */
  async hasChanged(): Promise<boolean> {
    const expected = beforeUnanswered ?? this.fen
    await this.load()
    beforeUnanswered = undefined
    return expected !== undefined && expected !== this.fen
  },

  /** Sends a withdrawal, and remembers it for as long as the server has not answered. */
  async payOut<Reply>(send: () => Promise<Reply>): Promise<Reply> {
    beforeUnanswered = this.fen
    try {
      const reply = await send()
      beforeUnanswered = undefined
      return reply
    } catch (error) {
      if (isRefusal(error)) beforeUnanswered = undefined
      throw error
    }
  },
}
