/*
 * Lets the user browse categories: a rail on the left chooses one, and a panel beside it shows its
 * children. Both read the same page state, so a tap in the rail changes `selected` and with it the
 * panel. The list is loaded through `categories`, which is also refreshed when the page is shown
 * again.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useStandsInTab } from '#/navigator/tabPlace.tsx'
import { usePageState } from '#/navigator/usePageState.ts'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { useReloadWhenShown } from '#/ui/tabs/useReloadWhenShown.ts'
import { CategoryPanel } from './CategoryPanel.tsx'
import { MallCategoryPageState } from './MallCategoryPageState.ts'

export function MallCategoryPage({ args }: { args: ArgumentsOf<'/mallCategoryPage'> }) {
  // In a tab the page has no app bar, just a spacer as high as the top inset.
  const standsInTab = useStandsInTab()
  const state = usePageState(() => new MallCategoryPageState(args.categoryId))
  useReloadWhenShown(state.categories, (categories) => categories.refresh())
  // The panel is keyed by category id, so another choice mounts a new panel that starts at the top
  // instead of keeping the old scroll position.
  return (
    <PageFrame topBar={standsInTab ? <div className="h-(--inset-top)" /> : <BuildAppBar title="商品分类" />}>
      <DataListView
        controller={state.categories}
        loadingCentred
        emptyText="暂无分类"
        contentBuilder={() => (
          <div className="flex h-full">
            <CategoryRail state={state} />
            {state.selected && <CategoryPanel key={state.selected.id} category={state.selected} />}
          </div>
        )}
      />
    </PageFrame>
  )
}

/** Scrolls to the chosen category, which may lie further down when the page opens with it. */
function showChosen(rail: HTMLElement | null) {
  const chosen = rail?.querySelector<HTMLElement>('[aria-current=true]')
  // Puts the top of the chosen button at half the rail's height: offset 900 in a rail of 600
  // scrolls to 600. Offset 100 gives -200, which the browser takes as 0. `offsetTop` counts from
  // the rail because the rail is positioned.
  if (rail && chosen) rail.scrollTop = chosen.offsetTop - rail.clientHeight / 2
}

/**
 * `showChosen` is defined outside the component, so React sees the same ref on every render and
 * calls it on mounting, not after each tap. An inline function would make the rail jump with every
 * choice.
 */
const CategoryRail = observer(function CategoryRail({ state }: { state: MallCategoryPageState }) {
  return (
    <nav
      ref={showChosen}
      aria-label="分类"
      className="relative w-25 shrink-0 overflow-y-auto overscroll-y-contain bg-fill pb-(--inset-bottom)"
    >
      {state.categories.value?.map((category) => (
        <button
          key={category.id}
          type="button"
          aria-current={category === state.selected}
          className="block w-full truncate rounded-r-[10px] px-3 py-3.5 aria-current:bg-surface aria-current:font-semibold aria-current:text-main"
          onClick={() => state.select(category)}
        >
          {category.name}
        </button>
      ))}
    </nav>
  )
})
