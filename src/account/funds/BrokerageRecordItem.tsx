/*
 * Draws one entry of the commission list, with title and amount above, time and status below. The
 * record's bizType decides the colour and whether a plus is set before the amount, and its status
 * decides the wording. A frozen record can get one more line about its release, which depends on
 * the app's config.
 */
import { format } from 'date-fns'
import { observer } from 'mobx-react-lite'
import { formatCentsAsYuan } from '#/lib/money.ts'
import { type BrokerageRecord, commissionStatus } from '#/services/team/brokerageRecords.ts'
import { appGlobals } from '#/store/appGlobals.ts'

const timePattern = 'yyyy年MM月dd日 HH:mm'
const { frozen, settled } = commissionStatus

export const BrokerageRecordItem = observer(function BrokerageRecordItem(props: { record: BrokerageRecord }) {
  const { title, price, bizType, status, createTime, unfreezeTime } = props.record
  const isOutgoing = isOutgoingBizType(bizType)
  // False for a record that isn't frozen, and undefined for a frozen one without a time to show.
  // Both leave the line out.
  const unfreezeText = status === frozen && unfreezeTextOf(unfreezeTime)
  return (
    <div className="py-1">
      <div className="flex min-h-25 flex-col justify-between gap-2 rounded-lg bg-surface p-2">
        <p className="flex justify-between gap-3">
          <span className="wrap-anywhere min-w-0">{title}</span>
          <span className={`shrink-0 font-medium ${isOutgoing ? 'text-[#f44336]' : 'text-success'}`}>
            {isOutgoing ? '' : '+'}
            {formatCentsAsYuan(price)}元
          </span>
        </p>
        <div className="flex items-end justify-between gap-3 text-muted text-xs">
          <div>
            <p>{createTime && format(createTime, timePattern)}</p>
            {unfreezeText && <p className="mt-2 text-main">{unfreezeText}</p>}
          </div>
          <span className={`shrink-0 ${status === frozen ? 'text-main' : ''}`}>{statusText(status)}</span>
        </div>
      </div>
    </div>
  )
})

/** Money that was withdrawn or taken back. */
function isOutgoingBizType(bizType: number | undefined) {
  return bizType === 2 || bizType === 26
}

function statusText(status: number | undefined) {
  if (status === frozen) return '待结算'
  // Every status besides frozen and settled ends as 已失效, a missing one included.
  return status === settled ? '已结算' : '已失效'
}

function unfreezeTextOf(unfreezeTime: Date | undefined) {
  const { unlockType, unlockDay } = appGlobals.config
  // Here the day from the config replaces the record's own time: unlockDay 20 gives 每月20日, even if
  // unfreezeTime is missing.
  if (unlockType === 2) return `解冻时间：每月${unlockDay}日`
  return unfreezeTime && `解冻时间：${format(unfreezeTime, timePattern)}`
}
