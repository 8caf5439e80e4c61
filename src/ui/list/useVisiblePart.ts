import { type RefObject, startTransition, useLayoutEffect, useRef, useState } from 'react'
import { flushSync } from 'react-dom'
import { scrolledBeyondTop, scrollerOf } from './scroller.ts'

type Part = [from: number, to: number]

/** The part is updated after so many pixels, not with every frame. */
const step = 120
/** Pictures should have arrived before they come into sight. */
const marginAhead = 720
const marginBehind = 240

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
    let lastTop = Number.NEGATIVE_INFINITY
    const show = (top: number, bottom: number) => {
      const isGoingUp = top < lastTop
      lastTop = top
      setPart(
        isGoingUp ? [top - marginAhead, bottom + marginBehind] : [top - marginBehind, bottom + marginAhead],
      )
    }
    const look = () => {
      // A scroller that is hidden for a while keeps what it has drawn.
      if (!scroller.clientHeight) return
      const top = scrolledBeyondTop(scroller, view.current)
      const bottom = top + scroller.clientHeight
      const [from, to] = drawn.current
      if (top < from || to < bottom) flushSync(() => show(top, bottom))
      else if (Math.abs(top - lastTop) >= step) startTransition(() => show(top, bottom))
    }
    const lookInNextFrame = () => requestAnimationFrame(look)
    const top = scrolledBeyondTop(scroller, view.current)
    show(top, top + scroller.clientHeight)
    scroller.addEventListener('scroll', lookInNextFrame, { passive: true })
    const watch = new ResizeObserver(look)
    for (const box of [scroller, ...scroller.children]) watch.observe(box)
    return () => {
      scroller.removeEventListener('scroll', lookInNextFrame)
      watch.disconnect()
    }
  }, [view])
  return part
}
