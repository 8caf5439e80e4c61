import { reaction } from 'mobx'
import { onOrderChange, tellOrderChange } from '#/services/mall/orderChanges.ts'
import { notifyUserRefresh, userRefreshNotifier } from '#/store/notifiers.ts'

/** Runs until the page closes whenever the user may have more or less money or points than before. */
export function onWealthChange(closed: AbortSignal, reload: () => void) {
  onOrderChange(closed, reload)
  reaction(() => userRefreshNotifier.get(), reload, { signal: closed })
}

/** To the pages beneath, which show orders or what is in the wallet. */
export function tellPayment() {
  tellOrderChange()
  notifyUserRefresh()
}
