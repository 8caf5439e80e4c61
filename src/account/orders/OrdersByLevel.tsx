/*
 * Shows the order centre with its level tabs, platform panel and list of orders. The levels load
 * first; only then does `Levels` create the page state, which loads the platforms of the chosen
 * level. Tabs and panel change that state, and `Orders` turns its level and platform into the
 * selection for the list. `hbRecordId` passes through unchanged.
 */
import { observer } from 'mobx-react-lite'
import { usePageState } from '#/navigator/usePageState.ts'
import {
  type OrderLevel,
  type OrderPlatform,
  type OrderSelection,
  rebateOrderApi,
} from '#/services/account/RebateOrderApi.ts'
import { PlatformBadge } from '#/ui/goods/PlatformBadge.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { Spinner } from '#/ui/Spinner.tsx'
import { TabStrip } from '#/ui/tabs/TabStrip.tsx'
import { PlatformPanel } from './PlatformPanel.tsx'
import { RebateOrderItemList } from './RebateOrderItemList.tsx'
import { type FirstOrders, RebateOrderListPageState } from './RebateOrderListPageState.ts'

interface OrdersByLevelProps extends Pick<OrderSelection, 'hbRecordId'> {
  /** What is chosen when the page opens. */
  first: FirstOrders
}

/** All orders: a tab for each level, and beside the list a panel with the platforms. */
export function OrdersByLevel(props: OrdersByLevelProps) {
  // The function is handed over uncalled, so that the controller can call it again for a reload.
  const levels = useLoadedValue(rebateOrderApi.fetchOrderTabsFirst)
  return (
    <DataListView
      controller={levels}
      loadingCentred
      emptyText="暂无平台数据"
      contentBuilder={(found) => <Levels {...props} levels={found} />}
    />
  )
}

/**
 * A component of its own, because the page state needs the loaded levels and a hook cannot be
 * called conditionally.
 */
const Levels = observer(function Levels(props: OrdersByLevelProps & { levels: OrderLevel[] }) {
  const { levels, first, hbRecordId } = props
  // With `ofFriends` the state opens at the first level above 0: levels 0, 1 and 2 give index 1.
  // If there is no such level, it opens at index 0.
  const state = usePageState((closed) => new RebateOrderListPageState(levels, first, closed))
  return (
    <div className="flex h-full flex-col">
      <TabStrip
        labels={levels.map(({ title }) => title)}
        selected={state.levelIndex}
        onSelect={(index) => state.chooseLevel(index)}
        spread
        className="mx-3 h-9 shrink-0 rounded-full bg-surface"
        tabClass="rounded-full px-3 transition-colors aria-selected:bg-main aria-selected:font-semibold aria-selected:text-on-main"
      />
      <div className="relative mt-2 flex min-h-0 flex-1">
        <PlatformPanel state={state} />
        <div className="flex min-w-0 flex-1 flex-col">
          {!state.sidePanelOpen && <ChosenPlatform platform={state.platform} />}
          <Orders state={state} hbRecordId={hbRecordId} />
        </div>
      </div>
    </div>
  )
})

/** The title over the orders. Its padding leaves room for the button that opens the panel. */
function ChosenPlatform({ platform }: { platform: OrderPlatform | undefined }) {
  // The platform is undefined until the platforms have loaded. The fixed height keeps the orders
  // from moving when the title appears.
  return (
    <h2 className="flex h-10 shrink-0 items-center gap-1.5 pr-3 pl-10 font-semibold">
      {platform && <PlatformBadge platform={platform.platform} />}
      <span className="truncate">{platform?.title}</span>
    </h2>
  )
}

interface OrdersProps extends Pick<OrderSelection, 'hbRecordId'> {
  state: RebateOrderListPageState
}

const Orders = observer(function Orders({ state, hbRecordId }: OrdersProps) {
  const { level, isTurning, platforms } = state
  // While the platforms of a new level load, the spinner replaces the list. Otherwise the new
  // level would be combined with a platform of the previous one.
  if (isTurning) {
    return (
      <div className="m-auto">
        <Spinner />
      </div>
    )
  }
  return (
    <DataListView
      controller={platforms}
      expand
      loadingCentred
      emptyText="暂无平台数据"
      contentBuilder={() => {
        // Without any platform the selection carries an empty string.
        const { platform = '' } = state.platform ?? {}
        // The list takes its selection when its state is created, so the key gives each platform a
        // new list. The level is not part of the key: changing it shows the spinner, which
        // unmounts the list anyway.
        return <RebateOrderItemList key={platform} selection={{ platform, level, hbRecordId }} />
      }}
    />
  )
})
