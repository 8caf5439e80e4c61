import type { Account } from '../Account.ts'

export const payStatus = { open: 0, paid: 10, closed: 30 } as const

/** Something to pay, such as an order or a recharge, in fen. `onPaid` runs when the money has arrived. */
export interface PayOrder {
  id: number
  status: (typeof payStatus)[keyof typeof payStatus]
  price: number
  subject: string
  orderNo: string
  merchantOrderId: number
  expireTime: number
  onPaid: (channelName: string) => void
}

type FindPayOrder = (account: Account, id: number) => PayOrder | undefined

const owners: FindPayOrder[] = []

/** Registers how an area finds its pay orders. Their ids have to differ from those of other areas. */
export function offerPayOrders(find: FindPayOrder) {
  owners.push(find)
}

export function findPayOrder(account: Account, id: number): PayOrder | undefined {
  for (const find of owners) {
    const order = find(account, id)
    if (!order) continue
    const isOver = order.status === payStatus.open && order.expireTime < Date.now()
    return isOver ? { ...order, status: payStatus.closed } : order
  }
}

/** A second payment of the same order changes nothing. */
export function payOnce(order: PayOrder | undefined, channelName: string) {
  if (order?.status === payStatus.open) order.onPaid(channelName)
}
