import type { Account } from '../Account.ts'

/** What a user can pay. Its owner, an order or a recharge, knows it and hears of the money. Amounts are in fen. */
export interface PayOrder {
  id: number
  /** 0: to be paid, 10: paid, 30: closed. */
  status: 0 | 10 | 30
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
    if (order) return order.status === 0 && order.expireTime < Date.now() ? { ...order, status: 30 } : order
  }
}

/** Money that comes twice changes nothing the second time. */
export function payOnce(order: PayOrder | undefined, channelName: string) {
  if (order?.status === 0) order.onPaid(channelName)
}
