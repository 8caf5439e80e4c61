/*
 * Shows a single order with its status, pick-up details or address, articles, amounts and dates,
 * and its actions in a bar at the bottom. MallOrderDetailState loads the order and, after it, the
 * store where it is collected. The page observes both values, so a refresh redraws the content and
 * the bar alike. Pulling down asks for the order again, and the store follows through the state.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useClose, useEntry } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { hasPickUpCode } from '#/services/mall/MallOrder.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { BottomBar } from '#/ui/page/BottomBar.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { AddressSummary } from '../../address/AddressSummary.tsx'
import { OrderButtons } from '../OrderButtons.tsx'
import { mallOrderButtons } from '../orderActions.ts'
import { MallOrderDetailState } from './MallOrderDetailState.ts'
import { OrderAmounts } from './OrderAmounts.tsx'
import { OrderFacts } from './OrderFacts.tsx'
import { OrderItemRow } from './OrderItemRow.tsx'
import { OrderStatusBanner } from './OrderStatusBanner.tsx'
import { PickUp } from './PickUp.tsx'

/** One order of the mall in full. */
export const MallOrderDetailPage = observer(function MallOrderDetailPage({
  args,
}: {
  args: ArgumentsOf<'/mallOrderDetailPage'>
}) {
  // The state needs the entry to tell whether the page is already leaving when an order can no
  // longer be found.
  const entry = useEntry()
  const close = useClose()
  // A missing id becomes 0, for which the state asks no server and yields null, the same value as
  // for an order that does not exist.
  const state = usePageState((closed) => new MallOrderDetailState(args.id ?? 0, entry, closed))
  // The value is undefined before the first load and null for an order that does not exist; the
  // bottom bar is left out in both cases.
  const { value: order } = state.order
  // Only an action that removes the order closes the page, through onRemoved; the others leave it
  // open. The bar is also left out when the order allows no action, so that no empty bar remains.
  // The store loads after the order, so PickUp has to cope with a store that is not there yet.
  return (
    <PageFrame
      topBar={<BuildAppBar title="订单详情" />}
      bottomBar={
        order &&
        mallOrderButtons(order).length > 0 && (
          <BottomBar className="justify-end">
            <OrderButtons order={order} large onRemoved={() => close()} />
          </BottomBar>
        )
      }
    >
      <DataListView
        controller={state.order}
        loadingCentred
        emptyText="订单不存在"
        contentBuilder={(order) => (
          <PullRefreshWrapper onRefresh={() => state.order.refresh()}>
            <OrderStatusBanner order={order} />
            <div className="space-y-3 p-3">
              {hasPickUpCode(order) && <PickUp order={order} store={state.store.value} />}
              {order.address && (
                <section aria-label="收货人" className="flex gap-2.5 rounded-xl bg-surface p-3.5">
                  <Icon name="location" size={20} colour="var(--main)" className="mt-0.5 shrink-0" />
                  <AddressSummary address={order.address} />
                </section>
              )}
              <section aria-label="商品" className="space-y-4 rounded-xl bg-surface p-3.5">
                {order.items.map((item) => (
                  <OrderItemRow key={item.id} item={item} order={order} />
                ))}
              </section>
              <OrderAmounts order={order} />
              <OrderFacts order={order} />
            </div>
          </PullRefreshWrapper>
        )}
      />
    </PageFrame>
  )
})
