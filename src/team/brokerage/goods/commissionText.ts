import { type Fen, yuanText } from '#/lib/money.ts'

/** The commission for promoting goods, from the lowest to the highest. */
export interface Commission {
  brokerageMinPrice: Fen
  brokerageMaxPrice: Fen
}

/** Without an amount, the server is still calculating it. */
export function commissionText({
  brokerageMinPrice: low = 0,
  brokerageMaxPrice: high = 0,
}: Partial<Commission>) {
  if (low === 0 && high === 0) return '计算中'
  return low === high ? yuanText(high) : `${yuanText(low)} ~ ${yuanText(high)}`
}
