import type { ReactNode } from 'react'

interface PayChannelCardProps {
  /** A `RadioRow` for each way to pay. */
  rows: ReactNode[]
  /** Stands below them. */
  children?: ReactNode
}

/** Where a cashier offers the ways to pay. */
export function PayChannelCard({ rows, children }: PayChannelCardProps) {
  return (
    <section className="mt-4 overflow-hidden rounded-2xl bg-surface shadow-[0_4px_16px_var(--shadow)]">
      <h2 className="px-4 pt-4 pb-1 font-semibold">选择支付方式</h2>
      {rows.length > 0 ? (
        <div role="radiogroup" aria-label="选择支付方式" className="divide-y divide-line">
          {rows}
        </div>
      ) : (
        <p className="px-4 py-8 text-center text-muted">暂无可用支付方式</p>
      )}
      {children}
    </section>
  )
}
