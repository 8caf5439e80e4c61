import { reaction } from 'mobx'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { userService } from '#/services/account/UserService.ts'
import { brokerageService } from '#/services/team/BrokerageService.ts'
import type { Fan } from '#/services/team/promoters.ts'
import { keyOfFan } from './fanNames.ts'
import type { NameSearch } from './NameSearch.ts'

/** The fans of one level, those whose names fit the search. */
export class FansListState {
  readonly fans: PagedListController<Fan>
  readonly inviter = new LoadedValue(async () => (await userService.fetchParentUser())?.nickname ?? '')

  constructor(level: number, search: NameSearch, closed: AbortSignal) {
    this.fans = new PagedListController(
      (number) => {
        // The inviter loads again with the first page of the list.
        if (level === 1 && number === 1) void this.inviter.refresh()
        return brokerageService.fetchBrokerageChildSummaryPage(number, level, search.keyword)
      },
      { keyOf: keyOfFan },
    )
    reaction(
      () => search.keyword,
      () => void this.fans.restart(),
      { signal: closed },
    )
  }

  start() {
    void this.fans.refresh()
  }
}
