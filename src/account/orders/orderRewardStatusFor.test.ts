/*
 * Checks, row by row, which tip and label a reward gets from its remain and bind values and its
 * amounts.
 */
import { expect, test } from 'vitest'
import { orderRewardStatusFor } from './orderRewardStatusFor.ts'

const unfreezeTip = '3月8日解冻'

test.each([
  [{ remain: 'ok', bind: 3 }, '奖励已过期', '已失效'],
  [{ remain: 'err', bind: 1 }, '奖励已过期', '已失效'],
  [{ remain: '10', bind: 0 }, '等待确认收货结算', '待结算'],
  [{ remain: '10', bind: 0, unfreezeTip }, unfreezeTip, '待结算'],
  [{ remain: 'ok', bind: 1, hb: 150, taskPrice: 30 }, '奖励 ￥1.80 · 等待解冻', '已领取'],
  [{ remain: 'ok', bind: 1, unfreezeTip }, `奖励 ￥0.00 · ${unfreezeTip}`, '已领取'],
  [{ remain: 'ok', bind: 0 }, '奖励可领取', '领奖励'],
  [{ remain: 'ok' }, '', ''],
  [{ remain: '20', bind: 0 }, '', ''],
])('the reward of an order with %j: "%s"', (order, tip, label) => {
  // The row is spread last, so its own unfreezeTip replaces the empty default. Colours and flags
  // are not compared.
  expect(orderRewardStatusFor({ unfreezeTip: '', ...order })).toMatchObject({ tip, label })
})
