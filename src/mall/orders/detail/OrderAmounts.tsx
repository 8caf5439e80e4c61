/*
 * Shows how an order's price comes about, any refund, and the final amount with a label that fits
 * its state. The refund goes in as one more row of PriceParts and does not lower the final amount,
 * which stays payPrice.
 */
import { yuanText } from '#/lib/money.ts'
import { type MallOrder, mallOrderStatus } from '#/services/mall/MallOrder.ts'
import { OrderPricePart, PriceParts } from '../PriceParts.tsx'

export function OrderAmounts({ order }: { order: MallOrder }) {
  const { price, refundPrice, payTime, status } = order
  // Counts only while payTime is missing: a cancelled order that was never paid owes nothing, so
  // it gets a neutral total. A cancelled order with a payTime still reads as paid.
  const due = status === mallOrderStatus.cancelled ? '合计：' : '需付款：'
  return (
    <section aria-label="金额" className="rounded-xl bg-surface p-3.5 text-[13px]">
      <PriceParts price={price}>
        {refundPrice > 0 && (
          <OrderPricePart label="已退款" text={yuanText(refundPrice)} className="text-success" />
        )}
      </PriceParts>
      <p className="mt-3 border-line border-t pt-3 text-right">
        {payTime ? '已付款：' : due}
        <strong className="text-lg text-main">{yuanText(price.payPrice)}</strong>
      </p>
    </section>
  )
}
