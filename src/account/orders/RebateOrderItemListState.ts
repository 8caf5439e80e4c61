import { observable } from 'mobx'
import { PagedListController } from '#/net/PagedListController.ts'
import { isRefusal } from '#/net/RequestFailure.ts'
import { type OrderSelection, type RebateOrder, rebateOrderApi } from '#/services/account/RebateOrderApi.ts'
import { userTaskApi } from '#/services/activities/UserTaskApi.ts'
import { userRefreshNotifier } from '#/store/notifiers.ts'

/** The orders of one platform and level. */
export class RebateOrderItemListState {
  readonly orders: PagedListController<RebateOrder>

  constructor(selection: OrderSelection) {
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
  }

  start() {
    void this.orders.refresh()
  }

  /** Takes the reward of an order. If the reply is lost, the list reloads to show whether it has been taken. */
  async openRedPacket(order: RebateOrder) {
    try {
      const opened = await userTaskApi.fetchOpenOrderRedPacket(order.orderId, order.platform)
      this.orders.edit(order, (taken) => Object.assign(taken, { bind: 1, hb: opened.hb }))
      userRefreshNotifier.notify()
      return opened
    } catch (error) {
      if (!isRefusal(error)) {
        userRefreshNotifier.notify()
        void this.orders.refresh()
      }
      throw error
    }
  }
}

/** A red packet from tasks adds to a reward that has neither been taken nor lapsed. */
function canCarryRedPacket({ remain, bind }: RebateOrder) {
  return remain !== 'err' && bind !== 1 && bind !== 3
}
