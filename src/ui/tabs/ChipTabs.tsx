/*
 * Draws labels as rounded chips inside a `TabStrip`. It keeps no state: the caller has to answer
 * `onSelect` with a new `selected`.
 */
import { TabStrip } from './TabStrip.tsx'

interface ChipTabsProps {
  labels: string[]
  selected: number
  onSelect: (index: number) => void
}

/** Tabs that choose what the list below them shows. */
export function ChipTabs({ labels, selected, onSelect }: ChipTabsProps) {
  // A chip takes its selected look from an element around it with `aria-selected`, so the
  // `in-aria-selected` classes depend on the markup of the strip.
  return (
    <TabStrip
      labels={labels.map((label, index) => (
        <span
          key={index}
          className="block rounded-full border border-line bg-surface px-4 py-1 text-[13px] text-muted in-aria-selected:border-main in-aria-selected:bg-main in-aria-selected:font-semibold in-aria-selected:text-on-main"
        >
          {label}
        </span>
      ))}
      selected={selected}
      onSelect={onSelect}
      className="h-11 shrink-0 px-2"
      tabClass="px-1"
    />
  )
}
