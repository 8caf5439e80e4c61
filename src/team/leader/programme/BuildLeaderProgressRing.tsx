/*
 * Draws the ratio from leaderRing as an arc over a full grey circle, with percentage and label in
 * the middle.
 */
import { type LeaderStanding, leaderRing } from './leaderProgress.ts'

/**
 * Radius plus half the stroke is 27.5 + 2.5 = 30, which stays inside the 35 units from centre to
 * edge.
 */
const circle = { cx: 35, cy: 35, r: 27.5, fill: 'none', strokeWidth: 5 }

export function BuildLeaderProgressRing({ standing }: { standing: LeaderStanding }) {
  // With pathLength 1 the ratio is the dash length itself: 0.8 draws 80% of the circle. At 0 the
  // arc is left out, since its round cap could still leave a dot.
  const { ratio, label } = leaderRing(standing)
  return (
    <div className="relative grid size-[calc(70px*var(--letter-scale,1))] shrink-0 place-content-center text-center">
      <svg viewBox="0 0 70 70" aria-hidden="true" className="absolute inset-0 -rotate-90">
        <circle {...circle} stroke="var(--raised)" />
        {ratio > 0 && (
          <circle
            {...circle}
            stroke="var(--main)"
            strokeLinecap="round"
            pathLength={1}
            strokeDasharray={`${ratio} 1`}
          />
        )}
      </svg>
      <span className="font-semibold text-sm leading-tight">{Math.round(ratio * 100)}%</span>
      <span className={`text-[10px] ${ratio < 1 ? 'text-muted' : 'font-bold text-main'}`}>{label}</span>
    </div>
  )
}
