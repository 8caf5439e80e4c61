/*
 * Draws one entry of a ranking list: the place number, then picture, title, prices, earnings and
 * shop. GoodsFrame wraps the whole row and RowCard arranges the picture beside the lines. What
 * differs between rankings, the picture and the title, is asked of the look, so the same row
 * serves each of them.
 */
import { EarningsChip } from '#/rebate/cards/parts/EarningsChip.tsx'
import { GoodsTitle } from '#/rebate/cards/parts/GoodsTitle.tsx'
import { RowCard } from '#/rebate/cards/parts/RowCard.tsx'
import { GoodsFrame } from '#/rebate/lists/GoodsFrame.tsx'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildShopNameText } from '#/ui/goods/BuildShopNameText.tsx'
import { type RankingLook, rankedPicture } from './RankingLook.ts'

interface RankedRowProps {
  /**
   * Printed as given, so the caller has to count the podium. The first of RankedGoods.others is
   * place 4 when there is a podium and place 1 when there is none.
   */
  rank: number
  item: RebateGoodsItem
  look: RankingLook
}

/** Goods with their place in the ranking. */
export function RankedRow({ rank, item, look }: RankedRowProps) {
  // The row brings its own space below, inside its measured height, instead of relying on a gap in
  // the list.
  return (
    <div className="pb-3">
      <GoodsFrame item={item} radii={16}>
        <div className="flex items-center gap-2.5 p-3">
          <span className="grid size-8 shrink-0 place-items-center rounded-lg bg-main/12 font-bold text-main">
            {rank}
          </span>
          <RowCard
            picture={rankedPicture(item, look)}
            pictureSize={96}
            pictureClass="self-center rounded-xl"
            className="min-w-0 gap-3"
            linesClass="justify-center"
          >
            <GoodsTitle item={item} text={look.titleOf(item)} />
            <BuildPriceText
              price={item.endPrice}
              listPrice={item.startPrice}
              currencySign="券后 ¥"
              listPriceSign="¥"
              short
              className="mt-2"
            >
              <EarningsChip rebate={item.feePlatform} />
            </BuildPriceText>
            <BuildShopNameText text={item.shopName} className="mt-1" />
          </RowCard>
        </div>
      </GoodsFrame>
    </div>
  )
}
