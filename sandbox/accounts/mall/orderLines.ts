import { promotionsOf, rewardActivities } from '../../data/mall/activities.ts'
import { isUnder } from '../../data/mall/categories.ts'
import { skuOf } from '../../data/mall/spus.ts'
import { Refusal } from '../../reply.ts'
import type { Account } from '../Account.ts'
import { mallOrderStatus } from './mallOrderStatus.ts'

/** Goods that are ordered. Amounts are in fen. */
export interface OrderLine extends NonNullable<ReturnType<typeof skuOf>> {
  skuId: number
  count: number
  cartId?: number
  price: number
  /** For the whole line, without what has been taken off so far. */
  payPrice: number
}

export interface WantedLine {
  skuId: number
  count: number
  cartId?: number
  payPrice?: number
}

/** At the usual price, if there are so many and they come that way. */
export function orderLine({ skuId, count, cartId }: WantedLine, deliveryType: number, { mall }: Account) {
  const found = skuOf(skuId)
  if (!found) throw new Refusal('商品不存在')
  const { spu, sku } = found
  // What has been ordered lies on the shelf until it is sent.
  const reserved = mall.orders
    .filter(({ status }) => status === mallOrderStatus.unpaid || status === mallOrderStatus.unsent)
    .flatMap(({ items }) => items)
    .reduce((sum, item) => sum + (item.skuId === skuId ? item.count : 0), 0)
  if (count > sku.stock - reserved) throw new Refusal(`商品库存不足：${spu.name}`)
  if (!spu.deliveryTypes.includes(deliveryType)) {
    throw new Refusal(`${deliveryType === 1 ? '不支持快递配送' : '不支持到店自提'}：${spu.name}`)
  }
  return { ...found, skuId, count, cartId, price: sku.price, payPrice: sku.price * count }
}

export const sumOf = (lines: OrderLine[]) => lines.reduce((sum, { payPrice }) => sum + payPrice, 0)

/** Takes an amount off lines, off each by what it costs. Not a fen gets lost by rounding. */
export function takeOff(lines: OrderLine[], off: number) {
  const total = sumOf(lines)
  let [passed, given] = [0, 0]
  for (const line of lines) {
    passed += line.payPrice
    const due = total && Math.floor((off * passed) / total)
    line.payPrice -= due - given
    given = due
  }
}

/** Takes off what goods cost less at the moment, for members or for all. */
export function takePromotions(lines: OrderLine[]) {
  const off = { vipPrice: 0, discountPrice: 0 }
  for (const line of lines) {
    const promotion = promotionsOf(line.spu).find(({ id }) => id === line.sku.id)
    if (!promotion?.promotionPrice) continue
    const saved = (line.price - promotion.promotionPrice) * line.count
    off[promotion.promotionType === 6 ? 'vipPrice' : 'discountPrice'] += saved
    line.payPrice -= saved
  }
  for (const { productScopeValues, off: saving } of rewardActivities) {
    const fitting = lines.filter(({ spu }) => productScopeValues.some((id) => isUnder(id, spu.categoryId)))
    const pieces = fitting.reduce((sum, { count }) => sum + count, 0)
    const saved = saving(sumOf(fitting), pieces)
    off.discountPrice += saved
    takeOff(fitting, saved)
  }
  return off
}
