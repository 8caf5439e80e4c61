import { shownText } from '#/lib/texts.ts'
import { type MainTemplate, type TabBarTemplate, type TabItem, tabsOf } from '#/store/template.ts'
import { type Colour, parseHexColor } from '#/ui/style/colours.ts'

interface TabBarSettings {
  /** The code of the kind of bar. */
  tabStyle: string
  style: NonNullable<TabBarTemplate['style']>
  items: TabItem[]
}

/** What every kind of bar is given. */
export interface TabBarProps {
  items: TabItem[]
  current: number
  onSelect: (index: number) => void
}

/** The bar that a template describes; undefined when it names no tabs. */
export function readTabBar(template: MainTemplate): TabBarSettings | undefined {
  const items = tabsOf(template)
  if (items.length === 0) return undefined
  const style = template.property?.tabBar?.style ?? {}
  return { tabStyle: shownText(style.tabStyle) || '7', style, items }
}

/** The colours of the bar. In the dark only that of the chosen tab is the operator's. */
export function tabBarColours(style: TabBarSettings['style'], isDark: boolean): Record<string, Colour> {
  const read = (text: unknown, fallback: Colour) => {
    const colour = shownText(text)
    return (colour && parseHexColor(colour)) || fallback
  }
  return {
    '--tab-background': isDark ? 'var(--surface)' : read(style.bgColor, 'transparent'),
    '--tab-item': isDark ? 'var(--muted)' : read(style.color, 'var(--muted)'),
    '--tab-active': read(style.activeColor, 'var(--main)'),
  }
}
