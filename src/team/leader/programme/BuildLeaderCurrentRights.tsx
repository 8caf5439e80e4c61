/*
 * Shows a fixed list of rights under a heading with a line on either side, using the same item
 * component as the leader perks.
 */
import { type LeaderRight, LeaderRightItem } from './LeaderRightItem.tsx'

/**
 * Each title is also the React key, so titles must differ; icons may repeat. Five entries in four
 * columns put the last one on a second row.
 */
const rights: LeaderRight[] = [
  { icon: 'coin', title: '自购奖励', subtitle: '自购返佣金' },
  { icon: 'people', title: '粉丝奖励', subtitle: '享受粉丝奖励' },
  { icon: 'tag', title: '隐藏优惠券', subtitle: '大额优惠券免费领' },
  { icon: 'graduationCap', title: '专属导师', subtitle: '贴身亲授省钱秘笈' },
  { icon: 'graduationCap', title: '福利活动', subtitle: '0元购' },
]

/** What every user has already. */
export function BuildLeaderCurrentRights() {
  return (
    <section className="space-y-4">
      <h2 className="flex items-center gap-3 font-medium text-base before:h-px before:flex-1 before:bg-linear-to-l before:from-faint after:h-px after:flex-1 after:bg-linear-to-r after:from-faint">
        当前权益
      </h2>
      <ul className="grid grid-cols-4 gap-x-1 gap-y-4 px-2">
        {rights.map((right) => (
          <LeaderRightItem key={right.title} {...right} />
        ))}
      </ul>
    </section>
  )
}
