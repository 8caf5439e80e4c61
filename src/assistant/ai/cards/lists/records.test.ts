/*
 * Checks how the schemas for records turn what was sent into a title and lines, with empty lines
 * left out as in `RecordRow`.
 */
import * as v from 'valibot'
import { expect, test } from 'vitest'
import { afterSale, cartItem, commissionRecord, mealSignup } from './records.ts'

/**
 * Made in local time with months counted from 0, so it reads as 2026-01-01 08:00 in whatever time
 * zone the tests run.
 */
const morning = new Date(2026, 0, 1, 8).getTime()

// Amounts are sent in fen, 3990 for ¥39.90, except `maxCommission`, where 5.5 reads as ¥5.5. A
// refund of 0 is still told, and a missing count reads as x1.
test.each([
  [cartItem, { spuId: 17, name: '茶', price: 3990, count: 2, picUrl: null }, '茶', ['x2', '¥39.90']],
  [
    cartItem,
    { name: '茶', properties: [{ valueName: '红色' }, { valueName: 'XL' }] },
    '茶',
    ['x1', '红色 XL'],
  ],
  [
    afterSale,
    { id: 3, spuName: '茶', wayName: '仅退款', refundPrice: 0, createTime: morning },
    '茶',
    ['仅退款', '退款 ¥0.00', '2026-01-01 08:00'],
  ],
  [commissionRecord, { orderId: 8812, fee: 120, payPrice: '5000' }, '8812', ['佣金 ¥1.20', '实付 ¥50.00']],
  [
    mealSignup,
    { poiName: '面馆', maxCommission: 5.5, applyTime: '昨天', expireTime: String(morning) },
    '面馆',
    ['返 ¥5.5', '报名: 昨天', '过期: 2026-01-01 08:00'],
  ],
  [mealSignup, { poiName: {}, maxCommission: [], applyTime: null }, '', []],
])('tells of a record', (schema, sent, title, lines) => {
  const row = v.parse(schema, sent)
  expect([row.title, row.lines.filter(Boolean)]).toEqual([title, lines])
})
