/*
 * Subtracts a coupon from a price in fen.
 */
import { formatCentsAsYuan, type Yuan, yuanToFen } from '#/lib/money.ts'

/** For platforms that send prices before the coupon. */
export function takeOffCoupon<Goods extends { endPrice?: string }>(
  goods: Goods,
  coupon: Yuan | string | undefined,
): Goods {
  const [price, discount] = [yuanToFen(goods.endPrice), yuanToFen(coupon)]
  // Without a price, or with a coupon that reaches it, the goods come back unchanged.
  return price && discount && price > discount
    ? { ...goods, endPrice: formatCentsAsYuan(price - discount) }
    : goods
}
