/*
 * Checks what each kind of scope asks for, including a goods scope that names no goods.
 */
import { expect, test } from 'vitest'
import { goodsIn } from './goodsIn.ts'

test.each([
  [1, [], {}],
  [2, [3, 7], { ids: '3,7' }],
  [3, [12], { categoryIds: '12' }],
  [2, [], undefined],
])('scope %i with %j', (productScope, productScopeValues, query) => {
  expect(goodsIn({ productScope, productScopeValues })).toEqual(query)
})
