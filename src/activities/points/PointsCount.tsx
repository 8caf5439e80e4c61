import { observer } from 'mobx-react-lite'
import { CountUpText } from '#/ui/CountUpText.tsx'
import type { OwnPoints } from './OwnPoints.ts'

/** How many points the user has, as soon as that is known. */
export const PointsCount = observer(function PointsCount({ points }: { points: OwnPoints }) {
  const { value } = points
  return value === undefined ? '--' : <CountUpText value={value} />
})
