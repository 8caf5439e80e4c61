/*
 * Shows the price of one piece, a struck-through usual price where there is one, and the count.
 * itemPrice works out both prices from the price, payPrice and count of the article.
 */
import { yuanText } from '#/lib/money.ts'
import type { OrderItem } from '#/services/mall/MallOrder.ts'
import { itemPrice } from './itemPrice.ts'

interface OrderItemPriceProps {
  item: Pick<OrderItem, 'price' | 'payPrice' | 'count'>
  className?: string
}

/** What one piece has cost, and how many there are. */
export function OrderItemPrice({ item, className = '' }: OrderItemPriceProps) {
  // An undefined usual means that there is no second price to strike through.
  const { paid, usual } = itemPrice(item)
  return (
    <p className="mt-1 flex flex-wrap items-baseline gap-x-1.5 text-muted text-xs">
      <span className={`text-text ${className}`}>{yuanText(paid)}</span>
      {usual !== undefined && <s>{yuanText(usual)}</s>}
      <span className="ml-auto">x{item.count}</span>
    </p>
  )
}
