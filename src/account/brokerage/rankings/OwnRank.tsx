import { observer } from 'mobx-react-lite'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import { useRetryOnConnection } from '#/ui/list/useRetryOnConnection.ts'

/** The user's own place. One that could not be loaded is not missing: a tap asks for it again. */
export const OwnRank = observer(function OwnRank({ rank }: { rank: LoadedValue<number> }) {
  const { value, status } = rank
  const hasFailed = status === 'failed'
  useRetryOnConnection(hasFailed ? () => rank.retry() : undefined)
  if (value !== undefined && value < 1) return <p className="w-full text-base">您目前暂无排名</p>
  return (
    <div className="w-full text-base">
      您目前的排名
      <p className="min-h-9">
        {hasFailed ? (
          <button type="button" className="min-h-9 active:opacity-60" onClick={() => rank.retry()}>
            {rank.failure} 点击重试
          </button>
        ) : (
          <>
            <b className="text-[28px]">{value ?? '--'}</b> 名
          </>
        )}
      </p>
    </div>
  )
})
