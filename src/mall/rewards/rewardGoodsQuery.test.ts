/*
 * Pins the query for each scope, above all that an empty goods list gives undefined, not the
 * unrestricted `{}`.
 */
import { expect, test } from 'vitest'
import { rewardGoodsQuery } from './rewardGoodsQuery.ts'

test.each([
  [1, [], {}],
  [2, [3, 7], { ids: '3,7' }],
  [3, [12], { categoryIds: '12' }],
  [2, [], undefined],
])('scope %i with %j', (productScope, productScopeValues, query) => {
  expect(rewardGoodsQuery({ productScope, productScopeValues })).toEqual(query)
})
