import type { RewardActivity } from '#/services/mall/activities.ts'
import type { SpuQuery } from '#/services/mall/ProductService.ts'
import { productScopes } from '#/services/mall/productScopes.ts'

const listed: Partial<Record<number, 'ids' | 'categoryIds'>> = {
  [productScopes.goods]: 'ids',
  [productScopes.categories]: 'categoryIds',
}

/**
 * The query for the goods of an activity; undefined if it is limited to a list of goods or categories that is
 * empty.
 */
export function rewardGoodsQuery(activity: Pick<RewardActivity, 'productScope' | 'productScopeValues'>) {
  const { productScope, productScopeValues } = activity
  const key = listed[productScope]
  if (!key) return {}
  return productScopeValues.length > 0 ? ({ [key]: productScopeValues.join() } as SpuQuery) : undefined
}
