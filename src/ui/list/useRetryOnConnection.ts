import { useEffect, useEffectEvent } from 'react'
import { onConnected } from '#/net/onConnected.ts'

/** What has failed is tried again by itself when the network returns. */
export function useRetryOnConnection(retry: (() => unknown) | undefined) {
  const retryNow = useEffectEvent(() => void retry?.())
  const canRetry = retry !== undefined
  useEffect(() => (canRetry ? onConnected(retryNow) : undefined), [canRetry])
}
