/*
 * Draws a coupon as a ticket, with its worth on the left and its name, validity and description on
 * the right. The texts come from the helpers in `couponTexts`, and the caller supplies what stands
 * at the lower right as `children`. `CouponButton` is a small button made for that place.
 */
import type { ReactNode } from 'react'
import type { Coupon } from '#/services/mall/CouponService.ts'
import { Button } from '#/ui/form/Button.tsx'
import { couponThresholdText, couponTypeText, couponValidityText, couponValue } from './couponTexts.ts'

interface CouponTicketProps {
  coupon: Coupon
  /** False: it is shown in grey. */
  active: boolean
  /**
   * Without it the ticket has no button of its own and doesn't react to taps.
   */
  onTap?: () => void
  /** What can be done with it. */
  children: ReactNode
}

/** A coupon in a list: what it is worth on the left of a dashed line, what it is on the right. */
export function CouponTicket({ coupon, active, onTap, children }: CouponTicketProps) {
  const { sign, figure, unit } = couponValue(coupon)
  const validity = couponValidityText(coupon)
  // The button for `onTap` is a sibling stretched over the ticket, not a wrapper, because
  // `children` may contain a button and HTML forbids nesting them. It is positioned against the
  // article, which therefore has to stay `relative`. On the left, border and backgrounds derive
  // from the text colour, so `active` switches them all with one class. Figures longer than four
  // characters get smaller type: "1000" stays at 26px, "12.50" shrinks to fit the narrow column.
  return (
    <article className="relative mb-2.5 flex overflow-hidden rounded-xl bg-surface">
      {onTap && (
        <button
          type="button"
          aria-label={`${coupon.name} 详情`}
          className="absolute inset-0 active:bg-fill"
          onClick={onTap}
        />
      )}
      <div
        className={`flex w-26 shrink-0 flex-col items-center justify-center gap-1 border-current/30 border-r border-dashed bg-current/8 px-1 py-3 text-[11px] ${active ? 'text-main' : 'text-muted'}`}
      >
        <span className="rounded-sm bg-current/12 px-1.5">{couponTypeText(coupon)}</span>
        <span className="whitespace-nowrap">
          {sign}
          <strong className={`mx-px ${figure.length > 4 ? 'text-xl' : 'text-[26px]'} leading-tight`}>
            {figure}
          </strong>
          {unit}
        </span>
        <span>{couponThresholdText(coupon)}</span>
      </div>
      <div className="flex min-w-0 flex-1 flex-col gap-1 p-3 text-[11px] text-muted">
        <h2 className="line-clamp-2 font-semibold text-sm text-text wrap-anywhere">{coupon.name}</h2>
        {validity && <p>{validity}</p>}
        <div className="mt-auto flex items-center gap-2">
          <p className="min-w-0 flex-1 truncate">{coupon.description}</p>
          {children}
        </div>
      </div>
    </article>
  )
}

/**
 * The caller sets label and state together, so a disabled button can say why the coupon can't be
 * taken.
 */
interface CouponButtonProps {
  label: string
  enabled: boolean
  onTap: () => void
}

export function CouponButton({ label, enabled, onTap }: CouponButtonProps) {
  // Keeps no state: `enabled` is simply inverted for `Button`.
  return (
    <Button disabled={!enabled} className="px-3.5 py-1.5 text-xs" onClick={onTap}>
      {label}
    </Button>
  )
}
