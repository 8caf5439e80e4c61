/*
 * Draws one of the watched goods as a button with picture, title, both prices and a badge. Prices
 * are in fen, and 0 stands for one that is missing, so it is left out rather than shown as ¥0.00.
 */
import { yuanText } from '#/lib/money.ts'
import { dropUnpairedSurrogates } from '#/lib/texts.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import type { WatchedGoods } from './priceAlerts.ts'

interface PriceAlertRowProps {
  goods: WatchedGoods
  onTap: () => void
}

export function PriceAlertRow({ goods, onTap }: PriceAlertRowProps) {
  // The colour of the current price goes by `hasDropped`, the badge by `drop`, and the two can
  // disagree: goods marked as dropped whose current price is 0 have a `drop` of 0, so they show no
  // current price and the badge 监控中.
  const { img, title, alertPrice, currentPrice, hasDropped, drop } = goods
  return (
    <button
      type="button"
      className="flex w-full gap-2.5 border-line border-b py-2.5 text-left active:opacity-60"
      onClick={onTap}
    >
      <NetworkImageView address={img} width={56} height={56} className="rounded-md" />
      <span className="min-w-0 flex-1">
        <span className="wrap-anywhere line-clamp-2 text-[13px]">{dropUnpairedSurrogates(title)}</span>
        <span className="mt-1 flex flex-wrap items-center gap-x-2 gap-y-1">
          {alertPrice > 0 && (
            <span className="text-[11px] text-muted line-through">监控 {yuanText(alertPrice)}</span>
          )}
          {currentPrice > 0 && (
            <span className={`font-bold text-[15px] ${hasDropped ? 'text-[#e53935]' : ''}`}>
              {yuanText(currentPrice)}
            </span>
          )}
          <Badge drop={drop} />
        </span>
      </span>
    </button>
  )
}

/**
 * Watched at 10000 and now at 8000, goods have a `drop` of 2000 and the badge says 降¥20.00. Goods
 * that became dearer also have 0 and count as 监控中.
 */
function Badge({ drop }: { drop: number }) {
  return drop > 0 ? (
    <span className="ml-auto rounded-[10px] bg-linear-to-r from-[#ff7043] to-[#ff5722] px-2 py-0.5 font-semibold text-[11px] text-white">
      降{yuanText(drop)}
    </span>
  ) : (
    <span className="ml-auto flex items-center gap-1 rounded-[10px] bg-fill px-2 py-0.5 text-[11px] text-muted">
      <Icon name="eye" size={12} />
      监控中
    </span>
  )
}
