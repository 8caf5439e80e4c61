import type { ReactNode } from 'react'
import { usePageState } from '#/navigator/usePageState.ts'
import { type ListPage, PagedListController } from '#/net/PagedListController.ts'
import { mallOrderNotifier } from '#/store/notifiers.ts'
import type { IconName } from '#/ui/icons/Icon.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { useReloadWithUser } from '#/ui/list/useReloadWithUser.ts'
import { TabPagesView } from '#/ui/tabs/TabPagesView.tsx'
import { useReloadWhenShown } from '#/ui/tabs/useReloadWhenShown.ts'

interface RecordListProps<Item, Filter> {
  fetchPage: (page: number, filter: Filter) => Promise<ListPage<Item>>
  emptyText: string
  emptyIcon?: IconName
  itemBuilder: (item: Item) => ReactNode
  /** For a page that shows more than the lists: run when a list is seen again, and when it is pulled down. */
  onShown?: () => void
  onPull?: () => void
}

interface RecordTabsProps<Item, Filter> extends RecordListProps<Item, Filter> {
  /** When the `key` of a tab changes, its list loads from the first page. */
  tabs: readonly { title: string; filter: Filter; key?: string }[]
  /** The tab that shows first. */
  initialIndex?: number
  /** The tabs share the width. */
  spread?: boolean
}

/**
 * Orders, returns or payments of the user, a tab for each kind. A list loads again whenever its tab is
 * chosen, and after each change of an order.
 */
export function RecordTabs<Item extends { id?: number }, Filter>(props: RecordTabsProps<Item, Filter>) {
  const { tabs, initialIndex = 0, spread, ...list } = props
  return (
    <TabPagesView
      className=""
      spread={spread}
      initialIndex={tabs[initialIndex] ? initialIndex : 0}
      tabTitles={tabs.map(({ title }) => title)}
      pages={tabs.map(({ title, filter, key = title }) => <RecordList key={key} filter={filter} {...list} />)}
    />
  )
}

function RecordList<Item extends { id?: number }, Filter>(
  props: RecordListProps<Item, Filter> & { filter: Filter },
) {
  const { fetchPage, filter, emptyText, emptyIcon = 'orderForm', itemBuilder, onShown, onPull } = props
  const records = usePageState((closed) => {
    const list = new PagedListController((page) => fetchPage(page, filter), {
      keyOf: (item) => item.id ?? item,
    })
    mallOrderNotifier.onChange(closed, (isCertain) => void list.reloadAfter(isCertain))
    return list
  })
  useReloadWhenShown(records, (list) => {
    onShown?.()
    return list.refresh()
  })
  useReloadWithUser(() => records.refresh())
  return (
    <RefreshList
      controller={records}
      padding="10px 12px 0"
      emptyText={emptyText}
      onRefresh={() => {
        onPull?.()
        return records.refreshFromTop()
      }}
      emptyIcon={emptyIcon}
      itemBuilder={(_, item) => itemBuilder(item)}
    />
  )
}
