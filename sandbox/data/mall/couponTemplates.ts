/*
 * Builds the coupon templates of the mall and turns one of them into a coupon of an account. The
 * list is made once, on import: a few written by hand, then two for each of eleven categories,
 * with amounts that follow the prices of the goods there. `offered` only describes a template to a
 * user, `takeTemplate` writes to the account, and `fits` tells whether a scope covers an article.
 * The `templateId` kept in an account's coupons links the two: by it `offered` knows what was
 * taken.
 */
import type { Account } from '../../accounts/Account.ts'
import { nextId } from '../../nextId.ts'
import { day } from '../../times.ts'
import { isUnder } from './categories.ts'
import type { Coupon } from './coupons.ts'
import { findSpus, type Spu } from './spus.ts'

interface CouponTemplate extends Omit<Coupon, 'status' | 'validStartTime' | 'validEndTime'> {
  /** 2: for `fixedEndTerm` days after it was taken. */
  validityType: number
  /**
   * In days. Where it is missing, `takeTemplate` counts 20.
   */
  fixedEndTerm?: number
  /** -1: any number. */
  totalCount: number
  takeCount: number
}

/**
 * `rest` is spread last, so it can replace any default: the sold out template sets both counts to
 * 500 that way.
 */
const template = (
  id: number,
  name: string,
  usePrice: number,
  off: { discountPrice?: number; discountPercent?: number },
  rest: Partial<CouponTemplate> = {},
): CouponTemplate => ({
  id,
  name,
  usePrice,
  discountType: off.discountPrice ? 1 : 2,
  ...off,
  productScope: 1,
  validityType: 1,
  totalCount: -1,
  takeCount: 320 + id,
  ...rest,
})

const category = (id: number) => ({ productScope: 3, productScopeValues: [id] })

/** Coupons for the first goods of a category, of which three in four cost enough for them. */
function goodsCoupons(id: number) {
  const goods = findSpus({ categoryIds: [id] }).slice(0, 60)
  const prices = goods.map(({ endPrice }) => endPrice).sort((one, other) => one - other)
  // Prices are in yuan, coupons in fen. If the price a quarter of the way up is 59.9, this gives 5
  // and then 5000 fen: a round 50 yuan, which the dearer three quarters all reach.
  const usePrice = Math.floor((prices[Math.floor(prices.length / 4)] ?? 0) / 10) * 1000
  const scope = { productScope: 2, productScopeValues: goods.map((spu) => spu.id) }
  return [
    template(100 + id, '单品立减', usePrice, { discountPrice: usePrice / 10 }, scope),
    template(
      120 + id,
      '爆款专享八五折（仅限指定商品，每单限用一张）',
      usePrice * 2,
      { discountPercent: 85 },
      { ...scope, validityType: 2, fixedEndTerm: 3 },
    ),
  ]
}

export const couponTemplates: CouponTemplate[] = [
  template(1, '全场通用券', 9900, { discountPrice: 580 }, { validityType: 2, fixedEndTerm: 7 }),
  template(2, '无门槛红包', 0, { discountPrice: 300 }, { description: '每人限领一张，不与其他优惠同享' }),
  template(3, '会员九五折', 10_000, { discountPercent: 95 }),
  template(4, '已经抢光的大额券', 19_900, { discountPrice: 10_000 }, { totalCount: 500, takeCount: 500 }),
  template(5, '食品满减', 4990, { discountPrice: 500 }, category(6)),
  template(6, '数码焕新券', 199_900, { discountPrice: 20_000 }, category(7)),
  ...[1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11].flatMap(goodsCoupons),
]

type Scope = Pick<Coupon, 'productScope' | 'productScopeValues'>

export function fits({ productScope, productScopeValues = [] }: Scope, spu: Spu): boolean {
  if (productScope === 1) return true
  if (productScope === 2) return productScopeValues.includes(spu.id)
  // Any other scope is read as a list of categories. With no values nothing fits.
  return productScopeValues.some((id) => isUnder(id, spu.categoryId))
}

/** A template as a user sees it: each may be taken once. */
export function offered(coupon: CouponTemplate, account: Account | undefined) {
  const isLeft = coupon.totalCount < 0 || coupon.takeCount < coupon.totalCount
  // Undefined without an account, so a visitor can take whatever is left.
  const isTaken = account?.coupons.some(({ templateId }) => templateId === coupon.id)
  // These days move along with the clock, so type 1 never runs out. For other types this is false,
  // and spreading it adds nothing.
  const period = coupon.validityType === 1 && {
    validStartTime: Date.now() - 5 * day,
    validEndTime: Date.now() + 20 * day,
  }
  return { ...coupon, ...period, canTake: isLeft && !isTaken }
}

export function takeTemplate(coupon: CouponTemplate, account: Account) {
  // Counts and validity type belong to the template and are kept out of the coupon. The 20 days
  // agree with the end that `offered` shows for type 1.
  const { id: templateId, validityType, fixedEndTerm = 20, totalCount, takeCount, ...rest } = coupon
  // The newest comes first. Nothing is checked here: whether it may be taken is what `canTake`
  // says.
  account.coupons.unshift({
    ...rest,
    id: nextId(account.coupons, 500),
    templateId,
    status: 1,
    validStartTime: Date.now(),
    validEndTime: Date.now() + fixedEndTerm * day,
  })
}
