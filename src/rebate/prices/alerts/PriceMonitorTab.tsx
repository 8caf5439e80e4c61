/*
 * Shows the steps for setting a price alert above a set of tabs, one for each filter in
 * PriceAlertsState. Each list has its own paged controller, and the rows receive the shared state
 * as well, because a change to one alert can affect several lists.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import type { PagedListController } from '#/net/PagedListController.ts'
import type { PriceAlert } from '#/services/platforms/PriceAlertApi.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { TabPagesView } from '#/ui/tabs/TabPagesView.tsx'
import { PriceGuide } from '../PriceGuide.tsx'
import type { WeChatNotice } from '../WeChatNotice.ts'
import { MonitoredGoodsRow } from './MonitoredGoodsRow.tsx'
import type { PriceAlertsState } from './PriceAlertsState.ts'

interface PriceMonitorTabProps {
  state: PriceAlertsState
  notice: WeChatNotice
}

/** The user's price alerts, and how to set one. */
export const PriceMonitorTab = observer(function PriceMonitorTab({ state, notice }: PriceMonitorTabProps) {
  return (
    <div className="flex h-full flex-col px-3">
      <PriceGuide
        title="价格监控步骤"
        notice={notice}
        steps={[
          { icon: 'link', label: '复制商品链接' },
          { icon: 'scan', label: `返回${appGlobals.config.appInfo.appName}识别商品` },
          { icon: 'bellRinging', label: '添加价格监控' },
        ]}
      />
      <div className="min-h-0 flex-1">
        <TabPagesView
          className=""
          tabTitles={state.tabs.map(({ title }) => title)}
          pages={state.tabs.map(({ title, alerts }) => (
            <PriceMonitorList key={title} alerts={alerts} state={state} />
          ))}
        />
      </div>
    </div>
  )
})

interface PriceMonitorListProps {
  /**
   * The controller of one filter, taken from state.tabs.
   */
  alerts: PagedListController<PriceAlert>
  /**
   * Needed by the rows, whose changes reach beyond this one list.
   */
  state: PriceAlertsState
}

function PriceMonitorList({ alerts, state }: PriceMonitorListProps) {
  // Makes the first load when the list is mounted. PriceAlertsState.refresh skips lists that are
  // still in the loading state, so it does not stand in for this. The void keeps the promise from
  // being returned to React, which expects a cleanup function or nothing.
  useEffect(() => void alerts.refresh(), [alerts])
  return (
    <RefreshList
      controller={alerts}
      itemBuilder={(_, alert) => (
        <div className="pb-2">
          <MonitoredGoodsRow alert={alert} state={state} />
        </div>
      )}
    />
  )
}
