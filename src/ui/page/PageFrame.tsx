import type { CSSProperties, ReactNode } from 'react'
import type { Colour } from '../style/colours.ts'
import { type Brightness, useStatusBarIcons } from './statusBarIcons.ts'

interface PageFrameProps {
  topBar?: ReactNode
  /** Pinned below the body; these keep clear of the system's bar. */
  bottomButton?: ReactNode
  bottomBar?: ReactNode
  /** Floats over the lower right corner of the body. */
  floatingButton?: ReactNode
  backgroundColor?: Colour
  /** Of the texts that lists and tabs put on that background, where the theme's colours don't suit it. */
  textColour?: Colour
  /** For a page whose top is not as light or dark as the theme. */
  statusBarIconBrightness?: Brightness
  children: ReactNode
}

/** The frame of nearly every page. Without a top bar the body starts behind the status bar. */
export function PageFrame(props: PageFrameProps) {
  useStatusBarIcons(props.statusBarIconBrightness)
  return (
    <div
      className="isolate flex h-full flex-col"
      style={
        { background: props.backgroundColor ?? 'var(--page)', '--on-page': props.textColour } as CSSProperties
      }
    >
      {props.topBar}
      <main
        className={`relative min-h-0 flex-1 ${props.bottomButton || props.bottomBar ? '[--inset-bottom:0px]' : ''}`}
      >
        {props.children}
        {props.floatingButton && <div className="absolute right-4 bottom-4">{props.floatingButton}</div>}
      </main>
      {props.bottomButton}
      {props.bottomBar}
    </div>
  )
}
