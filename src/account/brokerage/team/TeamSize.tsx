/*
 * Shows the sum of the two user counts in the summary, so 12 and 30 appear as 42. Dashes stand
 * there until a value has come, and a failed load turns the number into a retry button.
 */
import { observer } from 'mobx-react-lite'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import type { BrokerageSummary } from '#/services/account/BrokerageService.ts'
import { useRetryOnConnection } from '#/ui/list/useRetryOnConnection.ts'

/** How many people have come through the user. A tap asks again for a number that did not come. */
export const TeamSize = observer(function TeamSize({ summary }: { summary: LoadedValue<BrokerageSummary> }) {
  const { value, status } = summary
  const hasFailed = status === 'failed'
  // The hook is handed a retry only while the load has failed; otherwise it gets undefined and has
  // nothing to repeat.
  useRetryOnConnection(hasFailed ? () => summary.retry() : undefined)
  return (
    <div className="mx-3 shrink-0 rounded-2xl bg-main p-4 text-on-main">
      <p className="text-xs opacity-80">推广人数</p>
      {hasFailed ? (
        <button type="button" className="mt-1 min-h-10 active:opacity-60" onClick={() => summary.retry()}>
          {summary.failure} 点击重试
        </button>
      ) : (
        <p className="mt-1 font-bold text-[30px]">
          {value ? value.firstBrokerageUserCount + value.secondBrokerageUserCount : '--'}
        </p>
      )}
    </div>
  )
})
