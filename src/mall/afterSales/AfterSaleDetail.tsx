/*
 * Lays out a loaded return from top to bottom: its state, the refund, the goods and the facts of
 * the application. The state is a button that opens the progress log by the return's id; the rest
 * is for reading, apart from the service number, which is marked as copyable. It loads and changes
 * nothing itself, so fresh data comes only with a new `afterSale`.
 */
import { yuanText } from '#/lib/money.ts'
import { formatMallDateTime } from '#/lib/times.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import type { AfterSaleRecord } from '#/services/mall/AfterSaleService.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { OrderedGoods } from '../records/OrderedGoods.tsx'
import { RecordFact } from '../records/RecordFact.tsx'
import { afterSaleStatusHint, wayText } from './afterSaleTexts.ts'

export function AfterSaleDetail({ afterSale }: { afterSale: AfterSaleRecord }) {
  // `updateTime` and `applyDescription` may be missing or empty, and their elements are then left
  // out. The other facts have a row in any case.
  const { id, no, way, refundPrice, applyReason, applyDescription, createTime, updateTime } = afterSale
  // Used twice: as the visible text and within the button's `aria-label`. That label replaces the
  // button's content for a screen reader, so without the hint in it the state would not be read
  // out.
  const hint = afterSaleStatusHint(afterSale)
  return (
    <div className="space-y-3 p-3">
      <button
        type="button"
        aria-label={`${hint} 查看进度`}
        className="flex w-full items-center gap-3 rounded-xl bg-surface p-3.5 text-left active:bg-fill"
        onClick={() => pushNamedRoute('/mallAfterSaleLogPage', { id })}
      >
        <span className="min-w-0 flex-1">
          <strong className="wrap-anywhere font-medium text-[15px]">{hint}</strong>
          {updateTime && (
            <time className="mt-1 block text-muted text-xs">{formatMallDateTime(updateTime)}</time>
          )}
        </span>
        <Icon name="chevronRight" size={18} colour="var(--faint)" />
      </button>
      <p className="flex items-center justify-between rounded-xl bg-surface p-3.5">
        退款总额
        <strong className="font-bold text-lg text-main">{yuanText(refundPrice)}</strong>
      </p>
      <section aria-label="商品" className="flex gap-2.5 rounded-xl bg-surface p-3.5">
        <OrderedGoods goods={afterSale} size={80} tall />
      </section>
      <dl className="space-y-2.5 rounded-xl bg-surface p-3.5 text-[13px]">
        <RecordFact label="服务单号" text={no} copyable />
        <RecordFact label="申请时间" text={formatMallDateTime(createTime)} />
        <RecordFact label="售后类型" text={wayText(way)} />
        <RecordFact label="申请原因" text={applyReason} />
        {applyDescription && <RecordFact label="相关描述" text={applyDescription} />}
      </dl>
    </div>
  )
}
