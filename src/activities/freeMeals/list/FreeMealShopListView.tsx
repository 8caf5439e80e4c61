import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { FreeMealActivityCard } from '../FreeMealActivityCard.tsx'
import { FreeMealSearch } from './FreeMealSearch.tsx'
import { FreeMealShopList } from './FreeMealShopList.tsx'
import { FreeMealShopsState } from './FreeMealShopsState.ts'

/** The same shops as a sheet, which makes way for the one that is tapped. */
export function FreeMealShopListView() {
  const close = useClose()
  const state = usePageState((closed) => new FreeMealShopsState(closed, false))
  return (
    <div className="flex h-[80vh] min-h-0 flex-col rounded-t-2xl bg-page">
      <header className="relative mb-1 flex h-13 shrink-0 items-center justify-center border-line border-b">
        <h2 className="font-bold text-lg">霸王餐</h2>
        <button
          type="button"
          aria-label="关闭"
          className="absolute right-0 grid h-full w-13 place-items-center active:opacity-60"
          onClick={() => close()}
        >
          <Icon name="close" size={22} />
        </button>
      </header>
      <FreeMealSearch state={state} />
      <FreeMealShopList
        state={state}
        pullDownEnabled={false}
        cardOf={(shop) => (
          <FreeMealActivityCard
            shop={shop}
            onTap={() => {
              close()
              state.openShop(shop)
            }}
          />
        )}
      />
    </div>
  )
}
