import { ImageFromSource } from '#/ui/picture/ImageFromSource.tsx'
import type { OwnPoints } from './OwnPoints.ts'
import { PointsCount } from './PointsCount.tsx'

export function PointsWithIcon({ points }: { points: OwnPoints }) {
  return (
    <span className="flex items-center gap-1.25 text-xl">
      <ImageFromSource source="assets/svg/F.svg" list={[32, 32]} />
      <PointsCount points={points} />
    </span>
  )
}
