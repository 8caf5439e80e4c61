import { day } from '../../times.ts'

/** A coupon of the mall. Amounts are in fen; a `status` of 1 is usable, 2 used, 3 expired. */
export interface Coupon {
  id: number
  /** Of which kind it was taken. */
  templateId?: number
  name: string
  description?: string | null
  status: number
  /** 1 takes an amount off, 2 a share. */
  discountType: number
  discountPrice?: number
  discountPercent?: number
  usePrice: number
  productScope: number
  productScopeValues?: number[]
  validStartTime: number
  validEndTime: number
}

const coupon = (name: string, usePrice: number, off: number, rest: Partial<Coupon> = {}) => ({
  name,
  usePrice,
  ...(off < 100 ? { discountType: 2, discountPercent: off } : { discountType: 1, discountPrice: off }),
  productScope: 1,
  status: 1,
  ...rest,
})

const kinds = [
  coupon('新人无门槛券', 0, 500),
  coupon('年货节满减券', 19_900, 3000, { description: '满 199 减 30，可与店铺优惠同享' }),
  coupon('会员九五折', 10_000, 95),
  coupon('家居百货专享八八折券（部分特价商品除外，以结算页为准）', 9900, 88, {
    productScope: 3,
    productScopeValues: [9],
  }),
  coupon('数码大额券', 299_900, 20_000, { productScope: 3, productScopeValues: [7] }),
  coupon('坚果礼盒立减', 4900, 500, { productScope: 3, productScopeValues: [602], status: 2 }),
  coupon('开学季满减券', 5900, 800, { status: 2, description: null }),
  coupon('双十一狂欢券', 29_900, 5000, { status: 3 }),
  coupon('中秋礼遇券', 16_800, 2000, { status: 3 }),
]

/** Some of each kind; what has expired did so last month. */
export function ownCoupons(): Coupon[] {
  return Array.from({ length: 24 }, (_, index) => {
    const kind = kinds[index % kinds.length] as Omit<Coupon, 'id' | 'validStartTime' | 'validEndTime'>
    const validEndTime = Date.now() + (kind.status === 3 ? -30 : 3 + index) * day
    return { id: 501 + index, ...kind, validStartTime: validEndTime - 30 * day, validEndTime }
  })
}
