/*
 * Shows income and expenses, one above the other.
 */
import { formatCentsAsYuan } from '#/net/format.ts'
import type { TransactionTotals } from '#/services/mall/WalletService.ts'

/** Dashes stand for amounts that have not come. */
export function TotalsView({ totals }: { totals: TransactionTotals | undefined }) {
  // Compares with undefined, not for truthiness, so that a total of 0 shows as an amount and not
  // as dashes.
  const text = (fen: number | undefined) => (fen === undefined ? '--' : formatCentsAsYuan(fen))
  return (
    <p className="text-right text-muted text-xs leading-relaxed">
      总收入 ¥{text(totals?.totalIncome)}
      <br />
      总支出 ¥{text(totals?.totalExpense)}
    </p>
  )
}
