/*
 * Prices an order line that is bought through an activity. `takeActivity` looks up the activity
 * and its product, and throws a `Refusal` for an article that takes no part, a finished activity,
 * a group that can't be joined or too large a count. Only after these checks does it lower the
 * line's `payPrice` and report the saving to the settlement.
 */
import { type ActivityKind, activityOf } from '../../data/mall/activities.ts'
import { Refusal } from '../../reply.ts'
import type { Account } from '../Account.ts'
import { groupOf } from './groups.ts'
import type { OrderLine } from './orderLines.ts'

/** The activity that an order belongs to, if any. */
export interface ActivityIds {
  seckillActivityId?: number
  combinationActivityId?: number
  combinationHeadId?: number
  pointActivityId?: number
}

/** The `type` of an order in each kind of activity. */
const orderTypes: Record<ActivityKind, number> = { seckill: 1, combination: 3, point: 4 }

interface Product {
  skuId: number
  stock: number
  seckillPrice?: number
  combinationPrice?: number
  price?: number
  point?: number
  /** How many one user may have. */
  count?: number
}

/** Prices the only line of an order in an activity; returns undefined for any other order. */
export function takeActivity(ids: ActivityIds, [line]: OrderLine[], account: Account) {
  // The first kind with a nonzero id wins, so an order with both a seckill and a point id counts
  // as seckill.
  const kind = (['seckill', 'combination', 'point'] as const).find((one) => ids[`${one}ActivityId`])
  if (!kind || !line) return undefined
  const activity = activityOf(kind, ids[`${kind}ActivityId`] ?? 0)
  const products: Product[] = activity?.products ?? []
  const product = products.find(({ skuId }) => skuId === line.skuId)
  if (!activity || !product) throw new Refusal('该商品不参加活动')
  const { endTime } = activity
  // A date text gives NaN as a number, so it is then parsed as a time at UTC+8.
  if ((Number(endTime) || Date.parse(`${endTime}+08:00`)) < Date.now()) throw new Refusal('活动已结束')
  const group = groupOf(ids.combinationHeadId ?? 0)
  if (group && group.status !== 0) throw new Refusal(group.status === 1 ? '该团已满员' : '该团已解散')
  if (group && account.mall.orders.some((order) => order.combinationRecordId === group.id)) {
    throw new Refusal('您已在该团中')
  }
  const limits = 'singleLimitCount' in activity ? [activity.singleLimitCount, activity.totalLimitCount] : []
  // 0 is no limit.
  const most = Math.min(...[...limits, product.count].map((limit) => limit || Number.POSITIVE_INFINITY))
  // Limits of 3 and 10 without a `count` give min(3, 10, Infinity) = 3, so a fourth piece is
  // refused.
  if (line.count > most) throw new Refusal(`每人限购${most}件`)
  if (line.count > product.stock) throw new Refusal('活动商品库存不足')

  const price = product.seckillPrice ?? product.combinationPrice ?? product.price ?? 0
  // At 5000 instead of 3900 for 2 pieces, 2200 is saved and `payPrice` falls from 10000 to 7800.
  const saved = (line.price - price) * line.count
  line.payPrice -= saved
  return {
    type: orderTypes[kind],
    usePoint: (product.point ?? 0) * line.count,
    off: kind === 'point' ? { pointPrice: saved } : { discountPrice: saved },
  }
}
