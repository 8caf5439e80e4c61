/*
 * Draws a row card whose middle line is a two-part pill: 爆卖 on the main colour, then the sales on
 * a pale ground. Title, price with rebate badge, and shop name stand around it.
 */
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildRebateBadge } from '#/ui/goods/BuildRebateBadge.tsx'
import { BuildShopNameText } from '#/ui/goods/BuildShopNameText.tsx'
import { salesText } from '#/ui/goods/goodsTexts.ts'
import { GoodsTitle } from '../parts/GoodsTitle.tsx'
import { RowCard } from '../parts/RowCard.tsx'

/** Goods that sell best right now, with the whole figure. */
export function BuildGoodsCardType1({ item }: { item: RebateGoodsItem }) {
  // The callback leaves aside the count that salesText offers and puts in item.sales itself, so
  // the figure appears as it came.
  const sales = salesText(item.sales, () => `已售${item.sales}件`)
  // The right end of 爆卖 is square where the sales follow. When there are none it is the last
  // child, and last:rounded-r-full closes the pill.
  return (
    <RowCard
      picture={item.img}
      pictureSize={122}
      pictureClass="rounded-lg"
      className="gap-1.5 rounded-lg p-3"
    >
      <GoodsTitle item={item} text={item.title} />
      <div className="mt-1.5 flex text-xs">
        <span className="rounded-l-full bg-main px-4 py-0.5 text-on-main italic last:rounded-r-full">
          爆卖
        </span>
        {sales && (
          <span className="min-w-0 flex-1 truncate rounded-r-full bg-main/10 px-2 py-0.5 text-main">
            {sales}
          </span>
        )}
      </div>
      <BuildPriceText price={item.endPrice} listPrice={item.startPrice} className="mt-1.5">
        <BuildRebateBadge rebate={item.feePlatform} />
      </BuildPriceText>
      <BuildShopNameText text={item.shopName} className="mt-1.5" />
    </RowCard>
  )
}
