/*
 * Pins down which properties formatSkuProperties keeps and how it joins them.
 */
import { expect, test } from 'vitest'
import { formatSkuProperties } from './skuProperties.ts'

test('a specification reads as its values; what is no choice and what has no name is left out', () => {
  // Only an id of exactly 0 is dropped, so the entry without any propertyId stays.
  const properties = [
    { propertyId: 0, valueName: '默认' },
    { valueName: '蓝色' },
    { propertyId: 3, valueName: '' },
    { propertyId: 5, valueName: 'L' },
  ]
  expect(formatSkuProperties(properties)).toBe('蓝色 L')
})
