/*
 * Picks the store or the address by the delivery type and shows it in one shared button, whose tap
 * the page state handles.
 */
import { observer } from 'mobx-react-lite'
import { deliveryTypes } from '#/services/mall/deliveryTypes.ts'
import { PlaceButton } from '../address/PlaceButton.tsx'
import type { MallOrderConfirmPageState } from './MallOrderConfirmPageState.ts'

/** Where the order goes, or the store where it is fetched. */
export const ReceiverCard = observer(function ReceiverCard({ state }: { state: MallOrderConfirmPageState }) {
  const { choices, address } = state.pricing
  const isPickedUp = choices.deliveryType === deliveryTypes.pickUp
  // Gives the store's `phone` the name `mobile` as well. With no store chosen this stays
  // undefined.
  const store = choices.pickUpStore && { ...choices.pickUpStore, mobile: choices.pickUpStore.phone }
  return (
    <PlaceButton
      place={isPickedUp ? store : address}
      hint={isPickedUp ? '请选择自提门店' : '请选择收货地址'}
      icon={isPickedUp ? 'store' : 'location'}
      onTap={() => state.chooseAddressOrStore()}
    />
  )
})
