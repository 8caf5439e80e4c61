/*
 * Checks the labels of the price chart: the first table runs nicePriceScale and priceLabels
 * together, the second checks which days dayLabels picks.
 */
import { expect, test } from 'vitest'
import { nicePriceScale } from './nicePriceScale.ts'
import { dayLabels, priceLabels } from './priceLabels.ts'

test.each([
  [199, 259, '¥280 ¥260 ¥240 ¥220 ¥200 ¥180'],
  [80, 120, '¥130 ¥118 ¥106 ¥94.0 ¥82.0 ¥70.0'],
  [0.1, 1, '¥1.20 ¥0.96 ¥0.72 ¥0.48 ¥0.24 ¥0.00'],
  [50, 50, '¥58.0 ¥54.8 ¥51.6 ¥48.4 ¥45.2 ¥42.0'],
  [128, 129.9, '¥130.5 ¥129.9 ¥129.3 ¥128.7 ¥128.1 ¥127.5'],
  [0, 0, '¥1.00 ¥0.80 ¥0.60 ¥0.40 ¥0.20 ¥0.00'],
])('a chart of prices from %d to %d yuan has the lines %s', (lowest, highest, labels) => {
  // The table is in yuan, the functions work in fen. For 50 and 50 the range becomes 4200 to 5800,
  // hence labels 3.2 yuan apart.
  expect(priceLabels(nicePriceScale(lowest * 100, highest * 100)).join(' ')).toBe(labels)
})

test.each([
  [1, [0]],
  [7, [0, 1, 2, 3, 4, 5, 6]],
  [8, [0, 1, 3, 4, 6, 7]],
  [9, [0, 2, 3, 5, 6, 8]],
])('%d days have labels under the days %j', (count, indices) => {
  // The day is put behind a 1, so these dates hold only for counts up to ten.
  const points = Array.from({ length: count }, (_, day) => ({ endPrice: 1, recordDate: `2024-05-1${day}` }))
  const labels = dayLabels(points)
  expect(labels).toEqual(indices.map((index) => [index, `5.1${index}`]))
})
