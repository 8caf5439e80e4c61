/*
 * Checks both ways into fen and the way back to text: server values are rounded, typed amounts are
 * cut.
 */
import { expect, test } from 'vitest'
import { formatCentsAsYuan, readAmount, yuanToFen } from './money.ts'

test.each([
  [5, '0.05'],
  [1230, '12.30'],
  [-1999, '-19.99'],
  [undefined, '0.00'],
])('%s fen read %s yuan', (fen, text) => expect(formatCentsAsYuan(fen)).toBe(text))

// 1.005 * 100 falls just below 100.5 in binary, but the text "1.005e2" reads as exactly 100.5 and
// rounds to 101.
test.each([
  [19.99, 1999],
  ['1.005', 101],
  [1.005, 101],
  [' 0 ', 0],
  ['', undefined],
  ['null', undefined],
  [null, undefined],
  [Number.NaN, undefined],
  ['免费', undefined],
])('%j yuan are %s fen', (yuan, fen) => expect(yuanToFen(yuan)).toBe(fen))

// Cutting happens on the text: as a number, 8.999999999999999999 would already be 9. 0.009 leaves
// "000", which is 0 and so undefined.
test.each([
  ['19.99', 1999],
  ['0.29', 29],
  ['12.345', 1234],
  ['8.999999999999999999', 899],
  [' 7 ', 700],
  ['.5', 50],
  ['3.', 300],
  ['0.009', undefined],
  ['0', undefined],
  ['-1', undefined],
  ['1e3', undefined],
  ['abc', undefined],
  ['.', undefined],
  ['', undefined],
])('the typed amount %j is %j fen', (text, fen) => {
  expect(readAmount(text)).toBe(fen)
})
