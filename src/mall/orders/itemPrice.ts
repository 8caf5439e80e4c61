import type { Fen } from '#/lib/money.ts'
import type { OrderItem } from '#/services/mall/MallOrder.ts'

/** What one piece has cost, and what it costs without a discount where that is more. */
export function itemPrice(item: Pick<OrderItem, 'price' | 'payPrice' | 'count'>): { paid: Fen; usual?: Fen } {
  const { price, payPrice, count } = item
  if (payPrice < 1 || count < 1) return { paid: price }
  return { paid: Math.trunc(payPrice / count), usual: payPrice < price * count ? price : undefined }
}
