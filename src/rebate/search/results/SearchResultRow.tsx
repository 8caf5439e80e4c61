/*
 * Draws one found item as a card with picture, title, prices, sales, rebate and shop. The platform
 * is spread in after the item's own fields, so that of the page wins over one the item brings. A
 * missing `img` gives way to `whiteImg`, and the wrapper of the badge is hidden when empty, so
 * that its margin leaves no gap.
 */
import { shownText } from '#/lib/texts.ts'
import { RowCard } from '#/rebate/cards/parts/RowCard.tsx'
import { GoodsFrame } from '#/rebate/lists/GoodsFrame.tsx'
import type { RebateGoodsItem } from '#/services/platforms/RebateGoodsItem.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildRebateBadge } from '#/ui/goods/BuildRebateBadge.tsx'
import { BuildSalesLabel } from '#/ui/goods/BuildSalesLabel.tsx'
import { BuildShopNameText } from '#/ui/goods/BuildShopNameText.tsx'
import { BuildTitleText } from '#/ui/goods/BuildTitleText.tsx'

/** Goods that were found on a platform; a tap opens them as goods of that one. */
export function SearchResultRow({ item, platform }: { item: RebateGoodsItem; platform: string }) {
  // With no shop name to show, a vip item gets the platform's own-shop label, while one of tb gets
  // "".
  const shop = shownText(item.shopName) || (platform === 'vip' ? '唯品自营' : '')
  return (
    <div className="pb-2">
      <GoodsFrame item={{ ...item, platform }}>
        <RowCard picture={item.img || item.whiteImg} pictureSize={124} className="gap-2 p-2">
          <BuildTitleText text={item.title} maxLines={2} />
          <BuildPriceText price={item.endPrice} listPrice={item.startPrice} className="mt-auto pt-2">
            <BuildSalesLabel value={item.sales} textOnly />
          </BuildPriceText>
          <div className="mt-2 flex empty:hidden">
            <BuildRebateBadge rebate={item.feePlatform} />
          </div>
          <BuildShopNameText text={shop} className="mt-2" />
        </RowCard>
      </GoodsFrame>
    </div>
  )
}
