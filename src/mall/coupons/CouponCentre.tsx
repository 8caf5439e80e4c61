import { pushNamedRoute } from '#/navigator/stack.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { type Coupon, couponService } from '#/services/mall/CouponService.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { CouponButton, CouponTicket } from './CouponTicket.tsx'
import { takeCoupon } from './takeCoupon.ts'

class CouponCentreState {
  readonly templates = new PagedListController(couponService.fetchCouponTemplatePage, {
    keyOf: ({ id }) => id,
  })

  start() {
    void this.templates.refresh()
  }

  async take(template: Coupon) {
    await takeCoupon(template)
    await this.reload(template)
  }

  async open(template: Coupon) {
    await pushNamedRoute('/mallCouponDetailPage', { id: template.id })
    await this.reload(template)
  }

  /** Updates the one coupon rather than the list, which keeps its scroll place. */
  private async reload({ id }: Coupon) {
    const template = await couponService.fetchCouponTemplate(id).catch(() => undefined)
    if (template) this.templates.replace(template)
  }
}

/** The coupons that the user may take. */
export function CouponCentre() {
  const state = usePageState(() => new CouponCentreState())
  return (
    <RefreshList
      controller={state.templates}
      padding="10px 12px 0"
      emptyText="暂无优惠券"
      emptyIcon="ticket"
      itemBuilder={(_, template) => (
        <CouponTicket coupon={template} active={template.canTake} onTap={() => state.open(template)}>
          <CouponButton
            label={template.canTake ? '立即领取' : '已领取'}
            enabled={template.canTake}
            onTap={() => state.take(template)}
          />
        </CouponTicket>
      )}
    />
  )
}
