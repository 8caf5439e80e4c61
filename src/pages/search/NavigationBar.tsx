import type { PageProperty } from '#/store/template.ts'

/** The first row of a server page's header: texts and the bell of the message centre on a grid. */
export function NavigationBar(_props: { navigationBar: NonNullable<PageProperty['navigationBar']> }) {
  return null
}
