/*
 * Lists the user's withdrawals page by page. usePagedList fetches a page by its number from
 * brokerageService, and RefreshList has each record drawn by WithdrawRecordItem. The name of the
 * type and the colour of the status come from withdrawRecords.ts, and the wording of the status
 * comes with the record.
 */
import { format } from 'date-fns'
import { formatCentsAsYuan } from '#/lib/money.ts'
import { brokerageService } from '#/services/team/BrokerageService.ts'
import type { WithdrawRecord } from '#/services/team/brokerageRecords.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { usePagedList } from '#/ui/list/usePagedList.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { withdrawStatusColour, withdrawTypeName } from './withdrawRecords.ts'

/** All withdrawals of the user. */
export function CashRecordPage() {
  const records = usePagedList((page) => brokerageService.fetchBrokerageWithdrawPage(page))
  return (
    <PageFrame topBar={<BuildAppBar title="提现记录" />}>
      <RefreshList controller={records} itemBuilder={(_, record) => <WithdrawRecordItem record={record} />} />
    </PageFrame>
  )
}

/** A withdrawal. Its date stays at the top of the list while the rest scrolls under it. */
function WithdrawRecordItem({ record }: { record: WithdrawRecord }) {
  // Each record has a section and a date heading of its own, so two withdrawals of one day show
  // the date twice. The heading sticks only within its section, and leaves the top together with
  // it. Without a createTime it stays as an empty bar.
  const { createTime, type, price, status, statusName } = record
  return (
    <section>
      <h2 className="sticky top-0 z-10 flex h-8.5 items-center bg-page px-4 text-muted">
        {createTime && format(createTime, 'yyyy年MM月dd日')}
      </h2>
      <div className="flex min-h-18 flex-col justify-between gap-1 border-line border-b bg-surface p-[15px]">
        <p className="flex justify-between gap-2">
          {withdrawTypeName(type)}
          <b className="font-semibold">{formatCentsAsYuan(price)}</b>
        </p>
        <p className="flex justify-between gap-2 text-muted text-xs">
          {createTime && format(createTime, 'HH:mm')}
          <span className="text-right" style={{ color: withdrawStatusColour(status) }}>
            {statusName}
          </span>
        </p>
      </div>
    </section>
  )
}
