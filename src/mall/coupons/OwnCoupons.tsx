/*
 * Lists the user's coupons of one status, page by page. The controller lives in the page state and
 * asks the server for `status`; it is refreshed when the tab is shown and when `onWealthChange`
 * reports something. The button of a usable coupon opens its detail page by `couponId`, the way in
 * for coupons already held.
 */
import { pushNamedRoute } from '#/navigator/stack.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { type CouponStatus, couponService, couponStatus } from '#/services/mall/CouponService.ts'
import { onWealthChange } from '#/store/notifiers.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { useReloadWhenShown } from '#/ui/tabs/useReloadWhenShown.ts'
import { CouponButton, CouponTicket } from './CouponTicket.tsx'
import { couponStatusText } from './couponTexts.ts'

/** The coupons that the user holds, has used or has let expire. */
export function OwnCoupons({ status }: { status: CouponStatus }) {
  const coupons = usePageState((closed) => {
    const list = new PagedListController((pageNo) => couponService.fetchMyCouponPage({ status, pageNo }))
    // `closed` is handed over with the listener, which ties it to the life of the page.
    onWealthChange(closed, () => list.refresh())
    return list
  })
  useReloadWhenShown(coupons, (list) => list.refresh())
  return (
    <RefreshList
      controller={coupons}
      padding="10px 12px 0"
      emptyText="暂无优惠券"
      emptyIcon="ticket"
      itemBuilder={(_, coupon) => {
        // Goes by the coupon's own status and not by that of the tab. Any other status dims the
        // ticket, disables its button and puts the status text on it.
        const isUsable = coupon.status === couponStatus.usable
        return (
          <div className={isUsable ? '' : 'opacity-55'}>
            <CouponTicket coupon={coupon} active={isUsable}>
              <CouponButton
                label={isUsable ? '立即使用' : couponStatusText(coupon)}
                enabled={isUsable}
                onTap={() => pushNamedRoute('/mallCouponDetailPage', { couponId: coupon.id })}
              />
            </CouponTicket>
          </div>
        )
      }}
    />
  )
}
