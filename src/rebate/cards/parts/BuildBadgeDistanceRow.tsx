import type { Yuan } from '#/lib/money.ts'
import { BuildRebateBadge } from '#/ui/goods/BuildRebateBadge.tsx'
import { BuildDistanceText } from './BuildDistanceText.tsx'

interface BuildBadgeDistanceRowProps {
  rebate: Yuan | string | undefined
  distance: number | string | undefined
}

/** What the user gets back on the left, how far it is on the right. */
export function BuildBadgeDistanceRow({ rebate, distance }: BuildBadgeDistanceRowProps) {
  return (
    <div className="mt-2 flex flex-wrap items-center justify-between gap-x-1">
      <BuildRebateBadge rebate={rebate} />
      <BuildDistanceText distance={distance} className="ml-auto text-xs" />
    </div>
  )
}
