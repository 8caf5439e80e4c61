/*
 * Draws one order of the list with its articles, its total and the actions it allows. The frame
 * comes from RecordCard, the articles from OrderedGoods with the price of a piece inside, and the
 * buttons from OrderButtons. The colour of the status is worked out here from the status and from
 * whether the user has commented.
 */
import { yuanText } from '#/lib/money.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { type MallOrder, mallOrderStatus, mallOrderStatusText } from '#/services/mall/MallOrder.ts'
import type { Colour } from '#/ui/style/colours.ts'
import { mixColours } from '#/ui/style/mixColours.ts'
import { OrderedGoods } from '../records/OrderedGoods.tsx'
import { RecordCard } from '../records/RecordCard.tsx'
import { OrderButtons } from './OrderButtons.tsx'
import { OrderItemPrice } from './OrderItemPrice.tsx'
import { mallOrderButtons } from './orderActions.ts'

/** An order in the list. A tap opens it. */
export function OrderCard({ order }: { order: MallOrder }) {
  const { id, no, items, productCount, payPrice } = order
  // The actions are counted here although OrderButtons asks for them again: an order without any
  // would otherwise leave an empty strip with a line above it. The total is payPrice, the amount
  // for the order as a whole, and not a sum made from the articles.
  return (
    <RecordCard
      number={`订单号：${no}`}
      status={mallOrderStatusText(order)}
      statusColour={mallOrderStatusColour(order)}
      onTap={() => pushNamedRoute('/mallOrderDetailPage', { id })}
    >
      {items.map((item) => (
        <div key={item.id} className="mt-3 flex gap-2.5">
          <OrderedGoods goods={item}>
            <OrderItemPrice item={item} />
          </OrderedGoods>
        </div>
      ))}
      <p className="mt-3 whitespace-pre-wrap text-right text-muted text-xs">
        {`共${productCount}件  合计：`}
        <strong className="text-[15px] text-main">{yuanText(payPrice)}</strong>
      </p>
      {mallOrderButtons(order).length > 0 && (
        <div className="mt-3 border-line border-t pt-3">
          <OrderButtons order={order} />
        </div>
      )}
    </RecordCard>
  )
}

/** For paid orders until the user has commented on them. */
const underWay = mixColours('var(--warm)', 65, 'var(--text)')

/**
 * A received order has two colours: it stays under way while commentStatus is false and turns to
 * success once it is true.
 */
function mallOrderStatusColour({ status, commentStatus }: MallOrder): Colour {
  const colours: Record<number, Colour> = {
    [mallOrderStatus.unpaid]: 'var(--main)',
    [mallOrderStatus.unsent]: underWay,
    [mallOrderStatus.sent]: underWay,
    [mallOrderStatus.received]: commentStatus ? 'var(--success)' : underWay,
    [mallOrderStatus.cancelled]: 'var(--danger)',
  }
  // A status without an entry above gets the muted colour, so a new status still draws.
  return colours[status] ?? 'var(--muted)'
}
