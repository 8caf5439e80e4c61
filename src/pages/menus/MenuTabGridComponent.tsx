import { observer } from 'mobx-react-lite'
import { isDarkTheme } from '#/store/appearance.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { BuildDiyStyledContainer, diyBackground } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { darkModeTextColor, parseHexColor } from '#/ui/style/colours.ts'
import { useTabPager } from '#/ui/tabs/useTabPager.ts'
import { SwipePages } from '../SwipePages.tsx'
import { MenuCell } from './MenuCell.tsx'
import type { MenuEntry } from './MenuEntry.ts'
import { MenuGridView } from './MenuGridView.tsx'
import { menuGridHeight } from './menuGrid.ts'

interface MenuTabGridProperty extends TabStripProperty {
  column?: number
  /** "iconText", or icons alone. */
  layout?: string
  iconSize?: number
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
  const pager = useTabPager(0)
  if (!tabs?.length) return null

  const columns = column ?? 5
  const iconOnly = (layout ?? 'iconText') !== 'iconText'
  const icon = iconSize ?? 48
  const cellHeight = icon + (iconOnly ? 16 : 38)
  const entriesInSight = tabs[pager.selected]?.list ?? []
  return (
    <BuildDiyStyledContainer map={style}>
      {(showTab ?? true) && (
        <TabStrip property={property} selected={pager.selected} onSelect={pager.select} />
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

interface TabStripProps {
  property: TabStripProperty
  selected: number
  onSelect: (index: number) => void
}

const TabStrip = observer(function TabStrip({ property, selected, onSelect }: TabStripProps) {
  const { tabs = [], tabBarBgColor, tabActiveBgColor, tabActiveColor, tabColor } = property
  const isCompact = property.tabLayout === 'compact'
  const margin = property.tabMarginHorizontal ?? 16
  const activeLook = {
    background: tabActiveBgColor ? parseHexColor(tabActiveBgColor) : 'var(--main)',
    color: tabActiveColor ? parseHexColor(tabActiveColor) : 'var(--on-main)',
  }
  return (
    <div
      role="tablist"
      className="flex justify-center rounded-xl p-2"
      style={{ marginInline: margin, background: diyBackground({ bgColor: tabBarBgColor }, isDarkTheme()) }}
    >
      {tabs.map(({ name }, index) => (
        <button
          key={index}
          type="button"
          role="tab"
          aria-selected={index === selected}
          className={`finger-sized min-w-0 ${isCompact ? 'max-w-30 px-1' : 'flex-1'}`}
          onClick={() => onSelect(index)}
        >
          <span
            className="block truncate rounded-lg px-2.5 py-1 text-xs transition-colors duration-150 in-aria-selected:font-semibold"
            style={index === selected ? activeLook : { color: darkModeTextColor(tabColor, 'var(--muted)') }}
          >
            {name}
          </span>
        </button>
      ))}
    </div>
  )
})
