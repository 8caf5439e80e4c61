import { yuanToFen } from '#/lib/money.ts'
import { showToast } from '../showToast.tsx'

/** Shows what goods bring back, in yuan, as a red packet, and then where that is found after the order. */
export async function showRedPacketAfterOrderTip(rebate: string) {
  const { showRedPacketFloat } = await import('./showRedPacketFloat.tsx')
  const isOpened = await showRedPacketFloat(yuanToFen(rebate) ?? 0)
  if (isOpened) setTimeout(() => showToast('下单后，可在订单中心拆开红包！'), 200)
}
