/*
 * Draws the coupons whose ids the operator put into the property, each with its worth and, outside
 * the two-column form, its name and a button to take it. The ids are joined into one string that
 * goes to the coupon service, and the answer passes through useComponentData together with the
 * count of userRefreshNotifier. That answer steers the rendering: null draws nothing, undefined
 * draws placeholders, a list draws the cards. CouponWorth turns a single coupon into its lines of
 * text.
 */
import { observer } from 'mobx-react-lite'
import { couponValue, couponYuanText } from '#/mall/coupons/couponTexts.ts'
import { takeCoupon } from '#/mall/coupons/takeCoupon.ts'
import { type Coupon, couponService } from '#/services/mall/CouponService.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { Button } from '#/ui/form/Button.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { darkModeTextColor, parseHexColor } from '#/ui/style/colours.ts'
import { toDoubleOr } from '#/ui/style/styleMap.ts'
import { EmptyCards } from '../EmptyCards.tsx'
import { useComponentData } from '../useComponentData.ts'

interface CouponCardProperty {
  /** Of the templates to show. */
  couponIds?: (string | number)[]
  /** 2: side by side, without names and buttons. */
  columns?: number
  space?: number
  /** Of what a coupon is worth. */
  textColor?: string
  button?: { color?: string; bgColor?: string }
  style?: ComponentStyle
}

/** Coupons of the mall that can be taken at once. */
export const DiyCouponCard = observer(function DiyCouponCard({ property }: { property: CouponCardProperty }) {
  // The defaults apply to undefined only, so a missing button becomes an empty object and its
  // colours can be read below without a check.
  const { couponIds = [], textColor = '#E9B461', button = {}, style } = property
  // Ids 3 and 7 become "3,7", and an empty list becomes "", which is tested as "nothing chosen"
  // from here on.
  const ids = couponIds.join()
  // With no ids the loader answers an empty list itself, so the service is not asked. The hook has
  // to run before the early return, as React needs the same hooks in each render.
  const coupons = useComponentData(
    async () => (ids ? couponService.couponServiceListTemplatesByIds(ids) : []),
    userRefreshNotifier.count,
  )
  if (!ids || coupons === null) return null
  const isGrid = toDoubleOr(property.columns) === 2
  // Side by side, this is the gap between columns as given while rows stay 8 apart. In one column
  // it is the gap between rows, and 0 or less gives 8.
  const space = toDoubleOr(property.space)
  return (
    <BuildDiyStyledContainer map={{ ...style, bgColorTheme: 'transparent' }}>
      <div
        className={`grid ${isGrid ? 'grid-cols-2' : ''}`}
        style={isGrid ? { columnGap: space, rowGap: 8 } : { gap: space > 0 ? space : 8 }}
      >
        {!coupons && <EmptyCards ids={couponIds} className="h-22 rounded-[10px]" />}
        {coupons?.map((coupon) => (
          <div key={coupon.id} className="flex min-w-0 items-center rounded-[10px] bg-surface">
            <div
              className={`shrink-0 px-2 py-4 text-center ${isGrid ? 'w-full' : 'w-26'}`}
              style={{ color: darkModeTextColor(textColor, 'var(--main)') }}
            >
              <CouponWorth coupon={coupon} />
            </div>
            {!isGrid && (
              <>
                <span className="h-12.5 w-px shrink-0 bg-line" />
                <p className="line-clamp-2 min-w-0 flex-1 px-3 text-[13px] wrap-anywhere">{coupon.name}</p>
                <Button
                  className="mr-3 px-3.5 py-2 font-semibold text-xs"
                  style={{
                    color: parseHexColor(button.color ?? '#434343'),
                    background: button.bgColor && parseHexColor(button.bgColor),
                  }}
                  onClick={() => takeCoupon(coupon)}
                >
                  立即领取
                </Button>
              </>
            )}
          </div>
        ))}
      </div>
    </BuildDiyStyledContainer>
  )
})

function CouponWorth({ coupon }: { coupon: Coupon }) {
  // A value with a sign is written sign first and drops its unit; without a sign the unit follows
  // the figure.
  const { sign, figure, unit } = couponValue(coupon)
  const { usePrice, totalCount, takeCount } = coupon
  // A totalCount of 0 prints no line about the number left, and a negative one means unlimited.
  // Otherwise 100 in total with 30 taken leaves 70, and 103 taken still gives 0 because of the
  // lower bound.
  return (
    <>
      <p className="font-bold text-2xl leading-tight">{sign ? sign + figure : figure + unit}</p>
      {usePrice > 0 && <p className="text-[11px] opacity-80">满{couponYuanText(usePrice)}元可用</p>}
      {totalCount !== 0 && (
        <p className="text-[10px] opacity-70">
          {totalCount < 0 ? '不限量' : `仅剩 ${Math.max(totalCount - takeCount, 0)} 张`}
        </p>
      )}
    </>
  )
}
