import { isSameDay } from 'date-fns'
import { useEffect, useEffectEvent, useRef } from 'react'
import { dayInChina } from '#/lib/inChina.ts'
import { serverNow } from '#/lib/serverClock.ts'
import { navigatorContext } from '#/navigator/stack.ts'
import { useTabShown } from '#/navigator/tabPlace.tsx'
import { useEntry } from '#/navigator/useEntry.ts'

/**
 * Runs when the calling page is seen on another day than before, such as one that was left open overnight. Abroad a
 * new day begins twice: here, and in China, for the server.
 */
export function useNewDay(run: () => void) {
  const entry = useEntry()
  const isTabShown = useTabShown()
  const lastSeen = useRef(serverNow())
  const look = useEffectEvent(() => {
    if (document.hidden || !isTabShown || navigatorContext.top !== entry) return
    const [before, now] = [lastSeen.current, serverNow()]
    lastSeen.current = now
    if (!isSameDay(before, now) || dayInChina(before) !== dayInChina(now)) run()
  })
  useEffect(() => {
    const timer = setInterval(() => look(), 1000)
    return () => clearInterval(timer)
  }, [])
}
