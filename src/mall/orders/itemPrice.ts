import type { OrderItem } from '#/services/mall/MallOrder.ts'

/** What one piece has cost, in fen, and what it costs without a discount where that is more. */
export function itemPrice({ price, payPrice, count }: Pick<OrderItem, 'price' | 'payPrice' | 'count'>) {
  if (payPrice < 1 || count < 1) return { paid: price }
  return { paid: Math.trunc(payPrice / count), usual: payPrice < price * count ? price : undefined }
}
