/*
 * Shows a fixed row of leader perks, using the same item component as the current rights.
 */
import { LeaderHeading } from '../LeaderHeading.tsx'
import { type LeaderRight, LeaderRightItem } from './LeaderRightItem.tsx'

/**
 * Four entries fill the four-column grid in a single row. Titles must differ, because they are the
 * React keys.
 */
const perks: LeaderRight[] = [
  { icon: 'coin', title: '更多团队佣金', subtitle: '收益提升40%' },
  { icon: 'people', title: '更多粉丝奖励', subtitle: '额外收益翻30倍' },
  { icon: 'trendUp', title: '导师特权', subtitle: '申请导师赋能粉丝' },
  { icon: 'gift', title: '升级奖励', subtitle: '现金奖励发放' },
]

/** What leaders get on top. */
export function BuildLeaderPerks() {
  return (
    <section className="space-y-3">
      <LeaderHeading icon="sparkle" title="升级团长，享额外特权" />
      <ul className="grid grid-cols-4 gap-1 rounded-2xl bg-surface px-2 py-4">
        {perks.map((perk) => (
          <LeaderRightItem key={perk.title} {...perk} />
        ))}
      </ul>
    </section>
  )
}
