/*
 * Renders one line of an order by handing its goods to OrderedGoods and its amounts to
 * OrderItemPrice.
 */
import type { OrderLine } from '#/services/mall/OrderSettlement.ts'
import { OrderItemPrice } from '../orders/OrderItemPrice.tsx'
import { OrderedGoods } from '../records/OrderedGoods.tsx'

export function OrderLineRow({ line }: { line: OrderLine }) {
  // Optional fields of a line get fallbacks, so an unpriced line shows 0.
  const { spuName = '', picUrl = '', skuText, price = 0, payPrice = 0, count } = line
  return (
    <article aria-label={spuName} className="flex gap-2.5 p-3.5">
      <OrderedGoods goods={{ spuName, picUrl, skuText }} size={70} tall>
        <OrderItemPrice item={{ price, payPrice, count }} className="font-semibold text-[15px] text-main!" />
      </OrderedGoods>
    </article>
  )
}
