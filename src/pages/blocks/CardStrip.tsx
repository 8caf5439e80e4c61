import { type ReactNode, useRef } from 'react'
import { ScrollProgressIndicator } from './ScrollProgressIndicator.tsx'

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
