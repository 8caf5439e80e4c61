import { hour, day as oneDay } from '../../times.ts'
import { scatter } from './goods.ts'
import type { SentGoods } from './rough.ts'

/** Of some goods only the last days are known. */
const recordedDays = (id: number) => ({ 3: 40, 5: 5 })[id % 11] ?? Number.POSITIVE_INFINITY

/** What goods have cost on each of the last days, the oldest first: the same for a while, less in a sale. */
export function pricesOf({ id, endPrice }: SentGoods, days: number) {
  const price = Number(endPrice)
  const today = Math.floor((Date.now() + 8 * hour) / oneDay)
  const count = price > 0 ? Math.min(days, recordedDays(id)) : 0
  return Array.from({ length: count }, (_, index) => {
    const day = today - count + 1 + index
    return {
      recordDate: new Date(day * oneDay).toISOString().slice(0, 10),
      endPrice: day === today ? price : Math.round(price * levelOn(day, id) * 10) / 10,
    }
  })
}

/** In which relation a price stood to that of today. Goods without ups and downs are rare. */
function levelOn(day: number, id: number): number {
  if (id % 17 === 0) return 1
  const isSale = (day + id) % 29 < 3
  const week = Math.floor((day + id) / 8)
  return isSale ? 0.92 : 1 + (scatter(week * 31 + id) % 15) / 100
}
