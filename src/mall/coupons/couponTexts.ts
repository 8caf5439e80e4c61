import type { Fen } from '#/lib/money.ts'
import { formatDay } from '#/lib/times.ts'
import { type Coupon, couponStatus } from '#/services/mall/CouponService.ts'

/** Fen as yuan without needless zeros: 10000 → 100, 1990 → 19.9 */
export const couponYuanText = (fen: Fen) => String(fen / 100)

const isAmountOff = ({ discountType }: Coupon) => discountType === 1

export const couponTypeText = (coupon: Coupon) => (isAmountOff(coupon) ? '满减券' : '折扣券')

/** The figure that stands large on a coupon, with its signs: "¥", "5.8", "元" or "", "8.5", "折" */
export function couponValue(coupon: Coupon): { sign: string; figure: string; unit: string } {
  const { discountPrice, discountPercent } = coupon
  return isAmountOff(coupon)
    ? { sign: '¥', figure: couponYuanText(discountPrice), unit: '元' }
    : { sign: '', figure: String(discountPercent / 10), unit: '折' }
}

/** What has to be spent: "满100可用" */
export function couponThresholdText({ usePrice }: Coupon): string {
  return usePrice < 1 ? '无门槛' : `满${couponYuanText(usePrice)}可用`
}

/** What it takes off, and from which sum on: "满100元减10元", "满100元打8.5折" */
export function couponRuleText(coupon: Coupon): string {
  const { figure, unit } = couponValue(coupon)
  return `满${couponYuanText(coupon.usePrice)}元${isAmountOff(coupon) ? '减' : '打'}${figure}${unit}`
}

/** When it can be used; "" when the server doesn't say. */
export function couponValidityText(coupon: Coupon): string {
  const { validityType, fixedEndTerm, validStartTime, validEndTime } = coupon
  if (validityType === 2) return `领取后 ${fixedEndTerm} 天内可用`
  if (!validStartTime || !validEndTime) return ''
  return [validStartTime, validEndTime].map(formatDay).join(' 至 ')
}

/** The state of a coupon that the user holds. */
export function couponStatusText({ status }: Coupon): string {
  if (status === couponStatus.usable) return '可使用'
  return status === couponStatus.used ? '已使用' : '已过期'
}
