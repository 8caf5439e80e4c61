/*
 * Shows a paged list by its status: a loading sign, the empty view, or the goods in one or two
 * columns. The caller owns the controller and starts its loads; this view watches the status and
 * hands the controller on to the list. Each item gets a card chosen by its type, inside a frame
 * that handles the tap.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { openActivityLink } from '#/actions/links/openActivityLink.ts'
import type { PagedListController } from '#/net/PagedListController.ts'
import { goodsCardByStyle } from '#/rebate/cards/goodsCardByStyle.tsx'
import type { CardDesign } from '#/rebate/cards/styled/StyledGoodsCard.tsx'
import { GoodsFrame } from '#/rebate/lists/GoodsFrame.tsx'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { LoadingOverlay } from '#/ui/LoadingOverlay.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { BuildDiyStyledContainer, cornerRadiiOf } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { toDoubleOr } from '#/ui/style/styleMap.ts'
import type { PageGoodsListSettings } from './goodsListSettings.ts'

interface ConfiguredGoodsProps extends PageGoodsListSettings {
  goods: PagedListController<RebateGoodsItem>
  emptyView?: ReactNode
}

/** Goods that look as a server page asks for. They scroll with the page around them. */
export const ConfiguredGoods = observer(function ConfiguredGoods(props: ConfiguredGoodsProps) {
  // The default stands in only for undefined; null as the empty view shows nothing.
  const { goods, emptyView = <NoGoodsFound /> } = props
  if (goods.status === 'loading') {
    return (
      <div className="h-[50vh]">
        <LoadingOverlay />
      </div>
    )
  }
  // Results of a mall search take card type 40, whatever type the settings name.
  const itemType = props.dataType === 'searchMall' ? 40 : props.itemType
  if (goods.status === 'empty') return emptyView
  // Only the number 2 gives two columns; anything else, even the text "2", gives one.
  const columns = props.crossCount === 2 ? 2 : 1
  const style = (props.itemStyle.listStyle ?? {}) as ComponentStyle
  return (
    <RefreshList
      controller={goods}
      columns={columns}
      spacing={8}
      padding={columns === 2 ? sidesOf(style) : undefined}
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

interface BuildConfiguredGoodsItemProps {
  item: RebateGoodsItem
  itemType: number
  columns: number
  detailId: number
  style: ComponentStyle
  design: CardDesign
}

/** Goods in the frame that the server asks for. */
function BuildConfiguredGoodsItem(props: BuildConfiguredGoodsItemProps) {
  const { item, itemType, columns, detailId, style, design } = props
  // The fixed ratio is for two columns, except with type 99. Goods of platform "mt" open through
  // an activity link; for others the frame gets no tap handler.
  const goods = (
    <GoodsFrame
      item={item}
      detailId={detailId}
      ratio={columns > 1 && itemType !== 99 ? 0.65 : undefined}
      radii={cornerRadiiOf(style)}
      onTap={item.platform === 'mt' ? () => openMeituanGoods(item) : undefined}
    >
      {goodsCardByStyle(itemType, item, columns, design)}
    </GoodsFrame>
  )
  // The sides are already padded around the whole list here, so the item adds only the gap below
  // it.
  if (columns > 1) return <div className="pb-2">{goods}</div>
  // Set after the spread, the transparent background wins over one named in the style.
  return (
    <BuildDiyStyledContainer map={{ ...style, bgColorTheme: 'transparent' }}>{goods}</BuildDiyStyledContainer>
  )
}

function openMeituanGoods({ goodsId, mtPlatform, mtBizLine }: RebateGoodsItem) {
  void openActivityLink(4, '', { routeArguments: { goodsId, mtPlatform, mtBizLine } })
}

/** In one column every row is framed by itself; two columns have the room beside them in common. */
function sidesOf({ marginLeft, paddingLeft, marginRight, paddingRight }: ComponentStyle) {
  // Margins of 10 and 8 with paddings of 5 and 4, left and right, give "0 12px 0 15px", as CSS
  // names the right side before the left.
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
