import type { Fan } from '#/services/account/FansBrokerageApi.ts'

export const keyOfFan = (fan: Fan) => fan.uid ?? fan.id ?? fan

/** Who has no nickname is known by their phone number. */
export const nameOfFan = ({ nickname, phone }: Fan) => nickname || phone || '未命名用户'
