/*
 * Shows someone who is not yet a leader one column per condition, each with a small upright bar,
 * and each opening the route of its measure when tapped.
 */
import { pushNamedRoute } from '#/navigator/stack.ts'
import { LeaderHeading } from '../LeaderHeading.tsx'
import { type LeaderProgress, type LeaderStanding, leaderProgress } from './leaderProgress.ts'

/** What a user needs to become a leader. */
export function LeaderConditions({ standing }: { standing: LeaderStanding }) {
  // Takes the first entry off so that it can be drawn last. It may be undefined by type, hence the
  // check inside the map.
  const [experience, ...others] = leaderProgress(standing)
  return (
    <div>
      <LeaderHeading icon="trendUp" title="升级条件" />
      <div className="mt-3 flex gap-2">
        {[...others, experience].map(
          (progress) => progress && <BuildLeaderConditionColumn key={progress.label} progress={progress} />,
        )}
      </div>
    </div>
  )
}

function BuildLeaderConditionColumn({ progress }: { progress: LeaderProgress }) {
  const { label, route, current, needed } = progress
  // A condition that isn't asked for counts as met and fills the bar. Otherwise 9 of 10 gives 0.9,
  // a bar 36 pixels high out of 40.
  const ratio = needed === undefined ? 1 : progress.ratio
  return (
    <button
      type="button"
      className="flex min-w-0 flex-1 flex-col items-center gap-1 active:opacity-60"
      onClick={() => pushNamedRoute(route)}
    >
      <span className="flex h-10 w-2 items-end overflow-hidden rounded bg-fill">
        <span
          className={`w-full rounded ${ratio < 1 ? 'bg-faint' : 'bg-main'}`}
          style={{ height: ratio * 40 }}
        />
      </span>
      <span className="text-xs">{label}&gt;</span>
      <span className="text-muted text-xs">
        {current}/<wbr />
        {needed ?? 0}
      </span>
    </button>
  )
}
