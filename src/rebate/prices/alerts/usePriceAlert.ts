import { reaction } from 'mobx'
import { useEffect } from 'react'
import { ensureLoggedIn } from '#/actions/login/loginGate.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { priceAlertApi } from '#/services/platforms/PriceAlertApi.ts'
import { priceAlertNotifier } from '#/store/notifiers.ts'
import { askServer } from '#/ui/askServer.ts'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { useReloadWithUser } from '#/ui/list/useReloadWithUser.ts'
import { type PricedGoods, showPriceMonitorDialog } from './PriceAlertDialog.tsx'

/** Whether the user has an alert for goods, and `open`, which leads to it or sets one. For observed views. */
export function usePriceAlert(goods: PricedGoods) {
  const { goodsId, platform } = goods
  const check = () => priceAlertApi.fetchPriceAlertCheck(goodsId, platform)
  const watched = useLoadedValue(check)
  const reload = () => void watched.refresh()
  useReloadWithUser(reload)
  // Another view may have set one for the same goods, or deleted it.
  useEffect(() => reaction(() => priceAlertNotifier.count, reload), [])

  async function openPriceAlert() {
    // Asks again when the first request failed.
    const isWatched = watched.value ?? (await askServer(check))
    if (isWatched) await pushNamedRoute('/priceAlertPage', { tabIndex: 1 })
    const isSet = isWatched === false && (await showPriceMonitorDialog(goods))
    priceAlertNotifier.notify()
    if (isSet) watched.settle(true)
  }

  return {
    isKnown: watched.status !== 'loading',
    isWatched: watched.value === true,
    open: () => ensureLoggedIn(openPriceAlert),
  }
}
