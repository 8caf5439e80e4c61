/*
 * Draws one return as a card: number and status in the head, then the goods with the refund, and
 * the way with the reason. The whole record goes to `OrderedGoods` and `afterSaleStatusText`,
 * while the detail page and the cancellation get only the id. The detail page loads the record
 * again by that id, so it may show a newer state than the card.
 */
import { yuanText } from '#/lib/money.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import type { AfterSaleRecord } from '#/services/mall/AfterSaleService.ts'
import { Button } from '#/ui/form/Button.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { OrderedGoods } from '../records/OrderedGoods.tsx'
import { RecordCard } from '../records/RecordCard.tsx'
import { afterSaleStatusText, wayText } from './afterSaleTexts.ts'
import { cancelAfterSaleWithConfirm } from './cancelAfterSale.ts'

/** A return in the list. A tap opens it. */
export function AfterSaleCard({ afterSale }: { afterSale: AfterSaleRecord }) {
  // `buttons` alone decides whether the card offers to cancel; the status isn't consulted, so the
  // two can't disagree here.
  const { id, no, refundPrice, way, applyReason, buttons } = afterSale
  return (
    <RecordCard
      number={`服务单号：${no}`}
      status={afterSaleStatusText(afterSale)}
      onTap={() => pushNamedRoute('/mallAfterSaleDetailPage', { id })}
    >
      <div className="mt-3 flex gap-2.5">
        <OrderedGoods goods={afterSale} size={80} tall>
          <p className="mt-1.5 font-semibold text-[15px]">{yuanText(refundPrice)}</p>
        </OrderedGoods>
      </div>
      <p className="mt-3 flex items-center gap-2 rounded-lg bg-fill px-3 py-2 text-[13px]">
        <span className="shrink-0">{wayText(way)}</span>
        <span className="min-w-0 flex-1 truncate text-muted">{applyReason}</span>
        <Icon name="chevronRight" size={16} colour="var(--faint)" />
      </p>
      {buttons.includes('cancel') && (
        <div className="relative mt-3 ml-auto w-fit">
          <Button size="small" look="grey" onClick={() => cancelAfterSaleWithConfirm(id)}>
            取消申请
          </Button>
        </div>
      )}
    </RecordCard>
  )
}
