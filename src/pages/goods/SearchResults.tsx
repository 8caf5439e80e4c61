import { observer } from 'mobx-react-lite'
import { Fragment, useEffect } from 'react'
import { ConfiguredGoodsList, type PageGoodsListSettings } from '#/rebate/lists/ConfiguredGoodsList.tsx'
import { ClassicPullHeader } from '#/ui/list/ClassicPullHeader.tsx'
import { PullRefreshWrapper } from '#/ui/list/PullRefreshWrapper.tsx'
import { DefaultSortBar, GoodsSortBar } from '#/ui/tabs/SortBar.tsx'
import { TabPages } from '#/ui/tabs/TabPages.tsx'
import { useTabPager } from '#/ui/tabs/useTabPager.ts'
import type { DirPageState } from '../DirPageState.ts'
import type { PageLayout } from '../pageLayout.ts'
import { DiySearchTabBar } from '../search/DiySearchTabBar.tsx'
import { searchDataTypeForPlatform } from './goodsListSettings.ts'

/** Search results: a page of goods for each platform. */
export function SearchResults({ state, layout }: { state: DirPageState; layout: PageLayout }) {
  const { platforms, goodsList, showSort } = layout
  const codes = platforms.map(({ platform = '' }) => platform)
  const pager = useTabPager(0)
  const shown = codes[pager.selected] ?? ''
  useEffect(() => state.onPlatformPageChanged(shown), [state, shown])

  const askForCity = async () => {
    if (await state.askLocationForNearbyShops()) pager.select(codes.indexOf('mt'), 'instant')
  }

  return (
    <>
      <DiySearchTabBar
        platforms={platforms}
        selected={pager.selected}
        tabId={pager.tabId}
        onSelect={(index) => pager.select(index, 'instant')}
        onCityNeeded={askForCity}
      />
      <TabPages
        pager={pager}
        pages={codes.map(
          (platform) =>
            goodsList && (
              <BuildPlatformPage state={state} platform={platform} settings={goodsList} showSort={showSort} />
            ),
        )}
      />
    </>
  )
}

/** Platforms whose goods are not sorted as those of the others. */
const sortBars = { dyLife: GoodsSortBar, idleFish: undefined, dy: undefined, mt: undefined }

interface BuildPlatformPageProps {
  state: DirPageState
  platform: string
  settings: PageGoodsListSettings
  showSort: boolean
}

const BuildPlatformPage = observer(function BuildPlatformPage(props: BuildPlatformPageProps) {
  const { state, platform, settings, showSort } = props
  const { keyword, refreshToken, searches } = state
  const sort = state.sortByPlatform[platform] ?? 0
  const SortBar = platform in sortBars ? sortBars[platform as keyof typeof sortBars] : DefaultSortBar
  return (
    <PullRefreshWrapper
      onRefresh={() => state.reloadGoodsList()}
      header={<ClassicPullHeader failText="刷新失败" showUpdate={false} />}
    >
      <Fragment key={searches}>
        {showSort && SortBar && <SortBar onSortChanged={(code) => state.setPlatformSort(platform, code)} />}
        <ConfiguredGoodsList
          {...settings}
          dataType={searchDataTypeForPlatform(platform)}
          paramMap={{ sort }}
          keyword={keyword}
          refreshToken={refreshToken}
          onReloadComplete={(status) => platform === state.platform && state.onReloadComplete(status)}
        />
      </Fragment>
      <div className="h-(--inset-bottom)" />
    </PullRefreshWrapper>
  )
})
