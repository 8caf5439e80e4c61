/*
 * Lists the pick-up stores, either to look at or to choose from. In `selectMode` each card gets
 * `choose`, which closes the page with the store as its result; otherwise the cards get no such
 * handler. The list itself is loaded and paged by the controller in the page's state.
 */
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { usePageState } from '#/navigator/usePageState.ts'
import type { PickUpStore } from '#/services/mall/TradeDeliveryService.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { showToast } from '#/ui/showToast.tsx'
import { PickUpStoreCard } from './PickUpStoreCard.tsx'
import { PickUpStoreListState } from './PickUpStoreListState.ts'

/** Where orders can be collected; `selectMode` lets a store be chosen. */
export function MallPickUpStoreListPage({ args }: { args: ArgumentsOf<'/mallPickUpStoreListPage'> }) {
  const close = useClose()
  const state = usePageState((closed) => new PickUpStoreListState(closed))

  function choose(store: PickUpStore) {
    // A store without a status counts as open, as 1 does. With any other status the page stays and
    // a toast asks for another store, so a closed one is never handed back.
    const { status = 1 } = store
    if (status === 1) close(store)
    else showToast('该门店已关闭，请选择其他门店')
  }

  return (
    <PageFrame topBar={<BuildAppBar title="自提门店" />}>
      <RefreshList
        controller={state.stores}
        padding="10px 12px 0"
        emptyText="暂无自提门店"
        emptyIcon="store"
        itemBuilder={(_, store) => (
          <PickUpStoreCard state={state} store={store} onChosen={args.selectMode ? choose : undefined} />
        )}
      />
    </PageFrame>
  )
}
