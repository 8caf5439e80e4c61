import { observer } from 'mobx-react-lite'
import { deliveryTypes } from '#/services/mall/OrderSettlement.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { AddressSummary } from '../address/AddressSummary.tsx'
import type { MallOrderConfirmPageState } from './MallOrderConfirmPageState.ts'

/** Where the order goes, or the store where it is fetched. A tap chooses another one. */
export const ReceiverCard = observer(function ReceiverCard({ state }: { state: MallOrderConfirmPageState }) {
  const { choices, address } = state.pricing
  const isPickedUp = choices.deliveryType === deliveryTypes.pickUp
  const store = choices.pickUpStore && { ...choices.pickUpStore, mobile: choices.pickUpStore.phone }
  const place = isPickedUp ? store : address
  return (
    <button
      type="button"
      className="flex min-h-18 shrink-0 items-center gap-3 rounded-xl bg-surface p-4 text-left active:opacity-60"
      onClick={() => state.chooseAddressOrStore()}
    >
      {place ? (
        <AddressSummary address={place} />
      ) : (
        <>
          <Icon name={isPickedUp ? 'store' : 'location'} size={22} colour="var(--main)" />
          <span className="flex-1 text-[15px]">{isPickedUp ? '请选择自提门店' : '请选择收货地址'}</span>
        </>
      )}
      <Icon name="chevronRight" size={18} colour="var(--faint)" />
    </button>
  )
})
