import { useEffect, useEffectEvent, useRef } from 'react'
import { dayInChina } from '#/lib/inChina.ts'
import { serverNow } from '#/lib/serverClock.ts'
import { navigatorContext } from '#/navigator/stack.ts'
import { useTabShown } from '#/navigator/tabPlace.tsx'
import { useEntry } from '#/navigator/useEntry.ts'

/**
 * Runs when the calling page is seen on another day than before, such as one that was left open overnight. Abroad a
 * new day begins twice: here, and in China, for the server. For another `user` the day has not begun there either.
 */
export function useNewDay(run: () => void, user?: number) {
  const entry = useEntry()
  const isTabShown = useTabShown()
  const dayNow = () => [new Date(serverNow()).toDateString(), dayInChina(serverNow()), user].join()
  const lastSeen = useRef(dayNow())
  const look = useEffectEvent(() => {
    if (document.hidden || !isTabShown || navigatorContext.top !== entry) return
    const before = lastSeen.current
    lastSeen.current = dayNow()
    if (lastSeen.current !== before) run()
  })
  useEffect(() => {
    const timer = setInterval(() => look(), 1000)
    return () => clearInterval(timer)
  }, [])
}
