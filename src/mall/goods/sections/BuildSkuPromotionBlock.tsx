/*
 * Shows the reduced price of one specification, how much it saves, the usual price and the stock
 * left.
 */
import { yuanText } from '#/lib/money.ts'
import type { SkuOffer } from '../sale/skuOffer.ts'
import { SectionCard } from './SectionCard.tsx'

/** The specification whose price a promotion has made the lowest. */
export function BuildSkuPromotionBlock({ offer }: { offer: SkuOffer | undefined }) {
  // skuOfferOf sets the usual price just for a promotion on the specification, so this also hides
  // the block for offers of an activity.
  if (offer?.usualPrice === undefined) return null
  // From 1500 down to 880 the block says 直降¥6.20. Type 4 reads 限时折扣, and whatever else comes reads
  // 会员折扣.
  const { price, usualPrice, stock, promotionType } = offer
  return (
    <SectionCard className="flex items-center justify-between gap-3 bg-linear-to-r from-main to-main/70 px-3.5 py-2.5 text-on-main">
      <div className="space-y-1">
        <p className="flex flex-wrap items-center gap-x-2">
          <strong className="text-lg">{yuanText(price)}</strong>
          {price < usualPrice && (
            <span className="rounded-full bg-surface px-2 font-bold text-[11px] text-main leading-5">
              直降{yuanText(usualPrice - price)}
            </span>
          )}
        </p>
        <p className="text-[11px] opacity-80">
          价格：{yuanText(usualPrice)} 丨 剩余：{stock}
        </p>
      </div>
      <strong className="shrink-0">{promotionType === 4 ? '限时折扣' : '会员折扣'}</strong>
    </SectionCard>
  )
}
