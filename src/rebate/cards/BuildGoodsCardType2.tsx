/*
 * Fills the common row card with a title, prices and a call to buy. The sales bar runs behind the
 * ticket at its right end, and the ticket stays when there are no sales to tell.
 */
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { goodsDisplayTitle, salesText } from '#/ui/goods/goodsTexts.ts'
import { assetUrl } from '#/ui/picture/assets.ts'
import { GoodsTitle } from './GoodsTitle.tsx'
import { RowCard } from './RowCard.tsx'

/**
 * Built once, when the module loads, and shared by the cards.
 */
const ticket = { backgroundImage: `url(${assetUrl('assets/images/mall/c.jpg')})` }

/** Goods in a rush, with a bar that ends in a ticket. */
export function BuildGoodsCardType2({ item }: { item: RebateGoodsItem }) {
  const sales = salesText(item.sales, (count) => `热销${count}+`)
  // The bar ends 45 pixels from the right, under the middle of the 90-pixel ticket. Of its 53
  // pixels of padding the ticket covers 45, which leaves 8 between text and ticket.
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
      <div className="relative flex h-[39px] items-center justify-end">
        {sales && (
          <span className="absolute inset-x-0 mr-[45px] truncate rounded-lg bg-[#faede6] pr-[53px] pl-2 text-main text-xs leading-8 dark:bg-main/15">
            {sales}
          </span>
        )}
        <span
          className="relative w-[90px] bg-[length:100%_100%] pb-1 text-center font-semibold text-on-main leading-[35px]"
          style={ticket}
        >
          马上抢
        </span>
      </div>
    </RowCard>
  )
}
