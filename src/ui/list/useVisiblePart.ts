import { type RefObject, useLayoutEffect, useState } from 'react'
import { flushSync } from 'react-dom'
import { scrolledBeyondTop, scrollerOf } from './scroller.ts'

/** The part is told anew after so many pixels, not with every frame. */
const step = 240
const margin = 360

/** From where to where a view is in sight in its scroller, with a margin, counted from its top. */
export function useVisiblePart(view: RefObject<HTMLElement | null>): [from: number, to: number] {
  const [part, setPart] = useState<[number, number]>([0, 0])
  useLayoutEffect(() => {
    const scroller = scrollerOf(view.current)
    if (!scroller) return
    const look = () => {
      // A scroller that is hidden for a while keeps what it has drawn.
      if (!scroller.clientHeight) return
      const start = Math.floor(scrolledBeyondTop(scroller, view.current) / step) * step
      const from = start - margin
      const to = start + step + scroller.clientHeight + margin
      setPart((last) => (last[0] === from && last[1] === to ? last : [from, to]))
    }
    const follow = () => flushSync(look)
    look()
    scroller.addEventListener('scroll', follow, { passive: true })
    const watch = new ResizeObserver(look)
    for (const box of [scroller, ...scroller.children]) watch.observe(box)
    return () => {
      scroller.removeEventListener('scroll', follow)
      watch.disconnect()
    }
  }, [view])
  return part
}
