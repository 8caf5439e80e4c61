import { isRefusal, RequestFailure } from '#/net/RequestFailure.ts'
import { earningsService } from '#/services/account/EarningsService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'

/**
 * The balance before a withdrawal whose reply was lost, which may have been made all the same. It holds for its user
 * also after they have logged in again.
 */
let beforeUnanswered: { userId: number | undefined; fen: number | undefined } | undefined

/** What the user can withdraw, in fen. */
export const withdrawableBalance = {
  /** Undefined until it has loaded. */
  get fen(): number | undefined {
    return appGlobals.currentBrokerageUserRecord?.brokeragePrice
  },

  load: earningsService.refreshBrokerageUserRecord,

  /** Sends a withdrawal, provided that the balance is still the one that the user has seen. */
  async withdraw<Reply>(send: () => Promise<Reply>): Promise<Reply> {
    await this.confirm()
    return this.payOut(send)
  },

  /**
   * Fails when the balance is not the one that the user has seen. Called before each withdrawal, so that none is
   * made twice, whatever pages have been opened and balances loaded since the last one.
   */
  async confirm() {
    const { id } = appGlobals.currentUser ?? {}
    const { userId = id, fen } = beforeUnanswered ?? {}
    const isOfAnotherUser = id !== undefined && userId !== id
    const expected = (isOfAnotherUser ? undefined : fen) ?? this.fen
    await this.load()
    beforeUnanswered = undefined
    if (expected === undefined || expected === this.fen) return
    userRefreshNotifier.notify()
    throw new RequestFailure('余额有变动，请确认后再提现')
  },

  /**
   * Sends a withdrawal, and keeps the balance from before it until the server has answered. All pages reload
   * afterwards.
   */
  async payOut<Reply>(send: () => Promise<Reply>): Promise<Reply> {
    beforeUnanswered = { userId: appGlobals.currentUser?.id, fen: this.fen }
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
