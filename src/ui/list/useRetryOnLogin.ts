import { reaction } from 'mobx'
import { useEffect, useEffectEvent } from 'react'
import { userRefreshNotifier } from '#/store/notifiers.ts'

/** What only a signed-in user gets is tried again by itself after a login. */
export function useRetryOnLogin(retry: (() => unknown) | undefined) {
  const retryNow = useEffectEvent(() => void retry?.())
  const canRetry = retry !== undefined
  useEffect(() => (canRetry ? reaction(() => userRefreshNotifier.get(), retryNow) : undefined), [canRetry])
}
