import { observer } from 'mobx-react-lite'
import type { DirPageState } from './DirPageState.ts'
import type { HeaderRow } from './headerRows.ts'
import type { PageLayout } from './pageLayout.ts'
import { DiySearchBar } from './search/DiySearchBar.tsx'
import { NavigationBar } from './search/NavigationBar.tsx'
import { TitleRow } from './TitleRow.tsx'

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
          <Row row={row} isSearch={layout.isSearch} {...rest} />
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
  const showLocation = row.property.showLocation === true || state.platform === 'mt'
  return (
    <DiySearchBar
      property={row.property}
      showBack={showBack}
      city={showLocation ? state.city : undefined}
      onCityChosen={() => state.onSearchBarLocationChanged()}
      keyword={state.keyword}
      onSearch={isSearch ? (keyword) => state.searchPageKeyword(keyword) : undefined}
    />
  )
})
