/*
 * Draws a goods item as a row card with a picture of 129 pixels, a title of at most two lines with
 * a 自营 badge, and the price with its sales. The badge is a child of the title and the sales label
 * a child of the price, so those two components decide where they stand.
 */
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildSalesLabel } from '#/ui/goods/BuildSalesLabel.tsx'
import { BuildTitleText } from '#/ui/goods/BuildTitleText.tsx'
import { RowCard } from '../parts/RowCard.tsx'

/** Goods of the mall among those of other platforms. */
export function BuildMallSpuCard({ item }: { item: RebateGoodsItem }) {
  return (
    <RowCard picture={item.img} pictureSize={129} className="gap-2 p-2">
      <BuildTitleText text={item.title} maxLines={2}>
        <span className="mr-1 rounded-sm bg-main px-1 py-px align-[0.1em] text-[10px] text-on-main">
          自营
        </span>
      </BuildTitleText>
      <BuildPriceText price={item.endPrice} listPrice={item.startPrice} className="mt-auto pt-2">
        <BuildSalesLabel value={item.sales} textOnly />
      </BuildPriceText>
    </RowCard>
  )
}
