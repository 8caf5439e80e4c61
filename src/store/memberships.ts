import * as v from 'valibot'
import type { Fen } from '#/lib/money.ts'
import { count, fenFromYuan, listOf, needed, number, type Read, record, text } from '#/net/schema.ts'

/** What a paid membership costs and brings. */
const memberPackage = record({
  grade: needed(number),
  /** 0 for what nobody has to buy. */
  money: v.pipe(
    fenFromYuan,
    v.transform((price: Fen = 0) => price),
  ),
  /** In days. */
  validDate: count,
  rechargeId: text,
  /** What the user gets on top for orders of those whom they have invited, and of whom those have; in percent. */
  discountOne: count,
  discountTwo: count,
})

export type ShopMemberPackage = Read<typeof memberPackage>

/** Memberships of one kind. `key` and `expKey` name the fields of a user that hold their grade and until when it is paid. */
export const memberGroup = record({
  name: text,
  key: needed(text),
  expKey: text,
  platform: text,
  list: listOf(memberPackage),
})

export type ShopMemberGroup = Read<typeof memberGroup>

/** What somebody has of it. */
export const membership = record({ grade: count, expiry: text })

export type Membership = Read<typeof membership>

/** The membership of a user; the grade is 0 where the server sends none. */
export function membershipOf(user: object, { key, expKey }: ShopMemberGroup): Membership {
  const fields = user as Record<string, unknown>
  return v.parse(membership, { grade: fields[key], expiry: fields[expKey] })
}
