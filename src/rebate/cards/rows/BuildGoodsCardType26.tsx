/*
 * Draws a row card that is headed by the shop, with the title of the goods as its last line.
 * Rebate and distance share a line, as on the card for local offers, but the usual goods fields
 * are read.
 */
import { shownText } from '#/lib/texts.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildSalesLabel } from '#/ui/goods/BuildSalesLabel.tsx'
import { BuildBadgeDistanceRow } from '../parts/BuildBadgeDistanceRow.tsx'
import { GoodsTitle } from '../parts/GoodsTitle.tsx'
import { RowCard } from '../parts/RowCard.tsx'

/** Goods of a shop near the user. */
export function BuildGoodsCardType26({ item }: { item: RebateGoodsItem }) {
  // Shop and goods title are each held to one line, so long names do not make the card higher.
  return (
    <RowCard
      picture={item.img}
      pictureSize={129}
      pictureClass="rounded-lg"
      className="gap-1.5 rounded-lg p-2"
    >
      <GoodsTitle item={item} text={item.shopName} maxLines={1} />
      <BuildSalesLabel value={item.sales} showIcon={false} />
      <BuildBadgeDistanceRow rebate={item.feePlatform} distance={item.distance} />
      <BuildPriceText price={item.endPrice} listPrice={item.startPrice} className="mt-1.5" />
      <p className="mt-1.5 truncate">{shownText(item.title)}</p>
    </RowCard>
  )
}
