import { contentService } from '#/services/ContentService.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { countText } from '#/ui/goods/goodsTexts.ts'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { useComponentData } from '../useComponentData.ts'
import { GoodsStrip } from './GoodsStrip.tsx'

/** Goods whose coupons many users take. */
export function DiyPeopleBuyImageBar({ property }: { property: { style?: ComponentStyle } }) {
  const goods = useComponentData(contentService.fetchEveryoneBuy)
  if (!goods?.length) return null
  return (
    <BuildDiyStyledContainer map={property.style}>
      <div className="flex items-baseline justify-between pb-2">
        <h2 className="font-semibold text-[15px]">大家都在领</h2>
        <span className="text-muted text-xs">今日实时领券</span>
      </div>
      <GoodsStrip
        goods={goods}
        pictureSize="_310x310"
        caption={(item) => (
          <>
            <BuildPriceText price={item.endPrice} currencySign="¥" />
            {countText(item.couponReceiveNum) && (
              <span className="truncate text-muted text-xs">已领{countText(item.couponReceiveNum)}张券</span>
            )}
          </>
        )}
      />
    </BuildDiyStyledContainer>
  )
}
