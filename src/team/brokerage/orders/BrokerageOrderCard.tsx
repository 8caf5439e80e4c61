/*
 * Draws one commission record as a card: the order number and status above, the title, day and
 * amount below. The wording and colour of the status come from `commissionState`, so that this
 * card holds no table of its own.
 */
import { yuanText } from '#/lib/money.ts'
import { formatDay } from '#/lib/times.ts'
import type { BrokerageRecord } from '#/services/team/brokerageRecords.ts'
import { commissionState } from '../commissionStates.ts'

/** What one order has brought. */
export function BrokerageOrderCard({ record }: { record: BrokerageRecord }) {
  // A record without a status counts as 0. `commissionState` has an answer for every number: one
  // that is neither frozen nor settled reads '已取消'.
  const { bizId, title, price, createTime, status = 0 } = record
  const { name, colourClass } = commissionState(status)
  return (
    <div className="py-1.25">
      <article className="rounded-xl bg-surface p-3">
        <p className="flex justify-between gap-3 border-line border-b pb-2.5 text-xs">
          <span className="wrap-anywhere min-w-0 text-muted">订单编号：{bizId}</span>
          <span className={`shrink-0 font-medium ${colourClass}`}>{name}</span>
        </p>
        <div className="mt-2.5 flex items-center justify-between gap-3">
          <div className="min-w-0">
            <h3 className="truncate text-[13px]">{title}</h3>
            <p className="mt-1 text-[11px] text-muted">{formatDay(createTime)}</p>
          </div>
          <span className="shrink-0 font-semibold text-base text-main">{yuanText(price)}</span>
        </div>
      </article>
    </div>
  )
}
