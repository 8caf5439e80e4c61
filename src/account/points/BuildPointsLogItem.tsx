/*
 * Draws one entry of the points history: its description, its day and the change in points. The
 * word 积分 in the description is replaced by the configured alias at render time, so the record
 * itself stays unchanged.
 */
import { observer } from 'mobx-react-lite'
import { formatDayInWords } from '#/lib/times.ts'
import type { PointRecord } from '#/services/mall/WalletService.ts'
import { appGlobals } from '#/store/appGlobals.ts'

export const BuildPointsLogItem = observer(function BuildPointsLogItem({ record }: { record: PointRecord }) {
  // A gain of 5 shows as "+5"; zero and negative values are printed as they are, in the muted
  // colour.
  const { description, createTime, point } = record
  return (
    <div className="py-1">
      <div className="flex items-center gap-4 rounded-lg bg-surface p-3">
        <div className="min-w-0 flex-1">
          <p className="text-text/75">{description.replaceAll('积分', appGlobals.pointsAlias)}</p>
          <p className="mt-2 text-muted text-xs">{formatDayInWords(createTime)}</p>
        </div>
        <span className={`shrink-0 font-semibold text-lg ${point > 0 ? 'text-main' : 'text-muted'}`}>
          {point > 0 ? `+${point}` : point}
        </span>
      </div>
    </div>
  )
})
