import type { Coupon } from '../../data/mall/coupons.ts'
import { fits } from '../../data/mall/couponTemplates.ts'
import { Refusal } from '../../reply.ts'
import type { Account } from '../Account.ts'
import { pointsOf } from '../ledgers.ts'
import { type ActivityIds, takeActivity } from './activityOrders.ts'
import { type OrderLine, orderLine, sumOf, takeOff, takePromotions, type WantedLine } from './orderLines.ts'

/** What a user wants to order, and how. */
export interface OrderWish extends ActivityIds {
  items: WantedLine[]
  /** 1: sent, 2: fetched at a shop. */
  deliveryType: number
  pointStatus: boolean
  addressId?: number
  couponId?: number
  pickUpStoreId?: number
  receiverName?: string
  receiverMobile?: string
  remark?: string
}

const freeDeliveryFrom = 4900

/** What an order costs. A point is worth a fen. */
export function settleOrder(wish: OrderWish, account: Account) {
  if (wish.items.length === 0) throw new Refusal('请选择要购买的商品')
  const lines = wish.items.map((line) => orderLine(line, wish.deliveryType, account))
  const totalPrice = sumOf(lines)
  const totalPoint = pointsOf(account)
  const off = { couponPrice: 0, discountPrice: 0, vipPrice: 0, pointPrice: 0 }

  const activity = takeActivity(wish, lines, account)
  Object.assign(off, activity ? activity.off : takePromotions(lines))
  if (activity && activity.usePoint > totalPoint) throw new Refusal('积分不足')
  // Goods are told at the price that is theirs; what the order as a whole gets off stands below them.
  const items = lines.map((line) => ({ ...line }))
  const isFree = activity || wish.deliveryType !== 1 || sumOf(lines) >= freeDeliveryFrom
  const deliveryPrice = isFree ? 0 : 600

  const coupons = activity ? [] : couponsFor(lines, account)
  if (wish.couponId) {
    const coupon = coupons.find(({ id, match }) => id === wish.couponId && match)
    if (!coupon) throw new Refusal('优惠券不可用')
    const fitting = lines.filter(({ spu }) => fits(coupon, spu))
    off.couponPrice = savingOf(coupon, sumOf(fitting))
    takeOff(fitting, off.couponPrice)
  }
  if (wish.pointStatus && !activity) {
    off.pointPrice = Math.min(totalPoint, sumOf(lines))
    takeOff(lines, off.pointPrice)
  }
  const usePoint = activity?.usePoint ?? off.pointPrice
  const payPrice = sumOf(lines) + deliveryPrice
  const price = { totalPrice, deliveryPrice, ...off, payPrice }
  return { type: activity?.type ?? 0, items, lines, price, coupons, totalPoint, usePoint }
}

/** Those that the user could use now, with why one doesn't fit. */
function couponsFor(lines: OrderLine[], { coupons }: Account) {
  return coupons
    .filter(({ status, validEndTime }) => status === 1 && validEndTime > Date.now())
    .map((coupon) => {
      const fitting = lines.filter(({ spu }) => fits(coupon, spu))
      const gap = coupon.usePrice - sumOf(fitting)
      const mismatchReason =
        fitting.length === 0 ? '没有适用的商品' : gap > 0 ? `还差${(gap / 100).toFixed(2)}元可用` : undefined
      return { ...coupon, match: !mismatchReason, mismatchReason }
    })
}

function savingOf({ discountType, discountPrice = 0, discountPercent = 100 }: Coupon, sum: number) {
  return discountType === 1 ? Math.min(discountPrice, sum) : Math.round((sum * (100 - discountPercent)) / 100)
}
