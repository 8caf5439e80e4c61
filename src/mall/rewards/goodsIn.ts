import type { RewardActivity } from '#/services/mall/activities.ts'
import type { SpuWish } from '#/services/mall/ProductService.ts'
import { productScopes } from '#/services/mall/productScopes.ts'

const listed: Partial<Record<number, 'ids' | 'categoryIds'>> = {
  [productScopes.goods]: 'ids',
  [productScopes.categories]: 'categoryIds',
}

/** How to ask for the goods of an activity; nothing for one that lists what counts but names none. */
export function goodsIn(activity: Pick<RewardActivity, 'productScope' | 'productScopeValues'>) {
  const { productScope, productScopeValues } = activity
  const key = listed[productScope]
  if (!key) return {}
  return productScopeValues.length > 0 ? ({ [key]: productScopeValues.join() } as SpuWish) : undefined
}
