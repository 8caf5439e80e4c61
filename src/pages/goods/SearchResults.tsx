/*
 * Lays out the results of a page's search by platform. The platforms, the card settings and the
 * sort bar come from the layout, the search itself and the reload from the page state.
 */
import { PlatformPages } from '#/rebate/search/results/PlatformPages.tsx'
import type { FoundGoods } from '#/rebate/search/results/PlatformSearch.ts'
import { PlatformSortBar } from '#/rebate/search/results/PlatformSortBar.tsx'
import { searchDataTypeForPlatform } from '#/rebate/sources/searchDataTypeForPlatform.ts'
import { currentCity } from '#/store/currentCity.ts'
import { ClassicPullHeader } from '#/ui/list/ClassicPullHeader.tsx'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import type { DirPageState } from '../DirPageState.ts'
import type { PageLayout } from '../pageLayout.ts'
import { ConfiguredGoods } from './ConfiguredGoods.tsx'

/** Search results on a page of the operator's. Shops around the user need a city. */
export function SearchResults({ state, layout }: { state: DirPageState; layout: PageLayout }) {
  const { platforms, goodsList, showSort } = layout
  const { search } = state

  // A pull reloads through the page state. The data type stands after the spread, so that the
  // platform decides it and not the operator's settings.
  const buildPlatformPage = (platform: string, goods: FoundGoods) => (
    <PullRefreshWrapper
      onRefresh={() => state.reloadGoodsList()}
      header={<ClassicPullHeader failText="刷新失败" showUpdate={false} />}
    >
      {showSort && <PlatformSortBar search={search} platform={platform} />}
      {goodsList && (
        <ConfiguredGoods {...goodsList} dataType={searchDataTypeForPlatform(platform)} goods={goods} />
      )}
    </PullRefreshWrapper>
  )

  // The checks run from left to right: the user is asked for a location just for 'mt', and just
  // while no city is known.
  return (
    <PlatformPages
      search={search}
      platforms={platforms}
      pageBuilder={buildPlatformPage}
      mayShow={(platform) => platform !== 'mt' || currentCity() !== '' || state.askLocationForNearbyShops()}
    />
  )
}
