import type { Fen } from '#/lib/money.ts'
import type { MallSku, MallSpu } from '#/services/mall/MallSpu.ts'
import type { SkuPromotion } from '#/services/mall/ProductService.ts'
import type { GoodsActivity } from './GoodsActivity.ts'

/** What changes the price of goods. In an activity only its own prices count. */
export interface Promotions {
  activity?: GoodsActivity
  skus?: SkuPromotion[]
}

/** A value for each property, such as 颜色 → 红色. */
export type Choice = Record<string, string>

/** What one specification costs now, and how many of it can be had. */
export interface SkuOffer {
  sku: MallSku
  /** Its properties; empty where there is nothing to choose. */
  values: Choice
  price: Fen
  /** Paid beside the price. */
  points?: number
  /** The price without the promotion that lowers it. */
  usualPrice?: Fen
  /** The promotion that lowers the price: 4 is for a limited time, 6 for members. */
  promotionType?: number
  marketPrice: Fen
  stock: number
  /** How many one user may buy at once. */
  maxCount: number
}

export function skuOfferOf(goods: MallSpu, sku: MallSku, { activity, skus = [] }: Promotions): SkuOffer {
  const values = valuesOf(sku)
  const usualPrice = sku.price || goods.price
  const marketPrice = sku.marketPrice || goods.marketPrice
  if (activity) {
    const offer = activity.offers.find(({ skuId }) => skuId === sku.id)
    const { price = 0, points = activity.points, stock = 0, limit = 0 } = offer ?? {}
    const isExchange = points !== undefined
    return {
      sku,
      values,
      price: isExchange ? price : price || usualPrice,
      points,
      marketPrice,
      stock,
      maxCount: limit > 0 ? Math.min(limit, stock) : stock,
    }
  }
  const own = { sku, values, price: usualPrice, marketPrice, stock: sku.stock, maxCount: sku.stock }
  const promotion = skus.findLast(({ id }) => id === sku.id)
  if (!promotion || promotion.promotionPrice < 1) return own
  const { promotionPrice, promotionType } = promotion
  return { ...own, price: promotionPrice, usualPrice, promotionType }
}

function valuesOf({ properties }: MallSku): Choice {
  const chosen = properties.filter(({ propertyId }) => propertyId !== 0)
  return Object.fromEntries(chosen.map(({ propertyName, valueName }) => [propertyName, valueName]))
}
