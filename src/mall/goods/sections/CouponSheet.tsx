/*
 * Lists the coupons for the goods in a bottom sheet and lets the user take them. The sheet reads
 * the list held by the goods state and writes changes back to it, so other observers of that list
 * follow as well.
 */
import { observer } from 'mobx-react-lite'
import { couponRuleText, couponValidityText } from '#/mall/coupons/couponTexts.ts'
import { takeCoupon, untakeableText } from '#/mall/coupons/takeCoupon.ts'
import { useClose } from '#/navigator/useEntry.ts'
import type { Coupon } from '#/services/mall/CouponService.ts'
import { Sheet } from '#/ui/dialogs/Sheet.tsx'
import { showBottomSheet } from '#/ui/dialogs/showAppDialog.tsx'
import { Button } from '#/ui/form/Button.tsx'
import type { GoodsForUser } from '../GoodsForUser.ts'

/** Offers the coupons that were made for the goods. */
export function showCouponSheet(goods: GoodsForUser) {
  return showBottomSheet(<CouponSheet goods={goods} />)
}

const CouponSheet = observer(function CouponSheet({ goods }: { goods: GoodsForUser }) {
  const close = useClose()
  const take = async (coupon: Coupon) => {
    // Passed to takeCoupon to put the changed coupon in the place of the old one with the same id,
    // leaving the order as it was. If no list is there, an empty one is set.
    const show = (taken: Coupon) =>
      goods.coupons.settle(goods.coupons.value?.map((other) => (other.id === taken.id ? taken : other)) ?? [])
    // The sheet closes only if takeCoupon answers with true; the list is loaded again in both
    // cases, without waiting for it.
    if (await takeCoupon(coupon, show)) close()
    void goods.coupons.refresh()
  }
  return (
    <Sheet title="优惠券">
      <ul className="space-y-2.5 p-4">
        {goods.coupons.value?.map((coupon) => (
          <CouponSheetItem key={coupon.id} coupon={coupon} onTake={() => take(coupon)} />
        ))}
      </ul>
    </Sheet>
  )
})

/**
 * A coupon that can not be taken stays listed, with its button disabled and the reason as the
 * label.
 */
function CouponSheetItem({ coupon, onTake }: { coupon: Coupon; onTake: () => void }) {
  const validity = couponValidityText(coupon)
  return (
    <li className="flex items-center gap-3 rounded-lg border border-main/30 p-3">
      <div className="min-w-0 flex-1">
        <p className="font-medium text-main">{couponRuleText(coupon)}</p>
        {validity && <p className="mt-1 text-[11px] text-muted">{validity}</p>}
      </div>
      <Button disabled={!coupon.canTake} className="px-4 py-1.5 text-xs" onClick={onTake}>
        {coupon.canTake ? '领取' : untakeableText(coupon)}
      </Button>
    </li>
  )
}
