import { isToday } from 'date-fns'
import { useEffect, useEffectEvent, useRef } from 'react'
import { navigatorContext } from '#/navigator/stack.ts'
import { useTabShown } from '#/navigator/tabPlace.tsx'
import { useEntry } from '#/navigator/useEntry.ts'

/** Runs when the calling page is seen on another day than before, such as one that was left open overnight. */
export function useNewDay(run: () => void) {
  const entry = useEntry()
  const isTabShown = useTabShown()
  const lastSeen = useRef(new Date())
  const look = useEffectEvent(() => {
    if (document.hidden || !isTabShown || navigatorContext.top !== entry) return
    const isNewDay = !isToday(lastSeen.current)
    lastSeen.current = new Date()
    if (isNewDay) run()
  })
  useEffect(() => {
    const timer = setInterval(() => look(), 1000)
    return () => clearInterval(timer)
  }, [])
}
