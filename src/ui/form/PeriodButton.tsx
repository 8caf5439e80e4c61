/*
 * Shows a period as one or two written days and lets a tap replace it. The button keeps no state:
 * a tap opens the picker with the current `period`, what is picked goes to `onChange`, and the
 * text follows once the parent passes the new period back.
 */
import { format } from 'date-fns'
import type { Period } from '#/net/period.ts'
import { showDateRangePicker } from '#/ui/dialogs/showDateRangePicker.tsx'
import { Icon } from '#/ui/icons/Icon.tsx'

interface PeriodButtonProps {
  period: Period
  onChange: (period: Period) => void
  /** How a day is written. */
  pattern?: string
}

/** The days whose records are listed; a tap chooses others. */
export function PeriodButton({ period, onChange, pattern = 'yyyy-MM-dd' }: PeriodButtonProps) {
  const [start, end] = period.map((time) => format(time, pattern))

  async function pickPeriod() {
    // A picker that yields nothing leaves the period as it was, without a call to `onChange`.
    const chosen = await showDateRangePicker(period)
    if (chosen) onChange(chosen)
  }

  // The written texts are compared, not the times: 00:00 and 23:59 of one day read as a single
  // date.
  return (
    <button
      type="button"
      className="finger-sized flex items-center gap-1 self-start rounded-full bg-surface px-3.5 py-1.5 text-[13px] active:bg-fill"
      onClick={pickPeriod}
    >
      {start === end ? start : `${start} ~ ${end}`}
      <Icon name="dropDown" size={16} colour="var(--muted)" />
    </button>
  )
}
