/*
 * Checks the texts for what a coupon takes off and for when it is valid.
 */
import { expect, test } from 'vitest'
import type { Coupon } from '#/services/mall/CouponService.ts'
import { couponRuleText, couponValidityText } from './couponTexts.ts'

/**
 * Each case lays its own fields over this coupon. Sums are in fen: 9900 reads 99 and 580 reads
 * 5.8.
 */
const coupon = { discountType: 1, usePrice: 9900, discountPrice: 580 } as Coupon

test.each<[Partial<Coupon>, string]>([
  [{}, '满99元减5.8元'],
  [{ usePrice: 10_000, discountPrice: 1990 }, '满100元减19.9元'],
  [{ discountType: 2, discountPercent: 85 }, '满99元打8.5折'],
  [{ discountType: 2, discountPercent: 80 }, '满99元打8折'],
])('%j: %s', (own, text) => expect(couponRuleText({ ...coupon, ...own })).toBe(text))

test('a coupon is valid between two days, or for some days after it was taken', () => {
  // Months count from 0 here, so 4 is May. The hours must not show up in the text.
  const period = { validStartTime: new Date(2024, 4, 1, 10), validEndTime: new Date(2024, 4, 31, 23) }
  expect(couponValidityText({ ...coupon, ...period })).toBe('2024-05-01 至 2024-05-31')
  // The dates are still set, so this also shows that a term counted from the taking goes before
  // them.
  expect(couponValidityText({ ...coupon, ...period, validityType: 2, fixedEndTerm: 7 })).toBe(
    '领取后 7 天内可用',
  )
  expect(couponValidityText(coupon)).toBe('')
})
