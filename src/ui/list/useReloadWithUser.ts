import { reaction } from 'mobx'
import { useEffect, useEffectEvent } from 'react'
import { userRefreshNotifier } from '#/store/notifiers.ts'

/** What only a signed-in user gets comes anew by itself after a login and after every change of their data. */
export function useReloadWithUser(retry: (() => unknown) | undefined) {
  const retryNow = useEffectEvent(() => void retry?.())
  const canRetry = retry !== undefined
  useEffect(() => (canRetry ? reaction(() => userRefreshNotifier.count, retryNow) : undefined), [canRetry])
}
