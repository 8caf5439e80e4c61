/*
 * Lists the orders of one selection in one of two modes. Without an `hbRecordId` each order shows
 * its own reward; with one, each order offers a button that uses it to redeem that red packet. The
 * state then also filters out orders whose reward has been taken or has lapsed.
 */
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import type { OrderSelection, RebateOrder } from '#/services/account/RebateOrderApi.ts'
import { AppButton } from '#/ui/form/AppButton.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { addRedPacketToOrder } from './addRedPacketToOrder.ts'
import { confirmUseOrderForRedPacket } from './confirmUseOrderForRedPacket.tsx'
import { OrderReward } from './OrderReward.tsx'
import { RebateOrderItem } from './RebateOrderItem.tsx'
import { RebateOrderItemListState } from './RebateOrderItemListState.ts'

/** The orders of one platform and level. */
export function RebateOrderItemList({ selection }: { selection: OrderSelection }) {
  const state = usePageState((closed) => new RebateOrderItemListState(selection, closed))
  const close = useClose()
  const { hbRecordId, level } = selection
  // Levels above 0 hold the orders of other users, whose details the rows mask.
  const isOwn = level <= 0

  async function redeemOrderRedPacket(order: RebateOrder) {
    // The check for `undefined` comes first, so the dialog opens only if there is a red packet to
    // redeem.
    if (hbRecordId === undefined || !(await confirmUseOrderForRedPacket())) return
    // Closes with `true` only after success; otherwise the list stays open for another choice.
    if (await addRedPacketToOrder(hbRecordId, order, '兑现失败，联系客服处理')) close(true)
  }

  return (
    <RefreshList
      controller={state.orders}
      padding="4px 8px"
      itemBuilder={(_, order) => (
        <div className="py-0.5">
          <RebateOrderItem order={order} isOwn={isOwn}>
            {hbRecordId === undefined ? (
              <OrderReward order={order} isOwn={isOwn} list={state} />
            ) : (
              <div className="flex-1">
                <AppButton label="兑现红包" height={40} onTap={() => redeemOrderRedPacket(order)} />
              </div>
            )}
          </RebateOrderItem>
        </div>
      )}
    />
  )
}
