/*
 * Turns the configured height into an empty styled block, and renders nothing for a zero, negative
 * or non-numeric height.
 */
import type { ComponentProperty } from '#/store/template.ts'
import { BuildDiyStyledContainer } from '#/ui/style/BuildDiyStyledContainer.tsx'

/** Room between two components. */
export function AppPlaceholder({ property }: { property: ComponentProperty }) {
  const height = Number(property.placeHolderHeight ?? 0)
  return height > 0 && <BuildDiyStyledContainer map={property.style} height={height} />
}
