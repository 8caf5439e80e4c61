import { earningsService } from '#/services/account/EarningsService.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { useMoneyFigure } from './useMoneyFigure.ts'

/** The user's commission as it last came. `load` brings it when a page opens, and again after each withdrawal. */
export function useBrokerageUser() {
  const load = useMoneyFigure(
    earningsService.refreshBrokerageUserRecord,
    () => appGlobals.currentBrokerageUserRecord !== undefined,
  )
  return { record: appGlobals.currentBrokerageUserRecord, load }
}
