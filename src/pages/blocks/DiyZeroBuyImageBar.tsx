/*
 * Shows a strip of goods at price zero below a ticker of people who have taken gift money. The
 * cards have no tap handler of their own: BlockFrame takes the tap and opens the zero-buy page.
 * Goods and ticker load independently.
 */
import { pushNamedRoute } from '#/navigator/stack.ts'
import { contentService } from '#/services/ContentService.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { BuildPriceText } from '#/ui/goods/BuildPriceText.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { BuyersTicker } from '#/ui/ticker/BuyersTicker.tsx'
import { useComponentData } from '../useComponentData.ts'
import { BlockFrame } from './BlockFrame.tsx'
import { CardStrip } from './CardStrip.tsx'
import { useZeroPriceGoods } from './useZeroPriceGoods.ts'

/** Goods that cost new users nothing. A tap anywhere leads to all of them. */
export function DiyZeroBuyImageBar({ property }: { property: { style?: ComponentStyle } }) {
  const goods = useZeroPriceGoods()
  // Hides the block while loading too, not just on failure. An empty list passes and leaves the
  // frame with no cards.
  if (!goods) return null
  // The strip's 155px hold a square picture of 115px, its margin of 8px and 32px for the price.
  return (
    <BlockFrame
      style={property.style}
      title="新人0元购"
      aside={<span className="ml-auto">今日领取补贴</span>}
      onTap={() => pushNamedRoute('/zeroBuyPage')}
    >
      <DiyClaimTicker />
      <CardStrip height={155}>
        {goods.map(({ img, title, startPrice }, index) => (
          <div key={index} className="w-[115px] shrink-0 rounded-lg bg-surface">
            <NetworkImageView
              address={img && `${img}_310x310`}
              alt={title}
              className="mb-2 aspect-square rounded-lg"
            />
            <BuildPriceText price={0} listPrice={startPrice} />
          </div>
        ))}
      </CardStrip>
    </BlockFrame>
  )
}

/** Who has lately taken gift money. Its place stays free while nobody is known. */
function DiyClaimTicker() {
  // The outer box keeps its height with or without claims, so the cards below do not jump when
  // they arrive.
  const claims = useComponentData(contentService.fetchCmsZeroBuyHistory)
  return (
    <div className="mb-2 h-8 text-muted">
      {claims && (
        <div className="h-full overflow-hidden rounded-full bg-fill">
          <BuyersTicker buyers={claims} deed="刚刚领取了补贴" />
        </div>
      )}
    </div>
  )
}
