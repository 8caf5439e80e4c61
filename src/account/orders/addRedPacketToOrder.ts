import { userTaskApi } from '#/services/activities/UserTaskApi.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { askServer } from '#/ui/askServer.ts'
import { showToast } from '#/ui/showToast.tsx'

interface Order {
  orderId?: string
  platform?: string
}

/** Uses a red packet from tasks on an order, and returns whether that has come about. */
export async function addRedPacketToOrder(id: number, order: Order, refusal: string): Promise<boolean> {
  const { orderId = '', platform = '' } = order
  const isUsed = await askServer(() => userTaskApi.submitHbRecordUpdate(id, orderId, platform), { refusal })
  if (isUsed) showToast('兑现成功')
  // The red packet may have been used although the reply is lost.
  userRefreshNotifier.notify()
  return isUsed === true
}
