/*
 * Shows the sum of the first and second level head counts on a coloured card.
 */
import { observer } from 'mobx-react-lite'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import type { BrokerageSummary } from '#/services/team/BrokerageService.ts'
import { LoadedFigure } from '../LoadedFigure.tsx'

/** How many people have come through the user. */
export const TeamSize = observer(function TeamSize({ summary }: { summary: LoadedValue<BrokerageSummary> }) {
  // With counts of 3 and 4 the card shows 7; with no value yet it shows '--', so an unknown number
  // is not taken for 0.
  const { value } = summary
  return (
    <div className="mx-3 mt-3 shrink-0 rounded-2xl bg-main p-4 text-on-main">
      <p className="mb-1 text-xs opacity-80">推广人数</p>
      <LoadedFigure load={summary}>
        <p className="font-bold text-[30px]">
          {value ? value.firstBrokerageUserCount + value.secondBrokerageUserCount : '--'}
        </p>
      </LoadedFigure>
    </div>
  )
})
