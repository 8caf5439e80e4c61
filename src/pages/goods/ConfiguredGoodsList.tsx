import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react'
import { PagedListController } from '#/net/PagedListController.ts'
import { loadGoodsSourcePage } from '#/rebate/sources/loadGoodsSourcePage.ts'
import { currentCity } from '#/store/currentCity.ts'
import { LoadingOverlay } from '#/ui/LoadingOverlay.tsx'
import { lateView } from '#/ui/lateView.tsx'
import { usePullScroll } from '#/ui/list/PullScroll.ts'
import type { DirPageState } from '../DirPageState.ts'
import type { PageLoad } from '../useComponentData.ts'
import type { PageGoodsListSettings } from './goodsListSettings.ts'

/** The code of the cards loads while the server is asked for the goods. */
const ConfiguredGoods = lateView(
  async () => (await import('./ConfiguredGoods.tsx')).ConfiguredGoods,
  () => (
    <div className="h-[50vh]">
      <LoadingOverlay />
    </div>
  ),
)

interface ConfiguredGoodsListProps {
  state: DirPageState
  settings: PageGoodsListSettings
  /** In place of the words for a search that has found nothing. */
  emptyView?: ReactNode
}

/** The goods of a page, which scroll with it. The list starts again whenever the query changes. */
export const ConfiguredGoodsList = observer(function ConfiguredGoodsList(props: ConfiguredGoodsListProps) {
  const { state, settings, emptyView } = props
  const { dataType, paramMap } = settings
  const { pageLoad } = state
  const { keyword } = state.search
  const pull = usePullScroll()
  const fetchPage = useEffectEvent((page: number, cursor: string) =>
    loadGoodsSourcePage({ dataType, paramMap, keyword }, page, cursor),
  )
  const [goods] = useState(() => new PagedListController((page, cursor) => fetchPage(page, cursor)))

  const city = dataType === 'listMtGoods' && currentCity()
  const query = JSON.stringify([dataType, keyword, paramMap, city])
  const loaded = useRef<{ query: string; pageLoad: PageLoad }>(null)
  const reload = useEffectEvent(async () => {
    // The effects of a tab also run when it only comes back into sight.
    if (loaded.current?.query === query && loaded.current.pageLoad === pageLoad) return
    const isNewQuery = loaded.current?.query !== query
    loaded.current = { query, pageLoad }
    const isAtTop = !pull?.scroller?.scrollTop
    const load = isNewQuery ? goods.restart() : isAtTop ? goods.refreshFromTop() : goods.refresh()
    state.onReloadComplete(await load)
  })
  useEffect(() => void reload(), [query, pageLoad])

  return <ConfiguredGoods {...settings} goods={goods} emptyView={emptyView} />
})
