/*
 * Follows the scroll events of another element and writes the thumb's transform straight into the
 * DOM, so scrolling causes no render.
 */
import { type RefObject, useEffect, useRef } from 'react'

/** A small track that tells how far a strip has been scrolled sideways. */
export function ScrollProgressIndicator({ scroller }: { scroller: RefObject<HTMLElement | null> }) {
  const thumb = useRef<HTMLSpanElement>(null)
  useEffect(() => {
    const element = scroller.current
    if (!element) return
    const follow = () => {
      // A strip that fits has no distance to scroll, and the 1 avoids dividing zero by zero.
      // Scrolled 150px of 300px, the thumb moves 14px.
      const fraction = element.scrollLeft / Math.max(element.scrollWidth - element.clientWidth, 1)
      if (thumb.current) thumb.current.style.transform = `translateX(${fraction * 28}px)`
    }
    element.addEventListener('scroll', follow, { passive: true })
    return () => element.removeEventListener('scroll', follow)
  }, [scroller])
  return (
    <div aria-hidden="true" className="mx-auto h-1 w-14 rounded-sm bg-fill">
      <span ref={thumb} className="block h-1 w-7 rounded-sm bg-main" />
    </div>
  )
}
