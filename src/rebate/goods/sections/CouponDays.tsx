import type { GoodsDetail } from '#/services/platforms/GoodsDetail.ts'
import { couponDay } from './couponDay.ts'

/** From when to when a coupon holds. A day is never torn apart at the end of a line. */
export function CouponDays({ goods }: { goods: GoodsDetail }) {
  return (
    <>
      <span className="inline-block">{couponDay(goods.couponStart)}至</span>
      <span className="inline-block">{couponDay(goods.couponEnd)}</span>
    </>
  )
}
