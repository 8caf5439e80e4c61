import type { TabItem } from '#/store/template.ts'
import { BuildIconFromUrl } from '#/ui/picture/BuildIconFromUrl.tsx'

interface TabIconProps {
  item: TabItem
  isCurrent: boolean
  size: number
}

/** Both icons are there from the start, so that a tap changes them without a blink. */
export function TabIcon({ item, isCurrent, size }: TabIconProps) {
  return (
    <span className="tab-icon" style={{ width: size, height: size }}>
      {[item.iconUrl, item.activeIconUrl].map((iconUrl, index) => (
        <span key={index} data-hidden={isCurrent !== (index === 1) || undefined}>
          <BuildIconFromUrl item={{ iconUrl }} width={size} height={size} />
        </span>
      ))}
    </span>
  )
}
