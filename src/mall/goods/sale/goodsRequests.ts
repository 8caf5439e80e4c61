/*
 * Fetches what the goods page shows and reduces each reply to the part that its state keeps.
 */
import { findOrNull } from '#/net/RequestFailure.ts'
import { productCommentService } from '#/services/mall/ProductCommentService.ts'
import { productService, type SkuPromotion } from '#/services/mall/ProductService.ts'

/** null when the server says that there are no such goods. */
export const fetchGoods = (id: number) => findOrNull(productService.fetchSpuDetailById(id))

export async function fetchSkuPromotions(spuId: number): Promise<SkuPromotion[]> {
  // One id is asked for, so the first entry is its own; without an entry there are no promotions.
  return (await productService.fetchSettlementProduct([spuId]))[0]?.skus ?? []
}

export async function fetchNewestComments(spuId: number) {
  return (await productCommentService.fetchProductCommentPage(spuId)).items
}
