import { onOrderChange, tellOrderChange } from '#/services/mall/orderChanges.ts'
import { notifyUserRefresh, onUserRefresh } from '#/store/notifiers.ts'

/** Runs until the page closes whenever the user may have more or less money or points than before. */
export function onWealthChange(closed: AbortSignal, reload: () => void) {
  onOrderChange(closed, reload)
  onUserRefresh(closed, reload)
}

/** To the pages beneath, which show orders or what is in the wallet. */
export function tellPayment() {
  tellOrderChange()
  notifyUserRefresh()
}
