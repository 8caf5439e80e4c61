/**
 * Turns the numeric type and status of a withdrawal into a name and a colour, with '到账' and
 * '#ff8547' for values not listed here.
 */
const typeNames: Record<number, string> = {
  1: '钱包余额',
  2: '银行卡到账',
  3: '微信到账',
  4: '支付宝到账',
  5: '微信到账',
  6: '支付宝到账',
}

/** Where a withdrawal goes. */
export function withdrawTypeName(type: number | undefined): string {
  return typeNames[type ?? 0] ?? '到账'
}

const paid = 11
const refused = 20

export function withdrawStatusColour(status: number | undefined): string {
  if (status === paid) return 'var(--success)'
  return status === refused ? '#f44336' : '#ff8547'
}
