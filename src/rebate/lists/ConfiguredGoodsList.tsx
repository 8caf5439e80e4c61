import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { PagedListController } from '#/net/PagedListController.ts'
import { loadGoodsSourcePage } from '#/rebate/sources/loadGoodsSourcePage.ts'
import { LoadingOverlay } from '#/ui/LoadingOverlay.tsx'
import { lateView } from '#/ui/lateView.tsx'
import type { PageGoodsListSettings } from './ConfiguredGoods.tsx'

/** The code of the cards loads while the server is asked for the goods. */
const ConfiguredGoods = lateView(
  async () => (await import('./ConfiguredGoods.tsx')).ConfiguredGoods,
  () => (
    <div className="h-[50vh]">
      <LoadingOverlay />
    </div>
  ),
)

interface ConfiguredGoodsListProps extends PageGoodsListSettings {
  /** A list of similar goods: one page, and nothing at all when there are none. */
  isSimilar?: boolean
  keyword?: string
  /** Another number loads the list anew from its first page. */
  refreshToken?: number
  /** Called after each load from the first page, with whether a reply came. */
  onReloadComplete?: (arrived: boolean) => void
}

/** `ConfiguredGoods` with a list of its own, which starts again whenever the query changes. */
export function ConfiguredGoodsList(props: ConfiguredGoodsListProps) {
  const { dataType, paramMap, keyword = '', refreshToken } = props
  const fetchPage = useEffectEvent((page: number, cursor: string) =>
    loadGoodsSourcePage({ dataType, paramMap, keyword }, page, cursor),
  )
  const [goods] = useState(() => new PagedListController((page, cursor) => fetchPage(page, cursor)))

  const query = JSON.stringify([dataType, keyword, paramMap.sort])
  const loaded = useRef<{ query: string; refreshToken?: number }>(null)
  const reload = useEffectEvent(async () => {
    // The effects of a tab also run when it only comes back into sight.
    if (loaded.current?.query === query && loaded.current.refreshToken === refreshToken) return
    const isNewQuery = loaded.current?.query !== query
    loaded.current = { query, refreshToken }
    props.onReloadComplete?.(await (isNewQuery ? goods.restart() : goods.refreshFromTop()))
  })
  useEffect(() => void reload(), [query, refreshToken])

  return <ConfiguredGoods {...props} goods={goods} />
}
