import type { ReactNode } from 'react'
import { BackArrow } from '#/ui/page/BackArrow.tsx'

/** The top of a page that searches: an arrow back and the field. */
export function SearchTopBar({ showBack = true, children }: { showBack?: boolean; children: ReactNode }) {
  return (
    <header className="shrink-0 pt-(--inset-top)">
      <div className="flex h-14 items-center px-4">
        {showBack && <BackArrow className="-ml-2 w-10" />}
        {children}
      </div>
    </header>
  )
}
