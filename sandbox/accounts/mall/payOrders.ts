import type { Account } from '../Account.ts'

export const payStatus = { open: 0, paid: 10, closed: 30 } as const

/** What a user can pay. Its owner, an order or a recharge, knows it and hears of the money. Amounts are in fen. */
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

/** Lets users pay what an area sells. The ids of all areas have to differ. */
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

/** Money that comes twice changes nothing the second time. */
export function payOnce(order: PayOrder | undefined, channelName: string) {
  if (order?.status === payStatus.open) order.onPaid(channelName)
}
