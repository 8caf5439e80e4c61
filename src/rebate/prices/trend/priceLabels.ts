import type { PricePoint } from '#/services/platforms/PriceAlertApi.ts'

const lineCount = 6

/** For the lines of a chart, the highest first. Prices that lie close together have more decimals. */
export function priceLabels([from, to]: [from: number, to: number]): string[] {
  const step = (to - from) / (lineCount - 1)
  return Array.from({ length: lineCount }, (_, index) => {
    const fen = to - step * index
    const exact = fen < 1000 || step < 10
    const decimals = exact ? 2 : fen < 10_000 || step < 100 ? 1 : 0
    return `¥${(fen / 100).toFixed(decimals)}`
  })
}

/** The days that stand under a chart, by their place: six of many, each of a few. */
export function dayLabels(points: PricePoint[]): [index: number, label: string][] {
  const last = points.length - 1
  const indices =
    last < 7 ? [...points.keys()] : Array.from({ length: 6 }, (_, part) => Math.round((last * part) / 5))
  return indices.map((index) => [index, shortPriceDate(points[index]?.recordDate ?? '')])
}

/** 2024-05-07 → 5.07 */
function shortPriceDate(date: string): string {
  return date.replace(/^\d+-0?(\d+)-(\d+).*$/, '$1.$2')
}
