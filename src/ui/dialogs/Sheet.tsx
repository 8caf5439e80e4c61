import type { ReactNode } from 'react'
import { SheetHead } from './SheetHead.tsx'

interface SheetProps {
  title: string
  /** Takes most of the screen, in the colour that cards stand out from. */
  forCards?: boolean
  /** Pinned below the content; it keeps clear of the system's bar. */
  bottomButton?: ReactNode
  children: ReactNode
}

/** The frame of nearly every sheet: its title, and below it what may scroll. */
export function Sheet({ title, forCards, bottomButton, children }: SheetProps) {
  return (
    <div className={`flex min-h-0 flex-col ${forCards ? 'h-[75vh] bg-page' : 'max-h-[60vh]'}`}>
      <SheetHead title={title} />
      <div
        data-scroller
        className={`relative min-h-0 flex-1 overflow-y-auto overscroll-contain ${bottomButton ? '' : 'pb-(--inset-bottom)'}`}
      >
        {children}
      </div>
      {bottomButton}
    </div>
  )
}
