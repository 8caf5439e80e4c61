/*
 * Draws one button for each ranking period and reports the one tapped. The chosen period belongs
 * to the caller.
 */
import { type RankingPeriod, rankingPeriods } from './rankingPeriods.ts'

interface PeriodSwitchProps {
  selected: RankingPeriod
  onSelect: (period: RankingPeriod) => void
}

/**
 * The pressed button is found by identity, so `selected` must be an object out of
 * `rankingPeriods`, not a copy. The styling hangs on `aria-pressed`, so looks and accessibility
 * can't drift apart.
 */
export function PeriodSwitch({ selected, onSelect }: PeriodSwitchProps) {
  return (
    <div className="flex h-9 w-50 rounded-full bg-on-main/20">
      {rankingPeriods.map((period) => (
        <button
          key={period.name}
          type="button"
          aria-pressed={period === selected}
          className="finger-sized flex-1 rounded-full aria-pressed:bg-on-main aria-pressed:font-medium aria-pressed:text-main"
          onClick={() => onSelect(period)}
        >
          {period.name}
        </button>
      ))}
    </div>
  )
}
