/*
 * Keeps the chosen period of a ranking page and the lists that belong to it. `showPeriod` replaces
 * the whole Ranking and starts it; `start` refreshes the promoters, and their first page in turn
 * refreshes the user's own rank. Hence both are asked for the same period.
 */
import { makeAutoObservable, observableRef } from 'mobx'
import { serverNow } from '#/lib/serverClock.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { type ListPage, PagedListController } from '#/net/PagedListController.ts'
import type { Period } from '#/net/period.ts'
import type { RankedPromoter } from '#/services/team/promoters.ts'
import { type RankingPeriod, rankingPeriods } from './rankingPeriods.ts'

export interface RankingRequests {
  fetchPage: (page: number, period: Period) => Promise<ListPage<RankedPromoter>>
  /** 0: the user is not among the ranked. */
  fetchOwnRank?: (period: Period) => Promise<number>
}

export class RankingPageState {
  period = rankingPeriods[0]
  ranking: Ranking
  readonly #requests: RankingRequests

  constructor(requests: RankingRequests) {
    this.#requests = requests
    // Has to come after `#requests` is set, because `rank` reads it.
    this.ranking = this.rank()
    makeAutoObservable(this, { period: observableRef, ranking: observableRef })
  }

  /** The page opens, or is seen on another day. */
  start() {
    void this.ranking.promoters.refresh()
  }

  showPeriod(period: RankingPeriod) {
    // Tapping the period already shown keeps its lists and loads nothing.
    if (period === this.period) return
    this.period = period
    // `rank` reads `this.period`, so the new period must be in place first.
    this.ranking = this.rank()
    this.start()
  }

  private rank() {
    return new Ranking(this.#requests, this.period)
  }
}

/** The lists of one period. Choosing another period makes new ones, so late replies for the former change nothing. */
class Ranking {
  readonly promoters: PagedListController<RankedPromoter>
  readonly ownRank: LoadedValue<number> | undefined

  constructor({ fetchPage, fetchOwnRank }: RankingRequests, { boundsAt }: RankingPeriod) {
    const present = () => boundsAt(new Date(serverNow()))
    // Shared by both loads below. It changes only with page 1, so later pages continue the same
    // ranking: if page 1 was loaded on Sunday at 23:59, page 2 at 00:01 still asks for the old
    // week.
    let period = present()
    this.ownRank = fetchOwnRank && new LoadedValue(() => fetchOwnRank(period))
    this.promoters = new PagedListController((page) => {
      if (page === 1) {
        period = present()
        // Must follow the new `period`, which the request for the own rank reads when it runs.
        // Without `fetchOwnRank` there is nothing to refresh.
        void this.ownRank?.refresh()
      }
      return fetchPage(page, period)
    })
  }
}
