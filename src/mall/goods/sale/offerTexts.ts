import { yuanText } from '#/net/format.ts'
import type { Offer } from './offerOf.ts'

/** "¥19.90", "200积分" or "200积分 + ¥9.90" */
export function offerPriceText({ points, price }: Pick<Offer, 'points' | 'price'>, plus = ' + '): string {
  if (points === undefined) return yuanText(price)
  return `${points}积分${price > 0 ? plus + yuanText(price) : ''}`
}

/** Under `salesShowType` 1 and 2 they are told as exchanges, under 2 in short and from 10000 on. */
export function mallSalesText(count: number, salesShowType?: number): string {
  if (salesShowType === 1) return `已兑${count}件`
  if (salesShowType === 2 && count > 9999) return `已兑${(count / 10_000).toFixed(1)}万件`
  return `已售${count}件`
}
