/*
 * Draws a row card whose lowest line is a bar with the sales that runs under a ticket reading 马上抢.
 */
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { goodsDisplayTitle, salesText } from '#/ui/goods/goodsTexts.ts'
import { BuyTicket } from '../parts/BuyTicket.tsx'
import { GoodsTitle } from '../parts/GoodsTitle.tsx'
import { RowCard } from '../parts/RowCard.tsx'

/** Goods in a rush, with a bar that ends in a ticket. */
export function BuildGoodsCardType2({ item }: { item: RebateGoodsItem }) {
  // Here the count from salesText is used, followed by a plus.
  const sales = salesText(item.sales, (count) => `热销${count}+`)
  // The negative margin pulls the ticket over the end of the bar, and the slightly larger right
  // padding keeps the sales text clear of it. Change the two together. Without sales, ml-auto
  // still holds the ticket on the right.
  return (
    <RowCard
      picture={item.img}
      pictureSize={124}
      pictureClass="rounded-lg"
      className="gap-2"
      linesClass="py-1.5 pr-2"
    >
      <GoodsTitle item={item} text={goodsDisplayTitle(item)} />
      <BuildPriceText price={item.endPrice} listPrice={item.startPrice} className="mt-auto" />
      <div className="flex h-[39px] items-center">
        {sales && (
          <span className="-mr-11 min-w-0 flex-1 truncate rounded-lg bg-[#faede6] pr-12 pl-2 text-main text-xs leading-8 dark:bg-main/15">
            {sales}
          </span>
        )}
        <BuyTicket text="马上抢" className="relative ml-auto w-[clamp(70px,24vw,90px)]" />
      </div>
    </RowCard>
  )
}
