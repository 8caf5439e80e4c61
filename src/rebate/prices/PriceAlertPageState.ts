import { App } from '@capacitor/app'
import { reaction } from 'mobx'
import { userRefreshNotifier } from '#/store/notifiers.ts'
import { PriceAlertsState } from './alerts/PriceAlertsState.ts'
import { PriceProtectState } from './protection/PriceProtectState.ts'
import { WeChatNotice } from './WeChatNotice.ts'

export class PriceAlertPageState {
  readonly protection = new PriceProtectState()
  readonly alerts = new PriceAlertsState()
  readonly notice: WeChatNotice
  private readonly closed: AbortSignal

  constructor(closed: AbortSignal) {
    this.closed = closed
    this.notice = new WeChatNotice(closed)
  }

  start() {
    void this.notice.refresh()
    // The user may have followed the operator in WeChat, or no longer do.
    const listener = App.addListener('resume', () => void this.notice.refresh())
    const stop = reaction(
      () => userRefreshNotifier.get(),
      () => this.reload(),
    )
    this.closed.addEventListener('abort', async () => {
      stop()
      await (await listener).remove()
    })
  }

  /** After a login, which a page in a tab outlives, or when the user turns to one half of the page. */
  reload(halves = [this.protection, this.alerts]) {
    void this.notice.refresh()
    for (const half of halves) void half.refresh()
  }
}
