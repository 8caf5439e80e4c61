/*
 * Draws the components of a layout with one of two things below them: search results, when the
 * layout asks for them and names a platform, or else a pull-to-refresh area with the configured
 * goods, tabs or both. A pull runs the reload of the page state, whose promise goes back to the
 * wrapper. The goods sit in a boundary, so a failure there leaves the components standing.
 */
import { lateView } from '#/ui/lateView.tsx'
import { BelowHead } from '#/ui/list/BelowHead.tsx'
import { ClassicPullHeader } from '#/ui/list/ClassicPullHeader.tsx'
import { itemKey } from '#/ui/list/itemKey.ts'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { ComponentBoundary } from './ComponentBoundary.tsx'
import type { DirPageState } from './DirPageState.ts'
import { ConfiguredGoodsList } from './goods/ConfiguredGoodsList.tsx'
import { TabbedGoods } from './goods/TabbedGoods.tsx'
import type { PageLayout } from './pageLayout.ts'
import { ServerComponent } from './ServerComponent.tsx'

/** Most pages have none. */
const SearchResults = lateView(async () => (await import('./goods/SearchResults.tsx')).SearchResults)

interface BuildDirPageBodyProps {
  state: DirPageState
  layout: PageLayout
}

/** What scrolls below the header of a server page: its components, then goods. */
export function BuildDirPageBody({ state, layout }: BuildDirPageBodyProps) {
  const components = layout.body.map((component, index) => (
    <ServerComponent key={itemKey(component, index)} component={component} views={state.views} />
  ))
  // A search layout without platforms falls through to the ordinary body, so its components still
  // show and can be refreshed.
  if (layout.searchResultMode && layout.platforms.length > 0) {
    return (
      <BelowHead head={components}>
        <ComponentBoundary>
          <SearchResults state={state} layout={layout} />
        </ComponentBoundary>
      </BelowHead>
    )
  }
  // The tabs are keyed by their number below: going from 2 to 3 mounts them afresh, while a change
  // within a tab does not.
  const hasTabs = layout.goodsTabs.length > 0
  return (
    <div className="@container-[size] min-h-0 flex-1">
      <PullRefreshWrapper
        onRefresh={() => state.reloadGoodsList()}
        header={<ClassicPullHeader failText="刷新失败" showUpdate={!hasTabs} />}
      >
        {components}
        <ComponentBoundary>
          {layout.goodsList && <ConfiguredGoodsList state={state} settings={layout.goodsList} />}
          {hasTabs && <TabbedGoods key={layout.goodsTabs.length} state={state} tabs={layout.goodsTabs} />}
        </ComponentBoundary>
      </PullRefreshWrapper>
    </div>
  )
}
