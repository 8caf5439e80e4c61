import { observer } from 'mobx-react-lite'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { PagedListController } from '#/net/PagedListController.ts'
import type { GoodsParamMap } from '#/rebate/sources/dataSourceForType.ts'
import { loadGoodsSourcePage } from '#/rebate/sources/loadGoodsSourcePage.ts'
import { LoadingOverlay } from '#/ui/LoadingOverlay.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { BuildConfiguredGoodsItem } from './BuildConfiguredGoodsItem.tsx'
import { NoGoodsFound } from './NoGoodsFound.tsx'

export interface PageGoodsListSettings {
  /** The list type: where the goods come from. */
  dataType: string
  /** The card that shows each of them. */
  itemType: number
  paramMap: GoodsParamMap
  itemStyle: Record<string, unknown>
  /** Columns. */
  crossCount: number
  detailId: number
}

interface ConfiguredGoodsListProps extends PageGoodsListSettings {
  /** Goods like others: one page, and no word when there are none. */
  isSimilar?: boolean
  keyword?: string
  /** Another number loads the list anew from its first page. */
  refreshToken?: number
  /** Told after each load from the first page whether it came. */
  onReloadComplete?: (arrived: boolean) => void
}

/** Goods as a server page asks for them. It scrolls with the page around it. */
export const ConfiguredGoodsList = observer(function ConfiguredGoodsList(props: ConfiguredGoodsListProps) {
  const { dataType, paramMap, keyword = '', refreshToken, isSimilar = false } = props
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

  if (goods.status === 'loading') {
    return (
      <div className="h-[50vh]">
        <LoadingOverlay />
      </div>
    )
  }
  if (goods.status === 'empty') return isSimilar ? null : <NoGoodsFound />
  return (
    <RefreshList
      controller={goods}
      columns={props.crossCount === 2 ? 2 : 1}
      spacing={8}
      loadMoreEnabled={isSimilar ? false : undefined}
      itemBuilder={(_, item) => <BuildConfiguredGoodsItem item={item} settings={props} />}
    />
  )
})
