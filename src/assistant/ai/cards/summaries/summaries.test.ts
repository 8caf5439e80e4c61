/*
 * Feeds raw tool results to the summary schemas and compares what the cards would receive. The
 * cases cover figures from the server, figures counted from the list, and broken or missing
 * fields, which must give zeros or empty lists and not an error.
 */
import * as v from 'valibot'
import { expect, test } from 'vitest'
import {
  couponSummary,
  mallOrderSummary,
  rebateOrderSummary,
  signInResult,
  taskSummary,
} from './summaries.ts'

/**
 * Each coupon case names only what differs from these values; the rest must come out exactly as
 * here.
 */
const coupons = { isEmpty: false, usable: 0, used: 0, expired: 0, largestReduction: 0 }

// The coupon of unknown status adds to no figure, yet isEmpty stays false because the list has an
// entry.
test.each([
  ['counted by the server', { unusedCount: 2, usedCount: '1', expiredCount: 0 }, { usable: 2, used: 1 }],
  [
    'counted from the list',
    { data: [{ status: 1 }, { status: 1, discountType: 1, discountPrice: 500 }, { status: 3 }, 'x', null] },
    { usable: 2, expired: 1, largestReduction: 500 },
  ],
  ['never counted twice', { data: [{ status: 1 }, { status: 2 }], usedCount: 7 }, { usable: 1, used: 7 }],
  ['with a share off', { data: [{ status: 1, discountType: 2, discountPrice: 9 }] }, { usable: 1 }],
  ['of an unknown status', { data: [{ status: 5 }] }, {}],
  ['none', { data: 'broken', unusedCount: {} }, { isEmpty: true }],
])('coupons, %s', (_, result, expected) => {
  expect(v.parse(couponSummary, result)).toEqual({ ...coupons, ...expected })
})

// In the first case the list has an order of status 10, but statusCount lacks that key. It then
// counts as 0, and the list is not asked.
test.each([
  [
    'counted by the server',
    {
      total: 4,
      totalPayPrice: 12_800,
      statusCount: { 0: 1, 20: '2', x: 3 },
      data: [{ status: 10, payPrice: 5 }],
    },
    { total: 4, paid: 12_800, awaited: ['待支付1', '已发货2'] },
  ],
  [
    'counted from the list',
    { data: [{ status: 10, payPrice: 1990 }, { payPrice: 10 }, { status: 30 }] },
    { total: 3, paid: 2000, awaited: ['待发货1'] },
  ],
  ['none', { data: null, statusCount: 'broken' }, { total: 0, paid: 0, awaited: [] }],
])('orders of the mall, %s', (_, result, expected) => {
  const { awaited, ...sums } = v.parse(mallOrderSummary, result)
  expect({ ...sums, awaited: awaited.map(({ name, orders }) => name + orders) }).toEqual(expected)
})

test('rebate orders by platform, without the errors of binary fractions', () => {
  const data = [
    { fee: 1.1, platformName: '淘宝' },
    { fee: '2.2', platformName: '京东' },
    { platformName: '淘宝' },
    { fee: 0.3, platformName: null },
  ]
  // In fen the fees are 110 + 220 + 30 = 360, and the record without a fee adds nothing. The one
  // without a platform name counts in the total but under no platform.
  expect(v.parse(rebateOrderSummary, { data })).toEqual({
    total: 4,
    rebate: 360,
    platforms: [
      { name: '淘宝', orders: 2 },
      { name: '京东', orders: 1 },
    ],
  })
})

test('tasks by what is left to do', () => {
  const data = [
    { point: 10 },
    { status: 0, point: 20 },
    { status: 1, point: 5 },
    { status: 2, point: 30 },
    { status: 3 },
  ]
  // A task without a status counts as unfinished, hence 10 + 20 = 30 points. Status 3 falls into
  // none of the groups.
  expect(v.parse(taskSummary, { data })).toEqual({
    unfinished: { tasks: 2, points: 30 },
    claimable: { tasks: 1, points: 5 },
    completed: 1,
  })
})

test('only a clear yes counts as signed in', () => {
  const result = { signedToday: 'true', continuousDay: null, totalDay: '7' }
  // The string 'true' is not a boolean and gives false, whereas the string '7' is read as a
  // number.
  expect(v.parse(signInResult, result)).toEqual({
    signedToday: false,
    continuousDay: 0,
    totalDay: 7,
    point: 0,
  })
})
