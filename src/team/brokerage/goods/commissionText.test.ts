/*
 * Checks how a range of commission reads: missing or zero amounts, equal ends, and a range that
 * starts at zero.
 */
import { expect, test } from 'vitest'
import { commissionText } from './commissionText.ts'

test.each([
  [undefined, undefined, '计算中'],
  [0, 0, '计算中'],
  [500, 500, '¥5.00'],
  [0, 500, '¥0.00 ~ ¥5.00'],
])('a commission from %s to %s fen reads %s', (brokerageMinPrice, brokerageMaxPrice, text) =>
  expect(commissionText({ brokerageMinPrice, brokerageMaxPrice })).toBe(text),
)
