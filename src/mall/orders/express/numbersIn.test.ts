/*
 * Checks how `numbersIn` tells phones from other numbers, by writing its parts back into one
 * marked string. Seven digits are too few for a phone and thirteen too many, and a phone is never
 * cut out of a longer run.
 */
import { expect, test } from 'vitest'
import { numbersIn } from './numbersIn.ts'

/** Phones in brackets, other numbers in braces. */
const marked = (text: string) =>
  numbersIn(text)
    .map((part) => ({ phone: `[${part.text}]`, number: `{${part.text}}`, words: part.text })[part.kind])
    .join('')

test.each([
  ['快递员王师傅13812345678正在派送', '快递员王师傅[13812345678]正在派送'],
  ['网点电话：0571-12345678。', '网点电话：[0571-12345678]。'],
  ['021 6543210，分机8', '[021 6543210]，分机{8}'],
  ['取件码1234567', '取件码{1234567}'],
  ['运单SF1390000079190已签收', '运单SF{1390000079190}已签收'],
  ['已签收', '已签收'],
  ['', ''],
])('"%s" → "%s"', (text, parts) => {
  expect(marked(text)).toBe(parts)
})
