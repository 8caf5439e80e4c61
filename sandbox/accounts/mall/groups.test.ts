/*
 * Tests group buying from the settlement to the refund. `buy` settles, places and pays an order,
 * and the tests then look at the group that comes out of the account's paid orders.
 */
import { afterEach, expect, test, vi } from 'vitest'
import type { Account } from '../Account.ts'
import { accountOfToken } from '../accounts.ts'
import { balanceOf } from '../ledgers.ts'
import { groupOf } from './groups.ts'
import { findMallOrder } from './orders.ts'
import { findPayOrder, payOnce } from './payOrders.ts'
import { placeOrder } from './placeOrder.ts'
import { settleOrder } from './settleOrder.ts'

// Vitest moves this above the imports, so the accounts start with nothing read from the store and
// write nothing to it.
vi.mock('../../store.ts', () => ({ readKept: () => undefined, keep: () => {} }))

afterEach(() => void vi.useRealTimers())

/** Buys for a group of two; answers the order with the group that it is in. */
function buy(account: Account, spuId: number, combinationHeadId?: number) {
  const skuId = spuId * 100
  const ids = { combinationActivityId: spuId * 10 + 3, combinationHeadId }
  const request = { items: [{ skuId, count: 1 }], deliveryType: 1, pointStatus: false, addressId: 1, ...ids }
  // Placing an order needs the `payPrice` that the settlement gave, or it is refused as changed.
  const [line] = settleOrder(request, account).items
  const order = placeOrder({ ...request, items: [{ skuId, count: 1, payPrice: line?.payPrice }] }, account)
  payOnce(findPayOrder(account, order.payOrderId), '模拟支付')
  return order
}

// The goods number ends in 4, so no invented member joins and the group is over after five
// minutes.
test('what a group that nobody joins has paid comes back', () => {
  vi.useFakeTimers()
  const account = accountOfToken('demo-alone') as Account
  const before = balanceOf(account)
  const order = buy(account, 100_014)
  expect(groupOf(order.combinationRecordId ?? 0)?.status).toBe(0)
  vi.advanceTimersByTime(5 * 60_000)
  // Looking up the order is what cancels it and books the refund, so this has to come before the
  // balance is read.
  expect(findMallOrder(account, order.id)).toMatchObject({ status: 40 })
  expect(balanceOf(account)).toBe(before + order.payPrice)
})

// The founder is refused while the group still has room, the third user because it is full.
test('a group takes as many people as it needs, each of them once', () => {
  const userOf = (name: string) => accountOfToken(`demo-${name}`) as Account
  const groupId = buy(userOf('founder'), 100_014).combinationRecordId
  expect(() => buy(userOf('founder'), 100_014, groupId)).toThrow('您已在该团中')
  expect(buy(userOf('second'), 100_014, groupId).combinationRecordId).toBe(groupId)
  expect(groupOf(groupId ?? 0)?.status).toBe(1)
  expect(() => buy(userOf('third'), 100_014, groupId)).toThrow('该团已满员')
})
