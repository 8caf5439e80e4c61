import { type ReactNode, type RefObject, useEffect, useRef } from 'react'

/** Cards side by side in one row, with a mark of how far it has been scrolled. */
export function CardStrip({ height, children }: { height: number; children: ReactNode }) {
  const scroller = useRef<HTMLDivElement>(null)
  return (
    <>
      <div ref={scroller} className="mb-2 flex gap-2 scroll-x" style={{ height }}>
        {children}
      </div>
      <ScrollProgressIndicator scroller={scroller} />
    </>
  )
}

/** A small track that shows how far a strip has been scrolled sideways. */
function ScrollProgressIndicator({ scroller }: { scroller: RefObject<HTMLElement | null> }) {
  const thumb = useRef<HTMLSpanElement>(null)
  useEffect(() => {
    const element = scroller.current
    if (!element) return
    const follow = () => {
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
