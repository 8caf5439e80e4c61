import { type ReactNode, useEffect, useRef, useState } from 'react'

interface BelowComponentsProps {
  components: ReactNode
  /** Fills the page and has scrollers of its own. */
  children: ReactNode
}

/** Search results below the components of their page, which scroll away before the results do. */
export function BelowComponents({ components, children }: BelowComponentsProps) {
  const page = useRef<HTMLDivElement>(null)
  const results = useRef<HTMLDivElement>(null)
  const [isWhole, setWhole] = useState(true)
  useEffect(() => {
    const observer = new IntersectionObserver(
      ([entry]) => setWhole((entry?.intersectionRatio ?? 0) >= almostAll),
      { root: page.current, threshold: almostAll },
    )
    if (results.current) observer.observe(results.current)
    return () => observer.disconnect()
  }, [])
  return (
    <div
      ref={page}
      data-scroller
      className="@container-[size] min-h-0 flex-1 overflow-y-auto overscroll-y-none"
    >
      {components}
      <div
        ref={results}
        className={`flex h-[100cqh] flex-col [&_[data-scroller]]:overscroll-y-auto ${isWhole ? '' : '[&_[data-scroller]]:overflow-y-hidden'}`}
      >
        {children}
      </div>
    </div>
  )
}

/** Screens may round a height by a part of a pixel. */
const almostAll = 0.995
