/*
 * Lays out one item for a list in columns: a square picture, the title, sales beside the rebate
 * badge, and the prices below. Both prices pass through inWords first, so BuildPriceText receives
 * finished text that ends in 元 and not a bare amount.
 */
import type { Yuan } from '#/lib/money.ts'
import { shownText } from '#/lib/texts.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildRebateBadge } from '#/ui/goods/BuildRebateBadge.tsx'
import { BuildSalesLabel } from '#/ui/goods/BuildSalesLabel.tsx'
import { goodsDisplayTitle } from '#/ui/goods/goodsTexts.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { GoodsTitle } from '../parts/GoodsTitle.tsx'

/** Goods in columns, with prices in words. */
export function BuildGoodsCardType31({ item }: { item: RebateGoodsItem }) {
  // The size suffix goes on only when there is an address; otherwise "_310x310" alone would be
  // handed on as a picture.
  const picture = shownText(item.img)
  return (
    <div className="rounded-lg bg-surface p-2 text-left">
      <NetworkImageView address={picture && `${picture}_310x310`} className="mb-1 aspect-square rounded-lg" />
      <GoodsTitle item={item} text={goodsDisplayTitle(item)} />
      <div className="my-1 flex flex-wrap items-center justify-between gap-x-1">
        <BuildSalesLabel value={item.sales} />
        <BuildRebateBadge rebate={item.feePlatform} />
      </div>
      <BuildPriceText price={inWords(item.endPrice)} listPrice={inWords(item.startPrice)} />
    </div>
  )
}

/**
 * 19.9 becomes "19.9元", while an unknown price stays empty so that no lone 元 is shown.
 */
function inWords(price: Yuan | string | undefined): string {
  const text = shownText(price)
  return text && `${text}元`
}
