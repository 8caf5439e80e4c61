import { makeAutoObservable, observableRef } from 'mobx'
import { keepTryingNewest } from '#/net/keepTrying.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { type Period, wholeDays } from '#/net/period.ts'
import type { TransactionTotals } from '#/services/mall/WalletService.ts'
import { onWealthChange } from '#/store/notifiers.ts'

export interface Holdings {
  refresh: () => Promise<unknown>
}

export interface Ledger<Own extends Holdings> {
  /** What there is now. No place to tap asks for it when it is missing. */
  makeHoldings: (closed: AbortSignal) => Own
  /** What has come in and gone in a period, where that is told. */
  loadTotals?: (period: Period) => Promise<TransactionTotals>
}

/** What the user has, and the period whose records are shown. The lists load themselves. */
export class RecordsPageState<Own extends Holdings> {
  private today = wholeDays(new Date())
  private chosen: Period | undefined = undefined
  readonly holdings: Own
  private readonly totals: LoadedValue<{ period: Period; totals: TransactionTotals | undefined }>

  constructor({ makeHoldings, loadTotals }: Ledger<Own>, closed: AbortSignal) {
    this.holdings = makeHoldings(closed)
    this.totals = new LoadedValue(
      keepTryingNewest(async () => {
        const { period } = this
        return { period, totals: await loadTotals?.(period) }
      }, closed),
    )
    makeAutoObservable<this, 'today' | 'chosen'>(this, {
      today: observableRef,
      chosen: observableRef,
      holdings: false,
    })
    onWealthChange(closed, () => this.refresh())
  }

  start() {
    this.refresh()
  }

  refresh() {
    void this.holdings.refresh()
    void this.totals.refresh()
  }

  get period(): Period {
    return this.chosen ?? this.today
  }

  choosePeriod(period: Period) {
    this.chosen = period
    void this.totals.refresh()
  }

  /** Its records show, unless the user has chosen other days. */
  beginDay() {
    this.today = wholeDays(new Date())
    void this.totals.refresh()
  }

  /** Nothing until those of the chosen period have come. */
  get shownTotals(): TransactionTotals | undefined {
    return this.totals.value?.period === this.period ? this.totals.value.totals : undefined
  }
}
