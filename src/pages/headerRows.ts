/*
 * Turns component and page settings into header rows whose heights are known before anything is
 * drawn, so that a page can add them up to place things below the header.
 */
import type { ComponentProperty, PageProperty } from '#/store/template.ts'
import { toDoubleOr } from '#/ui/style/styleMap.ts'

/** A row of the pinned header. */
export type HeaderRow = { height: number } & (
  | { kind: 'navigation'; navigationBar: NonNullable<PageProperty['navigationBar']> }
  | { kind: 'search' | 'title'; property: ComponentProperty }
)

export function navigationRows({ page, navigationBar }: PageProperty): HeaderRow[] {
  // Just an explicit false hides the bar; a missing setting doesn't. No cells, or an empty list,
  // gives no row.
  const isShown = page?.showNavigationBar !== false && navigationBar?.otherCells?.length
  return isShown ? [{ kind: 'navigation', height: 34, navigationBar }] : []
}

/** A component "AppSearchBar" is a search bar, or a title with an arrow back. */
export function searchRow(property: ComponentProperty): HeaderRow {
  const { marginTop, marginBottom, paddingTop, paddingBottom } = property.style ?? {}
  const around = [marginTop, marginBottom, paddingTop, paddingBottom].map((side) => toDoubleOr(side))
  const space = around.reduce((sum, side) => sum + side)
  // The type may come as a number or a text, so both 0 and '0' mean a search bar, as does a
  // missing one.
  if (String(property.barType || 0) !== '0') return { kind: 'title', property, height: 52 + space }
  const height = toDoubleOr(property.height, 44)
  const barHeight = property.showRightMenu === true ? Math.max(height, 48) : height
  return { kind: 'search', property, height: barHeight + space + 8 }
}
