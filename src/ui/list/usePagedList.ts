import { useEffect, useEffectEvent, useState } from 'react'
import { type FetchPage, type ListOptions, PagedListController } from '#/net/PagedListController.ts'

/**
 * A list that is first loaded when its view appears, for views without a state of their own:
 * `<RefreshList controller={usePagedList(fetchPage)} itemBuilder={…} />`.
 */
export function usePagedList<Item>(fetchPage: FetchPage<Item>, options?: ListOptions<Item>) {
  const fetchNow = useEffectEvent(fetchPage)
  const [controller] = useState(
    () => new PagedListController<Item>((page, cursor) => fetchNow(page, cursor), options),
  )
  useEffect(() => void controller.refresh(), [controller])
  return controller
}
