import type { GoodsActivity } from '../sale/GoodsActivity.ts'
import { SectionCard } from './SectionCard.tsx'

/** How much of a flash sale is gone; nothing while all is there. */
export function BuildSeckillStockProgress({ activity }: { activity: GoodsActivity | null | undefined }) {
  const { sold = 0, totalStock = 0 } = activity ?? {}
  if (sold <= 0) return null
  return (
    <SectionCard className="flex items-center gap-2 px-3.5 py-2 text-xs">
      <div className="h-1.5 flex-1 overflow-hidden rounded-sm bg-fill">
        <div className="h-full rounded-sm bg-danger" style={{ width: `${sold}%` }} />
      </div>
      <span className="font-medium text-danger">已售{Math.round(sold)}%</span>
      <span className="text-[11px] text-muted">共{totalStock}件</span>
    </SectionCard>
  )
}
