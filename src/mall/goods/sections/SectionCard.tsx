import type { ReactNode } from 'react'

/** One part of a page of the mall's goods. */
export function SectionCard({ className = 'p-3.5', children }: { className?: string; children: ReactNode }) {
  return <div className={`mx-2.5 mt-2.5 rounded-lg bg-surface ${className}`}>{children}</div>
}
