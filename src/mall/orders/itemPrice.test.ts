/*
 * Checks the price of one piece: 900 for two is 450 each, below the usual 500. 1000 for three is
 * rounded down to 333, and a paid price of 0 falls back to the list price.
 */
import { expect, test } from 'vitest'
import { itemPrice } from './itemPrice.ts'

// `toEqual` ignores properties that are undefined, so the rows without `usual` also match a result
// that has it as undefined.
test.each([
  [
    { payPrice: 900, price: 500, count: 2 },
    { paid: 450, usual: 500 },
  ],
  [{ payPrice: 1000, price: 500, count: 2 }, { paid: 500 }],
  [
    { payPrice: 1000, price: 500, count: 3 },
    { paid: 333, usual: 500 },
  ],
  [{ payPrice: 0, price: 500, count: 2 }, { paid: 500 }],
])('a piece of %j costs %j', (item, price) => {
  expect(itemPrice(item)).toEqual(price)
})
