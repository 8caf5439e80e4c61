import * as v from 'valibot'
import { apiGet, apiPost } from '#/net/http.ts'
import {
  code,
  count,
  fen,
  flag,
  listOf,
  listPage,
  maybe,
  needed,
  number,
  type Read,
  record,
  type Schema,
  text,
  time,
} from '#/net/schema.ts'
import { productScopes } from './productScopes.ts'

/** The states of a coupon that the user holds. */
export const couponStatus = { usable: 1, used: 2, expired: 3 } as const
export type CouponStatus = (typeof couponStatus)[keyof typeof couponStatus]

/** A coupon that the user holds, or the template of those that can be taken. */
const coupon = record({
  id: needed(number),
  name: text,
  description: text,
  /** 1: an amount off; anything else: a share of the price. */
  discountType: v.optional(needed(number), 1),
  discountPrice: fen,
  /** How much is left to pay, in percent. */
  discountPercent: count,
  /** What has to be spent. */
  usePrice: fen,
  /** 2: for `fixedEndTerm` days after it was taken. */
  validityType: code,
  fixedEndTerm: count,
  validStartTime: time,
  validEndTime: time,
  /** On templates: whether the user may take one more. */
  canTake: flag,
  /** On templates: how many there are, -1 for any number, and how many have been taken. */
  totalCount: count,
  takeCount: count,
  /** On coupons that the user holds. */
  status: code,
  /** On the coupons of an order: whether it can be used for the order, and why not. */
  match: flag,
  mismatchReason: text,
  /** One of `productScopes`. */
  productScope: v.optional(needed(number), productScopes.all),
  productScopeValues: listOf(needed(number)),
})

export type Coupon = Read<typeof coupon>

/** A coupon that the user holds has a fixed start and end, also where the template counts days. */
export const ownCoupon: Schema<Coupon> = v.pipe(
  coupon,
  v.transform((taken) => ({ ...taken, validityType: 1 })),
)

interface CouponQuery {
  status?: CouponStatus
  pageNo?: number
  pageSize?: number
}

/** Coupons of the mall. */
export const couponService = {
  fetchMyCouponPage: ({ status, pageNo = 1, pageSize = 10 }: CouponQuery) =>
    apiGet('/promotion/coupon/page', {
      query: { pageNo, pageSize, status },
      data: listPage(ownCoupon, pageSize),
    }),

  fetchCouponTemplatePage: (pageNo: number) =>
    apiGet('/promotion/coupon-template/page', { query: { pageNo, pageSize: 10 }, data: listPage(coupon) }),

  /** The coupons that can be used for these goods. */
  fetchCouponTemplatesForSpu: (spuId: number) =>
    apiGet('/promotion/coupon-template/list', {
      query: { spuId, productScope: productScopes.goods, count: 10 },
      data: listOf(coupon),
    }),

  /** The ids are joined by ",". */
  couponServiceListTemplatesByIds: (ids: string) =>
    apiGet('/promotion/coupon-template/list-by-ids', { query: { ids }, data: listOf(coupon) }),

  /** Undefined if there is no such coupon. */
  fetchCouponTemplate: (id: number) =>
    apiGet('/promotion/coupon-template/get', { query: { id }, data: maybe(coupon) }),

  /** A coupon that the user holds; undefined if there is no such coupon. */
  fetchCoupon: (id: number) => apiGet('/promotion/coupon/get', { query: { id }, data: maybe(ownCoupon) }),

  takeCoupon: (templateId: number) => apiPost('/promotion/coupon/take', { body: { templateId } }),
}
