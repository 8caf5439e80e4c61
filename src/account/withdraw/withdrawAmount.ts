import type { Fen } from '#/lib/money.ts'

const decimals = /^\d*\.?\d{0,2}$/
const largest = 1_000_000

/** What an edited amount in yuan becomes; undefined for an edit that is refused. */
export function formatWithdrawAmount(text: string): string | undefined {
  if (text === '.') return '0.'
  return decimals.test(text) && Number(text) <= largest ? text.replace(/^0+(?=\d)/, '') : undefined
}

interface Limits {
  extractMin: Fen
  extractMax: Fen
}

/** Whether so much can be withdrawn; a balance that has not come does not count. */
export function isAmountAllowed(amount: Fen | undefined, limits: Limits, balance?: Fen): boolean {
  if (!amount) return false
  return amount >= limits.extractMin && amount <= Math.min(limits.extractMax, balance ?? limits.extractMax)
}
