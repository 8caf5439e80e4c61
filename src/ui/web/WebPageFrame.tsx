import { Capacitor } from '@capacitor/core'
import { observer } from 'mobx-react-lite'
import type { ReactNode, RefObject } from 'react'
import { useEntry } from '#/navigator/useEntry.ts'
import { PageFrame } from '../page/PageFrame.tsx'
import type { Brightness } from '../page/statusBarIcons.ts'
import type { Colour } from '../style/colours.ts'

interface WebPageFrameProps {
  topBar?: ReactNode
  statusBarIconBrightness?: Brightness
  /** From 0 to 1. */
  progress: number
  progressColour?: Colour
  /** Becomes the element in whose place the web page shows. */
  place: RefObject<HTMLDivElement | null>
  /** Lies over the web page. */
  children?: ReactNode
}

/**
 * A page that shows a web page of others. On the phone that lies behind the application, which is
 * clear in its place as soon as this page has come in.
 */
export const WebPageFrame = observer(function WebPageFrame(props: WebPageFrameProps) {
  const { topBar, progress, progressColour = 'var(--main)' } = props
  const entry = useEntry()
  const isClear = Capacitor.isNativePlatform() && entry.arrived
  return (
    <PageFrame
      topBar={<div className="shrink-0 bg-page">{topBar ?? <div className="h-(--inset-top)" />}</div>}
      bottomBar={<div className="h-(--inset-bottom) shrink-0 bg-page" />}
      backgroundColor={isClear ? 'transparent' : undefined}
      statusBarIconBrightness={props.statusBarIconBrightness}
    >
      <div ref={props.place} className={`h-full overflow-hidden ${isClear ? 'web-page-window' : ''}`} />
      {progress < 1 && (
        <div
          role="progressbar"
          aria-label="加载中"
          aria-valuenow={Math.round(progress * 100)}
          className="absolute inset-x-0 top-0 h-[3px] origin-left transition-transform duration-300"
          style={{ background: progressColour, transform: `scaleX(${progress})` }}
        />
      )}
      {/* The web page takes all touches in its place; here the page can be dragged away. */}
      <div className="absolute inset-y-0 left-0 w-4" />
      {props.children}
    </PageFrame>
  )
})
