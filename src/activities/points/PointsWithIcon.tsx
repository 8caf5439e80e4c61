/*
 * Puts the icon beside the number. `points` is passed on whole, so its value is read, and
 * observed, in `PointsCount`.
 */
import { AssetPicture } from '#/ui/picture/AssetPicture.tsx'
import type { OwnPoints } from './OwnPoints.ts'
import { PointsCount } from './PointsCount.tsx'

export function PointsWithIcon({ points }: { points: OwnPoints }) {
  return (
    <span className="flex items-center gap-1.25 text-xl">
      <AssetPicture name="assets/svg/points.svg" width={32} />
      <PointsCount points={points} />
    </span>
  )
}
