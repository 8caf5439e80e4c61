import type { ComponentProperty, PageProperty } from '#/store/template.ts'

/** A row of the pinned header. */
export type HeaderRow = { height: number } & (
  | { kind: 'navigation'; navigationBar: NonNullable<PageProperty['navigationBar']> }
  | { kind: 'search' | 'title'; property: ComponentProperty }
)

export function navigationRows({ page, navigationBar }: PageProperty): HeaderRow[] {
  const isShown = page?.showNavigationBar !== false && navigationBar?.otherCells?.length
  return isShown ? [{ kind: 'navigation', height: 34, navigationBar }] : []
}

/** A component "AppSearchBar" is a search bar, or a title with an arrow back. */
export function searchRow(property: ComponentProperty): HeaderRow {
  const { marginTop = 0, marginBottom = 0, paddingTop = 0, paddingBottom = 0 } = property.style ?? {}
  const around = marginTop + marginBottom + paddingTop + paddingBottom
  if (String(property.barType ?? 0) !== '0') return { kind: 'title', property, height: 52 + around }
  const { height = 44, showRightMenu } = property as { height?: number; showRightMenu?: boolean }
  const barHeight = showRightMenu ? Math.max(height, 48) : height
  return { kind: 'search', property, height: barHeight + around + 8 }
}
