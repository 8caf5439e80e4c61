/*
 * Draws a row card where the shop name stands in a pill of its own, with the selling points below
 * it and the price at the bottom.
 */
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { goodsDisplayTitle } from '#/ui/goods/goodsTexts.ts'
import { BuildLabelTags } from '../parts/BuildLabelTags.tsx'
import { GoodsTitle } from '../parts/GoodsTitle.tsx'
import { RowCard } from '../parts/RowCard.tsx'
import { ShopPill } from '../parts/ShopPill.tsx'

/** Goods whose shop stands out. */
export function BuildGoodsCardType6({ item }: { item: RebateGoodsItem }) {
  // One line of title leaves height for the pill and the labels beside the picture. Without a shop
  // name the pill is gone and the labels move up.
  return (
    <RowCard picture={item.img} pictureSize={114} pictureClass="rounded-lg" className="gap-2 p-3">
      <GoodsTitle item={item} text={goodsDisplayTitle(item)} maxLines={1} />
      <ShopPill name={item.shopName} />
      <BuildLabelTags labels={item.labels} />
      <BuildPriceText
        price={item.endPrice}
        listPrice={item.startPrice}
        signSize={18}
        className="mt-auto pl-2"
      />
    </RowCard>
  )
}
