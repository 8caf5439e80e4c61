import { makeAutoObservable } from 'mobx'
import { keepTryingNewest } from '#/net/keepTrying.ts'
import { userService } from '#/services/account/UserService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { onWealthChange } from '#/store/notifiers.ts'

/** The user's points, for a page that shows them. They load anew whenever they may have changed. */
export class OwnPoints {
  private hasLoaded = false
  readonly #loadForSure: () => Promise<void>

  constructor(closed: AbortSignal) {
    this.#loadForSure = keepTryingNewest(() => this.load(), closed)
    makeAutoObservable(this)
    onWealthChange(closed, () => this.refresh())
  }

  /** Undefined until they are known; a guest has 0. */
  get value(): number | undefined {
    const { currentUser, loggedIn } = appGlobals
    return currentUser?.point ?? (this.hasLoaded && !loggedIn ? 0 : undefined)
  }

  /** Until a reply has come, what is known stays. */
  refresh() {
    return this.#loadForSure().catch(() => {})
  }

  private async load() {
    await userService.loadCurrentUser()
    this.hasLoaded = true
  }
}
