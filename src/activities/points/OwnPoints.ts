import { makeAutoObservable } from 'mobx'
import { keepTryingNewest } from '#/net/keepTrying.ts'
import { loginMissingFailure } from '#/net/RequestFailure.ts'
import { userService } from '#/services/account/UserService.ts'
import { appGlobals } from '#/store/appGlobals.ts'

/** The user's points, for a page that shows or spends them. */
export class OwnPoints {
  /** The points have been loaded, and nothing may have been spent since. */
  private isCertain = false
  readonly #loadForSure: () => Promise<void>

  constructor(closed: AbortSignal) {
    this.#loadForSure = keepTryingNewest(() => this.load(), closed)
    makeAutoObservable(this)
  }

  /** Nothing until they are known; a guest has 0. */
  get value(): number | undefined {
    const { currentUser, loggedIn } = appGlobals
    return currentUser?.point ?? (this.isCertain && !loggedIn ? 0 : undefined)
  }

  /** Until a reply has come, what is known stays. */
  refresh() {
    return this.#loadForSure().catch(() => {})
  }

  /**
   * Runs a request that spends points; answers false, without a request, when there are too few. A request that
   * got no reply may have spent them: then they are loaded anew before the next one.
   */
  async spend(price: number, request: () => Promise<unknown>): Promise<boolean> {
    if (!this.isCertain || this.value === undefined) await this.load()
    if (!appGlobals.loggedIn) throw loginMissingFailure()
    if ((this.value ?? 0) < price) return false
    this.isCertain = false
    await request()
    return true
  }

  private async load() {
    await userService.loadCurrentUser()
    this.isCertain = true
  }
}
