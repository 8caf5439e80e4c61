import { type Fen, yuanToFen } from '#/lib/money.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import type { RebateOrder } from '#/services/account/RebateOrderApi.ts'
import { userTaskApi } from '#/services/activities/UserTaskApi.ts'
import { askServer } from '#/ui/askServer.ts'
import { showAppDialog } from '#/ui/dialogs/showAppDialog.tsx'
import { showNotice } from '#/ui/dialogs/showNotice.tsx'
import { TipDialog } from '#/ui/dialogs/showTipConfirmDialog.tsx'
import { showRedPacketFloat } from '#/ui/redPacket/showRedPacketFloat.tsx'
import { showToast } from '#/ui/showToast.tsx'
import type { RebateOrderItemListState } from './RebateOrderItemListState.ts'

/** The user wants the reward of an order: as a red packet, to which one from tasks can be added first. */
export async function handleOrderRedPacketAction(
  order: RebateOrder,
  isOwn: boolean,
  list: RebateOrderItemListState,
) {
  const { orderId, platform, fee, taskPrice = 0 } = order
  if (taskPrice === 0) {
    const hasRecord = await askServer(() =>
      userTaskApi.fetchHbRecordHasRecord(orderId, platform).catch(() => false),
    )
    if (hasRecord === undefined) return
    const wantsToAdd = hasRecord && (await askToAddRedPacket())
    if (wantsToAdd === undefined) return
    if (wantsToAdd) return pushNamedRoute('/userHbListPage', { fee, orderId, platform })
  }
  if (!isOwn) return showToast('这不是您的订单哦')
  if (!(await showRedPacketFloat((yuanToFen(fee) ?? 0) + taskPrice))) return
  const opened = await askServer(() => list.openRedPacket(order))
  if (opened) showOrderRedPacketResult(opened)
}

/** Returns undefined when the user goes back, in which case the reward isn't taken either. */
function askToAddRedPacket() {
  return showAppDialog<boolean>(
    <TipDialog title="温馨提示" message="有红包可绑定" confirmText="去绑定" cancelText="领奖励" />,
    { dismissible: false },
  )
}

/** Shows what a red packet has brought: the reward of the order, and the red packet from tasks added to it. */
function showOrderRedPacketResult({ hb = 0, taskHb = 0 }: { hb?: Fen; taskHb?: Fen }) {
  void showNotice({
    title: '恭喜您获得',
    body: (
      <p className="wrap-anywhere text-2xl">{`￥${hb / 100}${taskHb > 0 ? ` + ￥${taskHb / 100}` : ''}`}</p>
    ),
    buttonText: '确定',
    buttonStyle: { background: '#e5cda8', color: '#5b3a1a' },
  })
}
