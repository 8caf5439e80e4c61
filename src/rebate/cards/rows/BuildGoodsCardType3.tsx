/*
 * Draws a row card with title, sales, rebate with distance, price and shop, one line below the
 * other. The title is held to one line, unlike on the other card with a 爆卖 mark, which leaves room
 * for the distance.
 */
import { BuildDistanceText } from '#/rebate/cards/parts/BuildDistanceText.tsx'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildRebateBadge } from '#/ui/goods/BuildRebateBadge.tsx'
import { BuildShopNameText } from '#/ui/goods/BuildShopNameText.tsx'
import { salesText } from '#/ui/goods/goodsTexts.ts'
import { GoodsTitle } from '../parts/GoodsTitle.tsx'
import { RowCard } from '../parts/RowCard.tsx'

/** Goods that sell best, in five even lines. */
export function BuildGoodsCardType3({ item }: { item: RebateGoodsItem }) {
  // The count comes from salesText, so this card shows its form of the figure and not the raw
  // item.sales.
  const sales = salesText(item.sales, (count) => `已售${count}件`)
  // The 爆卖 mark stands even without sales, so that line does not vanish. 券后 is part of the
  // currency sign here, which puts it right before the amount.
  return (
    <RowCard
      picture={item.img}
      pictureSize={122}
      pictureClass="rounded-lg"
      className="gap-1.5 rounded-lg p-0.5"
    >
      <GoodsTitle item={item} text={item.title} maxLines={1} />
      <p className="mt-1.5 text-[#999] text-xs">
        <span className="mr-2 inline-block rounded-sm bg-[#7c3aed] px-2.5 py-0.5 font-semibold text-white">
          爆卖
        </span>
        {sales}
      </p>
      <div className="mt-1.5 flex flex-wrap items-center justify-between gap-x-1">
        <BuildRebateBadge rebate={item.feePlatform} shape="rounded-sm px-2 py-0.5" />
        <BuildDistanceText distance={item.distance} className="ml-auto text-xs" />
      </div>
      <BuildPriceText
        price={item.endPrice}
        listPrice={item.startPrice}
        currencySign="券后￥"
        className="mt-1.5"
      />
      <BuildShopNameText text={item.shopName} className="mt-1.5" />
    </RowCard>
  )
}
