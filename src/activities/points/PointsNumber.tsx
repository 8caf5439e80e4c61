/*
 * Shows the points like `PointsCount`, but also sees to it that a missing number is asked for
 * again.
 */
import { observer } from 'mobx-react-lite'
import { CountUpText } from '#/ui/CountUpText.tsx'
import { useRetryOnConnection } from '#/ui/list/useRetryOnConnection.ts'
import type { OwnPoints } from './OwnPoints.ts'

export const PointsNumber = observer(function PointsNumber({ points }: { points: OwnPoints }) {
  const { value } = points
  // Once a value is known, 0 included, the hook gets undefined and has nothing to retry.
  useRetryOnConnection(value === undefined ? () => points.refresh() : undefined)
  return value === undefined ? '--' : <CountUpText value={value} />
})
