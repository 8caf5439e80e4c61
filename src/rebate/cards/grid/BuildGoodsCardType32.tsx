/*
 * Lays out one item for a list in columns with just a picture, a title, one price and the sales;
 * the rebate, the list price and the shop are left out.
 */
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildSalesLabel } from '#/ui/goods/BuildSalesLabel.tsx'
import { goodsDisplayTitle } from '#/ui/goods/goodsTexts.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { GoodsTitle } from '../parts/GoodsTitle.tsx'

/** Goods in columns, with little text. */
export function BuildGoodsCardType32({ item }: { item: RebateGoodsItem }) {
  // The words 券后 stand in the place of the currency sign, so the price reads as the one after the
  // coupon.
  return (
    <div className="bg-surface px-2 pt-2 text-left">
      <NetworkImageView address={item.img} className="aspect-square rounded-lg" />
      <div className="flex flex-col gap-2 p-2">
        <GoodsTitle item={item} text={goodsDisplayTitle(item)} />
        <BuildPriceText price={item.endPrice} currencySign=" 券后 " />
        <BuildSalesLabel value={item.sales} textOnly />
      </div>
    </div>
  )
}
