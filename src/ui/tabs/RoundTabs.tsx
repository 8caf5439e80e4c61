import { TabStrip } from './TabStrip.tsx'

interface RoundTabsProps {
  /** The time when each begins, also within a date or with its seconds. */
  rounds: { time: string; status: string }[]
  selected: number
  onSelect: (index: number) => void
}

/** The rounds of a day in which goods are sold, each with its hour. */
export function RoundTabs({ rounds, ...choice }: RoundTabsProps) {
  return (
    <TabStrip
      labels={rounds.map(({ time, status }, index) => (
        <span key={index} className="flex flex-col items-center gap-0.5">
          <b className="text-base in-aria-selected:text-main">{timeOfDay(time)}</b>
          <span className="rounded-full px-1.5 py-px text-muted text-xs in-aria-selected:bg-main in-aria-selected:text-on-main">
            {status}
          </span>
        </span>
      ))}
      tabClass="h-14 w-[75px]"
      {...choice}
    />
  )
}

/** 2024-05-01 20:30:00 → 20:30 */
function timeOfDay(time: string): string {
  return /\d+:\d+/.exec(time)?.[0] ?? time
}
