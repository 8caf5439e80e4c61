import { makeAutoObservable } from 'mobx'
import { keepTrying } from '#/net/keepTrying.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { type PriceTrend, priceAlertApi } from '#/services/platforms/PriceAlertApi.ts'

export const periods = [30, 60, 90] as const

type Days = (typeof periods)[number]

/** Fewer prices make no trend. */
const fewestPrices = 8

export class PriceTrendState {
  days: Days = 30
  readonly #trends: Record<Days, LoadedValue<PriceTrend>>
  readonly #closed: AbortSignal

  constructor(goodsId: string, platform: string, closed: AbortSignal) {
    const trendOf = (days: Days) =>
      new LoadedValue(() => priceAlertApi.fetchPriceHistoryTrend(goodsId, platform, days))
    this.#trends = { 30: trendOf(30), 60: trendOf(60), 90: trendOf(90) }
    this.#closed = closed
    makeAutoObservable(this)
  }

  /** Keeps trying, since the user can't retry while the card is hidden. */
  start() {
    const load = async () => {
      if (!(await this.trend.refresh())) throw this.trend.failure
    }
    keepTrying(load, this.#closed).catch(() => {})
  }

  get trend() {
    return this.#trends[this.days]
  }

  /** Goods without a trend have no card. One that has been there stays, whatever the chosen period brings. */
  get isShown() {
    const hasTrend = periods.some((days) => (this.#trends[days].value?.priceList.length ?? 0) >= fewestPrices)
    return hasTrend || this.trend.status === 'loading'
  }

  choose(days: Days) {
    this.days = days
    if (this.trend.value === undefined) void this.trend.retry()
  }
}
