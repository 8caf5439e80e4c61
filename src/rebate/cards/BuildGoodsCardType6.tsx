/*
 * Fills the common row card with a title, a tinted strip for the shop, labels and prices. The
 * title is held to one line, and the prices are pushed to the foot of the card.
 */
import { shownText } from '#/net/format.ts'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { goodsDisplayTitle } from '#/ui/goods/goodsTexts.ts'
import { assetUrl } from '#/ui/picture/assets.ts'
import { BuildLabelTags } from './BuildLabelTags.tsx'
import { GoodsTitle } from './GoodsTitle.tsx'
import { RowCard } from './RowCard.tsx'

/** Goods whose shop stands out. */
export function BuildGoodsCardType6({ item }: { item: RebateGoodsItem }) {
  // Without a name to show, the whole strip goes, its icon included, and the labels move up.
  const shop = shownText(item.shopName)
  return (
    <RowCard picture={item.img} pictureSize={114} pictureClass="rounded-lg" className="gap-2 p-3">
      <GoodsTitle item={item} text={goodsDisplayTitle(item)} maxLines={1} />
      {shop && (
        <p className="mt-2 truncate rounded-xl bg-[#ffecec] px-2 text-[#fd4040] text-xs leading-8 dark:bg-[#fd4040]/15">
          <img
            src={assetUrl('assets/images/mall/Ff.png')}
            alt=""
            className="mr-1 inline size-3 align-[-0.125em]"
          />
          {shop}
        </p>
      )}
      <BuildLabelTags labels={item.labels} />
      <BuildPriceText
        price={item.endPrice}
        listPrice={item.startPrice}
        signSize={18}
        className="mt-auto pl-2"
      />
    </RowCard>
  )
}
