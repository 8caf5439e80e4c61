import { expect, test } from 'vitest'
import { formatCentsAsYuan, yuanToFen } from './money.ts'

test.each([
  [5, '0.05'],
  [1230, '12.30'],
  [-1999, '-19.99'],
  [undefined, '0.00'],
])('%s fen read %s yuan', (fen, text) => expect(formatCentsAsYuan(fen)).toBe(text))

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
