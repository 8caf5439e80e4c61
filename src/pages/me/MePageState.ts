import { compareShallow, makeAutoObservable, reaction } from 'mobx'
import { keepTryingNewest } from '#/net/keepTrying.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { userService } from '#/services/account/UserService.ts'
import { contentService } from '#/services/ContentService.ts'
import { askForNewerTemplate, loadTemplatePage, templatePage } from '#/services/startData.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { DirPageState } from '../DirPageState.ts'
import { meComponentViews } from './meComponents.tsx'

/** The user's own page. Its components load what they show; here is what all of them follow. */
export class MePageState {
  readonly page: DirPageState
  /** How often their data have been loaded anew without the rest of the page. */
  userLoads = 0
  readonly #closed: AbortSignal
  /** Whether the server has said who is signed in; `appGlobals` knows who. */
  readonly #answer = new LoadedValue(async () => {
    await userService.loadCurrentUser()
    return true
  })
  readonly #loadUserForSure: () => Promise<unknown>

  constructor(closed: AbortSignal) {
    this.#closed = closed
    this.page = new DirPageState(closed, {
      pageProperty: () => templatePage('user'),
      views: meComponentViews,
      loadProperty: () => loadTemplatePage('user'),
      onRefresh: () => {
        if (this.page.emptiness) void askForNewerTemplate()
        return this.refreshUser()
      },
    })
    this.#loadUserForSure = keepTryingNewest(userService.loadCurrentUser, closed)
    makeAutoObservable(this)
  }

  start() {
    this.page.start()
    void this.refreshUser()
    reaction(
      () => ({ userId: appGlobals.currentUser?.id, changes: userRefreshNotifier.count }),
      ({ userId }, before) => {
        if (userId === before.userId) this.reloadUserData()
        else void this.page.reloadGoodsList()
      },
      // A login changes both, one right after the other.
      { delay: 1, equals: compareShallow, signal: this.#closed },
    )
  }

  /** Why it is not known whether somebody is signed in. */
  get failure() {
    return this.#answer.failure
  }

  get isGuest() {
    return !appGlobals.loggedIn && this.#answer.status === 'ready'
  }

  /** Returns whether the server has said who is signed in. */
  refreshUser(): Promise<boolean> {
    if (appGlobals.currentUser) contentService.fetchAppShare().catch(() => {})
    return this.#answer.refresh()
  }

  /** What belongs to the user may have changed; the goods stay as they are. */
  reloadUserData() {
    this.userLoads++
    this.#loadUserForSure().catch(() => {})
  }

  retry() {
    void this.#answer.retry()
  }
}
