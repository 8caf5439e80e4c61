/*
 * Shows a period as text and lets the user pick another. The period belongs to the parent: a
 * choice goes out through onChange and comes back as a property.
 */
import { format } from 'date-fns'
import type { Period } from '#/services/account/BrokerageService.ts'
import { showDateRangePicker } from '#/ui/dialogs/showDateRangePicker.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'

interface PeriodButtonProps {
  period: Period
  onChange: (period: Period) => void
}

/** The days whose records are listed; a tap chooses others. */
export function PeriodButton({ period, onChange }: PeriodButtonProps) {
  // Both ends are cut to their day, so 00:00 to 23:59 of one day shows a single date.
  const [start, end] = period.map((time) => format(time, 'yyyy-MM-dd'))

  async function pickWalletDateRange() {
    const chosen = await showDateRangePicker(period)
    if (chosen) onChange(chosen)
  }

  return (
    <button
      type="button"
      className="finger-sized mx-3 mt-3 flex items-center gap-1 self-start rounded-full bg-surface px-3.5 py-1.5 text-[13px] active:bg-fill"
      onClick={pickWalletDateRange}
    >
      {start === end ? start : `${start} ~ ${end}`}
      <Icon name="dropDown" size={16} colour="var(--muted)" />
    </button>
  )
}
