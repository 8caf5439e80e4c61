import { type Fen, formatCentsAsYuan, yuanToFen } from '#/lib/money.ts'
import { formatDistance, formatTenThousands } from '#/lib/numbers.ts'
import { shownText } from '#/lib/texts.ts'

/** 99.5 → 99.50, 1234.56 → 1234.6; a text that is no number stays as it is. */
export function priceText(price: unknown): string {
  const fen = yuanToFen(price)
  if (fen === undefined) return shownText(price)
  return fen > 100_000 ? (Math.round(fen / 10) / 10).toFixed(1) : formatCentsAsYuan(fen)
}

/** 19.90 → 19.9; a text that is no number stays as it is. */
export function shortPriceText(price: unknown): string {
  const fen = yuanToFen(price)
  return fen === undefined ? shownText(price) : String(fen / 100)
}

/** The price that is struck through: nothing when it is the same or there is none. It may end in "元". */
export function listPriceText(price: unknown, listPrice: unknown): string {
  const text = shortPriceText(listPrice)
  return text !== shortPriceText(price) && Number.parseFloat(text) > 0 ? text : ''
}

/**
 * A rebate in yuan as a text, without "￥"; "" for a negative one, which is how lists say that there is none.
 * `onTop` is what a red packet adds.
 */
export function rebateText(rebate: unknown, onTop: Fen = 0): string {
  const fen = yuanToFen(rebate)
  return fen === undefined || fen < 0 ? '' : formatCentsAsYuan(fen + onTop)
}

/** 12345 → 1.2万; "" for none. */
export function countText(count: unknown): string {
  const text = shownText(count)
  return Number(text) === 0 ? '' : formatTenThousands(text)
}

/** 12345 → 已售1.2万; what the server has put into words already, such as "热销1000+件", stays as it is. */
export function salesText(sales: unknown, inWords = (count: string) => `已售${count}`): string {
  const count = countText(sales)
  return count === '' || count.includes('热销') ? count : inWords(count)
}

/** 0 stands for a distance that is not known. */
export function distanceText(distance: unknown): string {
  const metres = Number(shownText(distance))
  return metres > 0 ? formatDistance(metres) : ''
}

/** The short title, if there is one. */
export function goodsDisplayTitle(item: { title?: string; dtitle?: string }): string {
  return shownText(item.dtitle) || shownText(item.title)
}
