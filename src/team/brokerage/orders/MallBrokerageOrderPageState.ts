import { makeAutoObservable, observableRef } from 'mobx'
import { PagedListController } from '#/net/PagedListController.ts'
import { brokerageService } from '#/services/team/BrokerageService.ts'
import { type BrokerageRecord, commissionStatus } from '#/services/team/brokerageRecords.ts'

interface OrderTab {
  title: string
  /** The tab without one lists all orders. */
  status?: number
}

export const orderTabs: [OrderTab, ...OrderTab[]] = [
  { title: '全部' },
  { title: '待结算', status: commissionStatus.frozen },
  { title: '已结算', status: commissionStatus.settled },
]

/** The `bizType` of commission from orders. */
const order = 1

export class MallBrokerageOrderPageState {
  tab = orderTabs[0]
  /** How many orders there are in all, whichever of them the tab shows; undefined until that is known. */
  totalOrders: number | undefined
  readonly records = new PagedListController<BrokerageRecord>((page) => this.fetchPage(page))

  constructor() {
    makeAutoObservable(this, { tab: observableRef })
  }

  start() {
    void this.records.refresh()
  }

  showTab(tab = orderTabs[0]) {
    if (tab === this.tab) return
    this.tab = tab
    void this.records.restart()
  }

  private async fetchPage(number: number) {
    const { status } = this.tab
    const page = await brokerageService.fetchBrokerageRecordPage(number, { bizType: order, status })
    if (status === undefined) this.countOrders(page.total ?? 0)
    return page
  }

  private countOrders(total: number) {
    this.totalOrders = total
  }
}
