import type { LoadedValue } from '#/net/LoadedValue.ts'
import { earningsService } from '#/services/account/EarningsService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { useMoneyFigure } from './useMoneyFigure.ts'

/** Asks anew for what the user has earned when a page opens; `appGlobals` holds what comes. */
export function useBrokerageUser(): LoadedValue<void> {
  return useMoneyFigure(
    earningsService.refreshBrokerageUserRecord,
    () => appGlobals.currentBrokerageUserRecord !== undefined,
  )
}
