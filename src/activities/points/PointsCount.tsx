import { observer } from 'mobx-react-lite'
import { CountUpText } from '#/ui/CountUpText.tsx'
import { useRetryOnConnection } from '#/ui/list/useRetryOnConnection.ts'
import { ImageFromSource } from '#/ui/picture/ImageFromSource.tsx'
import type { OwnPoints } from './OwnPoints.ts'

export const PointsCount = observer(function PointsCount({ points }: { points: OwnPoints }) {
  const { value } = points
  useRetryOnConnection(value === undefined ? () => points.refresh() : undefined)
  return (
    <span className="flex items-center gap-1.25 text-xl">
      <ImageFromSource source="assets/svg/F.svg" list={[32, 32]} />
      {value === undefined ? '--' : <CountUpText value={value} />}
    </span>
  )
})
