/*
 * Stacks the header rows of a layout below the top inset, each in a box of the height that its row
 * states. Row picks the view by kind, and each row has its own boundary, so one that fails leaves
 * its box empty and the others in place.
 */
import { itemKey } from '#/ui/list/itemKey.ts'
import { ComponentBoundary } from './ComponentBoundary.tsx'
import type { DirPageState } from './DirPageState.ts'
import type { HeaderRow } from './headerRows.ts'
import type { PageLayout } from './pageLayout.ts'
import { NavigationBar } from './search/NavigationBar.tsx'
import { SearchRow } from './search/SearchRow.tsx'
import { TitleRow } from './TitleRow.tsx'

interface BuildPinnedHeaderProps {
  state: DirPageState
  layout: PageLayout
  showBack: boolean
}

/** The rows over a server page that stay while it scrolls. */
export function BuildPinnedHeader({ state, layout, showBack }: BuildPinnedHeaderProps) {
  return (
    <header className="shrink-0 pt-(--inset-top)">
      {layout.headerRows.map((row, index) => (
        <div key={itemKey(row, index)} style={{ height: row.height }}>
          <ComponentBoundary>
            <Row row={row} state={state} showBack={showBack} />
          </ComponentBoundary>
        </div>
      ))}
    </header>
  )
}

interface RowProps {
  row: HeaderRow
  state: DirPageState
  showBack: boolean
}

function Row({ row, state, showBack }: RowProps) {
  if (row.kind === 'navigation') return <NavigationBar navigationBar={row.navigationBar} />
  if (row.kind === 'title') return <TitleRow property={row.property} showBack={showBack} />
  // Whatever is neither navigation nor title is drawn as search, so another kind of row needs its
  // branch before this line.
  return <SearchRow property={row.property} state={state} showBack={showBack} />
}
