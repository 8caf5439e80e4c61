/*
 * Draws a row card with title, sales, shop and price, and does not read the rebate of the item at
 * all.
 */
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildSalesLabel } from '#/ui/goods/BuildSalesLabel.tsx'
import { BuildShopNameText } from '#/ui/goods/BuildShopNameText.tsx'
import { goodsDisplayTitle } from '#/ui/goods/goodsTexts.ts'
import { GoodsTitle } from '../parts/GoodsTitle.tsx'
import { RowCard } from '../parts/RowCard.tsx'

/** Goods without a rebate. */
export function BuildGoodsCardType7({ item }: { item: RebateGoodsItem }) {
  // The price comes last and carries mt-auto, so it stays at the lower edge whether the title
  // takes one line or two; a line put after it would move down with it.
  return (
    <RowCard picture={item.img} pictureSize={124} pictureClass="rounded-lg" className="gap-2 rounded-lg p-2">
      <GoodsTitle item={item} text={goodsDisplayTitle(item)} />
      <BuildSalesLabel value={item.sales} textOnly className="mt-2 text-xs" />
      <BuildShopNameText text={item.shopName} className="mt-2" />
      <BuildPriceText price={item.endPrice} listPrice={item.startPrice} className="mt-auto" />
    </RowCard>
  )
}
