/*
 * Draws a row of tabs, each with an icon and a name, and leaves selection to TabButtons. A tab
 * without a picture from the server gets a built-in glyph chosen by its position.
 */
import { Icon, type IconName } from '#/ui/icons/Icon.tsx'
import { BuildIconFromUrl } from '#/ui/picture/BuildIconFromUrl.tsx'
import { TabButtons } from './TabButtons.tsx'
import type { TabBarProps } from './tabBar.ts'

/** Style "6": the chosen tab opens into a pill with its name. */
export function BuildPillTabBar(props: TabBarProps) {
  return (
    <nav className="pill-bar">
      <TabButtons {...props} className="pill-tab">
        {(item, _, index) => (
          <>
            {item.iconUrl ? (
              <BuildIconFromUrl item={item} width={24} height={24} />
            ) : (
              <Icon name={pillGlyph(index, props.items.length)} className="m-1 shrink-0" />
            )}
            <span className="pill-name">
              <span>{item.text}</span>
            </span>
          </>
        )}
      </TabButtons>
    </nav>
  )
}

const glyphs: IconName[] = ['house', 'squares', 'bag', 'orderForm', 'person']

/** A bar of four has no bag. */
export function pillGlyph(index: number, count: number): IconName {
  // The bag is dropped before indexing, so later glyphs move up: index 2 gives the bag in a bar of
  // five but orderForm in a bar of four. Positions past the end give dotCircle.
  return glyphs.filter((glyph) => count !== 4 || glyph !== 'bag')[index] ?? 'dotCircle'
}
