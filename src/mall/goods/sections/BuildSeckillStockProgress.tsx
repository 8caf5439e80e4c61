/*
 * Shows a bar with the rounded share that is sold, next to the total stock of the activity.
 */
import { PercentBar } from '#/ui/PercentBar.tsx'
import type { GoodsActivity } from '../sale/GoodsActivity.ts'
import { SectionCard } from './SectionCard.tsx'

/** How much of a flash sale is gone; nothing while all is there. */
export function BuildSeckillStockProgress({ activity }: { activity: GoodsActivity | null | undefined }) {
  // A missing activity counts as 0 percent sold and so shows nothing; callers need not check
  // first. A share of 49.6 reads 50%.
  const { soldPercent = 0, totalStock = 0 } = activity ?? {}
  if (soldPercent <= 0) return null
  return (
    <SectionCard className="flex items-center gap-2 px-3.5 py-2 text-danger text-xs">
      <PercentBar percent={soldPercent} className="h-1.5 flex-1" />
      <span className="font-medium">已售{Math.round(soldPercent)}%</span>
      <span className="text-[11px] text-muted">共{totalStock}件</span>
    </SectionCard>
  )
}
