/*
 * Loads the platforms for one order level and builds a tab view from them once they arrive. The
 * same loaded array feeds both the tab strip and the pages, so a tab and its list share one
 * position.
 */
import { type OrderSelection, rebateOrderApi } from '#/services/account/RebateOrderApi.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { BadgeTabPagesView } from '#/ui/tabs/BadgeTabPagesView.tsx'
import { RebateOrderItemList } from './RebateOrderItemList.tsx'

/** The orders of one level, a tab for each platform. */
export function RebateOrderTab(level: Omit<OrderSelection, 'platform'>) {
  // Only level.level goes into this request; the other fields of the selection travel on to each
  // platform's list.
  const platforms = useLoadedValue(() => rebateOrderApi.fetchOrderTabsSecond(level.level))
  return (
    <DataListView
      controller={platforms}
      emptyText="暂无平台数据"
      contentBuilder={(tabs) => (
        <BadgeTabPagesView
          stripPadding="10px 0 0"
          tabItems={tabs}
          pages={tabs.map(({ platform }) => (
            <RebateOrderItemList key={platform} selection={{ platform, ...level }} />
          ))}
        />
      )}
    />
  )
}
