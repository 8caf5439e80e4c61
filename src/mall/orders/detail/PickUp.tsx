/*
 * Shows the pick-up part of an order: the verification code as a QR code and as text, then the
 * store with its hours and address. `PickUp` decides which of the two blocks appear, and each
 * block draws only from what it is handed. A tap on the address passes the whole store to the
 * detail page, which can then show it without loading it again.
 */
import { copyText } from '#/actions/share/copyText.ts'
import { pushNamedRoute } from '#/navigator/stack.ts'
import { isOver, type MallOrder } from '#/services/mall/MallOrder.ts'
import type { PickUpStore } from '#/services/mall/TradeDeliveryService.ts'
import { Icon } from '#/ui/icons/Icon.tsx'
import { QrCode } from '#/ui/picture/QrCode.tsx'
import { openingHours } from '../../pickUp/openingHours.ts'
import { StoreFact } from '../../pickUp/StoreFact.tsx'
import { StoreName } from '../../pickUp/StoreName.tsx'

interface PickUpProps {
  order: MallOrder
  store: PickUpStore | null | undefined
}

/** Where the goods are collected, and until then what the user shows there. */
export function PickUp({ order, store }: PickUpProps) {
  // An order that is over has no more use for its code, so only the store remains. With neither
  // code nor store the card is left out, since it would hold nothing but its heading. While the
  // order is open, the code shows even without a store.
  const isCodeShown = !isOver(order)
  if (!isCodeShown && !store) return null
  return (
    <section aria-label="自提核销" className="rounded-xl bg-surface p-3.5">
      <h2 className="flex items-center gap-1.5 font-semibold text-[15px]">
        <Icon name="scan" size={20} colour="var(--main)" />
        自提核销
      </h2>
      {isCodeShown && <Code code={order.pickUpVerifyCode} />}
      {store && <Store store={store} />}
    </section>
  )
}

/**
 * The QR code, the printed text and the copied text are the same string, so staff can scan it or
 * type it in.
 */
function Code({ code }: { code: string }) {
  return (
    <div className="mt-3 flex flex-col items-center rounded-xl bg-fill p-4 text-main">
      <QrCode text={code} className="size-40 rounded-lg fill-[color-mix(in_srgb,var(--main)_60%,#000)]" />
      <strong className="wrap-anywhere mt-3 text-center text-xl tracking-wider">{code}</strong>
      <button
        type="button"
        className="finger-sized mt-1.5 text-[13px] active:opacity-60"
        onClick={() => copyText(code, '核销码已复制')}
      >
        点击复制
      </button>
    </div>
  )
}

/**
 * Hours and address are left out when they are empty. The address depends on `areaName` alone, and
 * a tap on it leads on only when the store has both coordinates.
 */
function Store({ store }: { store: PickUpStore }) {
  const { areaName, detailAddress, latitude, longitude } = store
  const hours = openingHours(store)
  return (
    <div className="mt-3.5 space-y-2 border-line border-t pt-3.5 text-[13px] text-muted">
      <StoreName store={store} className="text-sm" />
      {hours && <StoreFact icon="clock" text={hours} />}
      {areaName && (
        <button
          type="button"
          className="flex w-full items-start gap-2 text-left active:opacity-60"
          onClick={() => latitude && longitude && pushNamedRoute('/mallPickUpStoreDetailPage', store)}
        >
          <span className="min-w-0 flex-1">
            <StoreFact icon="location" text={areaName + detailAddress} />
          </span>
          <span className="shrink-0 text-main leading-normal">查看位置</span>
        </button>
      )}
    </div>
  )
}
