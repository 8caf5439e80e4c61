/*
 * Offers the ways of delivery and the place that goes with each: an address for express, a store
 * for pick-up. The values live in OrderPricing. The cards read them as observers and send changes
 * back through pricing.choose, the page state or the receiver object. For pick-up a second card
 * asks for the name and phone number of the contact.
 */
import { observer } from 'mobx-react-lite'
import { deliveryTypes } from '#/services/mall/deliveryTypes.ts'
import { BuildInputField, type InputFieldProps } from '#/ui/form/BuildInputField.tsx'
import { SettingsSection } from '#/ui/settings/SettingsSection.tsx'
import { PlaceButton } from '../address/PlaceButton.tsx'
import type { MallOrderConfirmPageState } from './MallOrderConfirmPageState.ts'

/**
 * The switch between these is drawn only while pricing.pickUpEnabled holds.
 */
const ways = [
  { type: deliveryTypes.express, label: '快递配送' },
  { type: deliveryTypes.pickUp, label: '到店自提' },
]

/** How the order comes to the user, and where. */
export const DeliveryChoice = observer(function DeliveryChoice({
  state,
}: {
  state: MallOrderConfirmPageState
}) {
  const { pricing } = state
  // A tap on the way already chosen is ignored and does not reach pricing.choose.
  const { deliveryType } = pricing.choices
  return (
    <>
      {pricing.pickUpEnabled && (
        <div className="flex shrink-0 rounded-xl bg-surface p-1">
          {ways.map(({ type, label }) => (
            <button
              key={type}
              type="button"
              aria-pressed={type === deliveryType}
              className="h-10 flex-1 rounded-lg text-[15px] transition-colors aria-pressed:bg-main aria-pressed:font-semibold aria-pressed:text-on-main"
              onClick={() => type !== deliveryType && pricing.choose({ deliveryType: type })}
            >
              {label}
            </button>
          ))}
        </div>
      )}
      <ReceiverCard state={state} />
      {deliveryType === deliveryTypes.pickUp && <ContactCard state={state} />}
    </>
  )
})

const ContactCard = observer(function ContactCard({ state }: { state: MallOrderConfirmPageState }) {
  // The fields write straight to the properties of this object, without a call of pricing.choose
  // for each key pressed.
  const { receiver } = state.pricing
  return (
    <SettingsSection>
      <ContactField
        label="联系人"
        value={receiver.receiverName}
        hint="请填写您的联系姓名"
        autoComplete="name"
        onChange={(name) => {
          receiver.receiverName = name.trim()
        }}
      />
      <ContactField
        label="联系电话"
        value={receiver.receiverMobile}
        hint="请填写您的联系电话"
        inputMode="tel"
        autoComplete="tel"
        onChange={(mobile) => {
          receiver.receiverMobile = mobile.trim()
        }}
      />
    </SettingsSection>
  )
})

/**
 * The label is used twice, as the visible text and among the props of the input. The height stands
 * after the spread, so it wins over one given by the caller.
 */
function ContactField(props: InputFieldProps) {
  return (
    <div className="flex items-center gap-3 px-4 text-[15px] [&_input]:text-right">
      {props.label}
      <BuildInputField {...props} height={48} />
    </div>
  )
}

/** Where the order goes, or the store where it is fetched. */
const ReceiverCard = observer(function ReceiverCard({ state }: { state: MallOrderConfirmPageState }) {
  const { choices, address } = state.pricing
  const isPickedUp = choices.deliveryType === deliveryTypes.pickUp
  // The phone number of the store is handed on as mobile, in a copy, so that one PlaceButton can
  // show a store as well as an address. With no store chosen there is nothing to copy.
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
