import { reaction } from 'mobx'
import { useEffect, useEffectEvent } from 'react'
import { appGlobals } from '#/store/appGlobals.ts'

/**
 * For what can't be shown without the user's data: runs `retry` when they have come, perhaps with another request.
 * Leave it out unless something has failed.
 */
export function useRetryOnceUserIsKnown(retry: (() => unknown) | undefined) {
  const retryNow = useEffectEvent(() => void retry?.())
  useEffect(
    () =>
      reaction(
        () => appGlobals.currentUser !== undefined,
        (isKnown) => isKnown && retryNow(),
      ),
    [],
  )
}
