/*
 * Turns the coupon fields of the goods into one wide button: the amount, the days it holds, and a
 * label that invites to claim it. It keeps no state, and a tap anywhere on it runs the caller's
 * `onTap`.
 */
import type { GoodsDetail } from '#/services/platforms/GoodsDetail.ts'
import { CouponDays } from './CouponDays.tsx'

interface BuildDetailCouponCardProps {
  goods: GoodsDetail
  onTap: () => void
}

/** A coupon that holds for some days; nothing when there is none. */
export function BuildDetailCouponCard({ goods, onTap }: BuildDetailCouponCardProps) {
  const { coupon = 0, couponStart, couponEnd } = goods
  // One known day is enough: a coupon of 20 with only `couponEnd` shows, while 20 with neither
  // day, or 0 with both, gives nothing.
  if (coupon <= 0 || !(couponStart || couponEnd)) return null
  return (
    <button
      type="button"
      className="flex w-full items-center gap-2 rounded-xl bg-main/10 py-3 pr-3 pl-4 text-left active:brightness-97"
      onClick={onTap}
    >
      <span className="font-semibold text-main">
        ¥<span className="text-2xl min-[360px]:text-3xl">{coupon}</span>
      </span>
      <span className="min-w-0 flex-1 border-main/20 border-l border-dashed pl-2">
        <span className="block break-keep font-medium text-[13px]">
          优惠券
          <wbr />
          使用期限
        </span>
        <span className="mt-0.5 block text-muted text-xs">
          <CouponDays goods={goods} />
        </span>
      </span>
      <span className="shrink-0 rounded-full bg-main px-3 py-2 font-medium text-on-main">立即领券</span>
    </button>
  )
}
