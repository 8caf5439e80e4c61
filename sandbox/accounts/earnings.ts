import type { Order } from '../data/account/orders.ts'
import { day, dayOf } from '../times.ts'
import type { Account } from './Account.ts'
import { withdrawalState } from './withdrawals.ts'

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0)

/** Whether the reward of an order can still become money. */
export const isAlive = ({ remain, bind }: Order) => remain !== 'err' && bind !== 3
/** Whether the user can take it; friends take theirs themselves. */
export const canOpen = ({ level, remain, bind }: Order) => level === 0 && remain === 'ok' && bind === 0
export const isTaken = ({ remain, bind }: Order) => remain === 'ok' && bind === 1
export const isSettled = (order: Order) => isTaken(order) && (order.unfreezeTime ?? 0) <= Date.now()

/** A reward and the red packet that rides on it. */
export const rewardOf = ({ fee, taskPrice = 0 }: Order) => fee + taskPrice

/** What the user can withdraw, and what they will be able to, in fen. */
export function earningsOf({ orders, withdrawals }: Account) {
  const taken = orders.filter(isTaken)
  const settled = taken.filter(isSettled)
  const withdrawn = withdrawals.filter((withdrawal) => withdrawalState(withdrawal) !== 'refused')
  const earned = feeOf(settled)
  return {
    available: earned - sum(withdrawn.map(({ price }) => price)),
    frozen: feeOf(taken) - earned,
  }
}

const monthOf = (time: number) => dayOf(time).slice(0, 7)

/** Whether a moment lies in a period: 1 today, 3 this month, 4 last month, 6 seven days. */
function isInPeriod(period: number, time: number): boolean {
  const now = Date.now()
  if (period === 1) return dayOf(time) === dayOf(now)
  if (period === 3) return monthOf(time) === monthOf(now)
  if (period === 4) return monthOf(time) === monthOf(Date.parse(`${monthOf(now)}-01T00:00:00+08:00`) - 1)
  return dayOf(time) > dayOf(now - 7 * day)
}

/** The orders of a category: 1 all, 2 the user's own, 4 those of friends, 6 whose reward can be withdrawn. */
export function ordersEarnedWith(
  { orders }: Pick<Account, 'orders'>,
  category: number,
  period: number,
): Order[] {
  return orders.filter((order) => {
    if (category === 6) return isSettled(order) && isInPeriod(period, order.unfreezeTime ?? 0)
    const isWanted = category === 1 || order.level > 0 === (category === 4)
    return isWanted && isAlive(order) && isInPeriod(period, order.createTime)
  })
}

/** What a fan has bought, as they see it: their own orders. The fees are what these bring the user. */
export function ordersOfFan({ orders }: Account, uid: number): Order[] {
  return orders.filter(({ fan }) => fan === uid).map((order) => ({ ...order, level: 0 }))
}

export function feeOf(orders: Order[]): number {
  return sum(orders.map(rewardOf))
}
