/*
 * Fills `PickerSheet` with the user's mall orders. Each row shows the number, the status and the
 * first item of an order, and a tap on it closes the sheet with what `describeOrder` returns.
 */
import { yuanText } from '#/lib/money.ts'
import type { MallOrder } from '#/services/mall/MallOrder.ts'
import { tradeOrderService } from '#/services/mall/TradeOrderService.ts'
import { NetworkImageView } from '#/ui/picture/NetworkImageView.tsx'
import { describeOrder, statusText } from './describe.ts'
import { PickerSheet } from './PickerSheet.tsx'

/** The user's orders in the mall. */
export function KefuOrderPickerSheet() {
  return (
    <PickerSheet
      title="我的订单"
      emptyText="暂无订单"
      fetchPage={(page) => tradeOrderService.fetchTradeOrderPage(page, 5)}
      describe={describeOrder}
      rowBuilder={(order) => <OrderRow order={order} />}
    />
  )
}

/**
 * Built from spans because `PickerSheet` puts each row inside a button, where HTML allows no block
 * elements such as `div`.
 */
function OrderRow({ order }: { order: MallOrder }) {
  const { no, items, productCount, price } = order
  // Stands for the whole order: with three items the row shows the first, beside the count and
  // price of all. An order without items shows its number and status alone.
  const [first] = items
  return (
    <>
      <span className="flex items-baseline justify-between gap-3">
        <span className="min-w-0 truncate text-[11px] text-muted">订单号: {no}</span>
        <span className="shrink-0 font-medium text-main text-xs">{statusText(order)}</span>
      </span>
      {first && (
        <span className="mt-2 flex items-center gap-2.5">
          {first.picUrl && (
            <NetworkImageView address={first.picUrl} width={50} height={50} className="shrink-0 rounded-md" />
          )}
          <span className="min-w-0 flex-1">
            <span className="block truncate text-[13px]">{first.spuName}</span>
            <span className="mt-1 block whitespace-pre text-[11px] text-muted">
              {`共${productCount}件  ${yuanText(price.payPrice)}`}
            </span>
          </span>
        </span>
      )}
    </>
  )
}
