import type { ReactNode } from 'react'
import { usePageState } from '#/navigator/usePageState.ts'
import { type ListPage, PagedListController } from '#/net/PagedListController.ts'
import { onOrderChange } from '#/services/mall/orderChanges.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { TabPagesView } from '#/ui/tabs/TabPagesView.tsx'
import { useReloadWhenShown } from '#/ui/tabs/useReloadWhenShown.ts'

interface RecordListProps<Item, Filter> {
  fetchPage: (page: number, filter: Filter) => Promise<ListPage<Item>>
  emptyText: string
  itemBuilder: (item: Item) => ReactNode
}

interface RecordTabsProps<Item, Filter> extends RecordListProps<Item, Filter> {
  tabs: readonly { title: string; filter: Filter }[]
  /** The tab that shows first. */
  initialIndex?: number
}

/**
 * The user's orders or returns, a tab for each state. A list comes anew whenever its tab is chosen, and after
 * each change of an order.
 */
export function RecordTabs<Item extends { id: number }, Filter>(props: RecordTabsProps<Item, Filter>) {
  const { tabs, initialIndex = 0, ...list } = props
  return (
    <TabPagesView
      className=""
      initialIndex={tabs[initialIndex] ? initialIndex : 0}
      tabTitles={tabs.map(({ title }) => title)}
      pages={tabs.map(({ title, filter }) => <RecordList key={title} filter={filter} {...list} />)}
    />
  )
}

function RecordList<Item extends { id: number }, Filter>(
  props: RecordListProps<Item, Filter> & { filter: Filter },
) {
  const { fetchPage, filter, emptyText, itemBuilder } = props
  const records = usePageState((closed) => {
    const list = new PagedListController((page) => fetchPage(page, filter), { keyOf: ({ id }) => id })
    onOrderChange(closed, () => void list.refresh())
    return list
  })
  useReloadWhenShown(() => void records.refresh())
  return (
    <RefreshList
      controller={records}
      padding="10px 12px 0"
      emptyText={emptyText}
      itemBuilder={(_, item) => itemBuilder(item)}
    />
  )
}
