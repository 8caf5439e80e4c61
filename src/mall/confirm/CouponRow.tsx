/*
 * Shows the state of the coupon choice in one row and opens the coupon sheet on a tap. The answer
 * goes to pricing.choose, and the row follows the pricing from there.
 */
import { observer } from 'mobx-react-lite'
import { yuanText } from '#/lib/money.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { showCouponSheet } from './CouponSheet.tsx'
import type { OrderPricing } from './OrderPricing.ts'

/** The coupon of the order, or how many could be used. Orders in an activity take none. */
export const CouponRow = observer(function CouponRow({ pricing }: { pricing: OrderPricing }) {
  const { settlement, choices } = pricing
  // Also true while there is no settlement, as the type is then undefined.
  if (settlement.value?.type !== 0) return null
  const { coupons, price } = settlement.value
  const usable = coupons.filter(({ match }) => match).length
  // A chosen coupon that takes nothing off counts as unused; the text then falls back to the
  // number of usable ones.
  const isUsed = choices.couponId !== undefined && price.couponPrice > 0
  const text = isUsed ? `-${yuanText(price.couponPrice)}` : usable ? `${usable} 张可用` : '暂无可用优惠券'

  async function choose() {
    const choice = await showCouponSheet(coupons, choices.couponId)
    // Confirming without a coupon gives an object whose couponId is undefined; it passes this test
    // and clears the coupon. Closing the sheet gives no object and changes nothing.
    if (choice) await pricing.choose(choice)
  }

  return (
    <button
      type="button"
      className="flex min-h-12 shrink-0 items-center gap-1 rounded-xl bg-surface px-4 text-[15px] active:opacity-60"
      onClick={choose}
    >
      优惠券
      <span className={`ml-auto ${isUsed || usable ? 'text-main' : 'text-muted'}`}>{text}</span>
      <Icon name="chevronRight" size={18} colour="var(--faint)" />
    </button>
  )
})
