/*
 * Merges the server's reply into the order's lines by `skuId`, returning a new array and leaving
 * the given lines unchanged.
 */
import type { OrderLine, SettledLine } from '#/services/mall/OrderSettlement.ts'
import { formatSkuProperties } from '#/services/mall/skuProperties.ts'

/** Adds the server's prices, names and pictures to the lines. */
export function applySettlement(lines: OrderLine[], settled: SettledLine[]): OrderLine[] {
  // If a `skuId` occurs twice in the reply, the later entry wins.
  const bySku = new Map(settled.map((line) => [line.skuId, line]))
  return lines.map((line) => {
    const known = bySku.get(line.skuId)
    if (!known) return line
    const { price, payPrice, picUrl, spuName, properties } = known
    // An empty text from the server must not erase the known one.
    const skuText = formatSkuProperties(properties) || line.skuText
    return { ...line, price, payPrice, picUrl, spuName, skuText }
  })
}
