import { makeAutoObservable, observableRef, reaction } from 'mobx'
import { type DayRange, today } from '#/net/DayRange.ts'
import { keepTryingNewest } from '#/net/keepTrying.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { onOrderChange } from '#/services/mall/orderChanges.ts'
import type { TransactionTotals } from '#/services/mall/WalletService.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'

export interface Ledger<Holdings> {
  /** What there is now. */
  loadHoldings: () => Promise<Holdings>
  /** What has come in and gone on some days, where that is told. */
  loadTotals?: (days: DayRange) => Promise<TransactionTotals>
}

/** What the user has, and the days whose records are shown. The lists load themselves. */
export class RecordsPageState<Holdings> {
  days = today()
  readonly holdings: LoadedValue<Holdings>
  private readonly totals: LoadedValue<{ days: DayRange; totals: TransactionTotals | undefined }>

  constructor({ loadHoldings, loadTotals }: Ledger<Holdings>, closed: AbortSignal) {
    // There is no place to tap for what is missing above the records.
    this.holdings = new LoadedValue(keepTryingNewest(loadHoldings, closed))
    this.totals = new LoadedValue(
      keepTryingNewest(async () => {
        const { days } = this
        return { days, totals: await loadTotals?.(days) }
      }, closed),
    )
    makeAutoObservable(this, { days: observableRef, holdings: false })
    const refresh = () => this.refresh()
    onOrderChange(closed, refresh)
    closed.addEventListener(
      'abort',
      reaction(() => userRefreshNotifier.get(), refresh),
    )
  }

  start() {
    this.refresh()
  }

  refresh() {
    void this.holdings.refresh()
    void this.totals.refresh()
  }

  showDays(days: DayRange) {
    this.days = days
    void this.totals.refresh()
  }

  /** Nothing until those of the chosen days have come. */
  get shownTotals(): TransactionTotals | undefined {
    return this.totals.value?.days === this.days ? this.totals.value.totals : undefined
  }
}
