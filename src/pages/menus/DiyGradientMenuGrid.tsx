/*
 * Lays menu entries out in a grid where each cell has a gradient panel behind its icon and name.
 * The grid settles columns and cell height, then passes each cell its index, from which the cell
 * works out its hues. A tap sends the entry to openDiyLinkWithLogin.
 */
import { observer } from 'mobx-react-lite'
import { openDiyLinkWithLogin } from '#/actions/links/openDiyLink.ts'
import { isDarkTheme } from '#/store/appearance.ts'
import type { ComponentStyle } from '#/store/template.ts'
import { BuildIconFromUrl } from '#/ui/picture/BuildIconFromUrl.tsx'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'
import { darkModeTextColor, fade } from '#/ui/style/colours.ts'
import { toDoubleOr } from '#/ui/style/styleMap.ts'
import { presentTheme } from '#/ui/style/themes.ts'
import { gradientPairFromColor } from './gradientPairFromColor.ts'
import type { MenuEntry } from './MenuEntry.ts'
import { MenuGridView } from './MenuGridView.tsx'

interface GradientMenuProperty {
  /**
   * A null is drawn as an empty entry, so the cells after it keep their index and with it their
   * colour.
   */
  list?: (MenuEntry | null)[]
  column?: number
  style?: ComponentStyle
}

/** Large cells, each on a soft colour of its own. */
export function DiyGradientMenuGrid({ property }: { property: GradientMenuProperty }) {
  const { list, column, style } = property
  if (!list?.length) return null
  // bgColorTheme follows the spread, so it replaces any value in the style. There is at least one
  // column, because repeat(0, ...) is not valid CSS.
  return (
    <BuildDiyStyledContainer map={{ ...style, bgColorTheme: 'transparent' }}>
      <MenuGridView columns={Math.max(1, toDoubleOr(column, 5))} cellHeight={84}>
        {list.map((entry, index) => (
          <GradientCell key={index} entry={entry ?? {}} index={index} />
        ))}
      </MenuGridView>
    </BuildDiyStyledContainer>
  )
}

const GradientCell = observer(function GradientCell({ entry, index }: { entry: MenuEntry; index: number }) {
  // Hues move on by 30 degrees a cell: cell 2 lies 60 past the primary colour at the top and 78 at
  // the bottom, and cell 12 is back at the hues of cell 0.
  const [upper, lower] = gradientPairFromColor(presentTheme().primary, index, isDarkTheme())
  return (
    <button
      type="button"
      className="relative flex flex-col items-center active:opacity-60"
      onClick={() => openDiyLinkWithLogin(entry)}
    >
      <span
        className="absolute inset-x-0 bottom-0 h-11.5 rounded-t-[20px] rounded-b-xl"
        style={{
          background: `linear-gradient(${upper}, ${lower})`,
          boxShadow: `0 6px 12px -6px ${fade(lower, 0.35)}`,
        }}
      />
      <span className="relative">
        <BuildIconFromUrl item={entry} width={36} height={36} className="" />
      </span>
      <span
        className="absolute inset-x-1 bottom-3.5 overflow-hidden whitespace-nowrap text-[11px]"
        style={{ color: darkModeTextColor(entry.titleColor, 'var(--muted)') }}
      >
        {entry.title}
      </span>
    </button>
  )
})
