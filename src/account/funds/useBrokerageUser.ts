import { usePageState } from '#/navigator/usePageState.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { userService } from '#/services/account/UserService.ts'
import { useRetryOnConnection } from '#/ui/list/useRetryOnConnection.ts'

/** Asks anew for what the user has earned when an observed page opens; `appGlobals` holds what comes. */
export function useBrokerageUser(): LoadedValue<void> {
  const load = usePageState(() => new LoadedValue(userService.refreshBrokerageUserRecord))
  useRetryOnConnection(load.failure ? () => load.retry() : undefined)
  return load
}
