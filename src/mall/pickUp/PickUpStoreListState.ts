import { observable } from 'mobx'
import { locateDevice, type Position } from '#/bridge/location.ts'
import { pause } from '#/lib/timers.ts'
import { appLog } from '#/net/appLog.ts'
import { PagedListController } from '#/net/PagedListController.ts'
import { type PickUpStore, tradeDeliveryService } from '#/services/mall/TradeDeliveryService.ts'

/** The stores where orders can be collected. They load all at once, also without the user's position. */
export class PickUpStoreListState {
  readonly stores = new PagedListController(() => this.load())
  /** The distances that came after the stores, by the id of the store. */
  readonly #lateDistances = observable.map<number, number | undefined>()
  readonly #closed: AbortSignal

  constructor(closed: AbortSignal) {
    this.#closed = closed
  }

  start() {
    void this.stores.refresh()
  }

  distanceTo({ id, distance }: PickUpStore): number | undefined {
    return distance ?? this.#lateDistances.get(id)
  }

  private async load() {
    const locating = locateDevice().catch((error) => void appLog('location', error))
    const position = await Promise.race([locating, pause(this.#closed, 2000).then(() => undefined)])
    if (!position) void this.measureLater(locating)
    return { items: await tradeDeliveryService.fetchPickUpStoreList(position) }
  }

  /** Adds the distances without sorting the stores again, since the user may be about to tap one. */
  private async measureLater(locating: Promise<Position | undefined>) {
    const position = await locating
    if (!position || this.#closed.aborted) return
    const measured = await tradeDeliveryService.fetchPickUpStoreList(position).catch(() => [])
    this.#lateDistances.replace(measured.map(({ id, distance }) => [id, distance]))
  }
}
