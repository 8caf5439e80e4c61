import type { ReactNode } from 'react'

/** One part of a page of the mall's goods. The page may set how far the cards stand apart and how round they are. */
export function SectionCard({ className = 'p-3.5', children }: { className?: string; children: ReactNode }) {
  return (
    <div
      className={`mx-(--section-gap,10px) mt-(--section-gap,10px) rounded-(--section-corner,8px) bg-surface ${className}`}
    >
      {children}
    </div>
  )
}
