const decimals = /^\d*\.?\d{0,2}$/
const largest = 1_000_000

/** What an edited amount in yuan becomes; nothing for an edit that is refused. */
export function formatWithdrawAmount(text: string): string | undefined {
  if (text === '.') return '0.'
  return decimals.test(text) && Number(text) <= largest ? text.replace(/^0+(?=\d)/, '') : undefined
}

interface Limits {
  extractMin: number
  extractMax: number
}

/** Whether so much can be withdrawn. All amounts are in fen; a balance that has not come does not count. */
export function isAmountAllowed(amount: number | undefined, limits: Limits, balance?: number): boolean {
  if (!amount) return false
  return amount >= limits.extractMin && amount <= Math.min(limits.extractMax, balance ?? limits.extractMax)
}

/** What a typed amount in yuan is in fen; what lies beyond a fen is dropped. Nothing for what is no amount. */
export function readAmount(text: string): number | undefined {
  const [, yuan, fraction = ''] = /^(\d*)(?:\.(\d*))?$/.exec(text.trim()) ?? []
  return Number(`${yuan}${fraction.slice(0, 2).padEnd(2, '0')}`) || undefined
}
