/*
 * Shows the loaded shops that pass the filters, with pull-to-refresh around them and further pages
 * loaded below. DataListView shows the controller's failure or empty state, and Shops takes over
 * once there is content. What counts as content there is the unfiltered list, so Shops needs its
 * own notice for when the filters hide everything.
 */
import { observer } from 'mobx-react-lite'
import type { ComponentProps, ReactNode } from 'react'
import type { FreeMealShop } from '#/services/activities/BaodanService.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { EndLine } from '#/ui/list/EndLine.tsx'
import { ItemGrid } from '#/ui/list/ItemGrid.tsx'
import { LoadMore } from '#/ui/list/LoadMore.tsx'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { RefreshFooter } from '#/ui/list/RefreshFooter.tsx'
import { RefreshHeader } from '#/ui/list/RefreshHeader.tsx'
import { StateNotice } from '#/ui/list/StateNotice.tsx'
import type { FreeMealShopsState } from './FreeMealShopsState.ts'
import { activitiesOf } from './visibleFreeMealShops.ts'

interface FreeMealShopListProps {
  state: FreeMealShopsState
  /** Shows a shop with those activities that fit the filters. */
  cardOf: (shop: FreeMealShop) => ReactNode
  /**
   * Left out, it reaches PullRefreshWrapper as undefined, which leaves the choice to that
   * component.
   */
  pullDownEnabled?: boolean
}

/** The shops that fit the filters. The list fills its column. */
export const FreeMealShopList = observer(function FreeMealShopList(props: FreeMealShopListProps) {
  const { shops } = props.state
  return (
    <PullRefreshWrapper
      className="min-h-0 flex-1"
      onRefresh={() => shops.refreshFromTop()}
      pullDownEnabled={props.pullDownEnabled}
      header={<RefreshHeader failText={shops.failure?.text} />}
    >
      <DataListView
        controller={shops}
        errorView={<Notice message={shops.failure} onRetry={() => shops.retry()} />}
        emptyView={<Notice message="暂无数据" />}
        contentBuilder={() => <Shops {...props} />}
      />
    </PullRefreshWrapper>
  )
})

const Shops = observer(function Shops({ state, cardOf }: FreeMealShopListProps) {
  // The controller knows what was loaded, shown what is left of it. With 20 shops loaded, none
  // shown and more pages to come, LoadMore is still rendered with after at 0, so the search can go
  // on. The notice waits until no search is running, or it would appear between pages.
  const { shops, shown, filter, searches } = state
  return (
    <>
      <div className="px-3 pt-1">
        <ItemGrid
          items={shown}
          elastic={!shops.hasNext}
          itemBuilder={(_, shop) =>
            cardOf({ ...shop, planActivityInfoList: activitiesOf(shop, state.filter) })
          }
        />
      </div>
      {shown.length === 0 && searches === 0 && <Notice message="暂无数据" />}
      {shops.hasNext ? (
        <LoadMore
          // Other filters may leave nothing to show: then it looks further by itself.
          key={Object.values(filter).join()}
          after={shown.length}
          onLoadMore={state.loadMore}
          footer={<RefreshFooter failText={shops.failure?.text} />}
        />
      ) : (
        shown.length > 0 && <EndLine text="没有更多了" />
      )}
    </>
  )
})

/**
 * Moves the notice down from the top edge, equally for a failure, an empty answer and filters that
 * leave nothing.
 */
function Notice(props: ComponentProps<typeof StateNotice>) {
  return (
    <div className="pt-[12vh]">
      <StateNotice {...props} />
    </div>
  )
}
