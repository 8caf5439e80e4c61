/*
 * Draws one goods item in three shapes: a grid cell, a row with a small picture, and a card of
 * fixed height. Each puts picture, title and price before the same closing line of sales and
 * button, to which it hands its own props unchanged.
 */
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildSalesLabel } from '#/ui/goods/BuildSalesLabel.tsx'
import { BuildTitleText } from '#/ui/goods/BuildTitleText.tsx'
import { goodsDisplayTitle } from '#/ui/goods/goodsTexts.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { BuildProductBuyButton, type BuyButton } from './BuildProductBuyButton.tsx'

/** One of the picked goods. The card around it takes the tap. */
interface ProductCellProps {
  item: RebateGoodsItem
  /**
   * Left out, the closing line shows the sales alone.
   */
  button?: BuyButton
}

/**
 * Fills the height it is given, so cells side by side can end level though their titles differ in
 * length.
 */
export function BuildProductGridCell({ item, button }: ProductCellProps) {
  return (
    <div className="flex h-full flex-col gap-1 p-2">
      <NetworkImageView address={item.img} className="mb-1 aspect-square rounded-lg" />
      <BuildTitleText text={goodsDisplayTitle(item)} />
      <BuildPriceText price={item.endPrice} currencySign=" 券后 " />
      <SalesAndButton item={item} button={button} />
    </div>
  )
}

/**
 * The height of 120px less 10px of padding above and below leaves just the 100px of the picture.
 */
export function BuildProductSmallImageRow({ item, button }: ProductCellProps) {
  return (
    <div className="flex h-[120px] items-center gap-1 p-2.5">
      <NetworkImageView address={item.img} width={100} height={100} className="rounded-lg" />
      <div className="flex h-full min-w-0 flex-1 flex-col gap-2">
        <BuildTitleText text={item.title} />
        <BuildPriceText price={item.endPrice} listPrice={item.startPrice} />
        <SalesAndButton item={item} button={button} />
      </div>
    </div>
  )
}

export function BuildProductBigImageCard({ item, button }: ProductCellProps) {
  return (
    <div className="flex h-[230px] flex-col gap-1 p-2">
      <NetworkImageView address={item.img} height={120} className="rounded-lg" />
      <BuildTitleText text={item.title} />
      <BuildPriceText price={item.endPrice} listPrice={item.startPrice} />
      <SalesAndButton item={item} button={button} />
    </div>
  )
}

/**
 * Needs a flex column around it, as the automatic top margin pushes it to the bottom. A long sales
 * text is cut short instead of pushing the button out.
 */
function SalesAndButton({ item, button }: ProductCellProps) {
  return (
    <div className="mt-auto flex items-center justify-between gap-2">
      <span className="min-w-0 truncate">
        <BuildSalesLabel value={item.sales} textOnly />
      </span>
      {button && <BuildProductBuyButton button={button} />}
    </div>
  )
}
