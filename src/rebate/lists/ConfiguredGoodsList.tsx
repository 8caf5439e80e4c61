import { observer } from 'mobx-react-lite'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { PagedListController } from '#/net/PagedListController.ts'
import { hasGoodsCard } from '#/rebate/cards/goodsCardByStyle.tsx'
import type { GoodsParamMap } from '#/rebate/sources/dataSourceForType.ts'
import { loadGoodsSourcePage } from '#/rebate/sources/loadGoodsSourcePage.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { LoadingOverlay } from '#/ui/LoadingOverlay.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { toDoubleOr } from '#/ui/style/styleMap.ts'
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
  const itemType = dataType === 'searchMall' ? 40 : props.itemType
  if (goods.status === 'empty' || !hasGoodsCard(itemType)) return isSimilar ? null : <NoGoodsFound />
  const columns = props.crossCount === 2 ? 2 : 1
  const style = (props.itemStyle.listStyle ?? {}) as ComponentStyle
  return (
    <RefreshList
      controller={goods}
      columns={columns}
      spacing={8}
      padding={columns === 2 ? sidesOf(style) : undefined}
      loadMoreEnabled={isSimilar ? false : undefined}
      itemBuilder={(_, item) => (
        <BuildConfiguredGoodsItem
          item={item}
          itemType={itemType}
          columns={columns}
          detailId={props.detailId}
          style={style}
        />
      )}
    />
  )
})

/** In one column every row is framed by itself; two columns have the room beside them in common. */
function sidesOf({ marginLeft, paddingLeft, marginRight, paddingRight }: ComponentStyle) {
  const left = toDoubleOr(marginLeft) + toDoubleOr(paddingLeft)
  const right = toDoubleOr(marginRight) + toDoubleOr(paddingRight)
  return `0 ${right}px 0 ${left}px`
}
