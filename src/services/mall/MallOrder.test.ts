/*
 * Runs sparse replies through `mallOrder` to check how it settles the values that can arrive in
 * more than one place: the amounts, the receiver and the remark.
 */
import * as v from 'valibot'
import { expect, test } from 'vitest'
import { mallOrder } from './MallOrder.ts'

/**
 * The id is the one field of the order itself that is needed, so a case names just what it is
 * about.
 */
const read = (order: object) => v.parse(mallOrder, { id: 1, ...order })

test.each([
  [
    { price: { totalPrice: 5, payPrice: 4 }, totalPrice: 9 },
    { totalPrice: 5, payPrice: 4 },
  ],
  [
    { price: null, totalPrice: 9, payPrice: '8' },
    { totalPrice: 9, payPrice: 8 },
  ],
])('amounts come in a record of their own or beside the rest: %j', (order, price) => {
  expect(read(order).price).toMatchObject({ ...price, couponPrice: 0 })
})

test.each([
  [{ address: { name: '南风' }, receiverName: '别人' }, '南风'],
  [{ receiverName: '南风', receiverMobile: 138 }, '南风'],
  [{ receiverName: '', receiverMobile: '138' }, undefined],
])('so does the receiver: %j', (order, name) => {
  expect(read(order).address?.name).toBe(name)
})

// `??` passes over null but not over '': the empty `userRemark` wins, null gives way to '旧'.
test.each([
  [{ userRemark: '', remark: '旧' }, ''],
  [{ userRemark: null, remark: '旧' }, '旧'],
])('an empty remark of the buyer is one: %j', (order, remark) => {
  expect(read(order).remark).toBe(remark)
})
