import { addMonths, format, isSameMonth } from 'date-fns'
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'

interface MonthBarProps {
  month: Date
  /** The first and the last month that can be shown. */
  first: Date
  last: Date
  onShow: (month: Date) => void
}

const steps: [label: string, months: number, icon: IconName, className?: string][] = [
  ['上一年', -12, 'doubleChevronRight', 'rotate-180'],
  ['上个月', -1, 'chevronLeft'],
  ['下个月', 1, 'chevronRight'],
  ['下一年', 12, 'doubleChevronRight'],
]

/** Names the month that is shown and leads to others. A year's step ends where the months do. */
export function MonthBar({ month, first, last, onShow }: MonthBarProps) {
  const buttons = steps.map(([label, months, icon, className]) => {
    const end = months < 0 ? first : last
    const next = addMonths(month, months)
    const isBeyond = months < 0 ? next < first : next > last
    return (
      <button
        key={label}
        type="button"
        aria-label={label}
        disabled={isSameMonth(month, end)}
        className="grid size-11 place-items-center active:opacity-60 disabled:text-faint"
        onClick={() => onShow(isBeyond ? end : next)}
      >
        <Icon name={icon} size={18} className={className} />
      </button>
    )
  })
  return (
    <div className="flex items-center justify-center">
      {buttons.slice(0, 2)}
      <strong className="min-w-28 text-center font-semibold text-base">{format(month, 'yyyy年M月')}</strong>
      {buttons.slice(2)}
    </div>
  )
}
