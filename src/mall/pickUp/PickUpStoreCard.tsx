import { observer } from 'mobx-react-lite'
import type { PickUpStore } from '#/services/mall/TradeDeliveryService.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import type { PickUpStoreListState } from './PickUpStoreListState.ts'
import { callStore, showStoreOnMap } from './reachStore.ts'
import { StoreFact } from './StoreFact.tsx'
import { StoreName } from './StoreName.tsx'

interface PickUpStoreCardProps {
  state: PickUpStoreListState
  store: PickUpStore
  /** Without it the card has no button to choose the store. */
  onChosen: ((store: PickUpStore) => void) | undefined
}

/** A store in the list, with buttons for its phone number and the map. */
export const PickUpStoreCard = observer(function PickUpStoreCard(props: PickUpStoreCardProps) {
  const { state, store, onChosen } = props
  const { areaName, detailAddress, openingTime, phone } = store
  const distance = state.distanceTo(store)
  return (
    <div className="mb-2.5 flex rounded-xl bg-surface">
      <button
        type="button"
        disabled={!onChosen}
        className="min-w-0 flex-1 space-y-2 py-3.5 pl-4 text-left text-muted text-xs enabled:active:opacity-60"
        onClick={() => onChosen?.(store)}
      >
        <StoreName store={store} className="truncate text-[15px]" />
        <StoreFact icon="location" text={areaName + detailAddress} className="line-clamp-2" />
        {openingTime && <StoreFact icon="clock" text={`营业时间：${openingTime}`} />}
      </button>
      <div className="flex shrink-0 flex-col items-center justify-between py-2">
        {phone ? (
          <button
            type="button"
            aria-label="拨打电话"
            className="grid size-11 place-items-center active:opacity-60"
            onClick={() => callStore(phone)}
          >
            <span className="grid size-8 place-items-center rounded-full bg-main/10 text-main">
              <Icon name="phone" size={16} />
            </span>
          </button>
        ) : (
          <span />
        )}
        <button
          type="button"
          className="flex min-h-11 flex-col items-center justify-end gap-1 px-4 pb-1.5 text-main text-xs active:opacity-60"
          onClick={() => showStoreOnMap(store)}
        >
          {distance === undefined ? '查看地图' : `距离${distance.toFixed(2)}千米`}
          <Icon name="send" size={16} />
        </button>
      </div>
    </div>
  )
})
