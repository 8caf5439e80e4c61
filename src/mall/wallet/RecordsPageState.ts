import { makeAutoObservable, observableRef } from 'mobx'
import { keepTryingNewest } from '#/net/keepTrying.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { type Period, today } from '#/net/period.ts'
import type { TransactionTotals } from '#/services/mall/WalletService.ts'
import { onWealthChange } from '#/store/notifiers.ts'

export interface Balance {
  refresh: () => Promise<unknown>
}

export interface BalanceSource<Own extends Balance> {
  /** The present balance. It has no retry button, so it has to retry by itself. */
  makeBalance: (closed: AbortSignal) => Own
  /** The income and expenses of a period, if the page shows them. */
  loadTotals?: (period: Period) => Promise<TransactionTotals>
}

/** The balance, and the period whose records are shown. The lists load themselves, and the totals with them. */
export class RecordsPageState<Own extends Balance> {
  private today = today()
  private chosen: Period | undefined = undefined
  readonly balance: Own
  private readonly totals: LoadedValue<{ period: Period; totals: TransactionTotals | undefined }>

  constructor({ makeBalance, loadTotals }: BalanceSource<Own>, closed: AbortSignal) {
    this.balance = makeBalance(closed)
    this.totals = new LoadedValue(
      keepTryingNewest(async () => {
        const { period } = this
        return { period, totals: await loadTotals?.(period) }
      }, closed),
    )
    makeAutoObservable<this, 'today' | 'chosen'>(this, {
      today: observableRef,
      chosen: observableRef,
      balance: false,
    })
    onWealthChange(closed, () => this.refresh())
  }

  start() {
    void this.balance.refresh()
  }

  refresh() {
    void this.balance.refresh()
    this.refreshTotals()
  }

  refreshTotals() {
    void this.totals.refresh()
  }

  get period(): Period {
    return this.chosen ?? this.today
  }

  choosePeriod(period: Period) {
    this.chosen = period
  }

  /** Called at midnight: the page moves on to the new day, unless the user has chosen a period. */
  beginDay() {
    this.today = today()
  }

  /** Undefined until the totals of the chosen period have loaded. */
  get shownTotals(): TransactionTotals | undefined {
    const { value } = this.totals
    return String(value?.period) === String(this.period) ? value?.totals : undefined
  }
}
