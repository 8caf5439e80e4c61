/*
 * Keeps the level, search and sort order of a team page beside a summary and a paged list of
 * members. The list's loader reads these filters anew at each request, so changing one means
 * setting its field and then running the search, whose callback restarts the list.
 */
import { makeAutoObservable } from 'mobx'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { brokerageService } from '#/services/team/BrokerageService.ts'
import type { Fan } from '#/services/team/promoters.ts'
import { keyOfFan } from '../../fans/fanNames.ts'
import { NameSearch } from '../../fans/NameSearch.ts'
import { memberOrder } from './memberOrders.ts'

export class MallBrokerageTeamPageState {
  readonly summary = new LoadedValue(brokerageService.fetchBrokerageUserSummary)
  /**
   * The loader names search, which is set up after it, so no page may be asked for until the
   * fields are in place.
   */
  readonly members = new PagedListController<Fan>(
    (page) =>
      brokerageService.fetchBrokerageChildSummaryPage(
        page,
        this.level,
        this.search.keyword,
        memberOrder(this.sortCode),
      ),
    { keyOf: keyOfFan },
  )
  readonly search = new NameSearch(() => void this.members.restart())
  /** 1: whom the user has invited, 2: whom these have. */
  level = 1
  /** One of the `memberSortTabs`; 0: in the server's order. */
  sortCode = 0

  constructor() {
    makeAutoObservable(this)
  }

  start() {
    void this.summary.refresh()
    void this.members.refresh()
  }

  switchLevel(level: number) {
    if (level === this.level) return
    this.level = level
    this.search.run()
  }

  sort(code: number) {
    this.sortCode = code
    this.search.run()
  }

  async refresh() {
    // Both load side by side, but only the list's outcome is returned.
    const [, hasCome] = await Promise.all([this.summary.refresh(), this.members.refreshFromTop()])
    return hasCome
  }
}
