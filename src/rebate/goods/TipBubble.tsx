import type { ReactNode } from 'react'

/** A speech bubble whose point leads down to what it speaks of. */
export function TipBubble({ className = '', children }: { className?: string; children: ReactNode }) {
  return (
    <div
      className={`pointer-events-none flex h-8 w-50 items-center justify-center gap-1 rounded-[10px] bg-black/54 px-1.5 text-[13px] text-white after:absolute after:top-full after:h-3 after:w-3.5 after:bg-inherit after:[clip-path:polygon(0_0,100%_0,50%_100%)] dark:bg-white dark:text-black/54 ${className}`}
    >
      {children}
    </div>
  )
}
