import { formatCentsAsYuan, yuanToFen } from '#/lib/money.ts'

/** Adds up amounts and ranges in yuan: ￥1.5-3#2 → 3.50-￥5.00 */
export function formatFeeEstimate(fee: string): string {
  let [low, high] = [0, 0]
  for (const part of fee.replaceAll('￥', '').split('#')) {
    const [from = 0, to = from] = part.split('-').map((amount) => yuanToFen(amount) ?? 0)
    low += from
    high += to
  }
  return high === 0 ? '￥0' : `${formatCentsAsYuan(low)}-￥${formatCentsAsYuan(high)}`
}
