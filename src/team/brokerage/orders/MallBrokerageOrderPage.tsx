/*
 * Shows the number of promoted orders, tabs for their status, and the list for the chosen tab.
 * Choosing a tab calls `showTab`, which restarts the same list controller with another filter. The
 * total comes with the pages of the unfiltered tab, so it stays put while another tab is open.
 */
import { observer } from 'mobx-react-lite'
import { usePageState } from '#/navigator/usePageState.ts'
import { TextTabs } from '#/team/brokerage/TextTabs.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { BrokerageOrderCard } from './BrokerageOrderCard.tsx'
import { MallBrokerageOrderPageState, orderTabs } from './MallBrokerageOrderPageState.ts'

/** The orders that have brought the user commission. */
export const MallBrokerageOrderPage = observer(function MallBrokerageOrderPage() {
  const state = usePageState(() => new MallBrokerageOrderPageState())
  // The tabs speak in positions and the state in tab objects, so `indexOf` translates by identity.
  // That works because the state holds `tab` by reference; a copy would give -1 and no tab would
  // be selected. A total of 0 shows as 0, and '--' stands just for an unknown one.
  return (
    <PageFrame topBar={<BuildAppBar title="分销订单" />}>
      <div className="flex h-full flex-col">
        <div className="mx-3 mt-3 rounded-xl bg-surface p-4">
          <p className="text-muted text-xs">累计推广订单（单）</p>
          <p className="mt-1 font-bold text-[28px]">{state.totalOrders ?? '--'}</p>
        </div>
        <TextTabs
          labels={orderTabs.map(({ title }) => title)}
          selected={orderTabs.indexOf(state.tab)}
          onSelect={(index) => state.showTab(orderTabs[index])}
        />
        <div className="min-h-0 flex-1">
          <RefreshList
            controller={state.records}
            padding="0 12px"
            emptyText="暂无分销订单"
            itemBuilder={(_, record) => <BrokerageOrderCard record={record} />}
          />
        </div>
      </div>
    </PageFrame>
  )
})
