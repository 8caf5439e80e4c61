import type { Fen } from '#/lib/money.ts'
import type { OrderLine, OrderRequest } from '#/services/mall/OrderSettlement.ts'
import { productService } from '#/services/mall/ProductService.ts'
import { tradeOrderService } from '#/services/mall/TradeOrderService.ts'
import { applySettlement } from './orderLines.ts'

export interface DiscountedLine extends OrderLine {
  /** For the whole line. */
  discount: Fen
}

/**
 * What activities take off each line of an order. The server gives only the price of a line after all discounts, so
 * the order is priced once more without coupon and points, and the members' prices are subtracted.
 */
export async function findActivityDiscounts(order: OrderRequest): Promise<DiscountedLine[]> {
  const plainOrder = { ...order, couponId: undefined, pointStatus: false }
  const { items, price } = await tradeOrderService.fetchOrderSettlement(plainOrder)
  const memberPrices = price.vipPrice > 0 ? await fetchMemberPrices(order.items) : new Map<number, Fen>()
  return activityDiscountLines(applySettlement(order.items, items), memberPrices, price.discountPrice)
}

/** The members' prices by the id of the specification. */
async function fetchMemberPrices(lines: OrderLine[]): Promise<Map<number, Fen>> {
  const ids = lines.flatMap(({ spuId }) => spuId || [])
  const goods = ids.length > 0 ? await productService.fetchSettlementProduct(ids) : []
  const forMembers = goods.flatMap(({ skus }) => skus).filter(({ promotionType }) => promotionType === 6)
  return new Map(forMembers.map(({ id, promotionPrice }) => [id, promotionPrice]))
}

/** The lines that activities make cheaper; none where they don't add up to the whole discount. */
export function activityDiscountLines(
  lines: OrderLine[],
  memberPrices: Map<number, Fen>,
  discountPrice: Fen,
): DiscountedLine[] {
  const discounted = lines
    .map((line) => {
      const { skuId, price = 0, count } = line
      const withoutActivities = (memberPrices.get(skuId) ?? price) * count
      return { ...line, discount: withoutActivities - (line.payPrice ?? withoutActivities) }
    })
    .filter(({ discount }) => discount > 0)
  const sum = discounted.reduce((total, { discount }) => total + discount, 0)
  return sum === discountPrice ? discounted : []
}
