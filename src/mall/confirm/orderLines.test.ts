/*
 * Checks that settled data is merged by `skuId` without reordering, adding or dropping lines.
 */
import { expect, test } from 'vitest'
import type { OrderLine } from '#/services/mall/OrderSettlement.ts'
import { applySettlement } from './orderLines.ts'

const known = { picUrl: '/a.svg', spuName: '卫衣', skuText: '黑色' }

test('lines keep their order and what the server says nothing about', () => {
  const lines: OrderLine[] = [
    { ...known, skuId: 2, count: 1, price: 500 },
    { ...known, skuId: 1, count: 3, cartId: 7 },
  ]
  // The empty picture replaces the known one, whereas the empty property text leaves `skuText` as
  // it was. The settled line with `skuId` 9 matches nothing and is ignored.
  const settled = { picUrl: '', spuName: '长卫衣', price: 1000, payPrice: 2400 }
  expect(
    applySettlement(lines, [
      { ...settled, skuId: 9, properties: [] },
      { ...settled, skuId: 1, properties: [{ valueName: '' }] },
    ]),
  ).toEqual([lines[0], { ...settled, skuId: 1, count: 3, cartId: 7, skuText: '黑色' }])
})
