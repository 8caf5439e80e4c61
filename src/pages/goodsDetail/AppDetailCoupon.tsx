/*
 * Draws the coupon of the page's goods as one wide button, with the operator's texts around the
 * amount. The goods and the purchase both come from the page context, so it throws outside a goods
 * page.
 */
import { observer } from 'mobx-react-lite'
import { CouponDays } from '#/rebate/goods/sections/CouponDays.tsx'
import type { ComponentStyle } from '#/store/template.ts'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { darkModeTextColor } from '#/ui/style/colours.ts'
import { useDetailPage } from './DetailPageContext.ts'

interface CouponProperty {
  textColor?: string
  couponPrefix?: string
  couponText?: string
  buttonText?: string
  style?: ComponentStyle
}

/** The coupon of the goods; nothing when there is none. A tap buys with it. */
export const AppDetailCoupon = observer(function AppDetailCoupon({ property }: { property: CouponProperty }) {
  // A default replaces a missing text, not an empty one: '' stays empty.
  const { textColor, couponPrefix = '¥', couponText = '优惠券使用期限', buttonText = '立即领券' } = property
  const { goods, actions } = useDetailPage()
  const { coupon = 0, couponStart, couponEnd } = goods
  // A missing coupon counts as 0 and, like a negative one, leaves no container behind.
  if (coupon <= 0) return null
  // The dates need both a start and an end. Without them the middle span is empty but still grows,
  // which keeps the button text at the right edge.
  return (
    <BuildDiyStyledContainer map={property.style}>
      <button
        type="button"
        className="flex w-full items-center gap-2 px-2 font-bold active:opacity-60"
        style={{ color: darkModeTextColor(textColor, 'var(--main)') }}
        onClick={() => actions.buy()}
      >
        <span className="text-base">
          {couponPrefix}
          <span className="text-2xl">{coupon}</span>
        </span>
        <span className="min-w-0 flex-1 space-y-1">
          {couponStart && couponEnd && (
            <>
              <span className="block">{couponText}</span>
              <span className="block font-normal text-xs">
                <CouponDays goods={goods} />
              </span>
            </>
          )}
        </span>
        {buttonText}
      </button>
    </BuildDiyStyledContainer>
  )
})
