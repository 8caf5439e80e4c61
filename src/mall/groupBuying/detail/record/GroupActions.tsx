/*
 * Offers at most one button below a group, picked from its stage and from whether the user has an
 * order in it. The choice lies in a plain function, which reads the state during the observer's
 * render and so follows its changes.
 */
import { observer } from 'mobx-react-lite'
import { pushNamedRoute } from '#/navigator/stack.ts'
import type { HeadRecord } from '#/services/mall/groups.ts'
import { Button } from '#/ui/form/Button.tsx'
import { missingIn } from '../../../goods/sale/GroupChoice.ts'
import type { GroupRecordState } from './GroupRecordState.ts'

interface GroupActionsProps {
  state: GroupRecordState
  head: HeadRecord
}

/** What the user can do with the group, or in place of joining it. */
export const GroupActions = observer(function GroupActions({ state, head }: GroupActionsProps) {
  const action = actionFor(state, head)
  if (!action) return null
  return (
    <div className="flex px-7 pt-1">
      <Button key={action.label} size="bar" disabled={action.disabled} onClick={action.run}>
        {action.label}
      </Button>
    </div>
  )
})

/**
 * The order of the cases matters: a member of an open group invites friends, and in any other
 * stage sees the order.
 */
function actionFor(state: GroupRecordState, head: HeadRecord) {
  const { stage, orderId } = state
  const { activityId } = head
  if (stage === 'open') {
    if (orderId > 0) return { label: '邀请好友来拼团', run: () => state.share() }
    // A full group can stay open for a while, so the button remains but is disabled.
    const isFull = missingIn(head) === 0
    return { label: isFull ? '已满员' : '立即参团', disabled: isFull, run: () => state.join() }
  }
  if (orderId > 0) {
    return { label: '查看订单', run: () => pushNamedRoute('/mallOrderDetailPage', { id: orderId }) }
  }
  // Others get no button for a complete group, nor for one without an activity to lead to.
  if (stage === 'complete' || activityId < 1) return undefined
  return { label: '我要开团', run: () => pushNamedRoute('/mallGrouponDetailPage', { activityId }) }
}
