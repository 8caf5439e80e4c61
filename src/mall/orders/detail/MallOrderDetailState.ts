/*
 * Loads an order and, depending on it, the store where it is collected. start asks for the order
 * and then listens: a new order value makes the store load, while changes to orders or the user
 * and a return to the app make the order load again. The closed signal ends these subscriptions
 * together with the page.
 */
import { reaction } from 'mobx'
import { onResume } from '#/bridge/onResume.ts'
import type { Entry } from '#/navigator/Entry.ts'
import { LoadedValue } from '#/net/LoadedValue.ts'
import { findOrNull } from '#/net/RequestFailure.ts'
import { deliveryTypes } from '#/services/mall/deliveryTypes.ts'
import type { MallOrder } from '#/services/mall/MallOrder.ts'
import { tradeDeliveryService } from '#/services/mall/TradeDeliveryService.ts'
import { tradeOrderService } from '#/services/mall/TradeOrderService.ts'
import { mallOrderNotifier, userRefreshNotifier } from '#/store/notifiers.ts'

export class MallOrderDetailState {
  /** null: there is no such order. */
  readonly order: LoadedValue<MallOrder | null>
  /** Where the order is collected. */
  readonly store = new LoadedValue(async () => {
    // Reads the order as it stands when the store is asked for, so the order has to be loaded
    // first; without one, deliveryType is undefined and the result is null.
    const { deliveryType, pickUpStoreId = 0 } = this.order.value ?? {}
    // Orders that are sent out and those without a valid store id make no request.
    if (deliveryType !== deliveryTypes.pickUp || pickUpStoreId < 1) return null
    return findOrNull(tradeDeliveryService.fetchPickUpStore(pickUpStoreId))
  })
  readonly #closed: AbortSignal

  constructor(id: number, entry: Entry, closed: AbortSignal) {
    this.#closed = closed
    this.order = new LoadedValue(async () => {
      // Ids below 1 stop here with null instead of reaching the server.
      const order = id > 0 ? await findOrNull(tradeOrderService.fetchTradeOrderDetail(id)) : null
      // After a deletion the page keeps showing the order until it has closed.
      return order ?? ((entry.leaving && this.order.value) || null)
    })
  }

  start() {
    void this.order.refresh()
    // The reaction does not run for the value present at its start, only for later changes, so the
    // store is not asked for before an order has arrived.
    reaction(
      () => this.order.value,
      () => void this.store.refresh(),
      { signal: this.#closed },
    )
    mallOrderNotifier.onChange(this.#closed, (isCertain) => void this.order.reloadAfter(isCertain))
    userRefreshNotifier.onChange(this.#closed, () => this.order.refresh())
    onResume(this.#closed, () => this.order.refresh())
  }
}
