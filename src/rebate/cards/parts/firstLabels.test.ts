/*
 * Pins where firstLabels cuts: 2 + 7 characters reach nine, so 正品 is dropped, and input that is no
 * array gives an empty list.
 */
import { expect, test } from 'vitest'
import { firstLabels } from './firstLabels.ts'

test.each([
  [
    ['包邮', '七天无理由退换', '正品'],
    ['包邮', '七天无理由退换'],
  ],
  [['官方旗舰店正品保障十二', '包邮'], ['官方旗舰店正品保障十二']],
  [
    ['包邮', null, 'null', '正品'],
    ['包邮', '正品'],
  ],
  ['包邮', []],
  [undefined, []],
])('of the labels %j stand %j', (labels, shown) => expect(firstLabels(labels)).toEqual(shown))
