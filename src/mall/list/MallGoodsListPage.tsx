/*
 * Shows the mall's goods for the given arguments, with a search entry on top and a row for sorting
 * and layout above the list. MallGoodsListPageState holds the goods, the order, the layout and the
 * promotion prices. Taps in the sort row call the state, which loads the list anew for another
 * order and merely flips a flag for another layout. The list reads goods from the controller and
 * asks the prices for the amount of each.
 */
import { observer } from 'mobx-react-lite'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { openSearchForKeyword } from '#/rebate/search/openSearchForKeyword.ts'
import { SearchEntryBar } from '#/rebate/search/SearchEntryBar.tsx'
import { SearchTopBar } from '#/rebate/search/SearchTopBar.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { EndLine } from '#/ui/list/EndLine.tsx'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { SortBar } from '#/ui/tabs/SortBar.tsx'
import { MallGoodsCard } from './MallGoodsCard.tsx'
import { MallGoodsListPageState, mallSortTabs } from './MallGoodsListPageState.ts'

export const MallGoodsListPage = observer(function MallGoodsListPage({
  args,
}: {
  args: ArgumentsOf<'/mallGoodsListPage'>
}) {
  const state = usePageState(() => new MallGoodsListPageState(args))
  const { isInColumns } = state
  const topBar = (
    <SearchTopBar>
      <SearchEntryBar onTap={() => openSearchForKeyword({})} />
    </SearchTopBar>
  )
  // The key changes with the layout, so React drops the mounted list and builds a new one when the
  // number of columns changes. The loaded goods outlast this, since their controller belongs to
  // the state and not to the list.
  return (
    <PageFrame topBar={topBar}>
      <div className="flex h-full flex-col">
        <SortRow state={state} />
        <div className="min-h-0 flex-1">
          <RefreshList
            key={String(isInColumns)}
            controller={state.goods}
            columns={isInColumns ? 2 : 1}
            spacing={10}
            padding="0 10px"
            emptyText="暂无商品"
            endView={<EndLine text="没有数据~" />}
            itemBuilder={(_, spu) => (
              <MallGoodsCard spu={spu} price={state.prices.of(spu)} isInColumns={isInColumns} />
            )}
          />
        </div>
      </div>
    </PageFrame>
  )
})

/**
 * Observes the state on its own: selected and sortCode are read here and not in the page's render,
 * so a new sort order redraws this row without needing the whole page.
 */
const SortRow = observer(function SortRow({ state }: { state: MallGoodsListPageState }) {
  // The tab alone does not tell the direction: the price tab has the codes 2 for upwards and 3 for
  // downwards, so SortBar needs sortCode as well.
  const { selected, sortCode, isInColumns } = state
  // The button's label names the layout that a tap leads to, while its icon stands for the present
  // one. With two columns the icon is the squares and the label offers a single column.
  return (
    <div className="flex items-center">
      <div className="min-w-0 flex-1">
        <SortBar
          tabs={mallSortTabs}
          selected={selected}
          sortCode={sortCode}
          onSelect={(tab) => state.selectSortTab(tab)}
        />
      </div>
      <button
        type="button"
        aria-label={isInColumns ? '单列显示' : '双列显示'}
        className="finger-sized mr-4 pb-1 text-muted active:opacity-60"
        onClick={() => state.toggleColumns()}
      >
        <Icon name={isInColumns ? 'squares' : 'list'} size={20} />
      </button>
    </div>
  )
})
