/*
 * Deals menu entries out to pages of rows times columns, draws each page as a grid of cells, and
 * lets the user swipe between them. One pager is shared by the pages and the marks below, so both
 * follow the same selected index. Without entries of its own the menu shows builtInMenu.
 */
import { observer } from 'mobx-react-lite'
import type { ComponentStyle } from '#/store/template.ts'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { darkModeTextColor } from '#/ui/style/colours.ts'
import { toDoubleOr } from '#/ui/style/styleMap.ts'
import { WrapShimmer } from '#/ui/style/WrapShimmer.tsx'
import { PageMarks } from '#/ui/tabs/PageMarks.tsx'
import { SwipePages } from '#/ui/tabs/SwipePages.tsx'
import { useTabPager } from '#/ui/tabs/useTabPager.ts'
import { builtInMenu } from './builtInMenu.ts'
import { BadgeBubble, MenuCell } from './MenuCell.tsx'
import type { MenuEntry } from './MenuEntry.ts'
import { MenuGridView } from './MenuGridView.tsx'
import { menuGridHeight, menuPages } from './menuGrid.ts'

interface MenuSwiperProps {
  property: {
    list?: MenuEntry[]
    /** A heading over the icons. */
    text?: string
    textColor?: string
    column?: number
    row?: number
    iconSize?: number
    style?: ComponentStyle
  }
  /** The user has an order with a red packet to open: the orders say so. */
  hasUnlockOrder?: boolean
}

/** Rows of icons on pages to swipe. */
export const MenuSwiperComponent = observer(function MenuSwiperComponent(props: MenuSwiperProps) {
  const { list, text, textColor, column, row, iconSize, style } = props.property
  const pager = useTabPager(0)
  const columns = toDoubleOr(column, 5)
  const rows = toDoubleOr(row, 2)
  const icon = toDoubleOr(iconSize, 48)
  // 38 is the room for the name and the space around the icon: an icon of 48 gives a cell of 86.
  const cellHeight = Math.trunc(icon + 38)
  // With 2 rows of 5, the 15 built-in entries make pages of 10 and 5.
  const pages = menuPages(list?.length ? list : builtInMenu, rows * columns)
  // The height is that of a full page, so it stays the same on a last page with fewer entries: 2
  // rows of 86 with a gap of 8 come to 180, or 190 under a heading.
  return (
    <BuildDiyStyledContainer map={{ ...style, bgColorTheme: 'var(--surface)' }}>
      {text && (
        <h2 className="px-3 pt-2" style={{ color: darkModeTextColor(textColor, 'var(--text)') }}>
          {text}
        </h2>
      )}
      <SwipePages
        pager={pager}
        height={menuGridHeight(rows * columns, columns, cellHeight) + (text ? 10 : 0)}
        pages={pages.map((entries, index) => (
          <MenuGridView key={index} columns={columns} cellHeight={cellHeight}>
            {entries.map((entry, place) => (
              <MenuCell
                key={place}
                entry={entry}
                iconSize={icon}
                badge={props.hasUnlockOrder && entry.url === '/orderList' ? redPacketBadge : undefined}
              />
            ))}
          </MenuGridView>
        ))}
      />
      {pages.length > 1 && (
        <PageMarks count={pages.length} selected={pager.selected} className="mt-2 py-0.5" />
      )}
    </BuildDiyStyledContainer>
  )
})

/**
 * One element made once for the module and shared by the cells that need it. MenuSwiperComponent
 * reads it while rendering, by which time the module has run to its end.
 */
const redPacketBadge = (
  <BadgeBubble className="bg-main text-[10px] [content-visibility:auto]">
    <WrapShimmer baseColor="var(--on-main)">
      <span>红包</span>
    </WrapShimmer>
  </BadgeBubble>
)
