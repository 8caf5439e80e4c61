/*
 * Draws an article of an order with its price, a way to its goods and, where the status allows it,
 * a tag for its return. The tag reads from afterSaleStatus whether a return can begin, is under
 * way or is done, and its tap leads to the matching page.
 */
import { pushNamedRoute } from '#/navigator/stack.ts'
import { type MallOrder, mallOrderStatus, type OrderItem } from '#/services/mall/MallOrder.ts'
import { OrderedGoods } from '../../records/OrderedGoods.tsx'
import { OrderItemPrice } from '../OrderItemPrice.tsx'

/**
 * Unpaid and cancelled orders are not in this list, so their articles get no tag.
 */
const returnable: number[] = [mallOrderStatus.unsent, mallOrderStatus.sent, mallOrderStatus.received]

/** An article of an order. A tap shows the goods. */
export function OrderItemRow({ item, order }: { item: OrderItem; order: MallOrder }) {
  const { spuId, spuName, picUrl } = item
  // The button to the goods is an empty layer laid out over the row, not a wrapper around it,
  // since the tag inside is a button too and the two must not nest. An article with a spuId of 0
  // has no goods to open and gets no such layer.
  return (
    <div className="relative flex gap-2.5">
      {spuId > 0 && (
        <button
          type="button"
          aria-label="查看商品"
          className="absolute -inset-1.5 rounded-lg active:bg-fill"
          onClick={() => pushNamedRoute('/mallGoodsDetailPage', { id: spuId, name: spuName, picUrl })}
        />
      )}
      <OrderedGoods goods={item} size={70} tall>
        <OrderItemPrice item={item} className="font-semibold text-[15px] text-main!" />
        {returnable.includes(order.status) && <AfterSaleTag item={item} orderId={order.id} />}
      </OrderedGoods>
    </div>
  )
}

/**
 * Keyed by afterSaleStatus; a code without an entry here shows no tag at all.
 */
const states: Record<number, { label: string; colour: string }> = {
  0: { label: '申请售后', colour: 'text-main' },
  10: { label: '退款中', colour: 'text-main' },
  20: { label: '退款成功', colour: 'text-success' },
}

/** Where the return of an article stands, or the way to begin one. */
function AfterSaleTag({ item, orderId }: { item: OrderItem; orderId: number }) {
  const { id: itemId, afterSaleStatus, afterSaleId } = item
  const state = states[afterSaleStatus]
  if (!state) return null
  const open = () => {
    // Status 0 has no return yet, so the application page gets the order and the article. The
    // other states open the existing return and need its id: with status 10 and afterSaleId 5, the
    // detail page opens with id 5.
    if (afterSaleStatus === 0) void pushNamedRoute('/mallAfterSaleApplyPage', { orderId, itemId })
    else if (afterSaleId > 0) void pushNamedRoute('/mallAfterSaleDetailPage', { id: afterSaleId })
  }
  return (
    <button
      type="button"
      className={`finger-sized mt-1.5 ml-auto block rounded-sm border border-current px-1.5 py-0.5 text-[11px] active:opacity-60 ${state.colour}`}
      onClick={open}
    >
      {state.label}
    </button>
  )
}
