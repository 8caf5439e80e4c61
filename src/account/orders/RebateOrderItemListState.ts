import { observable } from 'mobx'
import { PagedListController } from '#/net/PagedListController.ts'
import { type OrderSelection, type RebateOrder, rebateOrderApi } from '#/services/account/RebateOrderApi.ts'
import { userTaskApi } from '#/services/activities/UserTaskApi.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'

/** The orders of one platform and level. */
export class RebateOrderItemListState {
  readonly orders: PagedListController<RebateOrder>

  constructor(selection: OrderSelection, closed: AbortSignal) {
    const isForRedPacket = selection.hbRecordId !== undefined
    this.orders = new PagedListController(
      async (page) => {
        const { items, total } = await rebateOrderApi.fetchRebateOrderPage(page, selection)
        return { items: items.map((order) => observable(order)), total }
      },
      {
        // Each article of an order has a row.
        keyOf: ({ orderId, title, payPrice }) => `${orderId} ${title} ${payPrice}`,
        shows: (order) => !isForRedPacket || canCarryRedPacket(order),
      },
    )
    userRefreshNotifier.onChange(closed, () => this.orders.refresh())
  }

  start() {
    void this.orders.refresh()
  }

  /** Takes the reward of an order. Whatever comes of it, the list reloads: an earlier try may have taken it. */
  async openRedPacket(order: RebateOrder) {
    const { orderId, platform } = order
    const opened = await userRefreshNotifier.notifyAfter(
      userTaskApi.fetchOpenOrderRedPacket(orderId, platform),
    )
    this.orders.edit(order, (taken) => Object.assign(taken, { bind: 1, hb: opened.hb }))
    return opened
  }
}

/** A red packet from tasks adds to a reward that has neither been taken nor lapsed. */
function canCarryRedPacket({ remain, bind }: RebateOrder) {
  return remain !== 'err' && bind !== 1 && bind !== 3
}
