/*
 * Turns loosely typed tool results into the plain figures that the summary cards draw. Each schema
 * first reads the raw fields, and most then derive counts and sums from the list with the helpers
 * having and sum. Amounts are whole fen throughout, and the cards format them as yuan.
 */
import * as v from 'valibot'
import { code, count, fen, fenFromYuan, listOf, maybe, number, record, text } from '#/net/schema.ts'
import { taskStatus } from '#/services/activities/UserTaskApi.ts'
import { couponStatus } from '#/services/mall/CouponService.ts'
import { mallOrderStatus } from '#/services/mall/MallOrder.ts'

/*
 * What the summary cards show, made from the results of the tools. A list may hold only the newest records, so the
 * server's own figures go before those that are counted in the list.
 */

type WithStatus = { status?: number }

const having = <Entry extends WithStatus>(entries: Entry[], wanted: number) =>
  entries.filter(({ status }) => status === wanted)

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0)

/**
 * The list's length is part of isEmpty, so that a coupon whose status matches none of the three
 * still keeps the card from saying there are none.
 */
export const couponSummary = v.pipe(
  record({
    data: listOf(record({ status: number, discountType: number, discountPrice: fen })),
    unusedCount: number,
    usedCount: number,
    expiredCount: number,
  }),
  v.transform(({ data, unusedCount, usedCount, expiredCount }) => {
    // Each figure falls back to the list by itself, and only when the server's is missing: a 0
    // from the server stands.
    const usable = unusedCount ?? having(data, couponStatus.usable).length
    const used = usedCount ?? having(data, couponStatus.used).length
    const expired = expiredCount ?? having(data, couponStatus.expired).length
    // Only discountType 1 has a price that counts as an amount off; other types enter as 0. The
    // leading 0 in Math.max keeps an empty list from giving -Infinity.
    const reductions = data.map(({ discountType, discountPrice }) => (discountType === 1 ? discountPrice : 0))
    return {
      usable,
      used,
      expired,
      isEmpty: usable + used + expired + data.length === 0,
      /** In fen. */
      largestReduction: Math.max(0, ...reductions),
    }
  }),
)

/** Orders that are not finished. */
const awaited = [
  { status: mallOrderStatus.unpaid, name: '待支付' },
  { status: mallOrderStatus.unsent, name: '待发货' },
  { status: mallOrderStatus.sent, name: '已发货' },
] as const

/**
 * The keys of statusCount must cover the statuses in awaited, which look themselves up there. Once
 * statusCount is present, a missing key counts as 0 and the list is no longer used for that
 * status.
 */
export const mallOrderSummary = v.pipe(
  record({
    data: listOf(record({ status: number, payPrice: fen })),
    total: number,
    totalPayPrice: maybe(fen),
    /** How many orders have which status. */
    statusCount: maybe(record({ 0: count, 10: count, 20: count })),
  }),
  v.transform(({ data, total = data.length, totalPayPrice, statusCount }) => ({
    total,
    /** In fen. */
    paid: totalPayPrice ?? sum(data.map(({ payPrice }) => payPrice)),
    awaited: awaited
      .map(({ status, name }) => ({ name, orders: statusCount?.[status] ?? having(data, status).length }))
      .filter(({ orders }) => orders > 0),
  })),
)

/**
 * Fees become fen one by one before they are added, so 1.1 and 2.2 yuan sum to exactly 330.
 */
export const rebateOrderSummary = v.pipe(
  record({ data: listOf(record({ fee: fenFromYuan, platformName: text })) }),
  v.transform(({ data }) => {
    // Records without a platform name drop out here but still count in total, so the orders per
    // platform may add up to less. The Set keeps platforms in the order in which they first
    // appear.
    const names = data.map(({ platformName }) => platformName).filter(Boolean)
    return {
      total: data.length,
      /** In fen. */
      rebate: sum(data.map(({ fee = 0 }) => fee)),
      platforms: [...new Set(names)].map((name) => ({
        name,
        orders: names.filter((other) => other === name).length,
      })),
    }
  }),
)

/**
 * A missing status is read as 0, which is the open state, so such a task counts as unfinished.
 */
export const taskSummary = v.pipe(
  record({ data: listOf(record({ status: code, point: count })) }),
  v.transform(({ data }) => {
    const unfinished = having(data, taskStatus.open)
    const claimable = having(data, taskStatus.done)
    const pointsOf = (tasks: typeof data) => sum(tasks.map(({ point }) => point))
    return {
      unfinished: { tasks: unfinished.length, points: pointsOf(unfinished) },
      /** Done, with the reward still waiting. */
      claimable: { tasks: claimable.length, points: pointsOf(claimable) },
      completed: having(data, taskStatus.claimed).length,
    }
  }),
)

/**
 * The counts fall back to 0, so the card can compare point with 0 without a check for undefined.
 */
export const signInResult = record({
  signedToday: v.optional(v.boolean(), false),
  continuousDay: count,
  totalDay: count,
  point: count,
})
