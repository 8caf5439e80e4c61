import { makeAutoObservable } from 'mobx'
import { onResume } from '#/bridge/onResume.ts'
import { priceAlertNotifier, userRefreshNotifier } from '#/store/notifiers.ts'
import { PriceAlertsState } from './alerts/PriceAlertsState.ts'
import { PriceProtectState } from './protection/PriceProtectState.ts'
import { WeChatNotice } from './WeChatNotice.ts'

/** Each half of the page loads itself when it is first shown. */
export class PriceAlertPageState {
  protection = new PriceProtectState()
  readonly alerts = new PriceAlertsState()
  readonly notice: WeChatNotice
  readonly #closed: AbortSignal

  constructor(closed: AbortSignal) {
    this.notice = new WeChatNotice(closed)
    this.#closed = closed
    makeAutoObservable(this)
  }

  start() {
    void this.notice.refresh()
    // The user may have followed the operator in WeChat, or no longer do.
    onResume(this.#closed, () => this.notice.refresh())
    userRefreshNotifier.onChange(this.#closed, () => this.followUser())
    priceAlertNotifier.onChange(this.#closed, () => this.alerts.refresh())
  }

  /** A page in a tab outlives a login: none of the figures that a guest was shown may pass for the user's. */
  private followUser() {
    this.protection = new PriceProtectState()
    void this.alerts.refresh()
    void this.notice.refresh()
  }

  /** The user turns to one half of the page. */
  reload(half: PriceProtectState | PriceAlertsState) {
    void this.notice.refresh()
    void half.refresh()
  }
}
