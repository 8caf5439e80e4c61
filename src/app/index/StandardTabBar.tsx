/*
 * Lays the tabs out in one row of equal cells, with the bottom inset as padding below them. It
 * keeps no state: the props go to TabButtons unchanged, which asks back for each tab's content.
 */
import { TabButtons } from './TabButtons.tsx'
import { TabIcon } from './TabIcon.tsx'
import type { TabBarProps } from './tabBar.ts'

/** Style "7": icons with their names below, over the full width. */
export function StandardTabBar(props: TabBarProps) {
  return (
    <nav className="flex shrink-0 border-line border-t bg-(--tab-background) pb-(--inset-bottom)">
      <TabButtons {...props} className="h-13 flex-1 gap-1 text-[10px]">
        {(item, isCurrent) => (
          <>
            <TabIcon item={item} isCurrent={isCurrent} size={24} />
            <span className="tab-name">{item.text}</span>
          </>
        )}
      </TabButtons>
    </nav>
  )
}
