/*
 * Shows a coupon's name, rule and validity around one large button. The presence of `onTake`
 * decides between two uses: an offer that can be taken, or a held coupon whose status the button
 * merely displays.
 */
import { type Coupon, couponStatus } from '#/services/mall/CouponService.ts'
import { couponRuleText, couponStatusText, couponValidityText } from './couponTexts.ts'
import { untakeableText } from './takeCoupon.ts'

interface CouponHeadProps {
  coupon: Coupon
  /** Takes the coupon. Without it the coupon is one that the user holds. */
  onTake?: () => void
}

export function CouponHead({ coupon, onTake }: CouponHeadProps) {
  const validity = couponValidityText(coupon)
  const takeLabel = coupon.canTake ? '立即领取' : untakeableText(coupon)
  // Decides the colours only. A held coupon that is usable looks bright although its button is
  // disabled, as there is nothing to take.
  const isOfUse = onTake ? coupon.canTake : coupon.status === couponStatus.usable
  // The validity line is left out when its text is empty.
  return (
    <header className="flex flex-col items-center gap-3 bg-linear-to-b from-main to-main/75 px-4 py-8 text-center text-on-main">
      <h1 className="font-bold text-xl wrap-anywhere">{coupon.name}</h1>
      <p className="text-base">{couponRuleText(coupon)}</p>
      <button
        type="button"
        disabled={!onTake || !coupon.canTake}
        className={`mt-1 h-11 w-52 rounded-full font-semibold text-base enabled:active:brightness-95 ${isOfUse ? 'bg-on-main text-main' : 'bg-on-main/25'}`}
        onClick={onTake}
      >
        {onTake ? takeLabel : couponStatusText(coupon)}
      </button>
      {validity && <p className="text-xs opacity-80">有效期：{validity}</p>}
    </header>
  )
}
