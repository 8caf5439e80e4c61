/*
 * Frames the order centre and chooses between two contents by the route's arguments. The bar's
 * trailing button leads to the claiming of missing orders, which requires a login.
 */
import { pushRouteRequiringLogin } from '#/actions/login/loginGate.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { OrdersByLevel } from './OrdersByLevel.tsx'
import { RebateOrderTab } from './RebateOrderTab.tsx'

/** The orders of the user and of those whom they have invited, in all outside shops. */
export function RebateOrderListPage({ args }: { args: ArgumentsOf<'/orderList'> }) {
  // With `onlyShowSelfBuy` the page shows level 0 without level tabs, and `platform` and
  // `ofFriends` have no effect. `hbRecordId` reaches the orders either way.
  const { onlyShowSelfBuy, platform, ofFriends, hbRecordId } = args
  return (
    <PageFrame
      topBar={
        <BuildAppBar
          title="订单中心"
          trailing="订单找回"
          onTrailingTap={() => pushRouteRequiringLogin('/orderRetrieval')}
        />
      }
    >
      {onlyShowSelfBuy ? (
        <RebateOrderTab level={0} hbRecordId={hbRecordId} />
      ) : (
        <OrdersByLevel first={{ platform, ofFriends }} hbRecordId={hbRecordId} />
      )}
    </PageFrame>
  )
}
