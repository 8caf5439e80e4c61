/*
 * Draws one row with a title, an optional description and time, and an amount. The caller supplies
 * the amount as finished text and decides whether it is a gain.
 */
import { formatMallDateTime } from '#/lib/times.ts'

export interface AmountRecordProps {
  title: string
  description?: string
  createTime?: Date
  /** With its sign when it is below 0. */
  amount: string
  /**
   * Adds the plus sign and the success colour, so "5" shows as "+5", while "-5" and "0" without it
   * show as given.
   */
  isGain: boolean
}

/** An income or expense in a list. */
export function AmountRecord({ title, description, createTime, amount, isGain }: AmountRecordProps) {
  return (
    <div className="mb-2.5 flex items-center gap-4 rounded-xl bg-surface px-4 py-3">
      <div className="min-w-0 flex-1 space-y-1">
        <p className="wrap-anywhere line-clamp-2">{title}</p>
        {description && <p className="wrap-anywhere line-clamp-2 text-muted text-xs">{description}</p>}
        {createTime && <p className="text-[11px] text-muted">{formatMallDateTime(createTime)}</p>}
      </div>
      <span className={`shrink-0 font-semibold text-[15px] ${isGain ? 'text-success' : ''}`}>
        {isGain ? `+${amount}` : amount}
      </span>
    </div>
  )
}
