import { useEffect, useEffectEvent } from 'react'
import { onConnected } from '#/net/onConnected.ts'

/** Runs `retry` when the network returns. Leave it out unless something has failed. */
export function useRetryOnConnection(retry: (() => unknown) | undefined) {
  const retryNow = useEffectEvent(() => void retry?.())
  const canRetry = retry !== undefined
  useEffect(() => (canRetry ? onConnected(retryNow) : undefined), [canRetry])
}
