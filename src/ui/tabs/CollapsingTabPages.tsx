/*
 * Lays a header and a tab strip over a set of tab pages, so that the header can move away while
 * the strip stays. One pager links the strip, the pages and the collapsing, and so has to be made
 * first. The header takes up no room in the layout; each page therefore has to be wrapped in
 * `CollapsingTabPage`, which leaves space for the header and the strip.
 */
import { type ReactNode, useId } from 'react'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { RefreshHeader } from '#/ui/list/RefreshHeader.tsx'
import { BuildServerTabLabel, type ServerTabItem } from './BuildServerTabLabel.tsx'
import './collapsingTabPages.css'
import { TabPages } from './TabPages.tsx'
import { useCollapsingHeader } from './useCollapsingHeader.ts'
import { useTabPager } from './useTabPager.ts'

interface CollapsingTabPagesProps {
  /**
   * Lies in a layer that lets touches through to the page below; anything to tap in it needs
   * `pointer-events-auto`, as the strip has.
   */
  header: ReactNode
  tabs: ServerTabItem[]
  /** A `CollapsingTabPage` for each tab. */
  pages: ReactNode[]
  /** Stands after the last tab. */
  stripEnd?: ReactNode
}

/** From so many tabs on the strip scrolls; fewer share its width. */
const scrollingTabs = 6

/** Tab pages below a header that scrolls away with them. The tabs stay. */
export function CollapsingTabPages({ header, tabs, pages, stripEnd }: CollapsingTabPagesProps) {
  // Keeps the ids of two such views apart. `TabPages` gets the same prefix as the buttons, so the
  // ids of the tabs can be formed there too.
  const id = useId()
  const pager = useTabPager(0)
  const collapsing = useCollapsingHeader(pager)
  // Scroll events do not bubble, so the root listens in the capture phase to hear those of the
  // pages inside. It is also a size container, to give `cqh` in the pages a height to count from.
  return (
    <div
      ref={collapsing.root}
      className="collapsing-tab-pages @container-[size] relative flex h-full flex-col overflow-clip"
      onScrollCapture={collapsing.onScrollCapture}
    >
      <div className="collapses absolute inset-x-0 top-(--collapsing-height) h-[calc(100%+var(--collapsing-height))] bg-page" />
      <div className="collapses pointer-events-none absolute inset-x-0 top-0 z-10">
        <div ref={collapsing.header}>{header}</div>
        <div
          {...pager.stripProps}
          role="tablist"
          className="pointer-events-auto relative flex h-11 overflow-x-auto bg-surface"
        >
          {tabs.map((tab, index) => (
            <button
              key={index}
              type="button"
              role="tab"
              id={`${id}tab${index}`}
              aria-selected={index === pager.selected}
              className={`px-3 ${tabs.length < scrollingTabs ? 'min-w-0 flex-1' : 'shrink-0'}`}
              onClick={() => pager.select(index)}
            >
              <span className="relative inline-block">
                <BuildServerTabLabel item={tab} selected={index === pager.selected} />
              </span>
            </button>
          ))}
          {stripEnd}
          <span className="absolute bottom-1.5 left-0 h-0.5 rounded-full bg-main" />
        </div>
      </div>
      <TabPages pager={pager} pages={pages} tabId={`${id}tab`} />
    </div>
  )
}

/** A page that begins below the header; pulling it down refreshes it. */
export function CollapsingTabPage(props: { onRefresh: () => Promise<unknown>; children: ReactNode }) {
  // The 44 pixels are the height of the strip, `h-11`. The minimum height lets even a short page
  // scroll far enough to move the header away: with a root of 600 and a header of 200 the content
  // is at least 800 high and scrolls by 200. The refresh header is shifted by the same distance as
  // the content, or it would lie behind the header.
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
