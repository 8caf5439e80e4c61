/*
 * Puts the search controls above the list of shops on a full page, with both working on one
 * FreeMealShopsState. The controls change its query and filters, and the list follows by observing
 * it.
 */
import { pushRouteRequiringLogin } from '#/actions/login/loginGate.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { BuildFreeMealShopCard } from './BuildFreeMealShopCard.tsx'
import { FreeMealSearch } from './FreeMealSearch.tsx'
import { FreeMealShopList } from './FreeMealShopList.tsx'
import { FreeMealShopsState } from './FreeMealShopsState.ts'

/** Shops that pay a part of a meal back to whoever signs up before they order. */
export function BaodanListPage() {
  // The second argument turns on onlyFood, which leaves out shops whose name contains 成人 or 情趣.
  // The sheet in FreeMealShopListView passes false and shows them.
  const state = usePageState((closed) => new FreeMealShopsState(closed, true))
  return (
    <PageFrame
      topBar={
        <BuildAppBar
          title="霸王餐"
          trailing={<span className="rounded-[14px] border border-main px-2.5 py-1 text-main">我的任务</span>}
          onTrailingTap={() => pushRouteRequiringLogin('/baodanTaskPage')}
        />
      }
    >
      <div className="flex h-full flex-col">
        <FreeMealSearch state={state} />
        <FreeMealShopList
          state={state}
          cardOf={(shop) => <BuildFreeMealShopCard shop={shop} state={state} />}
        />
      </div>
    </PageFrame>
  )
}
