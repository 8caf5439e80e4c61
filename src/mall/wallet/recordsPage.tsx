import { observer } from 'mobx-react-lite'
import type { ComponentType } from 'react'
import { usePageState } from '#/navigator/usePageState.ts'
import type { ListPage } from '#/net/PagedListController.ts'
import type { RecordFilter } from '#/services/mall/WalletService.ts'
import { PeriodButton } from '#/ui/form/PeriodButton.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { useNewDay } from '#/ui/useNewDay.ts'
import { RecordTabs } from '../records/RecordTabs.tsx'
import { AmountRecord, type AmountRecordProps } from './AmountRecord.tsx'
import { type Holdings, type Ledger, RecordsPageState } from './RecordsPageState.ts'
import { TotalsView } from './TotalsView.tsx'

interface RecordsPageOptions<Own extends Holdings, Entry> extends Ledger<Own> {
  title: string
  Head: ComponentType<{ holdings: Own }>
  fetchPage: (page: number, filter: RecordFilter) => Promise<ListPage<Entry>>
  emptyText: string
  rowOf: (entry: Entry) => AmountRecordProps
}

const directions = [
  { title: '全部', direction: undefined },
  { title: '收入', direction: 'income' },
  { title: '支出', direction: 'expense' },
] as const

/** Makes a page with a balance, such as money or points, and its records in a chosen period. */
export function recordsPage<Own extends Holdings, Entry extends object>(
  options: RecordsPageOptions<Own, Entry>,
) {
  const { title, Head, fetchPage, emptyText, rowOf } = options
  return observer(function RecordsPage() {
    const state = usePageState((closed) => new RecordsPageState(options, closed))
    const { period } = state
    useNewDay(() => state.beginDay())

    return (
      <PageFrame topBar={<BuildAppBar title={title} />}>
        <div className="flex h-full flex-col">
          <Head holdings={state.holdings} />
          <div className="flex items-center justify-between gap-3 px-4 pb-1">
            <PeriodButton period={period} pattern="MM-dd" onChange={(chosen) => state.choosePeriod(chosen)} />
            {options.loadTotals && <TotalsView totals={state.shownTotals} />}
          </div>
          <div className="min-h-0 flex-1">
            <RecordTabs
              spread
              tabs={directions.map(({ title, direction }) => ({
                title,
                filter: { period, direction },
                key: title + period,
              }))}
              fetchPage={fetchPage}
              emptyText={emptyText}
              onPull={() => state.refresh()}
              itemBuilder={(entry) => <AmountRecord {...rowOf(entry)} />}
            />
          </div>
        </div>
      </PageFrame>
    )
  })
}
