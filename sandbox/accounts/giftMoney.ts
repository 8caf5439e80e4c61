import type { Account } from './Account.ts'

/** Money of the operator with which a new user has bought goods on Taobao, or may still. */
export interface GiftMoney {
  goodsId: string
  expired: number
  /** It has paid an order, which the user may have handed in. */
  isUsed: boolean
  isBound: boolean
}

/** Each user may take it twice, and once more for every friend whom they have invited. */
export function mayTakeGiftMoney({ giftMoney, fans }: Account): boolean {
  return giftMoney.length < 2 + fans.length
}
