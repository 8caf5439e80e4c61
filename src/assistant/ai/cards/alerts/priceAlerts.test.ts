/*
 * Checks what `priceAlerts` works out from a result: how many goods have dropped, the largest drop
 * and the total.
 */
import * as v from 'valibot'
import { expect, test } from 'vitest'
import { priceAlerts } from './priceAlerts.ts'

/**
 * Prices are given in yuan and the drop is expected in fen: 100 and 80 make 2000.
 */
const watched = (priceStatus: unknown, alertPrice?: unknown, currentPrice?: unknown) => ({
  priceStatus,
  alertPrice,
  currentPrice,
})

test.each([
  ['two that have dropped', [watched(1, 100, 80), watched('1', '50', 45.5), watched(0, 9, 5)], 2, 2000],
  ['one whose price is not known any more', [watched('1', 100, 0)], 1, 0],
  ['one that has become dearer since', [watched(1, 80, 100)], 1, 0],
  ['unreadable ones', [watched('1.0', 100, 80), watched(null, {}, 'x'), 'x'], 0, 0],
])('price alerts with %s', (_, data, dropped, largestDrop) => {
  expect(v.parse(priceAlerts, { data })).toMatchObject({ dropped, largestDrop })
})

// The total is never less than the length of the list: 1 sent with two goods becomes 2.
test.each([
  [{ data: [{}, {}], total: 7 }, 7],
  [{ data: [{}, {}], total: 1 }, 2],
  [{ data: {}, total: 'x' }, 0],
])('counts what is watched in %j', (result, total) => {
  expect(v.parse(priceAlerts, result).total).toBe(total)
})
