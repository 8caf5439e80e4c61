/*
 * Pins down how prices and sales figures are worded, at the values where the wording changes.
 */
import { expect, test } from 'vitest'
import { mallSalesText, offerPriceText } from './offerTexts.ts'

test.each([
  [{ price: 1990 }, '¥19.90'],
  [{ price: 990, points: 200 }, '200积分 + ¥9.90'],
  [{ price: 0, points: 200 }, '200积分'],
])('%j costs %s', (offer, text) => expect(offerPriceText(offer)).toBe(text))

// Way 2 turns to 已兑 above 9999; 19999 / 10000 = 1.9999 rounds to 2.0.
test.each([
  [9999, undefined, '已售9999件'],
  [12_345, 1, '已兑12345件'],
  [9999, 2, '已售9999件'],
  [12_345, 2, '已兑1.2万件'],
  [19_999, 2, '已兑2.0万件'],
])('%i sold, told in way %s: %s', (count, way, text) => expect(mallSalesText(count, way)).toBe(text))
