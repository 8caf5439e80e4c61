import type { ReactNode } from 'react'

/** A speech bubble whose point leads down to what it speaks of. */
export function TipBubble({ className = '', children }: { className?: string; children: ReactNode }) {
  return (
    <div
      className={`relative flex h-6 min-w-0 items-center gap-1 rounded-lg bg-main/10 px-2 text-xs after:absolute after:top-full after:h-1.5 after:w-3 after:bg-inherit after:[clip-path:polygon(0_0,100%_0,50%_100%)] ${className}`}
    >
      {children}
    </div>
  )
}
