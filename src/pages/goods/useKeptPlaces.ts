import { type RefObject, useLayoutEffect, useRef } from 'react'

/**
 * Lists that share one scroller, under a strip of tabs that stays at its top: a list that is shown again
 * comes back to its place, a new one begins under the strip. While the strip is not at the top yet,
 * nothing moves. Call the answer before another list is shown.
 */
export function useKeptPlaces(strip: RefObject<HTMLElement | null>, selected: number) {
  const places = useRef(new Map<number, number>())
  const isPinned = useRef(false)

  useLayoutEffect(() => {
    const { scroller, start } = measure(strip.current)
    if (scroller && isPinned.current) scroller.scrollTop = Math.max(places.current.get(selected) ?? 0, start)
  }, [strip, selected])

  return () => {
    const { scroller, start } = measure(strip.current)
    if (!scroller) return
    places.current.set(selected, scroller.scrollTop)
    isPinned.current = scroller.scrollTop > start
  }
}

/** Where the strip would stand if it did not stick: just below the view before it. */
function measure(strip: HTMLElement | null) {
  const scroller = strip?.closest<HTMLElement>('[data-scroller]')
  const above = strip?.previousElementSibling as HTMLElement | null | undefined
  return { scroller, start: above ? above.offsetTop + above.offsetHeight : 0 }
}
