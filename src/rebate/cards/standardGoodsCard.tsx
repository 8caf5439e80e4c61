/*
 * Makes row cards that share one layout and differ in the pieces a caller passes in. A call of
 * standardGoodsCard fixes the design, and the component it returns applies the design's functions
 * to its own item at each render. Price and sales share one flex row, set on a common baseline at
 * its two ends.
 */
import type { ReactNode } from 'react'
import type { RebateGoodsItem } from '#/services/RebateGoodsItem.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildSalesLabel } from '#/ui/goods/BuildSalesLabel.tsx'
import { BuildShopNameText } from '#/ui/goods/BuildShopNameText.tsx'
import { BuildBadgeDistanceRow } from './BuildBadgeDistanceRow.tsx'
import { GoodsTitle } from './GoodsTitle.tsx'
import { RowCard } from './RowCard.tsx'

/** In what the standard cards differ. */
interface StandardCardDesign {
  /**
   * Left out, it shows the item's img; the other functions have their defaults in the parameters
   * of standardGoodsCard too.
   */
  picture?: (item: RebateGoodsItem) => string | undefined
  title?: (item: RebateGoodsItem) => string | undefined
  /**
   * What it returns stands at the right end of the price's line.
   */
  sales?: (item: RebateGoodsItem) => ReactNode
  /** A line above the shop. */
  tag?: (item: RebateGoodsItem) => ReactNode
  shop?: (item: RebateGoodsItem) => string | undefined
  className?: string
  pictureClass?: string
}

/** Makes a card of picture, title, rebate, price with sales, and shop. */
export function standardGoodsCard({
  picture = (item) => item.img,
  title = (item) => item.title,
  sales = (item) => <BuildSalesLabel value={item.sales} textOnly />,
  tag = () => null,
  shop = (item) => item.shopName,
  className = 'gap-2 p-2',
  pictureClass,
}: StandardCardDesign = {}) {
  // Each call of the factory returns a new component type, so call it once per design, outside any
  // render, or React will mount the cards anew.
  return function StandardGoodsCard({ item }: { item: RebateGoodsItem }) {
    return (
      <RowCard picture={picture(item)} pictureSize={129} className={className} pictureClass={pictureClass}>
        <GoodsTitle item={item} text={title(item)} />
        <BuildBadgeDistanceRow rebate={item.feePlatform ?? 0} distance={item.distance} />
        <div className="mt-auto flex items-baseline justify-between gap-2 pt-2">
          <BuildPriceText price={item.endPrice} listPrice={item.startPrice} />
          {sales(item)}
        </div>
        {tag(item)}
        <BuildShopNameText text={shop(item)} className="mt-2" />
      </RowCard>
    )
  }
}
