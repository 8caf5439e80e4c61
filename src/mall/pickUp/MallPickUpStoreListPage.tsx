import { locateDevice } from '#/bridge/location.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { useClose } from '#/navigator/useEntry.ts'
import { appLog } from '#/net/appLog.ts'
import { tradeDeliveryService } from '#/services/mall/TradeDeliveryService.ts'
import { RefreshList } from '#/ui/list/RefreshList.tsx'
import { usePagedList } from '#/ui/list/usePagedList.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { PickUpStoreCard } from './PickUpStoreCard.tsx'

/** Where orders can be collected; `selectMode` lets a store be chosen. */
export function MallPickUpStoreListPage({ args }: { args: ArgumentsOf<'/mallPickUpStoreListPage'> }) {
  const close = useClose()
  const stores = usePagedList(loadPickUpStores)
  return (
    <PageFrame topBar={<BuildAppBar title="自提门店" />}>
      <RefreshList
        controller={stores}
        padding="10px 12px 0"
        emptyText="暂无自提门店"
        emptyIcon="store"
        itemBuilder={(_, store) => (
          <PickUpStoreCard store={store} onChosen={args.selectMode ? () => close(store) : undefined} />
        )}
      />
    </PageFrame>
  )
}

/** They come all at once, also to a user who keeps their position to themselves. */
async function loadPickUpStores() {
  const position = await locateDevice().catch((error) => appLog('location', error))
  return { items: await tradeDeliveryService.fetchPickUpStoreList(position ?? undefined) }
}
