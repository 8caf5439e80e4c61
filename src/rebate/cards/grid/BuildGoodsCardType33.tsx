/*
 * Lays out one item for a list in columns, with prices, rebate, distance, sales and shop under the
 * picture. Besides serving its own item type, it is the card that goodsCardByStyle takes in
 * several columns for types without a grid card, so a change here shows in many lists.
 */
import { BuildDistanceText } from '#/rebate/cards/parts/BuildDistanceText.tsx'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildRebateBadge } from '#/ui/goods/BuildRebateBadge.tsx'
import { BuildSalesLabel } from '#/ui/goods/BuildSalesLabel.tsx'
import { BuildShopNameText } from '#/ui/goods/BuildShopNameText.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { GoodsTitle } from '../parts/GoodsTitle.tsx'

/** Goods in columns, with all that a row card shows. */
export function BuildGoodsCardType33({ item }: { item: RebateGoodsItem }) {
  // An empty img gives way to whiteImg just as an absent one does, which ?? would not do.
  return (
    <div className="bg-surface pb-2 text-left">
      <NetworkImageView address={item.img || item.whiteImg} className="aspect-square rounded-lg" />
      <div className="space-y-1 px-2 pt-1">
        <GoodsTitle item={item} text={item.title} />
        <BuildPriceText price={item.endPrice} listPrice={item.startPrice} />
        <div className="flex flex-wrap items-center gap-1">
          <BuildRebateBadge rebate={item.feePlatform} fontSize={10} />
          <BuildDistanceText distance={item.distance} iconSize={12} className="text-[10px]" />
          <BuildSalesLabel value={item.sales} textOnly className="ml-auto text-[10px]" />
        </div>
        <BuildShopNameText text={item.shopName} />
      </div>
    </div>
  )
}
