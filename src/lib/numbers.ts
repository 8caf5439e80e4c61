/** A number of the server's, which may come as a text, such as "12" or "12px"; undefined where there is none. */
export function readNumber(value: unknown): number | undefined {
  const number = typeof value === 'string' && value.trim() ? Number(value.replace(/px\s*$/, '')) : value
  return typeof number === 'number' && Number.isFinite(number) ? number : undefined
}

/** Cuts a number after so many decimals; it never rounds. */
export function truncateDecimals(decimals: number, value: number): string {
  const text = String(value)
  const [whole = '0', fraction = ''] = text.split('.')
  if (decimals === 0) return whole
  return fraction.length < decimals ? value.toFixed(decimals) : `${whole}.${fraction.slice(0, decimals)}`
}

/** 15999 → 1.5万 */
export function formatTenThousands(count: number | string | null | undefined): string {
  if (count === null || count === undefined) return ''
  const value = typeof count === 'number' ? count : count.trim() === '' ? Number.NaN : Number(count)
  if (Number.isNaN(value)) return String(count)
  return value < 10000 ? String(value) : `${truncateDecimals(1, value / 10000)}万`
}

/** 3 → 3.0, 2.5 → 2.5 */
export function formatDecimal(value: number): string {
  return Number.isInteger(value) ? value.toFixed(1) : String(value)
}

/** Metres: 532.9 → 532m, 2560 → 2.5km */
export function formatDistance(metres: number): string {
  return metres < 1000 ? `${Math.trunc(metres)}m` : `${truncateDecimals(1, metres / 1000)}km`
}
