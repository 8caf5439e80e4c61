import type { ReactNode } from 'react'
import type { Colour } from '#/ui/style/colours.ts'

interface PageFrameProps {
  topBar?: ReactNode
  /** Pinned below the body. */
  bottomBar?: ReactNode
  floatingButton?: ReactNode
  backgroundColor?: Colour
  children: ReactNode
}

/** The frame of nearly every page. Without a top bar the body starts behind the status bar. */
export function PageFrame(props: PageFrameProps) {
  return (
    <div
      className="relative flex h-full flex-col"
      style={{ background: props.backgroundColor ?? 'var(--page)' }}
    >
      {props.topBar}
      <main className="relative min-h-0 flex-1">{props.children}</main>
      {props.bottomBar}
      {props.floatingButton}
    </div>
  )
}
