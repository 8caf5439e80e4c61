import type { ComponentProperty } from '#/store/template.ts'

/** Floats over a server page and unfolds shortcuts. */
export function DiyFloatingActionButton(_props: { property: ComponentProperty }) {
  return null
}
