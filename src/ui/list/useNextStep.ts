import { isLoginMissing } from '#/net/RequestFailure.ts'
import { appGlobals } from '#/store/appGlobals.ts'
import { useReloadWithUser } from './useReloadWithUser.ts'
import { useRetryOnConnection } from './useRetryOnConnection.ts'

/**
 * What the user can do about a failure: log in when that is missing, else try again. `retry` also runs by itself
 * once they have logged in, or when the network returns. Without a failure leave it out.
 */
export function useNextStep(failure: unknown, retry: (() => unknown) | undefined) {
  const needsLogin = isLoginMissing(failure)
  useRetryOnConnection(needsLogin ? undefined : retry)
  useReloadWithUser(needsLogin ? retry : undefined)
  if (!needsLogin) return { label: '点击重试', go: () => retry?.() }
  return { label: '点击登录', go: () => retry && appGlobals.loginGate?.(retry) }
}
