/*
 * Lists the user's orders under tabs by status. Each tab carries the filter for its requests;
 * RecordTabs hands that filter back together with the page number, and the service fetches ten
 * orders at a time. The cards draw the orders and bring their own buttons.
 */
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { mallOrderStatus } from '#/services/mall/MallOrder.ts'
import { type OrderFilter, tradeOrderService } from '#/services/mall/TradeOrderService.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { RecordTabs } from '../records/RecordTabs.tsx'
import { OrderCard } from './OrderCard.tsx'

/**
 * tabIndex in the page's arguments counts along this array, so moving an entry changes which tab a
 * caller opens. The last tab needs commentStatus as well, because a received order can be
 * commented on or not under the same status.
 */
const tabs: { title: string; filter: OrderFilter }[] = [
  { title: '全部', filter: {} },
  { title: '待付款', filter: { status: mallOrderStatus.unpaid } },
  { title: '待发货', filter: { status: mallOrderStatus.unsent } },
  { title: '待收货', filter: { status: mallOrderStatus.sent } },
  { title: '待评价', filter: { status: mallOrderStatus.received, commentStatus: false } },
]

/** The user's orders in the mall. */
export function MallOrderListPage({ args }: { args: ArgumentsOf<'/mallOrderListPage'> }) {
  return (
    <PageFrame topBar={<BuildAppBar title="我的订单" />}>
      <RecordTabs
        tabs={tabs}
        initialIndex={args.tabIndex}
        fetchPage={(page, filter) => tradeOrderService.fetchTradeOrderPage(page, 10, filter)}
        spread
        emptyText="暂无订单"
        itemBuilder={(order) => <OrderCard order={order} />}
      />
    </PageFrame>
  )
}
