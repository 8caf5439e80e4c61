import { Capacitor } from '@capacitor/core'
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { goBack } from '#/navigator/stack.ts'
import { useEntry } from '#/navigator/useEntry.ts'
import { networkFailure } from '#/net/RequestFailure.ts'
import { RoundButton } from '../icons/RoundButton.tsx'
import { EmptyStateView } from '../list/EmptyStateView.tsx'
import { PageFrame } from '../page/PageFrame.tsx'
import type { Brightness } from '../page/statusBarIcons.ts'
import type { Colour } from '../style/colours.ts'
import type { WebPage } from './WebPage.ts'

interface WebPageFrameProps {
  page: WebPage
  topBar?: ReactNode
  /** Lays an arrow over the web page. */
  arrowShown?: boolean
  statusBarIconBrightness?: Brightness
  progressColour?: Colour
  /** Says why there is no web page. */
  notice?: ReactNode
}

/**
 * A page that shows an outside web page. On the phone the web page lies behind the application, which becomes
 * transparent in its place as soon as this page has come in.
 */
export const WebPageFrame = observer(function WebPageFrame(props: WebPageFrameProps) {
  const { page, topBar, progressColour = 'var(--main)' } = props
  const entry = useEntry()
  const isClear = Capacitor.isNativePlatform() && entry.arrived
  const notice = page.isLost ? (
    <EmptyStateView message={networkFailure} onTap={() => page.retry()} />
  ) : (
    props.notice
  )
  return (
    <PageFrame
      topBar={<div className="shrink-0 bg-page">{topBar || <div className="h-(--inset-top)" />}</div>}
      bottomBar={<div className="h-(--inset-bottom) shrink-0 bg-page" />}
      backgroundColor={isClear ? 'transparent' : undefined}
      statusBarIconBrightness={props.statusBarIconBrightness}
    >
      {isClear && <style>{'html, body, #root, .navigator-page { background: none }'}</style>}
      <div ref={page.place} className="h-full overflow-hidden" />
      {page.progress < 1 && !notice && (
        <div
          role="progressbar"
          aria-label="加载中"
          aria-valuenow={Math.round(page.progress * 100)}
          className="absolute inset-x-0 top-0 h-[3px] origin-left transition-transform duration-300"
          style={{ background: progressColour, transform: `scaleX(${page.progress})` }}
        />
      )}
      {notice && <div className="absolute inset-0 flex items-center bg-page">{notice}</div>}
      {/* The web page takes all touches in its place; here the page can be dragged away. */}
      <div className="absolute inset-y-0 left-0 w-4" />
      {(props.arrowShown || (notice && !topBar)) && (
        <RoundButton
          icon="chevronLeft"
          label="返回"
          className="absolute top-2 left-4 size-8"
          onTap={goBack}
        />
      )}
    </PageFrame>
  )
})
