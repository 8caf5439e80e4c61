/*
 * Shows the offers of one local category once the page state has a place; until then there is a
 * spinner or a button that asks for the position. The place and the search for it belong to the
 * page state that is passed in, while each grid has its own LocalLifeGoodsGridState for the list,
 * the chosen sub-category and the order.
 */
import { observer } from 'mobx-react-lite'
import { usePageState } from '#/navigator/usePageState.ts'
import { goodsCardByStyle } from '#/rebate/cards/goodsCardByStyle.tsx'
import type { LocalCategory } from '#/services/platforms/DouyinApi.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { Spinner } from '#/ui/Spinner.tsx'
import { GoodsSortBar } from '#/ui/tabs/SortBar.tsx'
import { LocalLifeGoodsGridState } from './LocalLifeGoodsGridState.ts'
import type { LocalLifeListPageState } from './LocalLifeListPageState.ts'
import { SubCategories } from './SubCategories.tsx'

interface LocalLifeGoodsGridProps {
  page: LocalLifeListPageState
  category: LocalCategory
}

/** What shops offer in one category, as soon as it is known where the user is. */
export const LocalLifeGoodsGrid = observer(function LocalLifeGoodsGrid(props: LocalLifeGoodsGridProps) {
  const { page } = props
  // The place is looked at before isLocating, because a refresh locates the user again while the
  // former place still stands. The other way round, each refresh would replace the list with the
  // spinner.
  if (page.place) return <Offers {...props} />
  return (
    <div className="flex justify-center pt-2">
      {page.isLocating ? <Spinner /> : <PositionNeeded onTap={() => page.findPlace()} />}
    </div>
  )
})

function PositionNeeded({ onTap }: { onTap: () => void }) {
  return (
    <button type="button" className="text-balance p-4 text-center text-base text-muted" onClick={onTap}>
      展示附近商家和团购商品需要您的位置 <span className="text-main">点击定位</span>
    </button>
  )
}

/**
 * Mounted only when there is a place, so the first page can be asked for with real coordinates.
 * Pulling down goes back to the whole category, whereas a new order keeps the chosen sub-category.
 */
function Offers({ page, category }: LocalLifeGoodsGridProps) {
  // The signal ends the state's reaction to a change of city when the page state is closed.
  const state = usePageState((closed) => new LocalLifeGoodsGridState(page, category, closed))
  return (
    <RefreshList
      controller={state.offers}
      onRefresh={() => state.startLocalLifeGoodsGrid()}
      leadingViews={[
        <SubCategories
          key="categories"
          category={category}
          onSelect={({ val }) => state.showSubCategory(val)}
        />,
        <GoodsSortBar key="order" onSortChanged={(code) => state.sort(code)} />,
      ]}
      itemBuilder={(_, offer) => <div className="pb-2">{goodsCardByStyle(25, offer)}</div>}
    />
  )
}
