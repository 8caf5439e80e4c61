import { userService } from '#/services/account/UserService.ts'
import { appGlobals } from '#/store/appGlobals.ts'

/**
 * What the user can withdraw. A withdrawal to which no reply came may have been made all the same: so that it is
 * not made twice, the balance is asked for anew before the next one.
 */
export class WithdrawableBalance {
  private isOld = true

  /** Nothing until it has come. */
  get fen(): number | undefined {
    return appGlobals.currentBrokerageUserRecord?.brokeragePrice
  }

  async load() {
    await userService.refreshBrokerageUserRecord()
    this.isOld = false
  }

  /** From now on money may have gone out. */
  expire() {
    this.isOld = true
  }

  /** Whether there is something else than the user has seen. */
  async hasChanged(): Promise<boolean> {
    const seen = this.fen
    if (this.isOld) await this.load()
    return seen !== undefined && seen !== this.fen
  }
}
