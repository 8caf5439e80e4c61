/*
 * Fixes the texts for prices, rebates, sales and distances, with most cases at the edges: numbers
 * that come as strings, texts that are no number, zero and missing values.
 */
import { expect, test } from 'vitest'
import { distanceText, listPriceText, priceText, rebateText, salesText } from './goodsTexts.ts'

test.each([
  [99.5, '99.50'],
  ['19.9', '19.90'],
  [1000, '1000.00'],
  [1234.56, '1234.6'],
  [1.005, '1.01'],
  ['12.5元', '12.5元'],
  [null, ''],
  [Number.NaN, ''],
])('the price %s reads %s', (price, text) => expect(priceText(price)).toBe(text))

// Both prices are shortened before they are compared, so 99.5 and "99.50" count as the same.
test.each([
  [99.5, 129, '129'],
  [99.5, 129.9, '129.9'],
  [99.5, '99.50', ''],
  [99.5, undefined, ''],
  [99.5, 0, ''],
  [99.5, 'abc', ''],
  ['19.9元', '29.9元', '29.9元'],
  ['19.9元', '0元', ''],
  ['19.9元', '19.9元', ''],
])('beside the price %s the list price %s reads "%s"', (price, listPrice, text) =>
  expect(listPriceText(price, listPrice)).toBe(text),
)

// Zero is still a rebate and is shown; only a negative or unreadable one gives "".
test.each([
  [1.5, '1.50'],
  ['2.5', '2.50'],
  [0, '0.00'],
  [-1, ''],
  [undefined, ''],
  ['abc', ''],
])('a rebate of %s reads "%s"', (rebate, text) => expect(rebateText(rebate)).toBe(text))

test.each([
  [12345, '已售1.2万'],
  ['3', '已售3'],
  ['热销10万+', '热销10万+'],
  [0, ''],
  ['0', ''],
  ['null', ''],
  [undefined, ''],
])('sales of %s read "%s"', (sales, text) => expect(salesText(sales)).toBe(text))

test.each([
  [800, '800m'],
  ['1500', '1.5km'],
  [0, ''],
  ['', ''],
  ['附近', ''],
])('a distance of %s reads "%s"', (distance, text) => expect(distanceText(distance)).toBe(text))
