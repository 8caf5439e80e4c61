import { spendOnce } from '#/account/funds/spendOnce.ts'
import { isLoginMissing, isRefusal } from '#/net/RequestFailure.ts'
import { tradeOrderService } from '#/services/mall/TradeOrderService.ts'

/** `unclear`: no reply came, so the order may have been placed or not. */
type Placing =
  | { result: 'placed'; id: number; payOrderId: number }
  | { result: 'refused'; failure: unknown }
  | { result: 'unclear' }

/** Goods for points may be paid with the order. Returns null if the user doesn't want to spend points again. */
export async function placeOrder(
  order: Parameters<typeof tradeOrderService.createTradeOrder>[0],
): Promise<Placing | null> {
  let isSent = false
  const create = () => {
    isSent = true
    return tradeOrderService.createTradeOrder(order)
  }
  try {
    const created = await (order.pointActivityId ? spendOnce('points', create) : create())
    if (!created) return null
    return {
      result: 'placed',
      id: created.id,
      payOrderId: created.payOrderId || (await findPayOrder(created.id)),
    }
  } catch (error) {
    if (isLoginMissing(error) || !isSent) throw error
    if (!isRefusal(error)) return { result: 'unclear' }
    return { result: 'refused', failure: error }
  }
}

/** Returns 0 after a failure: the order has been placed all the same. */
async function findPayOrder(id: number): Promise<number> {
  if (id < 1) return 0
  const order = await tradeOrderService.fetchTradeOrderDetail(id).catch(() => undefined)
  return order?.payOrderId ?? 0
}
