import type { ArgumentsOf } from '#/navigator/routes.ts'
import { findOrNull, RequestFailure } from '#/net/RequestFailure.ts'
import { userService } from '#/services/account/UserService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { membershipOf } from '#/store/memberships.ts'
import { readPrefString, removePref, writePrefString } from '#/store/preferences.ts'

/** The membership that the cashier sells. It shows whether a payment has arrived that nobody has reported. */
export class SoldMembership {
  /** Grade and expiry before the first payment. The phone keeps them for a later cashier, too. */
  #former: string | undefined
  #key = ''
  readonly #args: ArgumentsOf<'/cashierPage'>

  constructor(args: ArgumentsOf<'/cashierPage'>) {
    this.#args = args
  }

  /**
   * Whether it has changed since this was first asked. Fails once if it has changed since an earlier cashier, whose
   * payment may have arrived. Of other users, the server doesn't tell.
   */
  async hasChanged(): Promise<boolean> {
    const found = this.#args.user ? undefined : await loadMembership(this.#args.rechargeId)
    if (!found) return false
    if (this.#former === undefined) await this.begin(found)
    return found.state !== this.#former
  }

  private async begin({ key, state }: LoadedMembership) {
    this.#former = state
    this.#key = key
    const kept = await readPrefString(key)
    await writePrefString(key, state)
    if (kept && kept !== state) throw new RequestFailure('会员有变动，上次支付可能已成功，请确认后再支付')
  }

  /** The payment is known to have arrived. */
  settle() {
    void removePref(this.#key)
  }
}

interface LoadedMembership {
  /** The preference for whose and which it is. */
  key: string
  state: string
}

async function loadMembership(rechargeId: string): Promise<LoadedMembership | undefined> {
  const [groups] = await Promise.all([
    findOrNull(userService.fetchUserLevelGrade()),
    userService.loadCurrentUser(),
  ])
  const group = groups?.find(({ list }) => list.some((sold) => sold.rechargeId === rechargeId))
  const { currentUser } = appGlobals
  if (!group || !currentUser) return undefined
  const state = JSON.stringify(membershipOf(currentUser, group))
  return { key: `unreported.${group.key}.${currentUser.id}`, state }
}
