import { expect, test } from 'vitest'
import type { OrderLine } from '#/services/mall/OrderSettlement.ts'
import { applySettlement } from './orderLines.ts'

const known = { picUrl: '/a.svg', spuName: '卫衣', skuText: '黑色' }

test('lines keep their order and what the server tells nothing of', () => {
  const lines: OrderLine[] = [
    { ...known, skuId: 2, count: 1, price: 500 },
    { ...known, skuId: 1, count: 3, cartId: 7 },
  ]
  const told = { picUrl: '', spuName: '长卫衣', price: 1000, payPrice: 2400 }
  expect(
    applySettlement(lines, [
      { ...told, skuId: 9, properties: [] },
      { ...told, skuId: 1, properties: [{ valueName: '' }] },
    ]),
  ).toEqual([lines[0], { ...told, skuId: 1, count: 3, cartId: 7, skuText: '黑色' }])
})
