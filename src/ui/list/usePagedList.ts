import { useEffect, useEffectEvent, useState } from 'react'
import { PagedListController } from '#/net/PagedListController.ts'

/**
 * A list that is first loaded when its view appears: `<RefreshList {...usePagedList(load)} itemBuilder={…} />`.
 * `load` brings the next page into the controller, or with `refresh` the first one anew.
 */
export function usePagedList<Item>(
  load: (controller: PagedListController<Item>, refresh: boolean) => Promise<number>,
) {
  const [controller] = useState(() => new PagedListController<Item>())
  const onRefresh = () => load(controller, true)
  const onLoadMore = () => load(controller, false)
  const start = useEffectEvent(onRefresh)
  useEffect(() => void start(), [])
  return { controller, onRefresh, onLoadMore }
}
