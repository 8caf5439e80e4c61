import { type Fen, type Yuan, yuanToFen } from '#/lib/money.ts'
import type { GiftMoneyGoods } from '#/services/activities/GiftMoneyGoods.ts'

/** What the user pays for the goods, and gets back later. */
const ownShare: Fen = 100
const leastSubsidy: Fen = 100

interface Prices {
  startPrice?: string
  coupon?: Yuan | string
}

/** What the operator adds to the coupon, so that goods cost nothing in the end; undefined without a price. */
export function subsidyFor({ startPrice, coupon }: Prices): Fen | undefined {
  const price = yuanToFen(startPrice)
  return price === undefined ? undefined : price - (yuanToFen(coupon) ?? 0) - ownShare
}

interface ZeroBuyOffer {
  /** What has become of the goods, or of the user's gift money for them. */
  label: string
  /** The user can go on to buy them. */
  isOpen: boolean
  isSoldOut: boolean
}

/** What the goods are to a user who may take further gift money, or may not. */
export function zeroBuyOffer(goods: GiftMoneyGoods, mayBuy: boolean): ZeroBuyOffer {
  const isSoldOut = (subsidyFor(goods) ?? leastSubsidy) < leastSubsidy
  if (isSoldOut) return { label: '已领完', isOpen: false, isSoldOut }
  if (goods.tljUse) return { label: '已购买', isOpen: false, isSoldOut }
  if (goods.tljSend && goods.tljExpired) return { label: '补贴已过期', isOpen: false, isSoldOut }
  return { label: '已领补贴', isOpen: goods.tljSend || mayBuy, isSoldOut }
}
