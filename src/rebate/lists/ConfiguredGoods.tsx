import { observer } from 'mobx-react-lite'
import type { PagedListController } from '#/net/PagedListController.ts'
import type { GoodsParamMap } from '#/rebate/sources/dataSourceForType.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { LoadingOverlay } from '#/ui/LoadingOverlay.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { toDoubleOr } from '#/ui/style/styleMap.ts'
import { BuildConfiguredGoodsItem } from './BuildConfiguredGoodsItem.tsx'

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

interface ConfiguredGoodsProps extends PageGoodsListSettings {
  goods: PagedListController<RebateGoodsItem>
  /** A list of similar goods: one page, and nothing at all when there are none. */
  isSimilar?: boolean
}

/** Goods that look as a server page asks for. They scroll with the page around them. */
export const ConfiguredGoods = observer(function ConfiguredGoods(props: ConfiguredGoodsProps) {
  const { goods, isSimilar = false } = props
  if (goods.status === 'loading') {
    return (
      <div className="h-[50vh]">
        <LoadingOverlay />
      </div>
    )
  }
  const itemType = props.dataType === 'searchMall' ? 40 : props.itemType
  if (goods.status === 'empty') return isSimilar ? null : <NoGoodsFound />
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
          design={props.itemStyle}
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

function NoGoodsFound() {
  return (
    <div className="flex h-[40vh] flex-col items-center justify-center text-muted">
      <Icon name="searchOff" size={64} />
      <p className="mt-4 text-base">暂无相关商品</p>
      <p className="mt-2 text-xs">换个关键词试试吧</p>
    </div>
  )
}
