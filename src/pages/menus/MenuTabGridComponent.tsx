/*
 * Shows a strip of tabs over grids of icons, one grid for each tab, which can also be swiped. The
 * pager joins the two: a tap on a tab selects through it, and its selected index marks the active
 * tab and sets the height of the swipe area. That height follows the entries of the selected tab,
 * so tabs with few icons take less room.
 */
import { observer } from 'mobx-react-lite'
import { isDarkTheme } from '#/store/appearance.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { BuildDiyStyledContainer, diyBackground } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { darkModeTextColor, parseHexColor } from '#/ui/style/colours.ts'
import { toDoubleOr } from '#/ui/style/styleMap.ts'
import { SwipePages } from '#/ui/tabs/SwipePages.tsx'
import { TabStrip } from '#/ui/tabs/TabStrip.tsx'
import { useTabPager } from '#/ui/tabs/useTabPager.ts'
import { MenuCell } from './MenuCell.tsx'
import type { MenuEntry } from './MenuEntry.ts'
import { MenuGridView } from './MenuGridView.tsx'
import { menuGridHeight } from './menuGrid.ts'

/**
 * Extends the settings of the strip, so the whole object can be passed on to MenuTabStrip as it
 * is.
 */
interface MenuTabGridProperty extends TabStripProperty {
  column?: number
  /** "iconText", or icons alone. */
  layout?: string
  iconSize?: number
  /**
   * Counts as true when missing; without the strip the grids can still be swiped.
   */
  showTab?: boolean
  style?: ComponentStyle
}

interface TabStripProperty {
  tabs?: { name?: string; list?: MenuEntry[] }[]
  tabBarBgColor?: string
  tabActiveBgColor?: string
  tabActiveColor?: string
  tabColor?: string
  /** "compact": tabs as wide as their names, in the middle. */
  tabLayout?: string
  tabMarginHorizontal?: number
}

/** Tabs over a grid of icons each. */
export const MenuTabGridComponent = observer(function MenuTabGridComponent(props: {
  property: MenuTabGridProperty
}) {
  const { property } = props
  const { tabs, column, layout, iconSize, showTab, style } = property
  // The hook stands before the early return because React needs the same hooks in the same order
  // at each rendering.
  const pager = useTabPager(0)
  if (!tabs?.length) return null

  const columns = toDoubleOr(column, 5)
  // A missing layout means names are shown; any other value than "iconText" leaves the icons
  // alone.
  const iconOnly = (layout ?? 'iconText') !== 'iconText'
  const icon = toDoubleOr(iconSize, 48)
  // With an icon of 48 a cell is 86 high with its name and 64 without.
  const cellHeight = icon + (iconOnly ? 16 : 38)
  // A tab without a list, or a selected index past the last tab, counts as no entries and gives a
  // height of 0. Seven entries in 5 columns with names make 2 rows, so 2 * 86 + 8 = 180.
  const entriesInSight = tabs[pager.selected]?.list ?? []
  return (
    <BuildDiyStyledContainer map={style}>
      {(showTab ?? true) && (
        <MenuTabStrip property={property} selected={pager.selected} onSelect={pager.select} />
      )}
      <SwipePages
        pager={pager}
        height={menuGridHeight(entriesInSight.length, columns, cellHeight)}
        pages={tabs.map(({ list }, index) => (
          <MenuGridView key={index} columns={columns} cellHeight={cellHeight}>
            {list?.map((entry, place) => (
              <MenuCell
                key={place}
                entry={entry}
                iconSize={icon}
                iconOnly={iconOnly}
                titleColour={darkModeTextColor(entry.titleColor, 'var(--muted)')}
              />
            ))}
          </MenuGridView>
        ))}
      />
    </BuildDiyStyledContainer>
  )
})

interface MenuTabStripProps {
  property: TabStripProperty
  selected: number
  onSelect: (index: number) => void
}

/**
 * selected and onSelect stay together in strip and go to TabStrip untouched; selected is also read
 * here to colour the active label.
 */
const MenuTabStrip = observer(function MenuTabStrip({ property, ...strip }: MenuTabStripProps) {
  const { tabs = [], tabBarBgColor, tabActiveBgColor, tabActiveColor, tabColor } = property
  // Compact tabs are not spread over the width and get a narrower limit, 30 units in place of the
  // 40 of the label.
  const isCompact = property.tabLayout === 'compact'
  // Each half falls back by itself, so a set background can stand with the theme's own text
  // colour.
  const activeLook = {
    background: tabActiveBgColor ? parseHexColor(tabActiveBgColor) : 'var(--main)',
    color: tabActiveColor ? parseHexColor(tabActiveColor) : 'var(--on-main)',
  }
  return (
    <div
      className="rounded-xl px-2"
      style={{
        marginInline: toDoubleOr(property.tabMarginHorizontal, 16),
        background: diyBackground({ bgColor: tabBarBgColor }, isDarkTheme()),
      }}
    >
      <TabStrip
        {...strip}
        labels={tabs.map(({ name }, index) => (
          <span
            key={index}
            className="block max-w-40 truncate rounded-lg px-2.5 py-1 text-xs transition-colors duration-150 in-aria-selected:font-semibold"
            style={
              index === strip.selected ? activeLook : { color: darkModeTextColor(tabColor, 'var(--muted)') }
            }
          >
            {name}
          </span>
        ))}
        spread={!isCompact}
        className="justify-center-safe py-2"
        tabClass={isCompact ? 'finger-sized max-w-30 px-1' : 'finger-sized'}
      />
    </div>
  )
})
