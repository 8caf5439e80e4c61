import type { ReactNode } from 'react'

/** The head of a page that tells what the user has. */
export function WealthCard({ children }: { children: ReactNode }) {
  return (
    <div className="m-3 flex shrink-0 items-stretch rounded-2xl bg-linear-to-r from-main to-main/70 py-4 text-on-main">
      {children}
    </div>
  )
}
