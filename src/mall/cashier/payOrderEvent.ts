import type { PaymentEvent } from '#/actions/payment/paymentStage.ts'
import { type PayOrder, payOrderStatus } from '#/services/mall/payOrder.ts'

/** Undefined while the server waits for the money, or when there is no such order. */
export function payOrderEvent(order: Pick<PayOrder, 'status'> | undefined): PaymentEvent | undefined {
  if (!order) return undefined
  if (payOrderStatus.paid.includes(order.status)) return 'paid'
  if (payOrderStatus.closed.includes(order.status)) return 'closed'
}
