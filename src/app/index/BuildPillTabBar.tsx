import { Icon, type IconName } from '#/ui/icons/Icon.tsx'
import { BuildIconFromUrl } from '#/ui/picture/BuildIconFromUrl.tsx'
import { TabButton } from './TabButton.tsx'
import type { TabBarProps } from './tabBar.ts'

/** Style "6": the chosen tab opens into a pill with its name. */
export function BuildPillTabBar({ items, current, onSelect }: TabBarProps) {
  return (
    <nav className="pill-bar">
      {items.map((item, index) => (
        <TabButton
          key={index}
          label={item.text}
          isCurrent={index === current}
          onTap={() => onSelect(index)}
          className="pill-tab"
        >
          {item.iconUrl ? (
            <BuildIconFromUrl item={item} width={24} height={24} />
          ) : (
            <Icon name={pillGlyph(index, items.length)} className="m-1 shrink-0" />
          )}
          <span className="pill-name">
            <span>{item.text}</span>
          </span>
        </TabButton>
      ))}
    </nav>
  )
}

const glyphs: IconName[] = ['house', 'squares', 'bag', 'orderForm', 'person']

/** A bar of four has no bag. */
export function pillGlyph(index: number, count: number): IconName {
  return (count === 4 ? glyphs.toSpliced(2, 1) : glyphs)[index] ?? 'dotCircle'
}
