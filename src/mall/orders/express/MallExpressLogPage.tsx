/*
 * Loads an order and the tracks of its parcel side by side, and shows the parcel above a timeline
 * of its stops. The two values load independently, so the timeline doesn't wait for the order. The
 * parcel card appears once the order is there and has at least one item; until then the tracks
 * stand alone. Pulling down reloads both.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { tradeOrderService } from '#/services/mall/TradeOrderService.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { useRetryLoading } from '#/ui/list/useRetryLoading.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { Timeline } from '../../records/Timeline.tsx'
import { ParcelCard } from './ParcelCard.tsx'
import { TrackText } from './TrackText.tsx'

/** Where the parcel of an order is. */
export const MallExpressLogPage = observer(function MallExpressLogPage({
  args: { id = 0 },
}: {
  args: ArgumentsOf<'/mallExpressLogPage'>
}) {
  // Both loaders use the same order id, which falls back to 0 when the route brings none.
  const order = useLoadedValue(() => tradeOrderService.fetchTradeOrderDetail(id))
  const tracks = useLoadedValue(() => tradeOrderService.fetchExpressTrackList(id))
  // The view of the tracks retries by itself; the order has none that shows a failure.
  useRetryLoading(order)
  // Both requests start together, and the refresh counts as successful only when both results are
  // truthy. If the tracks load but the order doesn't, the wrapper gets false.
  const refresh = async () => (await Promise.all([tracks.refresh(), order.refresh()])).every(Boolean)
  return (
    <PageFrame topBar={<BuildAppBar title="物流追踪" />}>
      <PullRefreshWrapper onRefresh={refresh}>
        <div className="px-3 pt-2.5 pb-5">
          {order.value && order.value.items.length > 0 && <ParcelCard order={order.value} />}
          <div className="rounded-xl bg-surface p-3.5">
            <DataListView
              controller={tracks}
              loadingCentred
              emptyText="暂无物流信息"
              contentBuilder={(stops) => (
                <Timeline
                  entries={stops.map(({ content, time }) => ({
                    content: <TrackText text={content} />,
                    time,
                  }))}
                />
              )}
            />
          </div>
        </div>
      </PullRefreshWrapper>
    </PageFrame>
  )
})
