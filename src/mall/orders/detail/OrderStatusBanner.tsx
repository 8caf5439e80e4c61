/*
 * Heads the order page with an icon, the status text and a hint about what comes next. Icon and
 * hint come from a table keyed by status, which an order ready for pick-up bypasses, while the
 * title comes from `mallOrderStatusText`.
 */
import {
  isReadyForPickUp,
  type MallOrder,
  mallOrderStatus,
  mallOrderStatusText,
} from '#/services/mall/MallOrder.ts'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'

interface OrderState {
  icon: IconName
  hint: string
}

const toFetch: OrderState = { icon: 'store', hint: '请到自提门店取货' }

const states: Record<number, OrderState> = {
  [mallOrderStatus.unpaid]: { icon: 'creditCard', hint: '请尽快完成支付，超时订单将自动关闭' },
  [mallOrderStatus.unsent]: { icon: 'parcel', hint: '商家正在准备发货，请耐心等待' },
  [mallOrderStatus.sent]: { icon: 'truck', hint: '商品已发出，请注意查收' },
  [mallOrderStatus.received]: { icon: 'checkCircle', hint: '已收货，快去评价一下吧' },
  [mallOrderStatus.cancelled]: { icon: 'closeCircle', hint: '订单已取消' },
}

export function OrderStatusBanner({ order }: { order: MallOrder }) {
  // Pick-up is tested first, because the status alone would give the hint of that status instead
  // of the one about the store. A status missing from the table falls back to the help icon and no
  // hint.
  const { icon, hint } = (isReadyForPickUp(order) ? toFetch : states[order.status]) ?? {
    icon: 'help',
    hint: '',
  }
  // Replaces only the hint: a received order asks for a comment until `commentStatus` is set, and
  // then thanks the user. The icon stays the same.
  const isDone = order.status === mallOrderStatus.received && order.commentStatus
  return (
    <header className="bg-linear-to-r from-main to-main/70 px-4 py-5 text-on-main">
      <h2 className="flex items-center gap-2 font-bold text-xl">
        <Icon name={icon} size={26} />
        {mallOrderStatusText(order)}
      </h2>
      <p className="mt-1.5 text-[13px] opacity-70">{isDone ? '交易完成，感谢您的支持' : hint}</p>
    </header>
  )
}
