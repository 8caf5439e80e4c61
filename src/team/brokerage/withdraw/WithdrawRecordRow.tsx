import { yuanText } from '#/lib/money.ts'
import { formatDay } from '#/lib/times.ts'
import type { WithdrawRecord } from '#/services/team/brokerageRecords.ts'

export function WithdrawRecordRow({ record }: { record: WithdrawRecord }) {
  const { price, createTime, statusName } = record
  return (
    <div className="flex items-center justify-between gap-3 border-line border-b py-3 last:border-b-0 last:pb-0">
      <div>
        <p className="font-medium">{yuanText(price)}</p>
        <p className="mt-0.5 text-muted text-xs">{formatDay(createTime)}</p>
      </div>
      <span className={`text-right text-xs ${statusClass(statusName)}`}>{statusName}</span>
    </div>
  )
}

/** The colour depends on the name of the state, since the operator may number and word the states freely. */
function statusClass(statusName: string): string {
  if (/成功|通过/.test(statusName)) return 'text-success'
  return statusName.includes('拒绝') ? 'text-muted' : 'text-main'
}
