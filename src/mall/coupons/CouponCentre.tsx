/*
 * Lists the coupon templates page by page and lets the user take one straight from the list. The
 * controller loads the pages and is refreshed by the two reload hooks, while `takeCoupon` reports
 * a taken coupon back through a callback. A tap on the ticket itself opens the detail page.
 */
import { pushNamedRoute } from '#/navigator/stack.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { couponService } from '#/services/mall/CouponService.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { useReloadWithUser } from '#/ui/list/useReloadWithUser.ts'
import { useReloadWhenShown } from '#/ui/tabs/useReloadWhenShown.ts'
import { CouponButton, CouponTicket } from './CouponTicket.tsx'
import { takeCoupon, untakeableText } from './takeCoupon.ts'

/** The coupons that the user may take. */
export function CouponCentre() {
  const templates = usePageState(
    () => new PagedListController(couponService.fetchCouponTemplatePage, { keyOf: ({ id }) => id }),
  )
  useReloadWhenShown(templates, (list) => list.refresh())
  // Coupons are also taken on their own page and with goods.
  useReloadWithUser(() => templates.refresh())
  // `canTake` decides the ticket's colour, the button's label and whether it can be pressed. After
  // taking, the callback swaps that one entry for its new state, so the list needs no reload.
  return (
    <RefreshList
      controller={templates}
      padding="10px 12px 0"
      emptyText="暂无优惠券"
      emptyIcon="ticket"
      itemBuilder={(_, template) => (
        <CouponTicket
          coupon={template}
          active={template.canTake}
          onTap={() => pushNamedRoute('/mallCouponDetailPage', { id: template.id })}
        >
          <CouponButton
            label={template.canTake ? '立即领取' : untakeableText(template)}
            enabled={template.canTake}
            onTap={() => takeCoupon(template, (taken) => templates.replace(taken, template))}
          />
        </CouponTicket>
      )}
    />
  )
}
