import { TabButton } from './TabButton.tsx'
import { TabIcon } from './TabIcon.tsx'
import type { TabBarProps } from './tabBar.ts'

/** Style "7": icons with their names below, over the full width. */
export function StandardTabBar({ items, current, onSelect }: TabBarProps) {
  return (
    <nav className="flex shrink-0 border-line border-t bg-(--tab-ground) pb-(--inset-bottom)">
      {items.map((item, index) => (
        <TabButton
          key={index}
          label={item.text}
          isCurrent={index === current}
          onTap={() => onSelect(index)}
          className="h-13 flex-1 gap-1 text-[10px]"
        >
          <TabIcon item={item} isCurrent={index === current} size={24} />
          {item.text}
        </TabButton>
      ))}
    </nav>
  )
}
