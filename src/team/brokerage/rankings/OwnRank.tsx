/*
 * Shows the user's place in a ranking, following its load as an observer. A loaded value below 1
 * means that the user has no place, which gets a sentence of its own.
 */
import { observer } from 'mobx-react-lite'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import { LoadedFigure } from '../LoadedFigure.tsx'

/** The user's own place. */
export const OwnRank = observer(function OwnRank({ rank }: { rank: LoadedValue<number> }) {
  const { value } = rank
  // Undefined is tested first: a rank still loading must show '--' below, not the sentence for
  // users without a place.
  if (value !== undefined && value < 1) return <p className="w-full text-base">您目前暂无排名</p>
  return (
    <div className="w-full text-base">
      <p>您目前的排名</p>
      <LoadedFigure load={rank}>
        <p>
          <b className="text-[28px]">{value ?? '--'}</b> 名
        </p>
      </LoadedFigure>
    </div>
  )
})
