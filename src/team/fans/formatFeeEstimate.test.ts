import { expect, test } from 'vitest'
import { formatFeeEstimate } from './formatFeeEstimate.ts'

test.each([
  ['', '￥0'],
  ['￥0', '￥0'],
  ['0-0', '￥0'],
  ['0-1', '0.00-￥1.00'],
  ['￥1.5-3#2', '3.50-￥5.00'],
  ['￥0.1#￥0.2-19.99', '0.30-￥20.09'],
  ['待定#2-3', '2.00-￥3.00'],
])('the estimate %s is shown as %s', (fee, shown) => expect(formatFeeEstimate(fee)).toBe(shown))
