import type { GiftMoney } from '../../accounts/giftMoney.ts'
import { day } from '../../times.ts'
import { findGoods } from '../platforms/goods.ts'

/** Goods that gift money pays for; of every eighth nothing is left, so there is no subsidy for it either. */
export const giftMoneyGoods = findGoods('tb', { maxPrice: 60, minCoupon: 3 })
  .filter(({ startPrice }) => Number(startPrice) > 0)
  .slice(0, 34)
  .map((goods, index) => ({
    ...goods,
    coupon: index % 8 === 5 ? Number(goods.startPrice) - 1.5 : goods.coupon,
  }))

/** What a user holds after a while: one to be used, one that has expired, one used, and one on a known order. */
export function takenGiftMoney(now = Date.now()): GiftMoney[] {
  return [
    { daysLeft: 1, isUsed: false, isBound: false },
    { daysLeft: -3, isUsed: false, isBound: false },
    { daysLeft: -5, isUsed: true, isBound: false },
    { daysLeft: -9, isUsed: true, isBound: true },
  ].map(({ daysLeft, ...state }, index) => ({
    goodsId: giftMoneyGoods[index + 6]?.goodsId ?? '',
    expired: now + daysLeft * day,
    ...state,
  }))
}
