/*
 * Draws the fixed rows above a server page, each at the height its layout gives and inside its own
 * ComponentBoundary. The kind of a row decides between a navigation bar, a title and a search bar.
 * A search row loads its hot words itself, takes city and keyword from the page state, and hands a
 * newly chosen city or a search back to that state.
 */
import { observer } from 'mobx-react-lite'
import { searchApi } from '#/services/SearchApi.ts'
import type { ComponentProperty } from '#/store/template.ts'
import { ComponentBoundary } from './ComponentBoundary.tsx'
import type { DirPageState } from './DirPageState.ts'
import type { HeaderRow } from './headerRows.ts'
import type { PageLayout } from './pageLayout.ts'
import { DiySearchBar } from './search/DiySearchBar.tsx'
import { NavigationBar } from './search/NavigationBar.tsx'
import { TitleRow } from './TitleRow.tsx'
import { useComponentData } from './useComponentData.ts'

interface PinnedHeaderProps {
  state: DirPageState
  layout: PageLayout
  showBack: boolean
}

/** The rows over a server page that stay while it scrolls. */
export function PinnedHeader({ layout, ...rest }: PinnedHeaderProps) {
  return (
    <header className="shrink-0 pt-(--inset-top)">
      {layout.headerRows.map((row, index) => (
        <div key={index} style={{ height: row.height }}>
          <ComponentBoundary>
            <Row row={row} isSearch={layout.isSearch} {...rest} />
          </ComponentBoundary>
        </div>
      ))}
    </header>
  )
}

interface RowProps {
  row: HeaderRow
  state: DirPageState
  isSearch: boolean
  showBack: boolean
}

const Row = observer(function Row({ row, state, isSearch, showBack }: RowProps) {
  if (row.kind === 'navigation') return <NavigationBar navigationBar={row.navigationBar} />
  if (row.kind === 'title') return <TitleRow property={row.property} showBack={showBack} />
  // Whatever is neither navigation nor title is drawn as a search bar. It is a component of its
  // own because its hook must not run behind the early returns above.
  return <SearchRow property={row.property} state={state} isSearch={isSearch} showBack={showBack} />
})

const SearchRow = observer(function SearchRow(
  props: Omit<RowProps, 'row'> & { property: ComponentProperty },
) {
  const { property, state, isSearch, showBack } = props
  const hotWords = useComponentData(() => loadHotWords(property))
  // On the platform 'mt' the city shows even when the operator has not asked for it. Otherwise the
  // bar gets undefined in place of a city.
  const showLocation = property.showLocation === true || state.platform === 'mt'
  return (
    <DiySearchBar
      property={property}
      showBack={showBack}
      hotWords={hotWords}
      city={showLocation ? state.city : undefined}
      onCityChosen={() => state.onSearchBarLocationChanged()}
      keyword={state.keyword}
      onSearch={isSearch ? (keyword) => state.searchPageKeyword(keyword) : undefined}
    />
  )
})

async function loadHotWords(property: ComponentProperty): Promise<string[] | null> {
  if (property.showHotKeywords !== true) return null
  // Only an explicit false picks the operator's own words; a missing setting counts as automatic
  // and leads to the request below. The cast checks nothing at run time.
  if (property.autoHotKeywords === false) return (property.hotKeywords ?? []) as string[]
  return (await searchApi.fetchTaoHotWords())?.map(({ words }) => words) ?? null
}
