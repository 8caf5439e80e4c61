import type { PaymentNews } from '#/actions/payment/paymentStage.ts'
import { type PayOrder, payOrderStatus } from '#/services/mall/payOrder.ts'

/** Nothing as long as the money is awaited, or when there is no such order. */
export function newsOfPayOrder(order: Pick<PayOrder, 'status'> | undefined): PaymentNews | undefined {
  if (!order) return undefined
  if (payOrderStatus.paid.includes(order.status)) return 'paid'
  if (payOrderStatus.closed.includes(order.status)) return 'closed'
}
