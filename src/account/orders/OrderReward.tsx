/*
 * Shows the reward line of an order: a tip, a chip to act on the reward and, for Meituan orders
 * whose reward has lapsed, a help button. All of it follows from the status that
 * `orderRewardStatusFor` derives from the order.
 */
import { observer } from 'mobx-react-lite'
import type { RebateOrder } from '#/services/account/RebateOrderApi.ts'
import { handleOrderRedPacketAction } from './handleOrderRedPacketAction.tsx'
import { MeituanRewardHelp } from './MeituanRewardHelp.tsx'
import { orderRewardStatusFor } from './orderRewardStatusFor.ts'
import type { RebateOrderItemListState } from './RebateOrderItemListState.ts'
import { RewardChip } from './RewardChip.tsx'

interface OrderRewardProps {
  order: RebateOrder
  isOwn: boolean
  /**
   * Handed on to the action behind the chip, together with the order to act on.
   */
  list: RebateOrderItemListState
}

/** What has become of the reward of an order, and what the user can do about it. */
export const OrderReward = observer(function OrderReward({ order, isOwn, list }: OrderRewardProps) {
  // Derived while rendering, so a change to an observable field that it reads, such as after
  // taking the reward, updates the tip and the chip together.
  const status = orderRewardStatusFor(order)
  return (
    <>
      <p className="min-w-0 flex-1 text-balance @max-[300px]:text-xs">{status.tip}</p>
      <RewardChip status={status} onTake={() => handleOrderRedPacketAction(order, isOwn, list)} />
      {order.platform === 'mt' && status.hasLapsed && <MeituanRewardHelp />}
    </>
  )
})
