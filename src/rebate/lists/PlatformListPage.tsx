import { observer } from 'mobx-react-lite'
import { usePageState } from '#/navigator/usePageState.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import type { GoodsCategory } from '#/services/goodsCategories.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { CollapsingTabPage, CollapsingTabPages } from '#/ui/tabs/CollapsingTabPages.tsx'
import { BuildPlatformBrandHeader } from './BuildPlatformBrandHeader.tsx'
import { BuildRebateGuidePanel } from './BuildRebateGuidePanel.tsx'
import { GoodsGridTab } from './GoodsGridTab.tsx'
import { type PlatformList, type PlatformName, platformLists } from './platformLists.ts'

/** Makes the page of a platform: its goods by category, below what one has to do for the rebate. */
export function platformListPage(platform: PlatformName) {
  const list: PlatformList = platformLists[platform]
  const ink = list.isLight ? '#222222' : '#ffffff'
  return observer(function PlatformListPage() {
    const state = usePageState(() => new PlatformListPageState(list))
    return (
      <PageFrame
        topBar={<BuildAppBar title={list.title} color={ink} />}
        backgroundColor={`linear-gradient(${list.gradient.join()})`}
        statusBarIconBrightness={list.isLight ? 'dark' : 'light'}
      >
        <CollapsingTabPages
          header={
            <>
              <BuildPlatformBrandHeader logo={list.logo} slogan={list.slogan} colour={ink} />
              <BuildRebateGuidePanel logo={list.logo} appName={list.appName} />
            </>
          }
          tabs={state.categories}
          pages={buildPages(list, state)}
        />
      </PageFrame>
    )
  })
}

function buildPages(
  list: PlatformList,
  { categories, laterCategories, loadCategories }: PlatformListPageState,
) {
  if (categories.length === 0) {
    return [
      <CollapsingTabPage key="categories" onRefresh={loadCategories}>
        <DataListView controller={laterCategories} onRetry={loadCategories} contentBuilder={() => null} />
      </CollapsingTabPage>,
    ]
  }
  return categories.map(({ title = '', cid = '' }) => (
    <GoodsGridTab
      key={`${cid} ${title}`}
      source={{
        dataType: list.dataType,
        param: cid,
        paramMap: list.findsByTitle ? { keyword: title } : undefined,
      }}
      itemType={list.itemType}
    />
  ))
}

class PlatformListPageState {
  readonly laterCategories = new PagedListController<GoodsCategory>()
  private readonly list: PlatformList

  constructor(list: PlatformList) {
    this.list = list
  }

  start() {
    void this.loadCategories()
  }

  get categories() {
    return [...this.list.categories, ...this.laterCategories.items]
  }

  loadCategories = () =>
    this.laterCategories.load(true, async () => {
      const items = this.list.fetchCategories ? await this.list.fetchCategories() : []
      return items && { items, total: items.length }
    })
}
