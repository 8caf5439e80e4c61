import { formatSkuProperties } from '#/services/mall/formatSkuProperties.ts'
import type { OrderLine, SettledLine } from '#/services/mall/OrderSettlement.ts'

/** The same lines with what the server has told of them. */
export function mergeLines(lines: OrderLine[], settled: SettledLine[]): OrderLine[] {
  const bySku = new Map(settled.map((line) => [line.skuId, line]))
  return lines.map((line) => {
    const known = bySku.get(line.skuId)
    if (!known) return line
    const { price, payPrice, picUrl, spuName, properties } = known
    const skuText = formatSkuProperties(properties) || line.skuText
    return { ...line, price, payPrice, picUrl, spuName, skuText }
  })
}

/** What one piece costs, and in `former` what it would cost otherwise. */
export function unitPrice({ price = 0, payPrice = 0, count }: OrderLine): { now: number; former?: number } {
  if (payPrice <= 0) return { now: price }
  return { now: Math.floor(payPrice / count), ...(payPrice < price * count && { former: price }) }
}

/** The lines that cost less than usual, with how much less. */
export function activityDiscountLines(lines: OrderLine[]): (OrderLine & { discount: number })[] {
  return lines.map((line) => ({ ...line, discount: discountOf(line) })).filter(({ discount }) => discount > 0)
}

/** Nothing as long as the server has not told what the line costs. */
function discountOf({ price = 0, count, payPrice = price * count }: OrderLine): number {
  return price * count - payPrice
}

export function pieceCount(lines: OrderLine[]): number {
  return lines.reduce((sum, { count }) => sum + count, 0)
}
