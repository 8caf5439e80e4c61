import { observer } from 'mobx-react-lite'
import type { ComponentType } from 'react'
import { usePageState } from '#/navigator/usePageState.ts'
import { dayRangeText } from '#/net/DayRange.ts'
import type { ListPage } from '#/net/PagedListController.ts'
import type { RecordFilter } from '#/services/mall/WalletService.ts'
import { showDateRangePicker } from '#/ui/dates/showDateRangePicker.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { RecordTabs } from '../records/RecordTabs.tsx'
import { AmountRecord, type AmountRecordProps } from './AmountRecord.tsx'
import { type Ledger, RecordsPageState } from './RecordsPageState.ts'
import { TotalsView } from './TotalsView.tsx'

interface RecordsPageOptions<Holdings, Entry> extends Ledger<Holdings> {
  title: string
  /** Shows what there is now; nothing until that has come. */
  Head: ComponentType<{ holdings: Holdings | undefined }>
  fetchPage: (page: number, filter: RecordFilter) => Promise<ListPage<Entry>>
  emptyText: string
  rowOf: (entry: Entry) => AmountRecordProps
}

const directions = [
  { title: '全部', direction: undefined },
  { title: '收入', direction: 'income' },
  { title: '支出', direction: 'expense' },
] as const

/** Makes the page that tells what the user has of something, and how it has come and gone on the chosen days. */
export function recordsPage<Holdings, Entry extends object>(options: RecordsPageOptions<Holdings, Entry>) {
  const { title, Head, fetchPage, emptyText, rowOf } = options
  return observer(function RecordsPage() {
    const state = usePageState((closed) => new RecordsPageState(options, closed))
    const { days } = state

    async function pickDays() {
      const chosen = await showDateRangePicker({ days })
      if (chosen) state.showDays(chosen)
    }

    return (
      <PageFrame topBar={<BuildAppBar title={title} />}>
        <div className="flex h-full flex-col">
          <Head holdings={state.holdings.value} />
          <div className="flex items-center justify-between gap-3 px-4 pb-1">
            <button
              type="button"
              className="finger-sized flex items-center gap-1 rounded-full bg-surface py-1.5 pr-2 pl-3 text-[13px] active:opacity-60"
              onClick={pickDays}
            >
              {dayRangeText(days)}
              <Icon name="dropDown" size={16} colour="var(--muted)" />
            </button>
            {options.loadTotals && <TotalsView totals={state.shownTotals} />}
          </div>
          <div className="min-h-0 flex-1">
            <RecordTabs
              spread
              tabs={directions.map(({ title, direction }) => ({
                ...{ title, filter: { days, direction } },
                key: title + dayRangeText(days, 'yyyy-MM-dd'),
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
