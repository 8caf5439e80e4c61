import { isLoginMissing, isRefusal } from '#/net/RequestFailure.ts'
import { tradeOrderService } from '#/services/mall/TradeOrderService.ts'

/** `unclear`: no reply came, so the order may have been placed or not. */
type Placing =
  | { result: 'placed'; id: number; payOrderId: number }
  | { result: 'refused'; failure: unknown }
  | { result: 'unclear' }

export async function placeOrder(
  order: Parameters<typeof tradeOrderService.createTradeOrder>[0],
): Promise<Placing> {
  try {
    const created = await tradeOrderService.createTradeOrder(order)
    return {
      result: 'placed',
      id: created.id,
      payOrderId: created.payOrderId || (await findPayOrder(created.id)),
    }
  } catch (error) {
    if (isLoginMissing(error)) throw error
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
