import { maskPhoneNumber } from '#/lib/masks.ts'
import type { Fan } from '#/services/team/promoters.ts'

export const keyOfFan = (fan: Fan) => fan.uid ?? fan.id ?? fan

/** The nickname, else the phone number. */
export const nameOfFan = ({ nickname, phone }: Fan) => nickname || phone || '未命名用户'

/** The name with the middle of a phone number hidden. */
export const publicNameOfFan = (fan: Fan) => maskPhoneNumber(nameOfFan(fan))
