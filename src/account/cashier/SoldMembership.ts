import type { ArgumentsOf } from '#/navigator/routes.ts'
import { findOrNull } from '#/net/RequestFailure.ts'
import { userService } from '#/services/account/UserService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { membershipOf } from '#/store/memberships.ts'

/** The membership that the cashier sells. It shows whether a payment has arrived that nobody has reported. */
export class SoldMembership {
  /** Grade and expiry before the first payment. */
  #former: string | undefined
  readonly #args: ArgumentsOf<'/cashierPage'>

  constructor(args: ArgumentsOf<'/cashierPage'>) {
    this.#args = args
  }

  /** Whether it has changed since this was first asked. Of other users, the server doesn't tell. */
  async hasChanged(): Promise<boolean> {
    const present = this.#args.user ? undefined : await loadMembership(this.#args.rechargeId)
    this.#former ??= present
    return present !== undefined && present !== this.#former
  }
}

async function loadMembership(rechargeId: string): Promise<string | undefined> {
  const [groups] = await Promise.all([
    findOrNull(userService.fetchUserLevelGrade()),
    userService.loadCurrentUser(),
  ])
  const group = groups?.find(({ list }) => list.some((sold) => sold.rechargeId === rechargeId))
  const { currentUser } = appGlobals
  return group && currentUser && JSON.stringify(membershipOf(currentUser, group))
}
