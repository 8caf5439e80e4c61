import { TabStrip } from '#/ui/tabs/TabStrip.tsx'

interface TextTabsProps {
  labels: string[]
  selected: number
  onSelect: (index: number) => void
}

/** Tabs that share the width and choose what the list below them shows. */
export function TextTabs({ labels, selected, onSelect }: TextTabsProps) {
  return (
    <TabStrip
      labels={labels.map((label, index) => <span key={index}>{label}</span>)}
      selected={selected}
      onSelect={onSelect}
      spread
      indicator={{ height: 2 }}
      className="h-11 shrink-0 text-muted"
      tabClass="aria-selected:font-bold aria-selected:text-main"
    />
  )
}
