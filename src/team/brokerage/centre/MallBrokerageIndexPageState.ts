/*
 * Holds the three loads behind the promoter's start page and the order between them. `start`
 * reloads the user at once, on every resume and on every change of userRefreshNotifier; loading
 * the user then sets off the summary and the feed, but only if promoting is enabled.
 */
import { moneyFigure } from '#/account/funds/moneyFigure.ts'
import { onResume } from '#/bridge/onResume.ts'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import {
  type BrokerageSummary,
  type BrokerageUser,
  brokerageService,
  unknownBrokerageUser,
} from '#/services/team/BrokerageService.ts'
import type { BrokerageRecord } from '#/services/team/brokerageRecords.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'

export class MallBrokerageIndexPageState {
  readonly user: LoadedValue<BrokerageUser>
  readonly summary: LoadedValue<BrokerageSummary>
  /** The latest movements of the user's commission. */
  readonly feed: LoadedValue<BrokerageRecord[]>
  readonly #closed: AbortSignal

  constructor(closed: AbortSignal) {
    this.#closed = closed
    this.user = moneyFigure(() => this.loadUser(), closed)
    // Handed over as a bare function, so it must work without `this`.
    this.summary = moneyFigure(brokerageService.fetchBrokerageUserSummary, closed)
    this.feed = moneyFigure(loadFeed, closed)
  }

  start() {
    const reload = () => void this.user.refresh()
    reload()
    onResume(this.#closed, reload)
    userRefreshNotifier.onChange(this.#closed, reload)
  }

  /** Loads the rest once the server has said that the user may promote goods. */
  private async loadUser() {
    // A reply without a user keeps the one already known; on a first load unknownBrokerageUser
    // steps in, so the page has something to draw.
    const user = (await brokerageService.fetchBrokerageUser()) ?? this.user.value ?? unknownBrokerageUser
    if (user.brokerageEnabled) {
      // Not awaited, so the user's load ends without waiting for these two.
      void this.summary.refresh()
      void this.feed.refresh()
    }
    return user
  }
}

async function loadFeed() {
  const { items } = await brokerageService.fetchBrokerageRecordPage(1, { pageSize: 20 })
  return items
}
