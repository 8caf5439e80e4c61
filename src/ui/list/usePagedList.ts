import { useEffect, useEffectEvent, useState } from 'react'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { type ListPage, PagedListController } from '#/net/PagedListController.ts'

/**
 * A list that is first loaded when its view appears, for views without a state of their own:
 * `<RefreshList controller={usePagedList(fetchPage)} itemBuilder={…} />`.
 */
export function usePagedList<Item>(fetchPage: (page: number, cursor: string) => Promise<ListPage<Item>>) {
  const fetchNow = useEffectEvent(fetchPage)
  const [controller] = useState(() => new PagedListController<Item>((page, cursor) => fetchNow(page, cursor)))
  useEffect(() => void controller.refresh(), [controller])
  return controller
}

/** The same for one thing: `<DataListView controller={useLoadedValue(load)} contentBuilder={…} />`. */
export function useLoadedValue<Value>(load: () => Promise<Value>) {
  const loadNow = useEffectEvent(load)
  const [loaded] = useState(() => new LoadedValue<Value>(() => loadNow()))
  useEffect(() => void loaded.refresh(), [loaded])
  return loaded
}
