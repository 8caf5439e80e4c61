import { type RefObject, useLayoutEffect, useRef } from 'react'

/** So near, the end counts as in sight. */
const nearEnd = 40

/**
 * Keeps the end of a list in sight while it grows, until the user scrolls up. `newest` is what the user has added
 * last: it always comes into sight.
 */
export function useFollowEnd(scroller: RefObject<HTMLElement | null>, newest: unknown) {
  const follows = useRef(true)
  useLayoutEffect(() => {
    const box = scroller.current
    if (!box) return
    let lastTop = box.scrollTop
    const follow = () => {
      if (follows.current) box.scrollTop = box.scrollHeight
    }
    const look = () => {
      const isNearEnd = box.scrollHeight - box.clientHeight - box.scrollTop < nearEnd
      // What has just been added may lie below: only who moves up leaves the end.
      if (isNearEnd || box.scrollTop < lastTop) follows.current = isNearEnd
      lastTop = box.scrollTop
    }
    box.addEventListener('scroll', look, { passive: true })
    const growth = new ResizeObserver(follow)
    for (const part of [box, ...box.children]) growth.observe(part)
    return () => {
      box.removeEventListener('scroll', look)
      growth.disconnect()
    }
  }, [scroller])
  useLayoutEffect(() => {
    follows.current = true
    if (newest && scroller.current) scroller.current.scrollTop = scroller.current.scrollHeight
  }, [scroller, newest])
}
