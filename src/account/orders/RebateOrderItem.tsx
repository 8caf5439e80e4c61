/*
 * Draws an order as a card with picture, title, number, payment time, rebate and price, and leaves
 * the bottom row to the caller through `children`. The layout follows the width of the card, not
 * of the screen: from 300px on, the details stand beside the picture, below that they span both
 * columns beneath it.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { formatMallDateTime } from '#/lib/times.ts'
import type { RebateOrder } from '#/services/account/RebateOrderApi.ts'
import { BuildRebateBadge } from '#/ui/goods/BuildRebateBadge.tsx'
import { OrderPicture } from './OrderPicture.tsx'
import { orderRewardStatusFor } from './orderRewardStatusFor.ts'

interface RebateOrderItemProps {
  order: RebateOrder
  /** The goods and order numbers of other users are masked. */
  isOwn: boolean
  /** What can be done with the order. */
  children: ReactNode
}

/** An order. Beside the list of platforms there is little room: what is long then stands below the picture. */
export const RebateOrderItem = observer(function RebateOrderItem(props: RebateOrderItemProps) {
  const { order, isOwn, children } = props
  // For the orders of others the title becomes 20 asterisks whatever its length, and the number
  // loses its last six characters: "1234567890" shows as "1234******". A number of six characters
  // or fewer shows as asterisks alone. `orderId` must therefore be a string.
  const { orderId, title, createTime, payPrice, fee, taskPrice, isTlj } = order
  // Without a `createTime` the line of the payment time is left out, and an empty `payPrice` shows
  // as 0.
  return (
    <article className="@container rounded-lg bg-surface p-2">
      <div className="grid grid-cols-[auto_minmax(0,1fr)] gap-2 @min-[300px]:grid-rows-[auto_1fr]">
        <OrderPicture order={order} isOwn={isOwn} />
        <h3 className="wrap-anywhere line-clamp-3 self-start font-semibold @min-[300px]:line-clamp-2">
          {isOwn ? title : '*'.repeat(20)}
        </h3>
        <div className="flex flex-col items-start gap-1 text-xs col-span-2 @min-[300px]:col-span-1">
          <p className="wrap-anywhere">订单号 {isOwn ? orderId : `${orderId.slice(0, -6)}******`}</p>
          {createTime && <p>付款时间 {formatMallDateTime(createTime)}</p>}
          {orderRewardStatusFor(order).showsRebate && (
            <BuildRebateBadge
              rebate={fee}
              redPacketAmount={taskPrice}
              newcomerMode={isTlj}
              fontSize={12}
              tappable={false}
            />
          )}
          <p className="mt-auto text-main">
            <span className="text-sm">实付￥</span>
            <span className="text-base">{payPrice || 0}</span>
          </p>
        </div>
      </div>
      <div className="mt-3 flex items-center gap-2">{children}</div>
    </article>
  )
})
