/*
 * Shows one pick-up store with its address, phone, hours and a button that leads to the map. The
 * page takes the store from the route's arguments when they hold enough of it, and otherwise loads
 * it by id. Both ways end in `StoreDetail`, which therefore accepts a store with fields missing
 * and leaves out what it can't show.
 */
import { copyText } from '#/actions/share/copyText.ts'
import type { ArgumentsOf } from '#/navigator/routes.ts'
import { findOrNull } from '#/net/RequestFailure.ts'
import { type PickUpStore, tradeDeliveryService } from '#/services/mall/TradeDeliveryService.ts'
import { Button } from '#/ui/form/Button.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'
import { DataListView } from '#/ui/list/DataListView.tsx'
import { useLoadedValue } from '#/ui/list/useLoadedValue.ts'
import { BuildAppBar } from '#/ui/page/BuildAppBar.tsx'
import { PageFrame } from '#/ui/page/PageFrame.tsx'
import { openingHours } from './openingHours.ts'
import { showStoreOnMap } from './reachStore.ts'
import { StoreFact } from './StoreFact.tsx'
import { StoreName } from './StoreName.tsx'

/** A store from the list shows at once; a page opened with an `id` alone loads it. */
export function MallPickUpStoreDetailPage({ args }: { args: ArgumentsOf<'/mallPickUpStoreDetailPage'> }) {
  // The name tells a whole store from a bare id. With `id` 5 and a name the arguments are drawn as
  // they are; with `id` 5 alone `StoreOfId` requests the store.
  const { id = 0, name } = args
  return (
    <PageFrame topBar={<BuildAppBar title="门店详情" />}>
      {id > 0 && name ? <StoreDetail store={args} /> : <StoreOfId id={id} />}
    </PageFrame>
  )
}

/**
 * A component of its own, so that the hook that loads runs only when the store has to be fetched.
 */
function StoreOfId({ id }: { id: number }) {
  const found = useLoadedValue(() => findOrNull(tradeDeliveryService.fetchPickUpStore(id)))
  return (
    <DataListView
      controller={found}
      loadingCentred
      emptyText="门店不存在"
      contentBuilder={(store) => <StoreDetail store={store} />}
    />
  )
}

function StoreDetail({ store }: { store: Partial<PickUpStore> }) {
  // The empty defaults matter for the address: joining a missing part would print the word
  // "undefined". Phone and coordinates have no default, because their absence hides the buttons.
  // The coordinates are compared with undefined, so that a latitude or longitude of 0 still counts
  // as a place.
  const { areaName = '', detailAddress = '', phone, latitude, longitude } = store
  const hours = openingHours(store)
  return (
    <div className="h-full overflow-y-auto p-3">
      <div className="space-y-3 rounded-xl bg-surface p-4">
        <StoreName store={store} className="text-lg" />
        <StoreFact icon="location" text={areaName + detailAddress} />
        {phone && (
          <StoreFact icon="phone" text={phone}>
            <button
              type="button"
              className="finger-sized ml-1 shrink-0 rounded-sm bg-main/10 px-1.5 text-[11px] text-main leading-5 active:opacity-60"
              onClick={() => copyText(phone, '已复制')}
            >
              复制
            </button>
          </StoreFact>
        )}
        {hours && <StoreFact icon="clock" text={`营业时间：${hours}`} />}
      </div>
      <div className="mt-4 flex gap-3">
        {phone && (
          <Button size="wide" look="outlined" onClick={() => copyText(phone, '已复制电话号码')}>
            复制电话
          </Button>
        )}
        {latitude !== undefined && longitude !== undefined && (
          <Button size="wide" onClick={() => showStoreOnMap(store)}>
            <Icon name="send" size={18} className="mr-1.5 shrink-0" />
            导航到店
          </Button>
        )}
      </div>
    </div>
  )
}
