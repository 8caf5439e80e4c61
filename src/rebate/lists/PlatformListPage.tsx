/*
 * Builds a page component from a platform's entry in platformLists. Fixed categories show at once,
 * and those that fetchCategories loads join behind them; each becomes a tab and a GoodsGridTab
 * whose source comes from sourceOf. If loading fails, MissingCategories stands at the end of the
 * tabs; while there are no tabs at all, as with dy at first, a single page shows the state of the
 * loading instead.
 */
import { observer } from 'mobx-react-lite'
import { CollapsingTabPage, CollapsingTabPages } from '#/rebate/lists/collapsing/CollapsingTabPages.tsx'
import type { GoodsCategory } from '#/services/platforms/goodsCategories.ts'
import type { Platform } from '#/services/platforms/platform.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { useRetryOnConnection } from '#/ui/list/useRetryOnConnection.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { BuildPlatformBrandHeader } from './BuildPlatformBrandHeader.tsx'
import { BuildRebateGuidePanel } from './BuildRebateGuidePanel.tsx'
import { GoodsGridTab } from './GoodsGridTab.tsx'
import { type PlatformList, platformLists } from './platformLists.ts'

/** Makes the page of a platform: its goods by category, below what one has to do for the rebate. */
export function platformListPage(platform: Platform) {
  const list: PlatformList = platformLists[platform]
  const textColour = list.isLight ? '#222222' : '#ffffff'

  // Each call makes a new component type, and React remounts a page whose type changes. Call
  // platformListPage outside of rendering and keep the result.
  return observer(function PlatformListPage() {
    // A platform without fetchCategories, such as jd, gets an empty list here and keeps to its
    // fixed categories.
    const later = useLoadedValue(async () => (await list.fetchCategories?.()) ?? [])
    // The fixed ones come first, so their tabs keep their numbers when the others arrive.
    const categories = [...list.categories, ...(later.value ?? [])]
    return (
      <PageFrame
        topBar={<BuildAppBar title={list.title} color={textColour} />}
        backgroundColor={`linear-gradient(${list.gradient.join()})`}
        statusBarIconBrightness={list.isLight ? 'dark' : 'light'}
      >
        <CollapsingTabPages
          header={
            <>
              <BuildPlatformBrandHeader logo={list.logo} slogan={list.slogan} colour={textColour} />
              <BuildRebateGuidePanel logo={list.logo} appName={list.appName} />
            </>
          }
          tabs={categories}
          stripEnd={
            later.failure && categories.length > 0 && <MissingCategories onRetry={() => later.retry()} />
          }
          pages={
            categories.length > 0
              ? categories.map((category) => (
                  <GoodsGridTab
                    key={`${category.cid} ${category.title}`}
                    source={sourceOf(list, category)}
                    itemType={list.itemType}
                  />
                ))
              : [
                  <CollapsingTabPage key="none" onRefresh={() => later.refresh()}>
                    <DataListView controller={later} contentBuilder={() => null} />
                  </CollapsingTabPage>,
                ]
          }
        />
      </PageFrame>
    )
  })
}

/** Stands for the categories that could not be loaded. */
function MissingCategories({ onRetry }: { onRetry: () => unknown }) {
  // The hook gets the same retry as the button and lives just as long as the button is shown.
  useRetryOnConnection(onRetry)
  return (
    <button type="button" className="shrink-0 px-3 text-muted" onClick={onRetry}>
      更多分类加载失败 <span className="text-main">点击重试</span>
    </button>
  )
}

/**
 * The defaults replace undefined alone, so the cid 0 of a category is passed on as 0. A vip
 * category has no cid: 美妆 gives an empty param and the keyword 美妆, while jd gives the param 200000
 * and no paramMap.
 */
function sourceOf({ dataType, findsByTitle }: PlatformList, { title = '', cid = '' }: GoodsCategory) {
  return { dataType, param: cid, paramMap: findsByTitle ? { keyword: title } : undefined }
}
