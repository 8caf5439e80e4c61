/*
 * Builds a family of row cards from one factory: each exported card is a call of standardGoodsCard
 * with just the pieces in which it departs from the defaults. The calls run once, when the module
 * loads, and the components they return apply the given functions to their item at each render.
 * The calls may stand above the factory because function declarations are hoisted.
 */
import type { ReactNode } from 'react'
import { shownText } from '#/lib/texts.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildSalesLabel } from '#/ui/goods/BuildSalesLabel.tsx'
import { BuildShopNameText } from '#/ui/goods/BuildShopNameText.tsx'
import { countText, goodsDisplayTitle } from '#/ui/goods/goodsTexts.ts'
import { BuildBadgeDistanceRow } from '../parts/BuildBadgeDistanceRow.tsx'
import { BuildOutlinedLabelTag } from '../parts/BuildOutlinedLabelTag.tsx'
import { firstLabels } from '../parts/firstLabels.ts'
import { GoodsTitle } from '../parts/GoodsTitle.tsx'
import { RowCard } from '../parts/RowCard.tsx'

/** Goods of the server's own pages. */
export const BuildGoodsCardType4 = standardGoodsCard({
  title: goodsDisplayTitle,
  sales: (item) => <BuildSalesLabel value={item.sales} />,
  // One label at most is shown. Where firstLabels gives an empty list, the tag gets undefined as
  // its text.
  tag: (item) => <BuildOutlinedLabelTag text={firstLabels(item.labels)[0]} />,
})

/** JD gives the number of comments where it gives no sales. */
export const BuildGoodsCardType15 = standardGoodsCard({
  // An empty img falls back to whiteImg just as a missing one does.
  picture: (item) => item.img || item.whiteImg,
  sales: (item) => {
    // An empty text from countText means that there is no sales figure to show. The one flag picks
    // both the number and the mode of the label, so the two can't disagree: without sales, 300
    // comments go on as 300 with salesMode false.
    const isSold = countText(item.sales) !== ''
    return <BuildSalesLabel value={isSold ? item.sales : item.comments} salesMode={isSold} textOnly />
  },
})

/** Pinduoduo. */
export const BuildGoodsCardType20 = standardGoodsCard()

/** Douyin. */
export const BuildGoodsCardType24 = standardGoodsCard({ title: goodsDisplayTitle })

/** Vipshop sells much of its goods itself. */
export const BuildGoodsCardType28 = standardGoodsCard({
  shop: (item) => shownText(item.shopName) || '唯品自营',
  className: 'gap-2 p-3',
  pictureClass: 'rounded-lg',
})

/** Second-hand goods. */
export const BuildGoodsCardType29 = standardGoodsCard({
  // Overrides the default, so the shop line gets no name even where the item has one.
  shop: () => undefined,
  // A missing flag makes this false, which React draws as nothing.
  tag: (item) => item.isFishShop === true && <FishShopGrade grade={item.userFishShopGrade} />,
})

/** In what these cards differ. */
interface StandardCardDesign {
  /**
   * A function left out takes the default in the parameters of standardGoodsCard.
   */
  picture?: (item: RebateGoodsItem) => string | undefined
  title?: (item: RebateGoodsItem) => string | undefined
  sales?: (item: RebateGoodsItem) => ReactNode
  /** A line above the shop. */
  tag?: (item: RebateGoodsItem) => ReactNode
  shop?: (item: RebateGoodsItem) => string | undefined
  className?: string
  /**
   * Has no default: when left out, RowCard receives undefined.
   */
  pictureClass?: string
}

/** Makes a card of picture, title, rebate, price with sales, and shop. */
function standardGoodsCard({
  picture = (item) => item.img,
  title = (item) => item.title,
  sales = (item) => <BuildSalesLabel value={item.sales} textOnly />,
  tag = () => null,
  shop = (item) => item.shopName,
  className = 'gap-2 p-2',
  pictureClass,
}: StandardCardDesign = {}) {
  // The component keeps the design in its closure. Call the factory at module level: a call during
  // a render would give a new component type each time, and React would mount the card anew.
  return function StandardGoodsCard({ item }: { item: RebateGoodsItem }) {
    return (
      <RowCard picture={picture(item)} pictureSize={129} className={className} pictureClass={pictureClass}>
        <GoodsTitle item={item} text={title(item)} />
        <BuildBadgeDistanceRow rebate={item.feePlatform || 0} distance={item.distance} />
        <BuildPriceText price={item.endPrice} listPrice={item.startPrice} className="mt-auto pt-2">
          {sales(item)}
        </BuildPriceText>
        {tag(item)}
        <BuildShopNameText text={shop(item)} className="mt-2" />
      </RowCard>
    )
  }
}

/** The grade of a shop for second-hand goods. */
function FishShopGrade({ grade }: { grade: number | undefined }) {
  // An empty level leaves the bare words 鱼小铺, while a level that reads 3 gives 鱼小铺L3.
  const level = shownText(grade)
  return (
    <span className="mt-2 self-start rounded-lg border border-[#b3e5fc] bg-[#b3e5fc] px-2 py-[3px] font-medium text-[#0277bd] text-xs dark:bg-[#ffeb3b] dark:text-black">
      鱼小铺{level && `L${level}`}
    </span>
  )
}
