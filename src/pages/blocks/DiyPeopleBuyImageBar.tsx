/*
 * Lists goods with the number of coupons taken for each. Null from the loader removes the block;
 * while it loads, the frame stands around an empty strip.
 */
import { contentService } from '#/services/ContentService.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { countText } from '#/ui/goods/goodsTexts.ts'
import { useComponentData } from '../useComponentData.ts'
import { BlockFrame } from './BlockFrame.tsx'
import { GoodsStrip } from './GoodsStrip.tsx'

/** Goods whose coupons many users take. */
export function DiyPeopleBuyImageBar({ property }: { property: { style?: ComponentStyle } }) {
  const goods = useComponentData(contentService.fetchEveryoneBuy)
  if (goods === null) return null
  return (
    <BlockFrame
      style={property.style}
      title="大家都在领"
      aside={<span className="ml-auto">今日实时领券</span>}
    >
      <GoodsStrip
        goods={goods ?? []}
        pictureSize="_310x310"
        fact={({ couponReceiveNum }) => {
          // Without a count the fact stays empty, so the words around the number do not appear
          // alone.
          const coupons = countText(couponReceiveNum)
          return coupons && `已领${coupons}张券`
        }}
      />
    </BlockFrame>
  )
}
