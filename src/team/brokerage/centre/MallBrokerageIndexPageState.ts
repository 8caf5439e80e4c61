import { moneyFigure } from '#/account/funds/moneyFigure.ts'
import { onResume } from '#/bridge/onResume.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { type BrokerageSummary, brokerageService } from '#/services/team/BrokerageService.ts'
import { onUserRefresh } from '#/store/notifiers.ts'

export class MallBrokerageIndexPageState {
  /** What follows is asked for once it is known that the user may promote goods. */
  readonly user = new LoadedValue(async () => {
    const user = await brokerageService.fetchBrokerageUser()
    if (user.brokerageEnabled) {
      void this.summary.refresh()
      void this.feed.refresh()
    }
    return user
  })
  readonly summary: LoadedValue<BrokerageSummary>
  /** The latest movements of the user's commission. */
  readonly feed = new LoadedValue(async () => {
    const { items } = await brokerageService.fetchBrokerageRecordPage(1, { pageSize: 20 })
    return items
  })
  private readonly closed: AbortSignal

  constructor(closed: AbortSignal) {
    this.closed = closed
    this.summary = moneyFigure(brokerageService.fetchBrokerageUserSummary, closed)
  }

  start() {
    const reload = () => void this.user.refresh()
    reload()
    onResume(this.closed, reload)
    onUserRefresh(this.closed, reload)
  }
}
