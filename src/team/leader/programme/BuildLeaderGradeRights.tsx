/*
 * Lists the grades from the apply condition as cards, in the order they arrive, or a short notice
 * when there are none. Each card shows the name, the thresholds and the rewards, and leaves out
 * the parts that the grade doesn't define.
 */
import { yuanText } from '#/lib/money.ts'
import type { LeaderGrade } from '#/services/team/LeaderService.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { LeaderHeading } from '../LeaderHeading.tsx'
import { leaderMeasures } from './leaderProgress.ts'

/** What each grade needs and brings. */
export function BuildLeaderGradeRights({ grades }: { grades: LeaderGrade[] }) {
  return (
    <section className="space-y-3">
      <LeaderHeading icon="sparkle" title="团长等级权益" />
      {grades.length === 0 && <p className="py-4 text-center text-muted">暂无等级配置</p>}
      {grades.map((grade, index) => (
        <BuildLeaderGradeCard key={index} grade={grade} />
      ))}
    </section>
  )
}

function BuildLeaderGradeCard({ grade }: { grade: LeaderGrade }) {
  // The two rewards hide by different rules: a commission of 0 still shows as 0%, and only
  // undefined hides it, while the upgrade reward needs an amount above 0.
  const { name, brokeragePercent, upgradeRewardAmount } = grade
  // Paired by index with leaderMeasures, which supplies label and icon, so both must keep the same
  // order; swapping two entries would put a number under the wrong label. An undefined threshold
  // drops its chip, but 0 is kept and reads ≥0.
  const needed = [grade.experience, grade.fanCount, grade.orderCount]
  return (
    <article className="space-y-3 rounded-2xl bg-surface p-4">
      <div className="flex items-center justify-between gap-3">
        <h3 className="rounded-lg bg-main px-2.5 py-1 font-medium text-on-main text-sm">{name}</h3>
        {brokeragePercent !== undefined && (
          <p className="flex shrink-0 items-center gap-1 text-main text-xs">
            <Icon name="percent" size={14} />
            团队佣金 {brokeragePercent}%
          </p>
        )}
      </div>
      <ul className="flex flex-wrap gap-2 text-muted text-xs">
        {leaderMeasures.map(
          ({ label, icon }, index) =>
            needed[index] !== undefined && (
              <li key={label} className="flex items-center gap-1 rounded-lg bg-fill px-2 py-1">
                <Icon name={icon} size={14} />
                {`${label}≥${needed[index]}`}
              </li>
            ),
        )}
      </ul>
      {upgradeRewardAmount > 0 && (
        <p className="flex items-center gap-1 text-main text-xs">
          <Icon name="gift" size={16} />
          升级奖励 {yuanText(upgradeRewardAmount)}
        </p>
      )}
    </article>
  )
}
