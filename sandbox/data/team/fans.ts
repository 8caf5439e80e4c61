import { avatar } from '../../pictures/addresses.ts'
import { day, hour } from '../../times.ts'

/** Someone whom the user has invited, or one of their fans has. */
export interface Fan {
  uid: number
  /** The fan who has invited them; 0: the user. */
  inviter: number
  nickname: string
  phone: string
  avatar: string
  /** That of the membership. */
  level: number
  joined: number
  lastSeen: number
}

const names = [
  ...['小满', '阿杰', '爱吃橘子的猫', '13912345678', '', '柚子茶', '每天都要省一点点的二宝妈妈（团购群主）'],
  ...['老周', 'Lily', '木木', '晚风', '桃子', '大力', '一只鱼', '青禾', '豆包不是包', '麦田'],
]

export const fanUid = (index: number) => 900_001 + index

/** How many the user has invited, and how many these have. */
const [direct, invitedByThem, all] = [26, 14, 45]

function inviterOf(index: number): number {
  if (index < direct) return 0
  if (index < direct + invitedByThem) return fanUid((index * 5) % direct)
  return fanUid(direct + (index % invitedByThem))
}

/** The first ones have been there for longer than any order. */
export function invitedFans(now = Date.now()): Fan[] {
  return Array.from({ length: all }, (_, index) => ({
    uid: fanUid(index),
    inviter: inviterOf(index),
    nickname: names[index % names.length] ?? '',
    phone: `1${36_000_000_00 + index * 7_919_377}`,
    avatar: index % 6 === 5 ? '' : avatar(index + 4),
    level: index % 5 === 1 ? 5 : 1,
    joined: now - (400 - index * 8) * day,
    lastSeen: now - index * 17 * hour,
  }))
}
