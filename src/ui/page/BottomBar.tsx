import type { ReactNode } from 'react'

/** Stands below a page, clear of the system's bar, with what can be done there. */
export function BottomBar({ className, children }: { className: string; children: ReactNode }) {
  return (
    <footer
      className={`relative flex shrink-0 items-center bg-surface px-4 pt-2.5 pb-[calc(var(--inset-bottom)+10px)] shadow-[0_-2px_8px_var(--shadow)] ${className}`}
    >
      {children}
    </footer>
  )
}
