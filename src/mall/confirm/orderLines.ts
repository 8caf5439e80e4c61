import { formatSkuProperties } from '#/services/mall/formatSkuProperties.ts'
import type { OrderLine, SettledLine } from '#/services/mall/OrderSettlement.ts'

/** The same lines with what the server has told of them. */
export function applySettlement(lines: OrderLine[], settled: SettledLine[]): OrderLine[] {
  const bySku = new Map(settled.map((line) => [line.skuId, line]))
  return lines.map((line) => {
    const known = bySku.get(line.skuId)
    if (!known) return line
    const { price, payPrice, picUrl, spuName, properties } = known
    const skuText = formatSkuProperties(properties) || line.skuText
    return { ...line, price, payPrice, picUrl, spuName, skuText }
  })
}

/** The lines that cost less than usual, with how much less. */
export function activityDiscountLines(lines: OrderLine[]): (OrderLine & { discount: number })[] {
  return lines.map((line) => ({ ...line, discount: discountOf(line) })).filter(({ discount }) => discount > 0)
}

/** Nothing as long as the server has not told what the line costs. */
function discountOf({ price = 0, count, payPrice = price * count }: OrderLine): number {
  return price * count - payPrice
}
