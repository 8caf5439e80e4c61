import type { LoadedValue } from '#/net/LoadedValue.ts'
import { earningsService } from '#/services/account/EarningsService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { useMoneyFigure } from './useMoneyFigure.ts'

/** Reloads `appGlobals.currentBrokerageUserRecord` when a page opens, and again after each withdrawal. */
export function useBrokerageUser(): LoadedValue<void> {
  return useMoneyFigure(
    earningsService.refreshBrokerageUserRecord,
    () => appGlobals.currentBrokerageUserRecord !== undefined,
  )
}
