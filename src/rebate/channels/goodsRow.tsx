import { goodsCardByStyle } from '#/rebate/cards/goodsCardByStyle.tsx'
import { GoodsFrame } from '#/rebate/lists/GoodsFrame.tsx'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'

/** Shows goods as the card of an item type; a tap opens them. */
export function goodsRow(itemType: number, radius = 8, columns = 1) {
  return (item: RebateGoodsItem) => (
    <GoodsFrame item={item} radii={radius}>
      {goodsCardByStyle(itemType, item, columns)}
    </GoodsFrame>
  )
}
