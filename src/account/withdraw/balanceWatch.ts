import { isRefusal } from '#/net/RequestFailure.ts'
import { userService } from '#/services/account/UserService.ts'
import { appGlobals } from '#/store/appGlobals.ts'

/** What can be withdrawn, in fen; nothing until it has come. */
export const withdrawableBalance = () => appGlobals.currentBrokerageUserRecord?.brokeragePrice

/**
 * A withdrawal to which no reply came may have been made all the same. So that the user does not make it twice,
 * the balance is looked at before the next one.
 */
export class BalanceWatch {
  private doubt: { balance: number | undefined } | undefined

  async withdraw<Reply>(request: () => Promise<Reply>): Promise<Reply> {
    this.doubt = { balance: withdrawableBalance() }
    try {
      const reply = await request()
      this.doubt = undefined
      return reply
    } catch (error) {
      if (isRefusal(error)) this.doubt = undefined
      throw error
    }
  }

  /** Whether the last withdrawal seems to have been made without a word. */
  async hasBalanceChanged(): Promise<boolean> {
    if (!this.doubt) return false
    const { balance } = this.doubt
    await userService.refreshBrokerageUserRecord()
    this.doubt = undefined
    return withdrawableBalance() !== balance
  }
}
