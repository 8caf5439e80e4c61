import { yuanText } from '#/net/format.ts'
import type { MallOrder } from '#/services/mall/MallOrder.ts'
import { PricePart, PriceParts } from '../PriceParts.tsx'

export function OrderAmounts({ order: { price, refundPrice, payTime } }: { order: MallOrder }) {
  return (
    <section aria-label="金额" className="rounded-xl bg-surface p-3.5 text-[13px]">
      <PriceParts price={price}>
        {refundPrice > 0 && (
          <PricePart label="已退款" text={yuanText(refundPrice)} className="text-success" />
        )}
      </PriceParts>
      <p className="mt-3 border-line border-t pt-3 text-right">
        {payTime ? '已付款：' : '需付款：'}
        <strong className="text-lg text-main">{yuanText(price.payPrice)}</strong>
      </p>
    </section>
  )
}
