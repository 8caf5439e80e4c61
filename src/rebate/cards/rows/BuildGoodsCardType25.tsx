/*
 * Draws a local offer as a row card that is headed by the shop, with the offer's own title further
 * down. It reads the fields shop_name, price, origin_price, sold and item_title, where the other
 * row cards here read shopName, endPrice, startPrice, sales and title.
 */
import { shownText } from '#/lib/texts.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildSalesLabel } from '#/ui/goods/BuildSalesLabel.tsx'
import { BuildBadgeDistanceRow } from '../parts/BuildBadgeDistanceRow.tsx'
import { BuildTagChips } from '../parts/BuildTagChips.tsx'
import { GoodsTitle } from '../parts/GoodsTitle.tsx'
import { localLifePictureUrl, shopNameWithoutBranch } from '../parts/localLifeTexts.ts'
import { RowCard } from '../parts/RowCard.tsx'

/** An offer of a shop near the user. */
export function BuildGoodsCardType25({ item }: { item: RebateGoodsItem }) {
  // The picture comes from localLifePictureUrl, which tries three fields and adds the size, so it
  // must not get a suffix here. The tags stand last and keep to one line, which holds the height
  // of the card.
  return (
    <RowCard
      picture={localLifePictureUrl(item)}
      pictureSize={124}
      className="gap-2 rounded-lg p-2 shadow-[0_1px_2px_var(--shadow)]"
    >
      <GoodsTitle item={item} text={shopNameWithoutBranch(item.shop_name)} maxLines={1} />
      <BuildBadgeDistanceRow rebate={item.feePlatform} distance={item.distance} />
      <BuildPriceText price={item.price} listPrice={item.origin_price} className="mt-2">
        <BuildSalesLabel value={item.sold} textOnly />
      </BuildPriceText>
      <p className="mt-1 truncate">{shownText(item.item_title)}</p>
      <BuildTagChips tags={item.item_tag} className="mt-2 gap-0.5" />
    </RowCard>
  )
}
