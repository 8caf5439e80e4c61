import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { absoluteImageUrl } from '#/net/absoluteImageUrl.ts'
import { BackDisc } from '#/ui/page/BackDisc.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { BuildDirPageBody } from './BuildDirPageBody.tsx'
import { BuildPinnedHeader } from './BuildPinnedHeader.tsx'
import type { DirPageState } from './DirPageState.ts'
import { EmptyPage } from './EmptyPage.tsx'
import { FloatingViews } from './FloatingViews.tsx'
import { PageRefresh } from './useComponentData.ts'

interface DirPageProps {
  state: DirPageState
  /** The header has an arrow that closes the page. */
  showBack: boolean
  bottomBar?: ReactNode
  /** Floats over the page. */
  children?: ReactNode
}

/** A page that the server lays out: a pinned header, components, and mostly goods without end. */
export const DirPage = observer(function DirPage(props: DirPageProps) {
  const { state, showBack, bottomBar, children } = props
  const { layout } = state
  // Without a layout the settings are still on their way or did not come; with one, a message
  // means that there is nothing to show or that a newer version is needed.
  if (!layout || state.emptiness) return <EmptyPage state={state} />
  const { backgroundImage, headerRows, showBackButton } = layout
  // Navigation rows are not told of showBack, so a header made of those alone counts as having no
  // arrow. With a title or search row and showBack set, the floating arrow stays away.
  const headerHasArrow = showBack && headerRows.some(({ kind }) => kind !== 'navigation')
  return (
    <PageFrame bottomBar={bottomBar}>
      <PageRefresh value={state.pageLoad}>
        {backgroundImage && (
          <img
            src={absoluteImageUrl(backgroundImage)}
            alt=""
            className="absolute inset-0 size-full object-cover dark:brightness-40"
          />
        )}
        <div className="relative isolate flex h-full flex-col">
          <BuildPinnedHeader state={state} layout={layout} showBack={showBack} />
          <BuildDirPageBody state={state} layout={layout} />
        </div>
        {children}
        <FloatingViews {...layout} />
        {showBackButton && !headerHasArrow && <BackDisc />}
      </PageRefresh>
    </PageFrame>
  )
})
