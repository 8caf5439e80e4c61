import { reaction } from 'mobx'
import { useEffect } from 'react'
import type { LoadedValue } from '#/net/LoadedValue.ts'
import { appGlobals } from '#/store/appGlobals.ts'

/** For what can't be shown without the user's data: tries again when another request has brought them. */
export function useRetryOnceUserIsKnown<Value>(loaded: LoadedValue<Value>) {
  useEffect(
    () =>
      reaction(
        () => appGlobals.currentUser !== undefined,
        (isKnown) => {
          if (isKnown && loaded.status === 'failed') void loaded.retry()
        },
      ),
    [loaded],
  )
}
