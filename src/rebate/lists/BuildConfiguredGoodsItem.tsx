import { openActivityLink } from '#/actions/links/openActivityLink.ts'
import { goodsCardByStyle } from '#/rebate/cards/goodsCardByStyle.tsx'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { BuildDiyStyledContainer, cornerRadiiOf } from '#/ui/style/BuildDiyStyledContainer.tsx'
import type { PageGoodsListSettings } from './ConfiguredGoodsList.tsx'
import { GoodsFrame } from './GoodsFrame.tsx'

/** Width to height of the cards in two columns, by item type. */
const ratios: Record<number, number | undefined> = { 5: 7, 26: 2.2, 99: 3 }

interface BuildConfiguredGoodsItemProps {
  item: RebateGoodsItem
  settings: PageGoodsListSettings
}

/** Goods in the frame that the server asks for. */
export function BuildConfiguredGoodsItem({ item, settings }: BuildConfiguredGoodsItemProps) {
  const { itemStyle, crossCount, detailId } = settings
  const itemType = settings.dataType === 'searchMall' ? 40 : settings.itemType
  const listStyle = (itemStyle.listStyle ?? {}) as ComponentStyle
  const card = goodsCardByStyle(itemType, item)
  if (item.platform === 'mt') {
    const { goodsId, mtPlatform, mtBizLine } = item
    const open = () => openActivityLink(4, '', { routeArguments: { goodsId, mtPlatform, mtBizLine } })
    return (
      <BuildDiyStyledContainer map={listStyle} onTap={open}>
        {card}
      </BuildDiyStyledContainer>
    )
  }
  const frame = { item, detailId, radii: cornerRadiiOf(listStyle) }
  if (crossCount !== 2) {
    return (
      <BuildDiyStyledContainer map={listStyle}>
        <GoodsFrame {...frame}>{card}</GoodsFrame>
      </BuildDiyStyledContainer>
    )
  }
  return (
    <div className="pb-2">
      <GoodsFrame {...frame} ratio={ratios[itemType] ?? 0.65}>
        {card}
      </GoodsFrame>
    </div>
  )
}
