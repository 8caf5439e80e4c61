/*
 * Draws a tile with the price in large figures and a bonus badge in the corner, both formatted
 * from cents. With a bonus of 0 the badge turns invisible but keeps its place, so the price sits
 * at the same height in each tile.
 */
import { formatCentsAsYuan } from '#/lib/money.ts'
import type { RechargePackage } from '#/services/mall/WalletService.ts'
import { fittingSize } from '#/ui/style/fittingSize.ts'

/** What a package costs, and at its corner what comes on top. */
export function PackageTile({ offer: { payPrice, bonusPrice } }: { offer: RechargePackage }) {
  // Kept as text, because its length also decides the font size further down.
  const price = formatCentsAsYuan(payPrice)
  return (
    <span className="@container flex aspect-[1.4] flex-col text-text text-xs leading-none">
      <span
        className={`-mt-1 -mr-1 self-end rounded-full border border-main bg-main whitespace-nowrap px-1.5 text-[10px] text-on-main leading-4 group-data-chosen:bg-on-main group-data-chosen:text-main ${bonusPrice > 0 ? '' : 'invisible'}`}
      >
        送{formatCentsAsYuan(bonusPrice)}元
      </span>
      <span className="flex flex-1 flex-col items-center justify-center gap-1 pt-0.5 pb-1.5">
        <strong className="text-main" style={{ fontSize: fittingSize(price.length, 18) }}>
          {price}
        </strong>
        元
      </span>
    </span>
  )
}
