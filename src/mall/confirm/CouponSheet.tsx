/*
 * Shows coupons in two groups, those that match the order and those that do not, and lets the user
 * pick at most one of the first group. The pick stays in local state until the confirm button
 * closes the sheet with it; showCouponSheet hands that result to its caller.
 */
import { useState } from 'react'
import { useClose } from '#/navigator/useEntry.ts'
import type { Coupon } from '#/services/mall/CouponService.ts'
import { Sheet } from '#/ui/dialogs/Sheet.tsx'
import { showBottomSheet } from '#/ui/dialogs/showAppDialog.tsx'
import { BottomSafeButton } from '#/ui/form/BottomSafeButton.tsx'
import { SelectionMark } from '#/ui/icons/SelectionMark.tsx'
import { EmptyStateView } from '#/ui/list/EmptyStateView.tsx'
import { CouponTicket } from '../coupons/CouponTicket.tsx'

/**
 * An object around the id keeps two answers apart: { couponId: undefined } means that the user
 * wants no coupon, plain undefined that the sheet was closed without an answer.
 */
interface CouponChoice {
  couponId: number | undefined
}

/** Lets the user choose one coupon or none; undefined when the user closes it without a choice. */
export function showCouponSheet(coupons: Coupon[], couponId: number | undefined) {
  return showBottomSheet<CouponChoice>(<CouponSheet coupons={coupons} couponId={couponId} />)
}

function CouponSheet({ coupons, couponId }: { coupons: Coupon[] } & CouponChoice) {
  const close = useClose()
  // Starts with the coupon in use, so confirming at once gives back the same choice.
  const [chosen, choose] = useState(couponId)
  const usable = coupons.filter(({ match }) => match)
  // These are drawn without a button and cannot be picked. The reason for the mismatch takes the
  // place of the description, on a copy, so the coupon itself stays as it was.
  const others = coupons.filter(({ match }) => !match)
  return (
    <Sheet
      title="优惠券"
      forCards
      bottomButton={
        <BottomSafeButton
          label="确认"
          height={44}
          cornerRadius={22}
          onTap={() => close({ couponId: chosen })}
        />
      }
    >
      <div className="p-3">
        {coupons.length === 0 && <EmptyStateView message="暂无优惠券" />}
        {usable.length > 0 && <h3 className="pb-2 text-muted">可使用优惠券</h3>}
        {usable.map((coupon) => {
          const { id, name } = coupon
          // A tap on the chosen coupon clears the choice and a tap on another replaces it: with 7
          // chosen, tapping 7 gives undefined and tapping 9 gives 9.
          const isChosen = id === chosen
          return (
            <div key={id}>
              <CouponTicket coupon={coupon} active>
                <button
                  type="button"
                  aria-label={name}
                  aria-pressed={isChosen}
                  className="after:absolute after:inset-0 after:rounded-xl after:border-[1.5px] after:border-transparent aria-pressed:after:border-main"
                  onClick={() => choose(isChosen ? undefined : id)}
                >
                  <SelectionMark on={isChosen} />
                </button>
              </CouponTicket>
            </div>
          )
        })}
        {others.length > 0 && <h3 className="pt-1 pb-2 text-muted">不可使用优惠券</h3>}
        {others.map((coupon) => (
          <div key={coupon.id} className="opacity-50">
            <CouponTicket
              coupon={{ ...coupon, description: coupon.mismatchReason || '未达到使用门槛' }}
              active={false}
            >
              {null}
            </CouponTicket>
          </div>
        ))}
      </div>
    </Sheet>
  )
}
