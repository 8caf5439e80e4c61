import { maskPhoneNumber } from '#/lib/masks.ts'
import { count, flag, id, type Read, record, text } from '#/net/schema.ts'

/** The signed-in user, as the server describes them. */
export const currentUser = record({
  /** 0 when the server does not send it. */
  id: id,
  nickname: text,
  avatar: text,
  mobile: text,
  /** For papers; the same number, where there is one. */
  phone: text,
  realName: text,
  aliProfile: text,
  point: count,
  isAgent: flag,
  /** What the user gets when somebody whom they have invited joins, and when one of theirs does; in percent. */
  storeBrokerageRatio: count,
  storeBrokerageTwo: count,
})

export type CurrentUser = Read<typeof currentUser>

/** Who has no nickname is known by their phone number; a part of it stays hidden. */
export function userDisplayName({ nickname, mobile }: CurrentUser): string {
  return maskPhoneNumber(nickname || mobile)
}
