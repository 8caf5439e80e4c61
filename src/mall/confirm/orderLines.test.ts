import { expect, test } from 'vitest'
import type { OrderLine } from '#/services/mall/OrderSettlement.ts'
import { activityDiscountLines, mergeLines, unitPrice } from './orderLines.ts'

const known = { picUrl: '/a.svg', spuName: '卫衣', skuText: '黑色' }

test('lines keep their order and what the server tells nothing of', () => {
  const lines: OrderLine[] = [
    { ...known, skuId: 2, count: 1, price: 500 },
    { ...known, skuId: 1, count: 3, cartId: 7 },
  ]
  const told = { picUrl: '', spuName: '长卫衣', price: 1000, payPrice: 2400 }
  expect(
    mergeLines(lines, [
      { ...told, skuId: 9, properties: [] },
      { ...told, skuId: 1, properties: [{ valueName: '' }] },
    ]),
  ).toEqual([lines[0], { ...told, skuId: 1, count: 3, cartId: 7, skuText: '黑色' }])
})

test.each([
  [{ price: 1000, payPrice: 1800, count: 2 }, { now: 900, former: 1000 }, [200]],
  [{ price: 1000, payPrice: 2000, count: 2 }, { now: 1000 }, []],
  [{ price: 1000, payPrice: 1999, count: 3 }, { now: 666, former: 1000 }, [1001]],
  [{ price: 1000, payPrice: 0, count: 1 }, { now: 1000 }, [1000]],
  [{ price: 1000, count: 2 }, { now: 1000 }, []],
])('%j costs %j a piece', (prices, unit, discounts) => {
  const line = { skuId: 1, ...prices }
  expect(unitPrice(line)).toEqual(unit)
  expect(activityDiscountLines([line]).map(({ discount }) => discount)).toEqual(discounts)
})
