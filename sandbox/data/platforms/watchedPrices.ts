/*
 * Derives price alerts and protected purchases from goods on the shelves, so that both refer to
 * goods a search can find. Current prices are set against alert prices by fixed factors, which
 * decide which alerts are reached and which purchases have a difference to pay back.
 */
import type { PriceAlert, Purchase } from '../../accounts/Account.ts'
import { findGoods, type Platform } from './goods.ts'
import type { SentGoods } from './rough.ts'

const platforms: Platform[] = ['tb', 'jd', 'pdd', 'vip', 'dy']

const inYuan = (price: number) => Math.round(price * 10) / 10
const text = (value: unknown) => String(value ?? '')

const shown = ({ platform, title, img, shopName }: SentGoods) => ({
  platform,
  goodsTitle: text(title),
  goodsImg: text(img),
  shopName: text(shopName),
})

/** An alert for each of a dozen goods; every fifth price has been reached. */
export function watchedGoods(): PriceAlert[] {
  return Array.from({ length: 13 }, (_, index) => {
    // The shelves must reach these places: the cast hides a missing entry, and the next line reads
    // from it.
    const goods = findGoods(platforms[index % platforms.length] ?? 'tb')[40 + index] as SentGoods
    const currentPrice = Number(goods.endPrice) || 59
    // With a current price of 100 the alert stands at 110, already reached, for indexes 2, 7 and
    // 12, and at 85 for the others.
    const alertPrice = inYuan(currentPrice * (index % 5 === 2 ? 1.1 : 0.85))
    return { id: 13 - index, goodsId: goods.goodsId, ...shown(goods), alertPrice, currentPrice }
  })
}

/** Status of each purchase, whether its difference is claimed, and what has become of its price. */
const fates: [protectStatus: number, applyStatus: number, change: number][] = [
  [0, 0, 0.82],
  [0, 0, 0.9],
  [0, 1, 0.88],
  [0, 0, 0.95],
  [1, 0, 1],
  [1, 0, 1.06],
  [1, 0, 1],
  [2, 1, 0.8],
  [2, 0, 1.1],
]

export function watchedPurchases(): Purchase[] {
  return fates.map(([protectStatus, applyStatus, change], index) => {
    const platform = (['jd', 'tb', 'vip'] as const)[index % 3] ?? 'jd'
    const goods = findGoods(platform, { category: '数码', maxPrice: 3000 })[20 + index] as SentGoods
    const alertPrice = Number(goods.endPrice) || 129
    const currentPrice = inYuan(alertPrice * change)
    return { id: index + 1, ...shown(goods), alertPrice, currentPrice, protectStatus, applyStatus }
  })
}

/** What the platform pays back. */
export function differenceOf({ alertPrice, currentPrice }: Purchase): string {
  // From 200 down to 164 gives "36.00"; a price that has risen gives "0.00".
  return Math.max(alertPrice - currentPrice, 0).toFixed(2)
}
