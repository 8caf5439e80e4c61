/*
 * Puts the user's city and a search entry above a tab for each local category. One
 * LocalLifeListPageState holds the categories and the place, and the grids of all tabs receive it,
 * so locating the user in one tab serves the others as well. The categories load through
 * DataListView, and the tabs appear when they are there, whether or not the place is known by
 * then.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { SearchEntryBar } from '#/rebate/search/SearchEntryBar.tsx'
import { SearchTopBar } from '#/rebate/search/SearchTopBar.tsx'
import type { LocalCategory } from '#/services/platforms/DouyinApi.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { TabPagesView } from '#/ui/tabs/TabPagesView.tsx'
import { LocalLifeGoodsGrid } from './LocalLifeGoodsGrid.tsx'
import { LocalLifeListPageState } from './LocalLifeListPageState.ts'

/** Group-buying offers of shops near the user. */
export function LocalLifeListPage({ args }: { args: ArgumentsOf<'/listDyLocal'> }) {
  // The page itself is no observer. It merely hands on the state and its categories controller,
  // which is never replaced; City and the grids observe the place themselves.
  const state = usePageState(() => new LocalLifeListPageState())
  const { categories } = state
  return (
    <PageFrame
      topBar={
        <SearchTopBar showBack={args.showArrowBack !== false}>
          <City state={state} />
          <SearchEntryBar
            look={{ placeholder: '搜索商家或商品' }}
            onTap={() => pushNamedRoute('/search', { showArrowBack: true })}
          />
        </SearchTopBar>
      }
    >
      <DataListView
        controller={categories}
        contentBuilder={(found) => <Categories state={state} categories={found} />}
      />
    </PageFrame>
  )
}

/**
 * Titles and pages come from the same array in the same order, which keeps each tab with its grid.
 * The key is the category's val, so a grid and its list stay with their category if the order
 * changes.
 */
function Categories({ state, categories }: { state: LocalLifeListPageState; categories: LocalCategory[] }) {
  return (
    <TabPagesView
      tabTitles={categories.map(({ title }) => title)}
      pages={categories.map((category) => (
        <LocalLifeGoodsGrid key={category.val} page={state} category={category} />
      ))}
    />
  )
}

/**
 * An observer of its own, so that a new place redraws this label without the page around it.
 * Before the first place is found, the icon stands alone.
 */
const City = observer(function City({ state }: { state: LocalLifeListPageState }) {
  return (
    <span className="flex max-w-[30%] shrink-0 items-center gap-0.5 pr-2">
      <Icon name="location" size={15} />
      <span className="truncate">{state.place?.city}</span>
    </span>
  )
})
