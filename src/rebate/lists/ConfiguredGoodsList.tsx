import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { PagedListController } from '#/net/PagedListController.ts'
import { loadGoodsSourcePage } from '#/rebate/sources/loadGoodsSourcePage.ts'
import { LoadingOverlay } from '#/ui/LoadingOverlay.tsx'
import { lateView } from '#/ui/lateView.tsx'
import type { PageGoodsListSettings } from './ConfiguredGoods.tsx'

/** The cards come while the server is asked for the goods. */
const ConfiguredGoods = lateView(
  async () => (await import('./ConfiguredGoods.tsx')).ConfiguredGoods,
  <div className="h-[50vh]">
    <LoadingOverlay />
  </div>,
)

interface ConfiguredGoodsListProps extends PageGoodsListSettings {
  /** Goods like others: one page, and no word when there are none. */
  isSimilar?: boolean
  keyword?: string
  /** Another number loads the list anew from its first page. */
  refreshToken?: number
  /** Told after each load from the first page whether it came. */
  onReloadComplete?: (arrived: boolean) => void
}

/** The same with a list of its own, which is loaded anew with every other wish. */
export function ConfiguredGoodsList(props: ConfiguredGoodsListProps) {
  const { dataType, paramMap, keyword = '', refreshToken } = props
  const fetchPage = useEffectEvent((page: number, cursor: string) =>
    loadGoodsSourcePage({ dataType, paramMap, keyword }, page, cursor),
  )
  const [goods] = useState(() => new PagedListController((page, cursor) => fetchPage(page, cursor)))

  const wish = JSON.stringify([dataType, keyword, paramMap.sort])
  const loaded = useRef<{ wish: string; refreshToken?: number }>(null)
  const reload = useEffectEvent(async () => {
    // The effects of a tab also run when it only comes back into sight.
    if (loaded.current?.wish === wish && loaded.current.refreshToken === refreshToken) return
    const isNewWish = loaded.current?.wish !== wish
    loaded.current = { wish, refreshToken }
    props.onReloadComplete?.(await (isNewWish ? goods.restart() : goods.refresh()))
  })
  useEffect(() => void reload(), [wish, refreshToken])

  return <ConfiguredGoods {...props} goods={goods} />
}
