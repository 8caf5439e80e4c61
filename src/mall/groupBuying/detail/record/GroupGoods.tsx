/*
 * Shows the goods of a group as a card with price, group size and the number of people so far,
 * which leads to the activity.
 */
import { pushNamedRoute } from '#/navigator/stack.ts'
import type { HeadRecord } from '#/services/mall/groups.ts'
import { tapProps } from '#/ui/TapArea.tsx'
import { GoodsRow } from '../../../GoodsRow.tsx'
import { GroupSizeChip } from '../../GroupSizeChip.tsx'

/** What the group buys. A tap leads to the activity. */
export function GroupGoods({ goods }: { goods: HeadRecord }) {
  const { activityId, spuName, picUrl, combinationPrice, userSize, userCount } = goods
  // Name and picture travel along so that the activity page has something to show before its own
  // goods load.
  const open = () => pushNamedRoute('/mallGrouponDetailPage', { activityId, name: spuName, picUrl })
  return (
    <div className="flex gap-3 rounded-xl bg-surface p-3" {...tapProps(activityId > 0 ? open : null)}>
      <GoodsRow name={spuName} picUrl={picUrl} price={combinationPrice}>
        <GroupSizeChip userSize={userSize} />
        <span className="ml-2 text-[11px] text-muted">已拼{userCount}件</span>
      </GoodsRow>
    </div>
  )
}
