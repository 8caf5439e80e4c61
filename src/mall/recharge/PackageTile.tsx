import { formatCentsAsYuan } from '#/lib/money.ts'
import type { RechargePackage } from '#/services/mall/WalletService.ts'
import { fittingSize } from '#/ui/style/fittingSize.ts'

/** What a package costs, and at its corner what comes on top. */
export function PackageTile({ offer: { payPrice, bonusPrice } }: { offer: RechargePackage }) {
  const price = formatCentsAsYuan(payPrice)
  return (
    <span className="@container flex aspect-[1.4] flex-col items-center justify-center gap-1 pt-2.5 text-text text-xs leading-none">
      <strong className="text-main" style={{ fontSize: fittingSize(price.length, 18) }}>
        {price}
      </strong>
      元
      {bonusPrice > 0 && (
        <span className="absolute -top-1 -right-1 rounded-full border border-main bg-main px-1.5 text-[10px] text-on-main leading-4 group-data-chosen:bg-on-main group-data-chosen:text-main">
          送{formatCentsAsYuan(bonusPrice)}元
        </span>
      )}
    </span>
  )
}
