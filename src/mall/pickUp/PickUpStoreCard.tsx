/*
 * Draws one pick-up store as a card whose large button chooses the store, while two smaller
 * buttons call it and show it on a map. The hours come from openingHours and the distance from the
 * list state. The large button covers the whole card through an absolutely placed pseudo-element.
 * The phone button is absolutely placed too and comes later in the markup, which puts it above
 * that layer, so their order matters.
 */
import { observer } from 'mobx-react-lite'
import type { PickUpStore } from '#/services/mall/TradeDeliveryService.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { openingHours } from './openingHours.ts'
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
  const { areaName, detailAddress, phone } = store
  // Empty when the store has no opening time, and then the row with the clock is left out.
  const hours = openingHours(store)
  // Asked of the state on each render, because a store that came without a distance may get one
  // later. While it is undefined the button reads 查看地图; 0 counts as known and reads 距离0.00千米, and
  // 1.234 reads 距离1.23千米.
  const distance = state.distanceTo(store)
  return (
    <div className="relative mb-2.5 rounded-xl bg-surface pb-3.5 text-xs">
      <button
        type="button"
        disabled={!onChosen}
        className="block w-full space-y-2 px-4 pt-3.5 pb-2 text-left text-muted after:absolute after:inset-0 enabled:active:opacity-60"
        onClick={() => onChosen?.(store)}
      >
        <span className="block pr-9">
          <StoreName store={store} className="text-[15px]" />
        </span>
        <StoreFact icon="location" text={areaName + detailAddress} className="line-clamp-2" />
        {hours && <StoreFact icon="clock" text={`营业时间：${hours}`} />}
      </button>
      {phone && (
        <button
          type="button"
          aria-label="拨打电话"
          className="absolute top-1 right-2 grid size-11 place-items-center active:opacity-60"
          onClick={() => callStore(phone)}
        >
          <span className="grid size-8 place-items-center rounded-full bg-main/10 text-main">
            <Icon name="phone" size={16} />
          </span>
        </button>
      )}
      <button
        type="button"
        className="finger-sized mr-4 ml-auto flex items-center gap-1 text-main active:opacity-60"
        onClick={() => showStoreOnMap(store)}
      >
        {distance === undefined ? '查看地图' : `距离${distance.toFixed(2)}千米`}
        <Icon name="send" size={16} />
      </button>
    </div>
  )
})
