import { reaction } from 'mobx'
import { useEffect, useEffectEvent } from 'react'
import { navigatorContext } from '#/navigator/stack.ts'
import { useEntry } from '#/navigator/useEntry.ts'

/** Runs each time the calling page is seen again: the page over it has closed, or the user is back from another app. */
export function useReturnIntoSight(run: () => void) {
  const entry = useEntry()
  const runNow = useEffectEvent(run)
  useEffect(() => {
    const isCovered = () => navigatorContext.entries.indexOf(entry) < navigatorContext.lowestInSight
    const look = () => {
      if (!document.hidden && !isCovered()) runNow()
    }
    const stopWatching = reaction(isCovered, look)
    document.addEventListener('visibilitychange', look)
    return () => {
      stopWatching()
      document.removeEventListener('visibilitychange', look)
    }
  }, [entry])
}
