import { usePageState } from '#/navigator/usePageState.ts'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import { earningsService } from '#/services/account/EarningsService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { onUserRefresh } from '#/store/notifiers.ts'
import { useRetryLoading } from '#/ui/list/useRetryLoading.ts'
import { moneyFigure } from './moneyFigure.ts'

/** Asks anew for what the user has earned when an observed page opens; `appGlobals` holds what comes. */
export function useBrokerageUser(): LoadedValue<void> {
  const load = usePageState((closed) => {
    const figure = moneyFigure(
      earningsService.refreshBrokerageUserRecord,
      closed,
      () => appGlobals.currentBrokerageUserRecord !== undefined,
    )
    onUserRefresh(closed, () => figure.refresh())
    return figure
  })
  useRetryLoading(load)
  return load
}
