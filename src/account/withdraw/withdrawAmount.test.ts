/*
 * Checks the rules for the withdrawal amount in two tables. The first feeds edited texts in yuan
 * and expects the corrected text, or undefined for a refused edit. The second feeds amounts in fen
 * and expects whether they may be withdrawn.
 */
import { expect, test } from 'vitest'
import { formatWithdrawAmount, isAmountAllowed } from './withdrawAmount.ts'

test.each([
  ['.', '0.'],
  ['', ''],
  ['12.34', '12.34'],
  ['12.345', undefined],
  ['1.2.', undefined],
  ['1e3', undefined],
  ['-5', undefined],
  ['05', '5'],
  ['1000000', '1000000'],
  ['1000000.01', undefined],
])('the edited amount %j becomes %j', (edited, shown) => {
  expect(formatWithdrawAmount(edited)).toBe(shown)
})

/**
 * In fen, so 10 to 3000 yuan. The rows below step one fen past a bound, as with 999 and 300001.
 */
const limits = { extractMin: 1000, extractMax: 300_000 }

test.each([
  ['the whole balance', 1234, 1234, true],
  ['a fen more', 1235, 1234, false],
  ['the maximum', 300_000, 500_000, true],
  ['more than that', 300_001, 500_000, false],
  ['less than the minimum', 999, 500_000, false],
  ['an amount while the balance is unknown', 5000, undefined, true],
  ['nothing', undefined, 500_000, false],
])('%s can be withdrawn, or not', (_, amount, balance, isAllowed) => {
  expect(isAmountAllowed(amount, limits, balance)).toBe(isAllowed)
})
