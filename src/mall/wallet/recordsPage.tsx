/*
 * Builds a page component from a set of options, which supply the balance source, the head, the
 * fetching of records and their mapping to rows. Each page that opens gets its own
 * RecordsPageState, from which it draws the balance, the period and the totals. A chosen period
 * goes to that state and comes back to the tabs through their filters, while the tabs call the
 * state when they are shown or pulled.
 */
import { observer } from 'mobx-react-lite'
import type { ComponentType } from 'react'
import { type Fen, formatCentsAsYuan } from '#/lib/money.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import type { ListPage } from '#/net/PagedListController.ts'
import type { RecordFilter, TransactionTotals } from '#/services/mall/WalletService.ts'
import { PeriodButton } from '#/ui/form/PeriodButton.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { useNewDay } from '#/ui/useNewDay.ts'
import { RecordTabs } from '../records/RecordTabs.tsx'
import { AmountRecord, type AmountRecordProps } from './AmountRecord.tsx'
import { type Balance, type BalanceSource, RecordsPageState } from './RecordsPageState.ts'

/**
 * Own ties the Head to the balance that the source gives, and Entry ties fetchPage to rowOf, so a
 * mismatched pair does not compile.
 */
interface RecordsPageOptions<Own extends Balance, Entry> extends BalanceSource<Own> {
  title: string
  Head: ComponentType<{ balance: Own }>
  fetchPage: (page: number, filter: RecordFilter) => Promise<ListPage<Entry>>
  emptyText: string
  rowOf: (entry: Entry) => AmountRecordProps
}

/**
 * The first tab leaves the direction undefined, so its filter is narrowed by the period alone.
 */
const directions = [
  { title: '全部', direction: undefined },
  { title: '收入', direction: 'income' },
  { title: '支出', direction: 'expense' },
] as const

/** Makes a page with a balance, such as money or points, and its records in a chosen period. */
export function recordsPage<Own extends Balance, Entry extends object>(
  options: RecordsPageOptions<Own, Entry>,
) {
  const { title, Head, fetchPage, emptyText, rowOf } = options
  return observer(function RecordsPage() {
    const state = usePageState((closed) => new RecordsPageState(options, closed))
    const { period } = state
    useNewDay(() => state.beginDay())

    // The period stands in the key of each tab as well as in its filter. The totals appear only
    // for options that bring loadTotals.
    return (
      <PageFrame topBar={<BuildAppBar title={title} />}>
        <div className="flex h-full flex-col">
          <Head balance={state.balance} />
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
              onShown={() => state.refreshTotals()}
              onPull={() => state.refresh()}
              itemBuilder={(entry) => <AmountRecord {...rowOf(entry)} />}
            />
          </div>
        </div>
      </PageFrame>
    )
  })
}

/** Dashes stand for amounts that have not come. */
function TotalsView({ totals }: { totals: TransactionTotals | undefined }) {
  // Only undefined gives dashes: an amount of 0 is still formatted, and while totals itself is
  // undefined both lines show them.
  const text = (fen: Fen | undefined) => (fen === undefined ? '--' : formatCentsAsYuan(fen))
  return (
    <p className="text-right text-muted text-xs leading-relaxed">
      总收入 ¥{text(totals?.totalIncome)}
      <br />
      总支出 ¥{text(totals?.totalExpense)}
    </p>
  )
}
