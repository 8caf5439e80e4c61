import { reaction } from 'mobx'
import { useEffect, useEffectEvent } from 'react'
import { userRefreshNotifier } from '#/store/notifiers.ts'

/** Runs `retry` after a login and after every change of the user's data, for what only signed-in users get. */
export function useReloadWithUser(retry: (() => unknown) | undefined) {
  const retryNow = useEffectEvent(() => void retry?.())
  const canRetry = retry !== undefined
  useEffect(() => (canRetry ? reaction(() => userRefreshNotifier.count, retryNow) : undefined), [canRetry])
}
