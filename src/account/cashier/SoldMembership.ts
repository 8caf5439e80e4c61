import * as v from 'valibot'
import { parseJson } from '#/lib/json.ts'
import { serverNow } from '#/lib/serverClock.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { findOrNull, RequestFailure } from '#/net/RequestFailure.ts'
import { count, record } from '#/net/schema.ts'
import { userService } from '#/services/account/UserService.ts'
import { type Membership, membership, membershipOf } from '#/store/memberships.ts'
import { PaymentNote } from '../funds/PaymentNote.ts'
import { isPaidSince } from '../membership/packages/packageRules.ts'

/** Null where it was not known; so is a damaged one. `at`: when it was noted. */
const noted = v.fallback(v.nullable(v.intersect([membership, record({ at: count })])), null)

/** Money that was paid has arrived after an hour. */
const arrivalTime = 3_600_000

/** The membership that the cashier sells. It shows whether a payment has arrived that nobody has reported. */
export class SoldMembership {
  readonly note: PaymentNote
  /** Nobody has said how the last payment has ended. */
  isLeftOpen = false
  /** As it was last loaded; undefined where the server doesn't tell, as of other users. */
  #present: Membership | undefined
  readonly #args: ArgumentsOf<'/cashierPage'>

  constructor(args: ArgumentsOf<'/cashierPage'>) {
    const { platform, user } = args
    this.#args = args
    this.note = new PaymentNote(`membership.${platform}${user ? `.${user.uid}` : ''}`)
  }

  /**
   * Whether a payment without an answer has arrived: `paid` if it was made in this cashier, `perhaps` if nobody knows.
   * Only whoever has such a payment has to wait until this loads.
   */
  async findPayment(): Promise<'paid' | 'perhaps' | undefined> {
    const { user, rechargeId } = this.#args
    const [loaded] = await Promise.allSettled([user ? undefined : loadMembership(rechargeId)])
    const present = loaded.status === 'fulfilled' ? loaded.value : undefined
    this.#present = present
    const note = await this.note.read()
    if (!note) return undefined
    const before = v.parse(noted, parseJson(note))
    if (before && loaded.status === 'rejected') throw loaded.reason
    if (!before || !present) return 'perhaps'
    const { isOwn } = this.note
    if (isPaidSince(before, present)) return isOwn ? 'paid' : 'perhaps'
    // Money needs a while to arrive. Until then only what the user has ended here counts as not paid.
    const isOver = serverNow() - before.at > arrivalTime
    // Else it would seem new again after a payment that comes to nothing.
    if (isOver && !isOwn) await this.note.forget()
    return isOver || (isOwn && !this.isLeftOpen) ? undefined : 'perhaps'
  }

  /** To be called before a payment is handed over. */
  notePayment() {
    this.isLeftOpen = false
    return this.note.write(JSON.stringify(this.#present ? { ...this.#present, at: serverNow() } : null))
  }

  /**
   * The user pays again, though an earlier payment may still arrive. It stays noted, except for a friend: there it would
   * never show, and the user would be asked about it at each further try.
   */
  noteAgreement() {
    return this.#args.user ? this.note.forget() : this.notePayment()
  }
}

async function loadMembership(rechargeId: string): Promise<Membership | undefined> {
  const [groups, user] = await Promise.all([
    findOrNull(userService.fetchUserLevelGrade()),
    userService.loadCurrentUser(),
  ])
  if (!user) throw new RequestFailure()
  const group = groups?.find(({ list }) => list.some((sold) => sold.rechargeId === rechargeId))
  return group && membershipOf(user, group)
}
