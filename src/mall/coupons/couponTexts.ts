import { format } from 'date-fns'
import type { Coupon } from '#/services/mall/CouponService.ts'

/** Fen as short as they can be told: 10000 → 100, 1990 → 19.9 */
export const couponYuanText = (fen: number) => String(fen / 100)

/** What it takes off, and from which sum on: "满100元减10元", "满100元打8.5折" */
export function couponRuleText({ usePrice, discountType, discountPrice, discountPercent }: Coupon): string {
  const off = discountType === 1 ? `减${couponYuanText(discountPrice)}元` : `打${discountPercent / 10}折`
  return `满${couponYuanText(usePrice)}元${off}`
}

/** When it can be used; "" when that is not told. */
export function couponValidityText(coupon: Coupon): string {
  const { validityType, fixedEndTerm, validStartTime, validEndTime } = coupon
  if (validityType === 2) return `领取后 ${fixedEndTerm} 天内可用`
  if (!validStartTime || !validEndTime) return ''
  return [validStartTime, validEndTime].map((day) => format(day, 'yyyy-MM-dd')).join(' 至 ')
}
