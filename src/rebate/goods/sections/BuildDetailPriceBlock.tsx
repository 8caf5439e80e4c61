/*
 * Stacks the price with its sales label, the title with the platform's icon, and the rebate badge.
 * It reads nothing but the goods passed in and waits for no request, so it can be drawn before the
 * detail has arrived.
 */
import type { GoodsDetail } from '#/services/platforms/GoodsDetail.ts'
import { BuildPlatformIcon } from '#/ui/goods/BuildPlatformIcon.tsx'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { BuildRebateBadge } from '#/ui/goods/BuildRebateBadge.tsx'
import { BuildSalesLabel } from '#/ui/goods/BuildSalesLabel.tsx'
import { BuildTitleText } from '#/ui/goods/BuildTitleText.tsx'
import { countText } from '#/ui/goods/goodsTexts.ts'

/** Price, title and rebate of the goods, all of them known from the tapped card. */
export function BuildDetailPriceBlock({ goods }: { goods: GoodsDetail }) {
  // An empty text means that there are no sales to tell. The label then gets the comments instead,
  // and `salesMode` has to change with the value, or the one count would be labelled as the other.
  const isSold = countText(goods.sales) !== ''
  return (
    <div className="space-y-2.5 bg-surface px-4 pt-3.5 pb-4">
      <BuildPriceText
        price={goods.endPrice}
        listPrice={goods.startPrice}
        listPriceSign="原价 "
        signSize={16}
        priceSize={24}
      >
        <BuildSalesLabel
          value={isSold ? goods.sales : goods.comments}
          salesMode={isSold}
          textOnly
          className="text-xs"
        />
      </BuildPriceText>
      <BuildTitleText text={goods.title} fontSize={16} maxLines={3}>
        <BuildPlatformIcon platform={goods.platform} shopType={goods.shopType} size={18} />
      </BuildTitleText>
      <BuildRebateBadge rebate={goods.feePlatform} fontSize={12} />
    </div>
  )
}
