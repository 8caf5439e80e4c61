import { type RefObject, useLayoutEffect, useState } from 'react'

/** How far below the start of its scroller a view stands, also when what lies above it changes. */
export function useTopInScroller(view: RefObject<HTMLElement | null>): number {
  const [top, setTop] = useState(0)
  useLayoutEffect(() => {
    const scroller = view.current?.closest('[data-scroller]')
    if (!scroller) return
    const measure = () => setTop(offsetWithin(scroller, view.current))
    measure()
    const watch = new ResizeObserver(measure)
    for (const child of scroller.children) watch.observe(child)
    return () => watch.disconnect()
  }, [view])
  return top
}

function offsetWithin(scroller: Element, view: HTMLElement | null): number {
  let top = 0
  for (let box = view; box && box !== scroller; box = box.offsetParent as HTMLElement | null)
    top += box.offsetTop
  return top
}
