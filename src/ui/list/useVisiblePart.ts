import { type RefObject, startTransition, useLayoutEffect, useRef, useState } from 'react'
import { flushSync } from 'react-dom'
import { scrolledBeyondTop, scrollerOf } from './scroller.ts'

type Part = [from: number, to: number]

/** The part is updated after so many pixels, not with every frame. */
const step = 120
const margin = 480

/**
 * From where to where a view is in sight in its scroller, with a margin, counted from its top. What the
 * margin brings is drawn between the frames; only a jump beyond it has to be drawn at once.
 */
export function useVisiblePart(view: RefObject<HTMLElement | null>): Part {
  const [part, setPart] = useState<Part>([0, 0])
  const drawn = useRef(part)
  useLayoutEffect(() => {
    drawn.current = part
  }, [part])
  useLayoutEffect(() => {
    const scroller = scrollerOf(view.current)
    if (!scroller) return
    const inSight = (): Part => {
      const top = scrolledBeyondTop(scroller, view.current)
      return [top, top + scroller.clientHeight]
    }
    const show = ([top, bottom]: Part) => {
      const from = Math.floor(top / step) * step - margin
      const to = Math.ceil(bottom / step) * step + margin
      setPart((last) => (last[0] === from && last[1] === to ? last : [from, to]))
    }
    const look = () => {
      // A scroller that is hidden for a while keeps what it has drawn.
      if (!scroller.clientHeight) return
      const [from, to] = drawn.current
      const now = inSight()
      if (from <= now[0] && now[1] <= to) startTransition(() => show(now))
      else flushSync(() => show(now))
    }
    show(inSight())
    scroller.addEventListener('scroll', look, { passive: true })
    const watch = new ResizeObserver(look)
    for (const box of [scroller, ...scroller.children]) watch.observe(box)
    return () => {
      scroller.removeEventListener('scroll', look)
      watch.disconnect()
    }
  }, [view])
  return part
}
