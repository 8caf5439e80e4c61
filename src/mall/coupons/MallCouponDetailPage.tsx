/*
 * Loads one coupon and shows its head, its type and description, and the goods it covers. The
 * route says where it comes from: a template by `id`, or a coupon of the user by `couponId`.
 * `loaded` holds the coupon for the whole page: the list view draws from it, the reload with the
 * user goes through it, and a taken coupon is put into it with `settle`. The take button's action
 * is passed on for templates alone, since a coupon the user holds can't be taken here.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { findOrNull } from '#/net/RequestFailure.ts'
import { type Coupon, couponService } from '#/services/mall/CouponService.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { useReloadWithUser } from '#/ui/list/useReloadWithUser.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { CouponHead } from './CouponHead.tsx'
import { CouponScope } from './CouponScope.tsx'
import { couponTypeText } from './couponTexts.ts'
import { takeCoupon } from './takeCoupon.ts'

/** A coupon that can be taken or that the user holds, and the goods that it is good for. */
export const MallCouponDetailPage = observer(function MallCouponDetailPage({
  args,
}: {
  args: ArgumentsOf<'/mallCouponDetailPage'>
}) {
  const { id = 0, couponId = 0 } = args
  // Missing ids count as 0, so a positive `id` chooses the template and wins if both are given: {
  // id: 3, couponId: 9 } loads template 3.
  const isTemplate = id > 0
  const loaded = useLoadedValue(() =>
    findOrNull(isTemplate ? couponService.fetchCouponTemplate(id) : couponService.fetchCoupon(couponId)),
  )
  useReloadWithUser(() => loaded.refresh())

  return (
    <PageFrame topBar={<BuildAppBar title="优惠券详情" />}>
      <DataListView
        controller={loaded}
        loadingCentred
        emptyText="优惠券不存在"
        contentBuilder={(coupon) => (
          <PullRefreshWrapper>
            <CouponHead
              coupon={coupon}
              onTake={isTemplate ? () => takeCoupon(coupon, (taken) => loaded.settle(taken)) : undefined}
            />
            <CouponFacts coupon={coupon} />
            <CouponScope coupon={coupon} />
          </PullRefreshWrapper>
        )}
      />
    </PageFrame>
  )
})

/**
 * The row with the description is left out when there is no text. `whitespace-pre-line` keeps the
 * line breaks that the text brings along.
 */
function CouponFacts({ coupon }: { coupon: Coupon }) {
  return (
    <dl className="m-3 rounded-xl bg-surface p-4">
      <div className="flex justify-between">
        <dt className="font-medium">优惠券类型</dt>
        <dd className="text-muted">{couponTypeText(coupon)}</dd>
      </div>
      {coupon.description && (
        <div className="mt-3 border-line border-t pt-3">
          <dt className="font-medium">优惠券说明</dt>
          <dd className="mt-1.5 whitespace-pre-line text-[13px] text-muted leading-normal wrap-anywhere">
            {coupon.description}
          </dd>
        </div>
      )}
    </dl>
  )
}
