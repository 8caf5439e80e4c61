import { reaction } from 'mobx'
import { useEffect, useEffectEvent, useRef } from 'react'
import { navigatorContext } from '#/navigator/stack.ts'
import { useTabShown } from '#/navigator/tabPlace.tsx'
import { useEntry } from '#/navigator/useEntry.ts'

/**
 * Runs each time the calling page is seen again: the page over it has closed, its tab is chosen again, or the user is
 * back from another app.
 */
export function useReturnIntoSight(run: () => void) {
  const entry = useEntry()
  const isTabShown = useTabShown()
  const hasBeenSeen = useRef(false)
  const runNow = useEffectEvent(run)
  useEffect(() => {
    if (!isTabShown) return
    const isCovered = () => navigatorContext.entries.indexOf(entry) < navigatorContext.lowestInSight
    const look = () => {
      if (!document.hidden && !isCovered()) runNow()
    }
    if (hasBeenSeen.current) look()
    hasBeenSeen.current = true
    const stopWatching = reaction(isCovered, look)
    document.addEventListener('visibilitychange', look)
    return () => {
      stopWatching()
      document.removeEventListener('visibilitychange', look)
    }
  }, [entry, isTabShown])
}
