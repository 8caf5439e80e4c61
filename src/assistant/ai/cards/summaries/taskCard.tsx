/*
 * Shows the day's tasks as one card that opens the task page. Rewards waiting to be claimed change
 * its icon, title and colours.
 */
import { pushNamedRoute } from '#/navigator/stack.ts'
import { card } from '../card.tsx'
import { SummaryCard } from './SummaryCard.tsx'
import { taskSummary } from './summaries.ts'

/** The tasks of the day. */
export const taskCard = card(taskSummary, ({ claimable, unfinished, completed }) => {
  // Also decides whether the claimable figure appears: when false, it takes that place in the list
  // and CardHead drops it.
  const canClaim = claimable.tasks > 0
  return (
    <SummaryCard
      icon={canClaim ? 'gift' : 'checkCircle'}
      title={canClaim ? '有任务可领取' : '今日任务'}
      colours={canClaim ? 'from-[#ff9800] to-[#ff5722]' : 'from-[#43a047] to-[#2e7d32]'}
      figures={[
        canClaim && ['可领取', claimable.tasks, `+${claimable.points}积分`],
        ['未完成', unfinished.tasks, `+${unfinished.points}积分`],
        ['已完成', completed],
      ]}
      action="查看任务详情"
      onTap={() => pushNamedRoute('/userTaskPage', { showArrowBack: true })}
    />
  )
})
