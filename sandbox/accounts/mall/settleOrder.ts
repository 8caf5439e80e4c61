/*
 * Works out what a request costs, without changing the account. Each step lowers the `payPrice` of
 * the same lines, so their order matters: first activity or promotions, then the coupon, then
 * points on what is left. Delivery is added last. An activity takes the place of promotions,
 * coupons and optional points, and makes delivery free.
 */
import type { Coupon } from '../../data/mall/coupons.ts'
import { fits } from '../../data/mall/couponTemplates.ts'
import { Refusal } from '../../reply.ts'
import type { Account } from '../Account.ts'
import { pointsOf } from '../ledgers.ts'
import { type ActivityIds, takeActivity } from './activityOrders.ts'
import { type OrderLine, orderLine, sumOf, takeOff, takePromotions, type WantedLine } from './orderLines.ts'

/** What a user wants to order, and how. */
export interface OrderRequest extends ActivityIds {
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

/**
 * In fen, compared with the goods after promotions but before coupon and points. Goods of 5000
 * with 200 off come to 4800 and pay for delivery.
 */
const freeDeliveryFrom = 4900

/** What an order costs. A point is worth a fen. */
export function settleOrder(order: OrderRequest, account: Account) {
  if (order.items.length === 0) throw new Refusal('请选择要购买的商品')
  const lines = order.items.map((line) => orderLine(line, order.deliveryType, account))
  const totalPrice = sumOf(lines)
  const totalPoint = pointsOf(account)
  const off = { couponPrice: 0, discountPrice: 0, vipPrice: 0, pointPrice: 0 }

  const activity = takeActivity(order, lines, account)
  Object.assign(off, activity ? activity.off : takePromotions(lines))
  if (activity && activity.usePoint > totalPoint) throw new Refusal('积分不足')
  // The lines of the reply have the price before the coupon and the points, which are taken off the whole order.
  const items = lines.map((line) => ({ ...line }))
  const isFree = activity || order.deliveryType !== 1 || sumOf(lines) >= freeDeliveryFrom
  const deliveryPrice = isFree ? 0 : 600

  const coupons = activity ? [] : couponsFor(lines, account)
  if (order.couponId) {
    // A coupon that is used, expired or doesn't match is refused, and so is any coupon in an
    // activity.
    const coupon = coupons.find(({ id, match }) => id === order.couponId && match)
    if (!coupon) throw new Refusal('优惠券不可用')
    const fitting = lines.filter(({ spu }) => fits(coupon, spu))
    off.couponPrice = savingOf(coupon, sumOf(fitting))
    takeOff(fitting, off.couponPrice)
  }
  if (order.pointStatus && !activity) {
    // Points cover the goods at most, never the delivery: with 3000 points and 2500 left to pay,
    // 2500 are used.
    off.pointPrice = Math.min(totalPoint, sumOf(lines))
    takeOff(lines, off.pointPrice)
  }
  const usePoint = activity?.usePoint ?? off.pointPrice
  // The lines already have all reductions in them, so `off` is not subtracted again.
  const payPrice = sumOf(lines) + deliveryPrice
  const price = { totalPrice, deliveryPrice, ...off, payPrice }
  return { type: activity?.type ?? 0, items, lines, price, coupons, totalPoint, usePoint }
}

/** The user's valid coupons, with the reason where one can't be used for these lines. */
function couponsFor(lines: OrderLine[], { coupons }: Account) {
  return coupons
    .filter(({ status, validEndTime }) => status === 1 && validEndTime > Date.now())
    .map((coupon) => {
      const fitting = lines.filter(({ spu }) => fits(coupon, spu))
      // From 10000 on with 8750 of fitting goods, the gap is 1250 and the reason names 12.50 yuan.
      const gap = coupon.usePrice - sumOf(fitting)
      const mismatchReason =
        fitting.length === 0 ? '没有适用的商品' : gap > 0 ? `还差${(gap / 100).toFixed(2)}元可用` : undefined
      return { ...coupon, match: !mismatchReason, mismatchReason }
    })
}

/**
 * The percentage is what remains to be paid: 90 on 5000 saves 500. A fixed amount never exceeds
 * the sum, so lines don't fall below zero.
 */
function savingOf({ discountType, discountPrice = 0, discountPercent = 100 }: Coupon, sum: number) {
  return discountType === 1 ? Math.min(discountPrice, sum) : Math.round((sum * (100 - discountPercent)) / 100)
}
