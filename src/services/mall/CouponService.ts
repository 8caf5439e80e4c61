import { apiGet } from '#/net/http.ts'
import { count, record } from '#/net/schema.ts'

/** What has become of a coupon that the user holds. */
export const couponStatus = { usable: 1, used: 2, expired: 3 } as const

interface CouponWish {
  status?: (typeof couponStatus)[keyof typeof couponStatus]
  pageNo?: number
  pageSize?: number
}

/** Coupons of the mall. */
export const couponService = {
  fetchMyCouponPage: ({ status, pageNo = 1, pageSize = 10 }: CouponWish) =>
    apiGet('/promotion/coupon/page', { query: { pageNo, pageSize, status }, data: record({ total: count }) }),
}
