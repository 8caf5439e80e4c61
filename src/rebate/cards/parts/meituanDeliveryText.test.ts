/*
 * Pins the delivery line: a sign or unit that is already there is not doubled, and "0" counts as
 * not known.
 */
import { expect, test } from 'vitest'
import { meituanDeliveryText } from './meituanDeliveryText.ts'

test.each([
  [
    { shopName: '川味小馆', distributionCost: '3', lastDeliveryFee: '¥20', deliveryDuration: '30' },
    '川味小馆 · 配送费¥3 · 起送¥20 · 约30分钟',
  ],
  [{ shopName: 'null', distributionCost: '0', deliveryDuration: '30分钟' }, '30分钟'],
  [{}, ''],
])('%o reads "%s"', (item, text) => expect(meituanDeliveryText(item)).toBe(text))
