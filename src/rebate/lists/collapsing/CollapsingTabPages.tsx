/*
 * Lays a header and its tab strip over tab pages that scroll beneath them. useCollapsingHeader
 * measures the header into --collapsing-height and keeps the scroll positions of the pages in
 * line; CollapsingTabPage reads that variable to begin below the header and the 44px strip. A
 * CollapsingTabPage therefore belongs inside CollapsingTabPages, which provides both the variable
 * and the size container.
 */
import type { ReactNode } from 'react'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { RefreshHeader } from '#/ui/list/RefreshHeader.tsx'
import type { ServerTabItem } from '#/ui/tabs/BuildServerTabLabel.tsx'
import './collapsingTabPages.css'
import { ServerTabStrip } from '#/ui/tabs/ServerTabStrip.tsx'
import { TabPages } from '#/ui/tabs/TabPages.tsx'
import { useTabPager } from '#/ui/tabs/useTabPager.ts'
import { useCollapsingHeader } from './useCollapsingHeader.ts'

interface CollapsingTabPagesProps {
  header: ReactNode
  /**
   * A tab belongs to the page at the same index.
   */
  tabs: ServerTabItem[]
  /** A `CollapsingTabPage` for each tab. */
  pages: ReactNode[]
  /** Stands after the last tab. */
  stripEnd?: ReactNode
}

/** Tab pages below a header that scrolls away with them. The tabs stay. */
export function CollapsingTabPages({ header, tabs, pages, stripEnd }: CollapsingTabPagesProps) {
  const pager = useTabPager(0)
  // This must be the pager of the strip and the pages, since the hook finds the scrollers through
  // its ref and follows its selected tab. Scroll events are caught in the capture phase because
  // those of inner elements do not bubble.
  const collapsing = useCollapsingHeader(pager)
  return (
    <div
      ref={collapsing.root}
      className="collapsing-tab-pages @container-[size] relative flex h-full flex-col overflow-clip"
      onScrollCapture={collapsing.onScrollCapture}
    >
      <div className="collapses absolute inset-x-0 top-(--collapsing-height) h-[calc(100%+var(--collapsing-height))] bg-page" />
      <div className="collapses pointer-events-none absolute inset-x-0 top-0 z-10">
        <div ref={collapsing.header}>{header}</div>
        <ServerTabStrip {...pager.stripProps} items={tabs} className="pointer-events-auto h-11 bg-surface">
          {stripEnd}
        </ServerTabStrip>
      </div>
      <TabPages pager={pager} pages={pages} />
    </div>
  )
}

/** A page that begins below the header; pulling it down refreshes it. */
export function CollapsingTabPage(props: { onRefresh: () => Promise<unknown>; children: ReactNode }) {
  // The least height lets even a short page scroll far enough to take the header away. With a
  // header of 200px in a box of 600px, the page is at least 800px high and its content starts at
  // 244px, so it can scroll by 200px.
  return (
    <PullRefreshWrapper
      onRefresh={props.onRefresh}
      header={
        <div className="translate-y-[calc(var(--collapsing-height)+44px)]">
          <RefreshHeader />
        </div>
      }
    >
      <div className="min-h-[calc(100cqh+var(--collapsing-height))] pt-[calc(var(--collapsing-height)+44px)]">
        {props.children}
      </div>
    </PullRefreshWrapper>
  )
}
