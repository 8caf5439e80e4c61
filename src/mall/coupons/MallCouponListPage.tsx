/*
 * Puts the coupon centre and three lists of the user's own coupons side by side as tabs, and opens
 * the one that the route asks for.
 */
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { couponStatus } from '#/services/mall/CouponService.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { TabPagesView } from '#/ui/tabs/TabPagesView.tsx'
import { CouponCentre } from './CouponCentre.tsx'
import { OwnCoupons } from './OwnCoupons.tsx'

/**
 * `tabIndex` in the route counts these entries from 0, so 1 opens the usable coupons. Moving an
 * entry changes where existing links to the page lead.
 */
const tabs = [
  { title: '领券中心', page: <CouponCentre /> },
  { title: '已领取', page: <OwnCoupons status={couponStatus.usable} /> },
  { title: '已使用', page: <OwnCoupons status={couponStatus.used} /> },
  { title: '已失效', page: <OwnCoupons status={couponStatus.expired} /> },
]

export function MallCouponListPage({ args }: { args: ArgumentsOf<'/mallCouponListPage'> }) {
  // An index without a tab, such as 4 or -1, opens the first one.
  const { tabIndex = 0 } = args
  return (
    <PageFrame topBar={<BuildAppBar title="优惠券" />}>
      <TabPagesView
        className=""
        initialIndex={tabs[tabIndex] ? tabIndex : 0}
        tabTitles={tabs.map(({ title }) => title)}
        pages={tabs.map(({ page }) => page)}
      />
    </PageFrame>
  )
}
