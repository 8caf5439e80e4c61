import { isRefusal } from '#/net/RequestFailure.ts'
import type { MallSpu } from '#/services/mall/MallSpu.ts'
import { productService, type SkuPromotion } from '#/services/mall/ProductService.ts'

/** null when the server says that there are no such goods. */
export async function fetchGoods(id: number): Promise<MallSpu | null> {
  try {
    return (await productService.fetchSpuDetailById(id)) ?? null
  } catch (error) {
    if (isRefusal(error)) return null
    throw error
  }
}

export async function fetchSkuPromotions(spuId: number): Promise<SkuPromotion[]> {
  return (await productService.fetchSettlementProduct([spuId]))[0]?.skus ?? []
}
