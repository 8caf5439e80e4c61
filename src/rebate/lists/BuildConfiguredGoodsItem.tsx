/*
 * Wraps a goods card in the frame and spacing that the list's settings ask for. The card is chosen
 * by `itemType`, the frame handles taps, and the number of columns decides what goes around both.
 */
import { openActivityLink } from '#/actions/links/openActivityLink.ts'
import { goodsCardByStyle } from '#/rebate/cards/goodsCardByStyle.tsx'
import type { CardDesign } from '#/rebate/cards/styled/StyledGoodsCard.tsx'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { BuildDiyStyledContainer, cornerRadiiOf } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { GoodsFrame } from './GoodsFrame.tsx'

interface BuildConfiguredGoodsItemProps {
  item: RebateGoodsItem
  itemType: number
  columns: number
  detailId: number
  style: ComponentStyle
  design: CardDesign
}

/** Goods in the frame that the server asks for. */
export function BuildConfiguredGoodsItem(props: BuildConfiguredGoodsItemProps) {
  const { item, itemType, columns, detailId, style, design } = props
  // Only cards in several columns get the fixed ratio, and type 99 is exempt even there. Goods of
  // "mt" bring their own tap handler; for others `onTap` stays undefined.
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
  if (columns > 1) return <div className="pb-2">{goods}</div>
  // `bgColorTheme` comes after the spread, so it replaces the one in the style; the other settings
  // still reach the container.
  return (
    <BuildDiyStyledContainer map={{ ...style, bgColorTheme: 'transparent' }}>{goods}</BuildDiyStyledContainer>
  )
}

function openMeituanGoods({ goodsId, mtPlatform, mtBizLine }: RebateGoodsItem) {
  void openActivityLink(4, '', { routeArguments: { goodsId, mtPlatform, mtBizLine } })
}
