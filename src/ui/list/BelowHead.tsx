import { type ReactNode, useEffect, useRef, useState } from 'react'

interface BelowHeadProps {
  head: ReactNode
  /** Fills the page and has scrollers of its own. */
  children: ReactNode
}

/** Lists below the head of their page, which scrolls away before they do. It fills its column. */
export function BelowHead({ head, children }: BelowHeadProps) {
  const page = useRef<HTMLDivElement>(null)
  const lists = useRef<HTMLDivElement>(null)
  const [isWhole, setWhole] = useState(true)
  useEffect(() => {
    const observer = new IntersectionObserver(
      ([entry]) => setWhole((entry?.intersectionRatio ?? 0) >= almostAll),
      { root: page.current, threshold: almostAll },
    )
    if (lists.current) observer.observe(lists.current)
    return () => observer.disconnect()
  }, [])
  return (
    <div
      ref={page}
      data-scroller
      className="@container-[size] min-h-0 flex-1 overflow-y-auto overscroll-y-none"
    >
      {head}
      <div
        ref={lists}
        className={`flex h-[100cqh] flex-col [&_[data-scroller]]:overscroll-y-auto ${isWhole ? '' : '[&_[data-scroller]]:overflow-y-hidden'}`}
      >
        {children}
      </div>
    </div>
  )
}

/** Screens may round a height by a part of a pixel. */
const almostAll = 0.995
