import { makeAutoObservable } from 'mobx'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { brokerageService } from '#/services/team/BrokerageService.ts'
import type { Fan } from '#/services/team/promoters.ts'
import { keyOfFan } from '../../fans/fanNames.ts'
import { memberOrder } from './memberOrders.ts'

export class MallBrokerageTeamPageState {
  readonly summary = new LoadedValue(brokerageService.fetchBrokerageUserSummary)
  readonly members = new PagedListController<Fan>(
    (page) =>
      brokerageService.fetchBrokerageChildSummaryPage(
        page,
        this.level,
        this.keyword,
        memberOrder(this.sortCode),
      ),
    { keyOf: keyOfFan },
  )
  /** 1: whom the user has invited, 2: whom these have. */
  level = 1
  /** What stands in the search field. */
  text = ''
  /** One of the `memberSortTabs`; 0: in the server's order. */
  sortCode = 0
  /** What the members in the list were searched by. */
  private keyword = ''

  constructor() {
    makeAutoObservable(this, { summary: false, members: false })
  }

  start() {
    void this.summary.refresh()
    void this.members.refresh()
  }

  changeText(text: string) {
    this.text = text
    if (text === '') this.search()
  }

  switchLevel(level: number) {
    if (level === this.level) return
    this.level = level
    this.search()
  }

  sort(code: number) {
    this.sortCode = code
    this.search()
  }

  search() {
    this.keyword = this.text.trim()
    void this.members.restart()
  }

  async refresh() {
    const [, hasCome] = await Promise.all([this.summary.refresh(), this.members.refresh()])
    return hasCome
  }
}
