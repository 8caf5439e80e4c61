import { yuanText } from '#/lib/money.ts'
import type { SkuOffer } from './skuOffer.ts'

/** "¥19.90", "200积分" or "200积分 + ¥9.90" */
export function offerPriceText({ points, price }: Pick<SkuOffer, 'points' | 'price'>, plus = ' + '): string {
  if (points === undefined) return yuanText(price)
  return `${points}积分${price > 0 ? plus + yuanText(price) : ''}`
}

/** `salesShowType` 1 calls them exchanges; 2 does so from 10000 on, and shortens the figure. */
export function mallSalesText(count: number, salesShowType?: number): string {
  if (salesShowType === 1) return `已兑${count}件`
  if (salesShowType === 2 && count > 9999) return `已兑${(count / 10_000).toFixed(1)}万件`
  return `已售${count}件`
}
