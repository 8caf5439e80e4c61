/*
 * Offers the same search and list as the full page, but in a sheet with its own state and simpler
 * cards. Pull-to-refresh is off here.
 */
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { SheetHead } from '#/ui/dialogs/SheetHead.tsx'
import { FreeMealActivityCard } from '../FreeMealActivityCard.tsx'
import { FreeMealSearch } from './FreeMealSearch.tsx'
import { FreeMealShopList } from './FreeMealShopList.tsx'
import { FreeMealShopsState } from './FreeMealShopsState.ts'

/** The shops with free meals in a sheet, which closes when one is tapped. */
export function FreeMealShopListView() {
  const close = useClose()
  const state = usePageState((closed) => new FreeMealShopsState(closed, false))
  return (
    <div className="flex h-[80vh] min-h-0 flex-col bg-page">
      <SheetHead title="霸王餐" />
      <FreeMealSearch state={state} />
      <FreeMealShopList
        state={state}
        pullDownEnabled={false}
        cardOf={(shop) => (
          <FreeMealActivityCard
            shop={shop}
            onTap={() => {
              // The sheet goes first, so the shop isn't opened on top of it. Closing ends the page
              // state's signal, but openShop doesn't depend on that and still works afterwards.
              close()
              state.openShop(shop)
            }}
          />
        )}
      />
    </div>
  )
}
