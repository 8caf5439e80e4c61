/*
 * Draws the row card for item types that have no card of their own, as goodsCardByStyle does in a
 * single column. The platform decides two of its lines: for 'mt' a row of restaurant tags is
 * added, and the shop name grows into the delivery line.
 */
import { BuildDistanceText } from '#/rebate/cards/parts/BuildDistanceText.tsx'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildRebateBadge } from '#/ui/goods/BuildRebateBadge.tsx'
import { BuildSalesLabel } from '#/ui/goods/BuildSalesLabel.tsx'
import { BuildShopNameText } from '#/ui/goods/BuildShopNameText.tsx'
import { BuildMeituanTagRow } from '../parts/BuildMeituanTagRow.tsx'
import { GoodsTitle } from '../parts/GoodsTitle.tsx'
import { meituanDeliveryText } from '../parts/meituanDeliveryText.ts'
import { RowCard } from '../parts/RowCard.tsx'

/** The usual card of outside goods. */
export function BuildFallbackGoodsCard({ item }: { item: RebateGoodsItem }) {
  // Both places below must follow this one check, so that the tags and the delivery line appear
  // together.
  const isMeituan = item.platform === 'mt'
  // The price carries mt-auto, so it and the shop name sit at the bottom however many lines the
  // title takes. An absent or empty rebate reaches the badge as 0.
  return (
    <RowCard picture={item.img} pictureSize={129} className="gap-2 py-2 pr-2 pl-0.5">
      <GoodsTitle item={item} text={item.title} />
      {isMeituan && <BuildMeituanTagRow item={item} />}
      <div className="mt-2 flex justify-between gap-2">
        <BuildSalesLabel value={item.sales} textOnly />
        <BuildDistanceText distance={item.distance} className="ml-auto text-xs" />
      </div>
      <BuildPriceText price={item.endPrice} listPrice={item.startPrice} className="mt-auto pt-1">
        <BuildRebateBadge rebate={item.feePlatform || 0} />
      </BuildPriceText>
      <BuildShopNameText text={isMeituan ? meituanDeliveryText(item) : item.shopName} className="mt-2" />
    </RowCard>
  )
}
