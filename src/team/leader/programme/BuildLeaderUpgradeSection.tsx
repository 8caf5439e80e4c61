/*
 * Shows a leader one row per measure on the way to the next grade, with a note below that sums
 * them up. The progress entries are worked out once and passed to both, so rows and note can't
 * disagree. Tapping a row opens the route that belongs to its measure.
 */
import { pushNamedRoute } from '#/navigator/stack.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { PercentBar } from '#/ui/PercentBar.tsx'
import { LeaderHeading } from '../LeaderHeading.tsx'
import {
  holdsTopGrade,
  type LeaderProgress,
  type LeaderStanding,
  lackingForUpgrade,
  leaderProgress,
} from './leaderProgress.ts'

/** What a leader needs for the next grade. */
export function BuildLeaderUpgradeSection({ standing }: { standing: LeaderStanding }) {
  const { myInfo } = standing
  // Leaves before the next grade's name and thresholds are used, as there is no further grade to
  // describe.
  if (holdsTopGrade(myInfo)) return <p className="text-center text-muted">已达到最高等级</p>
  const progress = leaderProgress(standing)
  return (
    <div className="space-y-2">
      <LeaderHeading icon="trendUp" title="升级条件" />
      <p className="text-muted text-xs">升级至 {myInfo.nextGradeName}</p>
      {progress.map((entry) => (
        <BuildLeaderUpgradeRow key={entry.label} progress={entry} />
      ))}
      <UpgradeNote progress={progress} />
    </div>
  )
}

function BuildLeaderUpgradeRow({ progress }: { progress: LeaderProgress }) {
  const { label, route, current, needed, ratio } = progress
  // The ratio stops at 1, so 120 of 100 counts as met and the bar ends at 100%, while the text
  // still shows the real count.
  const isMet = ratio >= 1
  return (
    <button
      type="button"
      className="block w-full py-1 text-left active:opacity-60"
      onClick={() => pushNamedRoute(route)}
    >
      <span className="flex items-center justify-between gap-2 text-[13px]">
        {label}
        <span className={`flex items-center gap-1 ${isMet ? 'text-main' : 'text-muted'}`}>
          {current} / {needed}
          {isMet && <Icon name="checkCircle" size={16} />}
        </span>
      </span>
      <PercentBar percent={ratio * 100} className={`mt-1.5 h-1.5 ${isMet ? 'text-main' : 'text-faint'}`} />
    </button>
  )
}

function UpgradeNote({ progress }: { progress: LeaderProgress[] }) {
  // Every measure has to be met; one at 0.8 is enough to skip this message.
  if (progress.every(({ ratio }) => ratio >= 1)) {
    return (
      <p className="flex items-center gap-1.5 text-main text-xs">
        <Icon name="checkCircle" size={16} />
        已满足升级条件，等待系统自动升级
      </p>
    )
  }
  // This text can be empty although not every ratio is 1: a count of 0 against a threshold of 0
  // has ratio 0 but lacks nothing. No note is drawn then.
  const lacking = lackingForUpgrade(progress)
  return (
    lacking && (
      <p className="flex items-center gap-1.5 rounded-lg bg-danger/10 px-2.5 py-2 text-danger text-xs">
        <Icon name="info" size={16} />
        {lacking}
      </p>
    )
  )
}
